/*
 * Describes a loot bundle: a byte that is no longer kept, the prefab names and, since format 2,
 * the instance loot.
 */
namespace Nimbrook;

public sealed partial class SaveData_LootBundle : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(2).Gone<byte>().List(ref m_lootPrefabNames).Since(2).List(ref m_instanceLoot);
}
