using Keys = Nimbrook.SyncData_PermaCostIncs.Keys;

namespace Nimbrook;

/// <summary>By how much prices have risen for good, in a save.</summary>
public sealed partial class SaveData_PermaCostIncs : SaveRecord<SyncData_PermaCostIncs>
{
    public Dictionary<string, int>? PermaIncrements;   // by tag

    public override void Put(SyncWriter to)
    {
        if (PermaIncrements == null) return;

        to.Open(Keys.PermaIncrements);
        foreach (var (tag, increment) in PermaIncrements) to.Set(tag, increment);
        to.Close();
    }

    public override void Import(QmSyncObject data)
    {
        if (!data.Has(Keys.PermaIncrements)) return;

        var increments = data.Node(Keys.PermaIncrements);
        PermaIncrements = increments.GetKeys().ToDictionary(static tag => tag, increments.GetInt);
    }
}

public sealed class SyncData_PermaCostIncs : KeyedSyncObject<SyncData_PermaCostIncs.Keys>
{
    public enum Keys { PermaIncrements }
}
