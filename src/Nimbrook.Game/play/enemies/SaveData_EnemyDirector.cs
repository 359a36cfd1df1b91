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

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.SpawnState, (int)m_spawnState);
        to.Set(Keys.OnslaughtState, (int)m_onslaughtState);
        to.Set(Keys.SpawnInterval, m_normalSpawnIntervalSeconds);
        to.Set(Keys.NumToSpawnThisInterval, m_numToSpawnThisInterval);
        to.Set(Keys.TotalSpawned, m_totalSpawned_Normal);
        to.Set(Keys.NumSpawnedThisOnslaught, m_numSpawned_thisOnslaught);
        to.Set(Keys.NumSpawnedThisInterval, m_numSpawnedThisInterval);
        to.Set(Keys.OnslaughtWave, m_onslaughtWave);
        to.Set(Keys.NumToSpawnThisOnslaught, m_numToSpawnThisOnslaught);
        if (m_onslaughtTimeRange != null) to.Set(Keys.OnslaughtTimeRange, m_onslaughtTimeRange);
        if (m_spawnTimer != null) to.Set(Keys.SpawnTimer, m_spawnTimer);
        if (m_onslaughtTimer != null) to.Set(Keys.OnslaughtTimer, m_onslaughtTimer);
        if (m_onslaughtRapidSpawnTimer != null) to.Set(Keys.OnslaughtRapidSpawnTimer, m_onslaughtRapidSpawnTimer);
        to.Set(Keys.InitialSpawnPointItemLevelTotal, m_initialSpawnPointItemLevelTotal);
    }

    public override void Import(QmSyncObject data)
    {
        m_spawnState = (EnemyDirectorSpawnStateID)data.GetInt(Keys.SpawnState);
        m_onslaughtState = (OnslaughtStateID)data.GetInt(Keys.OnslaughtState);
        m_normalSpawnIntervalSeconds = data.GetFloat(Keys.SpawnInterval);
        m_numToSpawnThisInterval = data.GetInt(Keys.NumToSpawnThisInterval);
        m_totalSpawned_Normal = data.GetInt(Keys.TotalSpawned);
        m_numSpawned_thisOnslaught = data.GetInt(Keys.NumSpawnedThisOnslaught);
        m_numSpawnedThisInterval = data.GetInt(Keys.NumSpawnedThisInterval);
        m_onslaughtWave = data.GetInt(Keys.OnslaughtWave);
        m_numToSpawnThisOnslaught = data.GetInt(Keys.NumToSpawnThisOnslaught);
        data.TryGetRecord(Keys.OnslaughtTimeRange, out m_onslaughtTimeRange);
        data.TryGetRecord(Keys.SpawnTimer, out m_spawnTimer);
        data.TryGetRecord(Keys.OnslaughtTimer, out m_onslaughtTimer);
        data.TryGetRecord(Keys.OnslaughtRapidSpawnTimer, out m_onslaughtRapidSpawnTimer);
        m_initialSpawnPointItemLevelTotal = data.GetInt(Keys.InitialSpawnPointItemLevelTotal);
    }
}

public sealed class SyncData_EnemyDirector : KeyedSyncObject<SyncData_EnemyDirector.Keys>
{
    public enum Keys
    {
        SpawnState, OnslaughtState, SpawnInterval, NumToSpawnThisInterval, TotalSpawned, NumSpawnedThisOnslaught, NumSpawnedThisInterval,
        OnslaughtWave, NumToSpawnThisOnslaught, OnslaughtTimeRange, SpawnTimer, OnslaughtTimer, OnslaughtRapidSpawnTimer, InitialSpawnPointItemLevelTotal,
    }
}
