namespace Nimbrook;

public sealed partial class EnemyDirector
{
    public SaveData_EnemyDirector GetSaveDataObject() => new()
    {
        m_spawnState = m_spawnState,
        m_onslaughtState = m_onslaughtState,
        m_normalSpawnIntervalSeconds = m_normalSpawnIntervalSeconds,
        m_numToSpawnThisInterval = m_numToSpawnThisInterval,
        m_totalSpawned_Normal = m_totalSpawned_Normal,
        m_numSpawned_thisOnslaught = m_numSpawned_thisOnslaught,
        m_numSpawnedThisInterval = m_numSpawnedThisInterval,
        m_onslaughtWave = m_onslaughtWave,
        m_numToSpawnThisOnslaught = m_numToSpawnThisOnslaught,
        m_onslaughtTimeRange = m_onslaughtTimeRange?.GetSaveDataObject(),
        m_spawnTimer = m_spawnTimer?.GetSaveDataObject(),
        m_onslaughtTimer = m_onslaughtTimer?.GetSaveDataObject(),
        m_onslaughtRapidSpawnTimer = m_onslaughtRapidSpawnTimer?.GetSaveDataObject(),
        m_initialSpawnPointItemLevelTotal = m_initialSpawnPointItemLevelTotal,
    };

    /// <summary>Before it is set up. A record from before its set-up has no timers: then it begins anew.</summary>
    public void InitFromSaveData(SaveData_EnemyDirector data)
    {
        if (data.m_spawnTimer == null) return;

        (m_spawnState, m_onslaughtState, m_normalSpawnIntervalSeconds) = (data.m_spawnState, data.m_onslaughtState, data.m_normalSpawnIntervalSeconds);
        (m_numToSpawnThisInterval, m_numSpawnedThisInterval, m_totalSpawned_Normal) = (data.m_numToSpawnThisInterval, data.m_numSpawnedThisInterval, data.m_totalSpawned_Normal);
        (m_onslaughtWave, m_numToSpawnThisOnslaught, m_numSpawned_thisOnslaught) = (data.m_onslaughtWave, data.m_numToSpawnThisOnslaught, data.m_numSpawned_thisOnslaught);
        m_initialSpawnPointItemLevelTotal = data.m_initialSpawnPointItemLevelTotal;
        m_spawnTimer = new(data.m_spawnTimer);
        if (data.m_onslaughtTimeRange != null) m_onslaughtTimeRange = new(data.m_onslaughtTimeRange);
        if (data.m_onslaughtTimer != null) m_onslaughtTimer = new(data.m_onslaughtTimer);
        if (data.m_onslaughtRapidSpawnTimer != null) m_onslaughtRapidSpawnTimer = new(data.m_onslaughtRapidSpawnTimer);
    }
}
