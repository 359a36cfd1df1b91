/*
 * Lends out components and takes them back, in one list per template name. PopGo hands out a free
 * one, or has Build add a batch when none is free and the list is below its limit. At the limit it
 * makes an extra that is in no list, which is why Recycle by component answers false for it.
 * IsUsed tells lent things from waiting ones, and whatever has lost its component or root counts
 * as gone.
 */
namespace Nimbrook;

/// <summary>Things that are used again instead of being made anew, by the name of their template. Those that wait lie out of sight.</summary>
public sealed class CacheObjList<T> where T : Component
{
    readonly Dictionary<string, List<CacheObject<T>>> byTemplate = [];
    readonly Node parent = Globals.CreateNewRoot();
    readonly int madeAtOnce, most;

    public CacheObjList(int buildNum, int maxNum, string? rootName = null)
    {
        // A batch has at least one thing and the limit is no smaller than a batch: 0 and 0 become
        // 1 and 1.
        madeAtOnce = Math.Max(1, buildNum);
        most = Math.Max(madeAtOnce, maxNum);
        parent.Name = (string.IsNullOrEmpty(rootName) ? typeof(T).FullName : rootName) + "_root";
        parent.Attach(UPoolCache.Instance.rootContainer);
    }

    /// <summary>
    /// Counts the whole list, lent things included, while GetCacheCount counts only those that can
    /// be handed out now.
    /// </summary>
    public int GetPrefabCount(string prefabName) => byTemplate.TryGetValue(prefabName, out var things) ? things.Count : 0;
    public int GetCacheCount(string prefabName) => byTemplate.TryGetValue(prefabName, out var things) ? things.Count(IsFree) : 0;

    static bool IsFree(CacheObject<T> thing) => !thing.IsUsed && IsThere(thing);
    static bool IsThere(CacheObject<T> thing) => thing.component && thing.root;

    /// <summary>When all are in use and there are many, it is one that does not belong to the pool.</summary>
    public async Task<T?> PopGo(string prefabName)
    {
        if (!byTemplate.TryGetValue(prefabName, out var things)) byTemplate[prefabName] = things = [];
        if (!things.Exists(IsFree))
        {
            // Done before the limit is checked, so that destroyed things do not take up room.
            things.RemoveAll(static thing => !IsThere(thing));      // destroyed by somebody
            // The limit decides whether a batch is built, not how large it is: with batches of 5
            // and a limit of 8, five lent things lead to a second batch and a list of 10.
            if (things.Count >= most)
            {
                var extra = new CacheObject<T>();
                await extra.InitCacheObject(prefabName);
                return extra.component;
            }
            await Build(prefabName, things);
        }
        // Null when even the new batch holds nothing usable.
        if (things.Find(IsFree) is not { } free) return null;

        (free.component as IPoolCacheObject)?.OnCacheReuse();
        free.IsUsed = true;
        return free.component;
    }

    async Task Build(string prefabName, List<CacheObject<T>> things)
    {
        for (int i = 0; i < madeAtOnce; i++)
        {
            var thing = new CacheObject<T>();
            await thing.InitCacheObject(prefabName);
            things.Add(thing);
            (thing.component as IPoolCacheObject)?.OnCacheInit();
            Park(thing);
        }
    }

    void Park(CacheObject<T> thing)
    {
        if (!thing.root) return;

        thing.root.Attach(parent);
        thing.root.WorldPosition = UPoolCache.UnLookPosition;
    }

    public void Recycle(CacheObject<T> obj)
    {
        // Returning a thing twice does nothing the second time. RecycleAll relies on this when it
        // passes over things that already wait.
        if (!obj.IsUsed || !IsThere(obj)) return;

        (obj.component as IPoolCacheObject)?.OnCacheRecycle();
        Park(obj);
        // Cleared last, so that PopGo cannot hand the thing out again while OnCacheRecycle and
        // Park are still at work.
        obj.IsUsed = false;
    }

    /// <summary>False when it does not belong to the pool; then its owner destroys it.</summary>
    public bool Recycle(string prefabName, T component)
    {
        // Compares by reference, within the list of that template only, so the name must be the
        // one given to PopGo.
        if (!byTemplate.TryGetValue(prefabName, out var things) || things.Find(thing => ReferenceEquals(thing.component, component)) is not { } found) return false;

        Recycle(found);
        return true;
    }

    /// <summary>
    /// Reaches only things in the lists; extras made beyond the limit stay with their owners.
    /// </summary>
    public void RecycleAll()
    {
        foreach (var things in byTemplate.Values)
            foreach (var thing in things) Recycle(thing);
    }
}
