namespace Nimbrook;

public partial class QmSyncObject
{
    public void SetValue(string key, object? value) => entries[key] = value is QmSyncObject node ? GetIntKeyDataDic(node) : value;
    public void SetValue(int key, object? value) => SetValue(IntToString.Get(key), value);

    /// <summary>Keeps the node's entries as they are now; nodes further inside stay shared.</summary>
    public void SetValue(string key, QmSyncObject? node) => entries[key] = GetIntKeyDataDic(node);
    public void SetValue(int key, QmSyncObject? node) => SetValue(IntToString.Get(key), node);
    public void SetValue(ulong key, QmSyncObject? node) => SetValue(checked((int)key), node);

    /// <summary>Sets a value deep inside the tree; what is missing on the way is made.</summary>
    public void InsertValue(object? value, params int[] pathToValue) => InsertValueRecursive(value, pathToValue);

    void InsertValueRecursive(object? value, ReadOnlySpan<int> path)
    {
        if (path.Length == 0) return;
        if (path.Length == 1) { SetValue(path[0], value); return; }

        var inner = GetSyncObjectReference(path[0]);
        inner.InsertValueRecursive(value, path[1..]);
        SetValue(path[0], inner);
    }

    /// <summary>Takes over what the patch names. An empty patch, or an empty node in it, clears what is there.</summary>
    public void ApplyPatch(QmSyncObject patch)
    {
        if (patch.IsEmpty()) { Clear(); return; }

        foreach (var (key, value) in patch.entries)
        {
            if (value is not Dictionary<string, object?> node) { entries[key] = value; continue; }
            if (!TryGetSyncObject(key, out QmSyncObject mine)) { entries[key] = CopyOf(node); continue; }

            mine.ApplyPatch(new QmSyncObject(node));
            SetValue(key, mine);
        }
    }
}
