namespace Nimbrook;

/// <summary>Friends who cannot keep still: one after the other jumps for joy. Those on the left make room for whoever explains something, and one of them is Wick himself.</summary>
public sealed class GladFolk : Component
{
    const float SecondsBetweenJumps = 0.42f;

    public List<Clips> Folk = [];                       // filled by the template

    float wait;
    int next;

    protected override void OnFrame()
    {
        bool hasRoom = !TomeTip.IsShowing && !UI_TutorManager.Instance.IsTutoring();
        foreach (var one in Folk) one.Node.IsOn = hasRoom || one.Node.Position.X > 0;
        wait -= Time.Delta;
        if (wait > 0 || Folk.Count == 0) return;

        wait = SecondsBetweenJumps;
        Folk[next++ % Folk.Count].Trigger("Happy");
    }
}
