namespace Nimbrook;

public sealed partial class EnemyDirector
{
    public SaveData_EnemyDirector GetSaveDataObject()
    {
        var copy = saved.Copy();
        copy.m_onslaughtTimeRange = m_onslaughtTimeRange?.GetSaveDataObject();
        copy.m_spawnTimer = m_spawnTimer?.GetSaveDataObject();
        copy.m_onslaughtTimer = m_onslaughtTimer?.GetSaveDataObject();
        copy.m_onslaughtRapidSpawnTimer = m_onslaughtRapidSpawnTimer?.GetSaveDataObject();
        return copy;
    }

    /// <summary>Before it is set up. A record from before its set-up has no timers: then it begins anew.</summary>
    public void InitFromSaveData(SaveData_EnemyDirector data)
    {
        if (data.m_spawnTimer == null) return;

        saved = data;
        m_spawnTimer = new(data.m_spawnTimer);
        if (data.m_onslaughtTimeRange != null) m_onslaughtTimeRange = new(data.m_onslaughtTimeRange);
        if (data.m_onslaughtTimer != null) m_onslaughtTimer = new(data.m_onslaughtTimer);
        if (data.m_onslaughtRapidSpawnTimer != null) m_onslaughtRapidSpawnTimer = new(data.m_onslaughtRapidSpawnTimer);
    }
}
