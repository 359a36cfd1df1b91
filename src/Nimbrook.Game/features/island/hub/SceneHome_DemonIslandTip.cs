namespace Nimbrook;

/// <summary>A small island that drifts over the mist of the old jetty, until the mist is lifted.</summary>
public sealed class SceneHome_DemonIslandTip : Component
{
    const float SecondsToFall = 1.4f;

    static SceneHome_DemonIslandTip? shown;

    protected override void OnCreated() => shown = this;

    internal static void Fall() => shown.Alive()?.ShowDestroyIslandAnim();

    public void ShowDestroyIslandAnim() => Run(Falling());

    IEnumerator<Wait> Falling()
    {
        Node.Get<Clips>().Alive()?.Play("fall");
        yield return Wait.Seconds(SecondsToFall);
        Node.Destroy();
    }
}
