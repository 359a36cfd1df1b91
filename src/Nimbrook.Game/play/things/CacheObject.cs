namespace Nimbrook;

/// <summary>A thing of a pool, in use or waiting.</summary>
public sealed class CacheObject<T> where T : Component
{
    public Node? root;
    public T? component;
    public bool IsUsed;

    public async Task<bool> InitCacheObject(string prefabName)
    {
        root = await Globals.CreateFromPrefab(prefabName);
        component = root ? root.Below<T>() : null;
        return true;
    }
}
