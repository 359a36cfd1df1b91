namespace Nimbrook;

/// <summary>Lets a figure move for a second and then stand still.</summary>
public sealed class AutoStopRigel : Component
{
    const float SecondsOfMovement = 1;

    protected override void OnStarted() => Run(Stop());

    IEnumerator<Wait> Stop()
    {
        yield return Wait.Seconds(SecondsOfMovement);
        Node.Get<Clips>().SetEnable(false);
    }
}
