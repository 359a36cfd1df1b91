/*
 * A dictionary whose values sit in cells that can be changed in place, and a base for statistics
 * built on it. AbstractOvStats leaves Reset to its subclasses, while HardReset drops every entry.
 */
namespace Nimbrook;

/// <summary>Values by key, with a name for all of them together. Without a key nothing is found and nothing changes.</summary>
public class KeyValueContainer<TKey, TValue>(TKey? containerKey = default) where TKey : notnull
{
    readonly Dictionary<TKey, DataObject> dataMap = [];

    public TKey? ContainerKey => containerKey;

    /// <summary>
    /// A missing key gives the default, such as 0 for int; Contains tells that from a stored
    /// default.
    /// </summary>
    public TValue? Get(TKey? key) => key != null && dataMap.TryGetValue(key, out var cell) ? cell.Value : default;
    public bool Contains(TKey? key) => key != null && dataMap.ContainsKey(key);
    public int Count() => dataMap.Count;

    public void Put(TKey? key, TValue value, bool updateIfExists)
    {
        if (key == null) return;

        // A new key is added whatever updateIfExists says; the flag decides just whether an
        // existing value is replaced.
        if (!dataMap.TryGetValue(key, out var cell)) dataMap[key] = new(key, value);
        else if (updateIfExists) cell.Value = value;
    }

    public void Remove(TKey? key)
    {
        if (key != null) dataMap.Remove(key);
    }

    public void Clear() => dataMap.Clear();

    public sealed class DataObject(TKey key, TValue value)
    {
        public TKey Key => key;
        public TValue Value { get; set; } = value;
    }
}

/// <summary>Statistics by name.</summary>
public abstract class AbstractOvStats
{
    protected readonly KeyValueContainer<string, object?> statMap = new();

    public abstract void Reset();
    public void HardReset() => statMap.Clear();
}
