namespace Nimbrook;

// Who there is, and at what. It is saved with the board, so that nobody works on something that is not there.
public sealed partial class Worker
{
    const string Key = "save_workers_key";

    public static bool HasWorkerInit { get; private set; }

    /// <summary>With the player's other records, also when another copy has replaced them.</summary>
    public static void InitWorkers()
    {
        workers.Clear();
        if (QmSyncObject.TryParse(LocalSaveManager.GetString(Key, ""), out var data)) InitWorkersBySyncData(data);
        HasWorkerInit = true;
    }

    /// <summary>How many there are, and then each of them.</summary>
    static void InitWorkersBySyncData(QmSyncObject data)
    {
        for (int i = 1; i <= data.GetInt(0); i++)
            if (data.HasKey(i) && SyncKeys.Read<SaveData_Worker>(data.GetSyncObject(i)) is { m_name: not "" } record && GetWorkerByName(record.m_name) == null)
                workers.Add(new() { name = record.m_name, m_targetGuid = record.m_guid, m_busyTimeStamp = new(record.m_busyTime), State = record.m_guid == 0 ? WorkStateID.Idle : WorkStateID.Working });
    }

    static void SaveData() => LocalSaveManager.SetWithPlace(Key, static () => GetSyncObj().ToString());

    static QmSyncObject GetSyncObj()
    {
        var data = new QmSyncObject();
        data.SetValue(0, workers.Count);
        for (int i = 0; i < workers.Count; i++)
            data.SetValue(i + 1, new SaveData_Worker { m_name = workers[i].name, m_guid = workers[i].m_targetGuid, m_busyTime = workers[i].m_busyTimeStamp.GetTime() }.Export());
        return data;
    }
}
