using Keys = Nimbrook.SyncData_EnemyDirector.Keys;

namespace Nimbrook;

public enum EnemyDirectorSpawnStateID { LeadInToSpawnZone, InSpawnZone, FinishedNormalSpawns }
public enum OnslaughtStateID { NoOnslaughts, BetweenWaves, Wave }

/// <summary>How far the enemies of a level have come, in a save.</summary>
public sealed partial class SaveData_EnemyDirector : SaveRecord<SyncData_EnemyDirector>
{
    public EnemyDirectorSpawnStateID m_spawnState;
    public OnslaughtStateID m_onslaughtState;
    public float m_normalSpawnIntervalSeconds;
    public int m_numToSpawnThisInterval, m_totalSpawned_Normal, m_numSpawned_thisOnslaught, m_numSpawnedThisInterval;
    public int m_onslaughtWave, m_numToSpawnThisOnslaught;
    public SaveData_RangeF? m_onslaughtTimeRange;       // seconds
    public SaveData_Timer? m_spawnTimer, m_onslaughtTimer, m_onslaughtRapidSpawnTimer;
    public int m_initialSpawnPointItemLevelTotal;       // of all caves when they first appeared

    public SaveData_EnemyDirector Copy() => (SaveData_EnemyDirector)MemberwiseClone();

    protected override void Fields(RecordFields f) => f
        .Number(Keys.SpawnState, ref m_spawnState)
        .Number(Keys.OnslaughtState, ref m_onslaughtState)
        .Value(Keys.SpawnInterval, ref m_normalSpawnIntervalSeconds)
        .Value(Keys.NumToSpawnThisInterval, ref m_numToSpawnThisInterval)
        .Value(Keys.TotalSpawned, ref m_totalSpawned_Normal)
        .Value(Keys.NumSpawnedThisOnslaught, ref m_numSpawned_thisOnslaught)
        .Value(Keys.NumSpawnedThisInterval, ref m_numSpawnedThisInterval)
        .Value(Keys.OnslaughtWave, ref m_onslaughtWave)
        .Value(Keys.NumToSpawnThisOnslaught, ref m_numToSpawnThisOnslaught)
        .Record(Keys.OnslaughtTimeRange, ref m_onslaughtTimeRange)
        .Record(Keys.SpawnTimer, ref m_spawnTimer)
        .Record(Keys.OnslaughtTimer, ref m_onslaughtTimer)
        .Record(Keys.OnslaughtRapidSpawnTimer, ref m_onslaughtRapidSpawnTimer)
        .Value(Keys.InitialSpawnPointItemLevelTotal, ref m_initialSpawnPointItemLevelTotal);
}

public sealed class SyncData_EnemyDirector : KeyedSyncObject<SyncData_EnemyDirector.Keys>
{
    public enum Keys
    {
        SpawnState, OnslaughtState, SpawnInterval, NumToSpawnThisInterval, TotalSpawned, NumSpawnedThisOnslaught, NumSpawnedThisInterval,
        OnslaughtWave, NumToSpawnThisOnslaught, OnslaughtTimeRange, SpawnTimer, OnslaughtTimer, OnslaughtRapidSpawnTimer, InitialSpawnPointItemLevelTotal,
    }
}
