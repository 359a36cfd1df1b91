namespace Nimbrook;

/// <summary>A gap in the air that lets out one enemy.</summary>
public sealed class EnemySpawnNexus : Component, ISavedWithThing
{
    const float ChanceOfLaugh = 0.25f;

    readonly Timer m_spawnDelay = new(2, 4);
    string m_enemyPrefabName = "";
    bool m_spawned;

    internal bool IsOpen => !m_spawned;

    public void InitSkorvinType_NoPositionChange(string enemyPrefabName) => m_enemyPrefabName = enemyPrefabName;

    protected override void OnFrame()
    {
        if (!m_spawned && m_enemyPrefabName != "" && !Game.IsSimulationPaused() && m_spawnDelay.IsUpdateDone(Time.Delta)) SpawnEnemy();
    }

    void SpawnEnemy()
    {
        m_spawned = true;
        if (DrawnObject.Make(m_enemyPrefabName) is not Enemy enemy) return;

        enemy.SetRootPosition(Node.Get<DrawnObject>()!.Position2D);
        enemy.Initialize();
        enemy.SpawnInit();
        AudioPlayer.PlaySound("SFX_Bundle_EnemyAppear", enemy.Definition!.ItemLevel);
        if (Globals.Chance(ChanceOfLaugh)) AudioPlayer.PlaySound("SFX_Bundle_EnemyLaugh");
        ObjectAnim.PlayNewEnemyAppear(enemy);
    }

    public void SaveInto(SaveData_DrawnObject record) => record.m_enemyNexusData = new() { m_enemyPrefabName = m_enemyPrefabName, m_spawned = m_spawned };

    /// <summary>Without a record of its own it lets nobody out.</summary>
    public void ReadFrom(SaveData_DrawnObject record) => (m_enemyPrefabName, m_spawned) = (record.m_enemyNexusData?.m_enemyPrefabName ?? "", record.m_enemyNexusData?.m_spawned ?? true);
}
