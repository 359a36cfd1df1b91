namespace Nimbrook;

/// <summary>Friends who cannot keep still: one after the other jumps for joy.</summary>
public sealed class GladFolk : Component
{
    const float SecondsBetweenJumps = 0.42f;

    public List<Clips> Folk = [];                       // filled by the template

    float wait;
    int next;

    protected override void OnFrame()
    {
        wait -= Time.Delta;
        if (wait > 0 || Folk.Count == 0) return;

        wait = SecondsBetweenJumps;
        Folk[next++ % Folk.Count].Trigger("Happy");
    }
}
