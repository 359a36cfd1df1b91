namespace Nimbrook;

/// <summary>Removes its object when its time is up.</summary>
public sealed partial class Component_AutoKillTimer : Component
{
    public float SecondsLeftToLive = 10;

    Action? callback;

    public void Init(float secondsToLive) => SecondsLeftToLive = secondsToLive;

    protected override void OnFrame()
    {
        SecondsLeftToLive -= Time.Delta;
        if (SecondsLeftToLive > 0) return;

        callback?.Invoke();
        Node.Destroy();
    }
}
