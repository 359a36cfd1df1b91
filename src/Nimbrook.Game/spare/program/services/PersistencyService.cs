/*
 * Serves typed values from memory and copies each write to the stores behind it. A setter goes
 * through Set, which changes memory, then the stores, then tells the listeners of that key; reads
 * ask memory alone. Stores are therefore heard only in a sync, which runs on Awake, on Destroy and
 * when a store is added or removed. Before Awake, reads miss whatever only a store holds.
 */
namespace Nimbrook;

/// <summary>Keeps values in memory and in any number of stores behind it. Who listens to a key hears its new value.</summary>
public sealed class PersistencyService : AbstractService, IService, IPersistencyService, IListenable<object>
{
    /// <summary>
    /// One key may sit in several partitions. Their order then decides which value an untyped read
    /// returns, so it must stay fixed.
    /// </summary>
    readonly OrderedDictionary<Type, Dictionary<object, object>> localCache = [];   // by the type of the value
    readonly List<IDataStoreAdapter> adapters;

    public PersistencyService(params IDataStoreAdapter[] backEndDBs)
    {
        adapters = [.. backEndDBs];
        MakePartitions();
    }

    public EventBroadcaster<object> Broadcaster { get; } = new();

    void MakePartitions()
    {
        localCache.Clear();
        // These five must exist from the start, since Get indexes its partition directly and would
        // throw on a missing one.
        foreach (var type in (Type[])[typeof(int), typeof(long), typeof(float), typeof(string), typeof(bool)]) localCache[type] = [];
    }

    public void Awake() => SyncDatabases();
    public void Start() { }
    public void Destroy() => SyncDatabases();

    public void AddDatabase(IDataStoreAdapter adapter)
    {
        if (adapters.Contains(adapter)) return;

        // The sync fills the new store from memory, then brings the keys only it had into memory
        // and the other stores.
        adapters.Add(adapter);
        SyncDatabases();
    }

    public void RemoveDatabase(IDataStoreAdapter adapter)
    {
        if (adapters.Remove(adapter)) SyncDatabases();
    }

    /// <summary>What is here goes everywhere first, so it wins over what a store had under the same key.</summary>
    public void SyncDatabases()
    {
        LocalToForeignSync(flush: true);
        ForeignToLocalSync();
    }

    void LocalToForeignSync(bool flush)
    {
        foreach (var adapter in adapters)
        {
            // Nothing is flushed value by value; the one PersistData after the loop does it for
            // the whole store.
            foreach (var (key, value) in localCache.Values.SelectMany(static partition => partition)) Write(adapter, key, value);
            if (flush) adapter.PersistData();
        }
    }

    static void Write(IDataStoreAdapter adapter, object key, object value)
    {
        switch (value)
        {
            case int number: adapter.SetInt(key, number, false); break;
            case long number: adapter.SetLong(key, number, false); break;
            case float number: adapter.SetFloat(key, number, false); break;
            case bool yes: adapter.SetBool(key, yes, false); break;
            case string text: adapter.SetString(key, text, false); break;
            // Takes types without a setter of their own, such as a double given through the
            // indexer.
            default: adapter[key] = value; break;
        }
    }

    void ForeignToLocalSync()
    {
        // Loading goes through the setter, so listeners hear each loaded value and the other
        // stores receive it. If store A has 1 and store B has 2 under a key unknown to memory, A's
        // 1 is written to B before B is read, so the earlier store wins.
        foreach (var adapter in adapters)
            foreach (object key in adapter.GetKeys())
                if (adapter[key, null] is { } value) this[key] = value;
    }

    public object this[object key] { set => Set(key, value, adapter => adapter[key] = value); }
    public void SetInt(object key, int valueToSet, bool flush) => Set(key, valueToSet, adapter => adapter.SetInt(key, valueToSet, flush));
    public void SetLong(object key, long valueToSet, bool flush) => Set(key, valueToSet, adapter => adapter.SetLong(key, valueToSet, flush));
    public void SetFloat(object key, float valueToSet, bool flush) => Set(key, valueToSet, adapter => adapter.SetFloat(key, valueToSet, flush));
    public void SetBool(object key, bool valueToSet, bool flush) => Set(key, valueToSet, adapter => adapter.SetBool(key, valueToSet, flush));
    public void SetString(object key, string valueToSet, bool flush) => Set(key, valueToSet, adapter => adapter.SetString(key, valueToSet, flush));

    void Set(object key, object value, Action<IDataStoreAdapter> write)
    {
        // The runtime type picks the partition, and an unfamiliar type gets a new one at the end.
        // A null value throws here, before anything has changed.
        if (!localCache.TryGetValue(value.GetType(), out var partition)) localCache[value.GetType()] = partition = [];
        partition[key] = value;
        adapters.ForEach(write);
        // Comes last, so a listener that reads the key back gets the new value.
        Broadcaster.FireListeners(key, value);
    }

    /// <summary>
    /// The first partition with the key wins: stored as int 1 and as text "a", the key gives 1.
    /// </summary>
    public object? this[object key, object? defaultValue] => localCache.Values.FirstOrDefault(partition => partition.ContainsKey(key))?[key] ?? defaultValue;
    public bool HasKey(object key) => this[key, null] != null;
    public int GetInt(object key, int def) => Get(key, def);
    public long GetLong(object key, long def) => Get(key, def);
    public float GetFloat(object key, float def) => Get(key, def);
    public bool GetBool(object key, bool def) => Get(key, def);
    public string GetString(object key, string def) => Get(key, def);

    /// <summary>
    /// There is no conversion: after SetInt, GetLong on the same key returns def.
    /// </summary>
    T Get<T>(object key, T def) => localCache[typeof(T)].GetValueOrDefault(key) is T value ? value : def;

    /// <summary>A key may have been stored as several types.</summary>
    public void Remove(object key)
    {
        foreach (var partition in localCache.Values) partition.Remove(key);
        foreach (var adapter in adapters) adapter.Remove(key);
    }

    /// <summary>
    /// A key stored under two types is listed twice.
    /// </summary>
    public object[] GetKeys() => [.. localCache.Values.SelectMany(static partition => partition.Keys)];
    public void PersistData() => adapters.ForEach(static adapter => adapter.PersistData());

    public void DeleteAll()
    {
        // Rebuilds the five empty partitions instead of only clearing, which also drops those made
        // for other types. Listeners are not told.
        MakePartitions();
        adapters.ForEach(static adapter => adapter.DeleteAll());
    }
}
