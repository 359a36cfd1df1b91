namespace Brevin.Pool;

/// <summary>Pools by template or by name. The one that came last is taken first.</summary>
public sealed class PoolManager : Singleton<PoolManager>
{
    readonly Dictionary<object, Stack<Node>> pools = [];
    readonly Dictionary<Node, Stack<Node>> inUse = [];

    /// <summary>Null when there is no such pool and none is to be made.</summary>
    public Node? GetPoolObject(Template prefab, bool registerPool)
    {
        var node = Take(prefab, registerPool, () => prefab.Create());
        node.TrySetActive(true);
        return node;
    }

    public Node? GetPoolObject(string poolName, bool registerPool, Func<Node?>? creatObjFunc) => Take(poolName, registerPool, creatObjFunc);

    Node? Take(object key, bool registerPool, Func<Node?>? make)
    {
        if (!pools.TryGetValue(key, out var pool))
        {
            if (!registerPool) return null;
            pools[key] = pool = [];
        }

        var node = pool.TryPop(out var waiting) ? waiting : make?.Invoke();
        if (node) inUse[node] = pool;
        return node;
    }

    public void StoreObject(Node obj, bool destoryWhenNotPoolObj)
    {
        if (!inUse.Remove(obj, out var pool))
        {
            if (destoryWhenNotPoolObj) obj.Destroy();
            return;
        }

        obj.Attach(Node);
        obj.IsOn = false;
        pool.Push(obj);
    }
}
