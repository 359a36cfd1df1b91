using Keys = Nimbrook.SyncData_EnemyNexus.Keys;

namespace Nimbrook;

/// <summary>The enemy that a nexus lets out, in a save.</summary>
public sealed partial class SaveData_EnemyNexus : SaveRecord<SyncData_EnemyNexus>
{
    public string? m_enemyPrefabName = "";
    public bool m_spawned;

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.EnemyPrefabName, m_enemyPrefabName);
        to.Set(Keys.IsSpawned, m_spawned);
    }

    public override void Import(QmSyncObject data)
    {
        m_enemyPrefabName = data.GetString(Keys.EnemyPrefabName);
        m_spawned = data.GetBool(Keys.IsSpawned);
    }
}

public sealed class SyncData_EnemyNexus : KeyedSyncObject<SyncData_EnemyNexus.Keys>
{
    public enum Keys { EnemyPrefabName, IsSpawned }
}
