using Keys = Nimbrook.SyncData_EnemyNexus.Keys;

namespace Nimbrook;

/// <summary>The enemy that a nexus lets out, in a save.</summary>
public sealed partial class SaveData_EnemyNexus : SaveRecord<SyncData_EnemyNexus>
{
    public string? m_enemyPrefabName = "";
    public bool m_spawned;

    protected override void Fields(RecordFields f) => f.Value(Keys.EnemyPrefabName, ref m_enemyPrefabName).Value(Keys.IsSpawned, ref m_spawned);
}

public sealed class SyncData_EnemyNexus : KeyedSyncObject<SyncData_EnemyNexus.Keys>
{
    public enum Keys { EnemyPrefabName, IsSpawned }
}
