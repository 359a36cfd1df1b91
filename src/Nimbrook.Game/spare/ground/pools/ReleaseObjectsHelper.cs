namespace Nimbrook;

/// <summary>Takes along what was made for its node when that is destroyed.</summary>
public sealed class ReleaseObjectsHelper : Component
{
    readonly HashSet<Thing> waiting = [];

    public void AddReleaseObject(Thing obj) => waiting.Add(obj);

    protected override void OnDestroyed()
    {
        foreach (var thing in waiting) thing.DestroySelf();
    }
}
