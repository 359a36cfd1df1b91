using Keys = Nimbrook.SyncData_LootBundle.Keys;

namespace Nimbrook;

/// <summary>What a chest or an orb holds, in a save: some of it by template name, some as whole objects.</summary>
public sealed partial class SaveData_LootBundle : SaveRecord<SyncData_LootBundle>
{
    public List<string>? m_lootPrefabNames;
    public int m_originCount;   // how much was put in since it was last emptied
    public List<SaveData_DrawnObject>? m_instanceLoot;

    public override void Put(SyncWriter to)
    {
        if (m_lootPrefabNames != null)
        {
            to.Open(Keys.LootPrefabNames);
            for (int i = 0; i < m_lootPrefabNames.Count; i++) to.Set(IntToString.Get(i), m_lootPrefabNames[i]);
            to.Close();
        }
        if (m_instanceLoot != null)
        {
            to.Open(Keys.LootInstances);
            for (int i = 0; i < m_instanceLoot.Count; i++) to.Set(IntToString.Get(i), m_instanceLoot[i]);
            to.Close();
        }
        to.Set(Keys.OriginCount, m_originCount);
    }

    public override void Import(QmSyncObject data)
    {
        var names = data.Node(Keys.LootPrefabNames);
        m_lootPrefabNames = [];
        for (int i = 0; i < names.IntKeyDataCount; i++) m_lootPrefabNames.Add(names.GetString(i) ?? "");

        var instances = data.Node(Keys.LootInstances);
        m_instanceLoot = [];
        for (int i = 0; i < instances.IntKeyDataCount; i++) m_instanceLoot.Add(SyncKeys.Read<SaveData_DrawnObject>(instances.GetSyncObjectReference(i)));

        m_originCount = data.GetInt(Keys.OriginCount);
    }
}

public sealed class SyncData_LootBundle : KeyedSyncObject<SyncData_LootBundle.Keys>
{
    public enum Keys { LootPrefabNames, LootInstances, OriginCount }
}
