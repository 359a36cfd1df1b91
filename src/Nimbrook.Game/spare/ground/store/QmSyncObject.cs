/*
 * Part of a tree of nodes whose entries hold plain values or further nodes. InsertValue walks a
 * path of int keys down the tree, while ApplyPatch merges another tree into this one; both recurse
 * and store each changed child back under its key. The typed getters hand out child nodes as
 * subclasses of QmSyncObject.
 */
namespace Nimbrook;

public partial class QmSyncObject
{
    List<string>? keyNames;
    public int GetIntKeyDataCount() => entries.Count;
    public string WriteToIntKeyJson() => ToString();

    // Names of keys, for whoever inspects a save.
    public virtual string? GetEnumKeyNameByValue(object? value) => null;
    public virtual bool GetEnumKeyValueByName(string name) => false;
    public virtual List<string>? GetEnumKeyNames() => null;
    public virtual string GetKeyString(string itemKey) => itemKey;
    /// <summary>
    /// Asks GetEnumKeyNames once and keeps the list; a null answer isn't kept, so it is asked again
    /// next time.
    /// </summary>
    public List<string>? GetKeyNameList() => keyNames ??= GetEnumKeyNames();

    public bool TryGetSyncObject<T>(string key, out T obj) where T : QmSyncObject, new()
    {
        // obj is assigned whether or not the key exists, so callers must go by the returned bool.
        obj = GetSyncObject<T>(key);
        return entries.ContainsKey(key);
    }

    public bool TryGetSyncObject<T>(int key, out T obj) where T : QmSyncObject, new() => TryGetSyncObject(IntToString.Get(key), out obj);

    /// <summary>Sets a value deep inside the tree; what is missing on the way is made.</summary>
    public void InsertValue(object? value, params int[] pathToValue) => InsertValueRecursive(value, pathToValue);

    void InsertValueRecursive(object? value, ReadOnlySpan<int> path)
    {
        // An empty path changes nothing. With the path 3, 5 the first call goes into node 3, and
        // the second sets 5 there.
        if (path.Length == 0) return;
        if (path.Length == 1) { SetValue(path[0], value); return; }

        var inner = GetSyncObjectReference(path[0]);
        inner.InsertValueRecursive(value, path[1..]);
        // Stored back after the value is in, so that a node made on the way becomes part of the
        // tree.
        SetValue(path[0], inner);
    }

    /// <summary>Takes over what the patch names. An empty patch, or an empty node in it, clears what is there.</summary>
    public void ApplyPatch(QmSyncObject patch)
    {
        // Since the method calls itself for inner nodes, an empty node in a patch clears just the
        // node of that key.
        if (patch.IsEmpty()) { Clear(); return; }

        foreach (var (key, value) in patch.entries)
        {
            // Plain values, null among them, replace what is there; only nodes are merged.
            if (value is not Dictionary<string, object?> node) { entries[key] = value; continue; }
            // There is nothing to merge with, so the patch's node is taken over whole.
            if (!TryGetSyncObject(key, out QmSyncObject mine)) { entries[key] = CopyOf(node); continue; }

            mine.ApplyPatch(new QmSyncObject(node));
            SetValue(key, mine);
        }
    }

    public QmSyncObject GetSyncObject(string key) => GetSyncObject<QmSyncObject>(key);

    /// <summary>
    /// The keys are dropped, and the list follows the order of Nodes().
    /// </summary>
    public List<T> GetUnorderedList<T>() where T : QmSyncObject, new()
    {
        var list = new List<T>(entries.Count);
        foreach (var node in Nodes())
        {
            var copy = new T();
            copy.Copy(node);
            list.Add(copy);
        }
        return list;
    }

    /// <summary>
    /// Keys above int.MaxValue throw an OverflowException instead of wrapping round to another key.
    /// </summary>
    public void SetValue(ulong key, QmSyncObject? node) => SetValue(checked((int)key), node);
}
