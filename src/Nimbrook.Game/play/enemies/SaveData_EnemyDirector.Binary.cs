namespace Nimbrook;

public sealed partial class SaveData_EnemyDirector : IBinarySerialization
{
    public void Write(QmBinaryWriter w)
    {
        w.Write(1);
        w.Write(m_spawnState.ToString());
        w.Write(m_onslaughtState.ToString());
        w.Write(m_normalSpawnIntervalSeconds);
        w.Write(m_numToSpawnThisInterval);
        w.Write(m_totalSpawned_Normal);
        w.Write(m_numSpawned_thisOnslaught);
        w.Write(m_numSpawnedThisInterval);
        w.Write(m_onslaughtWave);
        w.Write(m_numToSpawnThisOnslaught);
        w.WriteRecord(m_onslaughtTimeRange);
        w.WriteRecord(m_spawnTimer);
        w.WriteRecord(m_onslaughtTimer);
        w.WriteRecord(m_onslaughtRapidSpawnTimer);
        w.Write(m_initialSpawnPointItemLevelTotal);
    }

    public void Read(QmBinaryReader r)
    {
        if (r.Read<int>() < 1) return;

        m_spawnState = Globals.GetEnumValue<EnemyDirectorSpawnStateID>(r.Read<string>());
        m_onslaughtState = Globals.GetEnumValue<OnslaughtStateID>(r.Read<string>());
        r.Read(out m_normalSpawnIntervalSeconds);
        r.Read(out m_numToSpawnThisInterval);
        r.Read(out m_totalSpawned_Normal);
        r.Read(out m_numSpawned_thisOnslaught);
        r.Read(out m_numSpawnedThisInterval);
        r.Read(out m_onslaughtWave);
        r.Read(out m_numToSpawnThisOnslaught);
        m_onslaughtTimeRange = r.ReadRecord<SaveData_RangeF>();
        m_spawnTimer = r.ReadRecord<SaveData_Timer>();
        m_onslaughtTimer = r.ReadRecord<SaveData_Timer>();
        m_onslaughtRapidSpawnTimer = r.ReadRecord<SaveData_Timer>();
        r.Read(out m_initialSpawnPointItemLevelTotal);
    }
}
