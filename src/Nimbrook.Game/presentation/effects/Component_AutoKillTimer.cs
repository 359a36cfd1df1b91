namespace Nimbrook;

/// <summary>Removes its object when its time is up.</summary>
public sealed class Component_AutoKillTimer : Component
{
    public float SecondsLeftToLive = 10;

    protected override void OnFrame()
    {
        SecondsLeftToLive -= Time.Delta;
        if (SecondsLeftToLive <= 0) Node.Destroy();
    }
}
