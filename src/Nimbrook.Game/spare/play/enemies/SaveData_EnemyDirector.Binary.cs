/*
 * Lays out the enemy director's progress in one fixed order: both states by name, the spawn
 * interval and counters, the onslaught time range, three timers, and last the item level total of
 * the initial spawn points.
 */
namespace Nimbrook;

public sealed partial class SaveData_EnemyDirector : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(1)
        .Name(ref m_spawnState).Name(ref m_onslaughtState).Value(ref m_normalSpawnIntervalSeconds).Value(ref m_numToSpawnThisInterval)
        .Value(ref m_totalSpawned_Normal).Value(ref m_numSpawned_thisOnslaught).Value(ref m_numSpawnedThisInterval).Value(ref m_onslaughtWave).Value(ref m_numToSpawnThisOnslaught)
        .Record(ref m_onslaughtTimeRange).Record(ref m_spawnTimer).Record(ref m_onslaughtTimer).Record(ref m_onslaughtRapidSpawnTimer).Value(ref m_initialSpawnPointItemLevelTotal);
}
