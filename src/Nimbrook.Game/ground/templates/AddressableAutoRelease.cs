namespace Nimbrook;

/// <summary>Counts its node among the users of a template until it is destroyed.</summary>
public sealed class AddressableAutoRelease : Component
{
    public string Key { get; private set; } = "";

    internal void Hold(string key)
    {
        Key = key;
        AddressableManager.IncreaseRefCountByKey(key, 1);
    }

    /// <summary>The template stays in use for the rest of the run.</summary>
    public void BlockSelf() => Key = "";

    protected override void OnDestroyed()
    {
        if (Key != "") AddressableManager.Release(Key);
    }
}
