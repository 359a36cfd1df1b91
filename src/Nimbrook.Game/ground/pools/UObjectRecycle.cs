/*
 * Keeps one ObjectPoolInfo for each template, with its free copies and a count of those made.
 * CreatePool sets a pool up, CreatePrefab takes a copy from it, and Grow makes more when none is
 * free, up to the cap. Each copy also has an entry in traces that leads back to its pool. Startup
 * pools are created once, in OnCreated, in OnStarted or by a caller, as startupPoolMode says.
 */
namespace Nimbrook;

/// <summary>A pool for each template: things are handed back instead of being destroyed.</summary>
public sealed partial class UObjectRecycle : Singleton<UObjectRecycle>
{
    public enum StartupPoolMode { Awake, Start, CallManually }
    public enum ShowPoolType { Visable, PosHide }   // how it waits: switched off, or far away

    public sealed class StartupPool
    {
        public Template? aPrefab;
        public int startCapcity, maxCapcity, incrementCapcity;
    }

    /// <summary>A cap of 0 or less is none.</summary>
    public sealed record ObjectPoolInfo(Node aParent, int incrementCapcity, int maxCapcity)
    {
        internal readonly List<Node> Free = [];
        /// <summary>
        /// Counts copies in use as well as free ones, so the cap limits both together.
        /// </summary>
        internal int Made;
        internal bool IsFull => maxCapcity > 0 && Made >= maxCapcity;
    }

    sealed class Trace(ObjectPoolInfo pool)
    {
        public readonly ObjectPoolInfo Pool = pool;
        public ShowPoolType HowItWaits;
    }

    const int INCREMENT_CAPCITY = 3, NoCap = -1;
    const float FarAway = 10000;

    public StartupPoolMode startupPoolMode;
    public List<StartupPool> startupPools = [];

    readonly Dictionary<Template, ObjectPoolInfo> pools = [];
    readonly Dictionary<Node, Trace> traces = [];
    Node root = null!;
    bool startupPoolsCreated;

    public ObjectPoolInfo CreatePool(Template aPrefab, int startCapcity = 0, int max = NoCap, int increment = INCREMENT_CAPCITY)
    {
        // The first call for a template fixes its cap and increment; later calls get the same pool
        // and their numbers are ignored. Startup pools must therefore come before the first
        // CreatePrefab, which would create the pool with the defaults.
        if (pools.TryGetValue(aPrefab, out var pool)) return pool;

        pools[aPrefab] = pool = new(new Node("", root), increment, max);
        Grow(aPrefab, pool, startCapcity);
        return pool;
    }

    public void CreateStartupPools()
    {
        if (startupPoolsCreated) return;

        startupPoolsCreated = true;
        foreach (var pool in startupPools)
            if (pool.aPrefab) CreatePool(pool.aPrefab, pool.startCapcity, pool.maxCapcity, pool.incrementCapcity);
    }

    /// <summary>Null when the pool is full and all are in use. Whoever takes a thing shows it.</summary>
    public Node? CreatePrefab(Template? aPrefab, Node? aParent = null, Vector3 position = default, Quaternion? rotation = null, ShowPoolType showType = ShowPoolType.Visable)
    {
        if (!aPrefab) return null;

        var pool = CreatePool(aPrefab);
        // An increment of 0 or less still makes one copy. With a cap of 5, an increment of 3 and 3
        // copies made, Grow adds 2 and stops; the next time none is free it adds nothing, and the
        // caller gets null.
        if (pool.Free.Count == 0) Grow(aPrefab, pool, Math.Max(1, pool.incrementCapcity));
        if (pool.Free.Count == 0) return null;

        var node = pool.Free[0];
        pool.Free.RemoveAt(0);
        if (aParent) node.Attach(aParent);
        // Set after attaching, so that position and rotation hold in the world whatever the
        // parent's own are. Without a parent the node stays under its pool's node.
        node.WorldPosition = position;
        node.WorldRotation = rotation ?? Quaternion.Identity;
        traces[node].HowItWaits = showType;
        return node;
    }

    void Grow(Template prefab, ObjectPoolInfo pool, int count)
    {
        for (; count > 0 && !pool.IsFull; count--)
        {
            var node = prefab.Create(pool.aParent);
            node.IsOn = false;
            // CreatePrefab looks this entry up without a check, so a node must have one before it
            // goes into Free.
            traces[node] = new(pool);
            pool.Free.Add(node);
            pool.Made++;
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        root = new Node("Object Recycler", Node);
        root.WorldPosition = Globals.Vec3(Globals.Vec2(root.WorldPosition)) + new Vector3(0, FarAway, 0);
        if (startupPoolMode == StartupPoolMode.Awake) CreateStartupPools();
    }

    protected override void OnStarted()
    {
        if (startupPoolMode == StartupPoolMode.Start) CreateStartupPools();
    }
}
