/*
 * Hands out one shared node per key, making it under the cache root on first request.
 */
namespace Nimbrook;

public partial class CacheRootC
{
    /// <summary>By the name of a template.</summary>
    public void CreateObjByGlobals(string key, Action<Node?>? callBack = null)
    {
        var thing = Find(key);
        if (!thing)
        {
            // Stored even when creation gives null, so the next call tries again. The callback
            // then receives null.
            thing = things[key] = Globals.CreateFromGameObject(PrefabDB.Find(key));
            if (thing) thing.Attach(cacheRoot);
        }
        callBack?.Invoke(thing);
    }

    public void CreateObjByPoolManager(string key, Action<Node?>? callBack = null) => CreateObjByGlobals(key, callBack);

    public void AttachRoot(Node? go)
    {
        if (go) go.Attach(Node);
    }
}
