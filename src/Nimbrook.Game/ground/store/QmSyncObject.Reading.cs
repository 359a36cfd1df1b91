/*
 * Looks up the entries of a tree node and gives them out in the type that is asked for. The
 * overloads with an int key turn it into text first, so 7 and "7" are the same entry.
 * GetSyncObject hands out a copy, while GetSyncObjectReference and Nodes wrap the inner dictionary
 * itself. How a value of the wrong kind is met depends on the getter: some throw ValueOfWrongKind,
 * some give 0, and NodeAt logs it.
 */
using System.Globalization;

namespace Nimbrook;

public partial class QmSyncObject
{
    static readonly CultureInfo plain = CultureInfo.InvariantCulture;

    public object? GetValue(string key) => entries.GetValueOrDefault(key);
    /// <summary>
    /// This casts and does not convert: an int that is asked for as a float throws
    /// InvalidCastException, where GetFloat would convert it.
    /// </summary>
    public T? GetValue<T>(string key) => entries.TryGetValue(key, out object? value) ? (T?)value : default;

    public string? GetString(string key) => entries.GetValueOrDefault(key) is { } value ? Convert.ToString(value, plain) : null;
    /// <summary>
    /// Convert accepts numbers, bools and numeric text, and turns null into 0, which covers a
    /// missing key.
    /// </summary>
    public int GetInt(string key) => Get(key, Convert.ToInt32);
    public float GetFloat(string key) => Get(key, Convert.ToSingle);
    /// <summary>
    /// Goes by way of text, because the ints that JsonReader makes are too small for a long. What
    /// cannot be parsed gives 0, where GetInt would throw.
    /// </summary>
    public long GetLong(string key) => long.TryParse(GetString(key), NumberStyles.Integer, plain, out long value) ? value : 0;
    public ulong GetULong(string key) => ulong.TryParse(GetString(key), NumberStyles.Integer, plain, out ulong value) ? value : 0;
    /// <summary>
    /// Null and a missing key give false. Anything else must be a bool already: the number 1 throws
    /// ValueOfWrongKind.
    /// </summary>
    public bool GetBool(string key) => Get(key, static (value, _) => value is { } && (bool)value);

    T Get<T>(string key, Func<object?, IFormatProvider, T> convert)
    {
        try { return convert(entries.GetValueOrDefault(key), plain); }
        catch (Exception error) when (error is FormatException or InvalidCastException or OverflowException) { throw new ValueOfWrongKind(entries, key); }
    }

    public string? GetString(int key) => GetString(IntToString.Get(key));
    public int GetInt(int key) => GetInt(IntToString.Get(key));
    public float GetFloat(int key) => GetFloat(IntToString.Get(key));
    public long GetLong(int key) => GetLong(IntToString.Get(key));
    public ulong GetULong(int key) => GetULong(IntToString.Get(key));
    public bool GetBool(int key) => GetBool(IntToString.Get(key));

    public List<string?> GetStrings() => [.. entries.Keys.Select(GetString)];

    /// <summary>A copy of the node under the key, an empty one when there is none.</summary>
    public T GetSyncObject<T>(string key) where T : QmSyncObject, new()
    {
        var copy = new T();
        if (NodeAt(key) is { } node) copy.DeepCopy(node);
        return copy;
    }

    public QmSyncObject GetSyncObject(int key) => GetSyncObject<QmSyncObject>(IntToString.Get(key));
    public T GetSyncObject<T>(int key) where T : QmSyncObject, new() => GetSyncObject<T>(IntToString.Get(key));

    /// <summary>The node under the key itself: what is set there is set here. An empty one that belongs to nobody when there is none.</summary>
    public QmSyncObject GetSyncObjectReference(string key) =>
        entries.GetValueOrDefault(key) is int or float or bool or string { Length: > 0 } ? throw new ValueOfWrongKind(entries, key) : new(NodeAt(key) ?? [], copy: false);
    public QmSyncObject GetSyncObjectReference(int key) => GetSyncObjectReference(IntToString.Get(key));

    /// <summary>The inner nodes in their order, not copied. Anything else is logged and left out.</summary>
    public IEnumerable<QmSyncObject> Nodes()
    {
        // Runs only as the caller steps through it, so adding a key to this object in the meantime
        // makes the next step throw.
        foreach (string key in entries.Keys)
            if (NodeAt(key) is { } node) yield return new(node, copy: false);
    }

    Dictionary<string, object?>? NodeAt(string key)
    {
        // A missing key is normal and passes in silence. A key that is there without a node, even
        // one that holds null, is logged.
        if (!entries.TryGetValue(key, out object? value)) return null;
        if (value is Dictionary<string, object?> node) return node;

        Log.Error($"QmSyncObject tried to get an invalid nested object! key={key} type={value?.GetType().Name} value={value}");
        return null;
    }
}
