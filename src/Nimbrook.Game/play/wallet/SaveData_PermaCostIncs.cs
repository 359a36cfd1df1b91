using Keys = Nimbrook.SyncData_PermaCostIncs.Keys;

namespace Nimbrook;

/// <summary>By how much prices have risen for good, in a save.</summary>
public sealed partial class SaveData_PermaCostIncs : SaveRecord<SyncData_PermaCostIncs>
{
    public Dictionary<string, int>? PermaIncrements;   // by tag

    protected override void Fields(RecordFields f) => f.Counts(Keys.PermaIncrements, ref PermaIncrements);
}

public sealed class SyncData_PermaCostIncs : KeyedSyncObject<SyncData_PermaCostIncs.Keys>
{
    public enum Keys { PermaIncrements }
}
