/*
 * Lays out a nexus: the enemy's prefab name, then the spawned value.
 */
namespace Nimbrook;

public sealed partial class SaveData_EnemyNexus : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(1).Value(ref m_enemyPrefabName).Value(ref m_spawned);
}
