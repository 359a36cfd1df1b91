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
    public List<string>? GetKeyNameList() => keyNames ??= GetEnumKeyNames();
}
