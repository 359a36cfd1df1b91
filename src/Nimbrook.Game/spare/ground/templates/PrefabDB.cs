namespace Nimbrook;

public static partial class PrefabDB
{
    /// <summary>The callback has been called when this returns; the routine is over already.</summary>
    public static IEnumerator<Wait> GetPrefab(string prefabName, Action<Template?> callback)
    {
        callback(Find(prefabName));
        return Enumerable.Empty<Wait>().GetEnumerator();
    }

    public static Task<bool> PrefabExists(string prefabName) => Task.FromResult(TryFind(prefabName, out _));
}
