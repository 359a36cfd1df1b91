namespace Nimbrook;

public partial class QmSyncObject
{
    public void SetValue(string key, object? value) => entries[key] = value is QmSyncObject node ? GetIntKeyDataDic(node) : value;
    public void SetValue(int key, object? value) => SetValue(IntToString.Get(key), value);

    /// <summary>Keeps the node's entries as they are now; nodes further inside stay shared.</summary>
    public void SetValue(string key, QmSyncObject? node) => entries[key] = GetIntKeyDataDic(node);
    public void SetValue(int key, QmSyncObject? node) => SetValue(IntToString.Get(key), node);
}
