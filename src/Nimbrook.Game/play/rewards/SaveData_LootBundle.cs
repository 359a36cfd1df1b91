using Keys = Nimbrook.SyncData_LootBundle.Keys;

namespace Nimbrook;

/// <summary>What a chest or an orb holds, in a save: some of it by template name, some as whole objects.</summary>
public sealed partial class SaveData_LootBundle : SaveRecord<SyncData_LootBundle>
{
    public List<string>? m_lootPrefabNames;
    public int m_originCount;   // how much was put in since it was last emptied
    public List<SaveData_DrawnObject>? m_instanceLoot;

    protected override void Fields(RecordFields f) => f
        .List(Keys.LootPrefabNames, ref m_lootPrefabNames)
        .List(Keys.LootInstances, ref m_instanceLoot)
        .Value(Keys.OriginCount, ref m_originCount);
}

public sealed class SyncData_LootBundle : KeyedSyncObject<SyncData_LootBundle.Keys>
{
    public enum Keys { LootPrefabNames, LootInstances, OriginCount }
}
