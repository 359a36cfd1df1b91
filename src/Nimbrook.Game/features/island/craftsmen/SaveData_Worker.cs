using System.Globalization;
using Keys = Nimbrook.SyncData_Worker.Keys;

namespace Nimbrook;

/// <summary>A craftsman, in a save.</summary>
public sealed partial class SaveData_Worker : SaveRecord<SyncData_Worker>
{
    public string m_name = "";
    public ulong m_guid;                                // of what he works on; 0 for nothing
    public ulong m_busyTime;                            // until then, in Unix seconds

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.Name, m_name);
        to.Set(Keys.Guid, m_guid);
        to.Set(Keys.BusyTime, m_busyTime);
    }

    public override void Import(QmSyncObject data)
    {
        m_name = data.GetString(Keys.Name) ?? "";
        m_guid = data.GetULong(Keys.Guid);
        m_busyTime = data.GetULong(Keys.BusyTime);
    }
}

public sealed class SyncData_Worker : KeyedSyncObject<SyncData_Worker.Keys>
{
    public enum Keys { Name, Guid, BusyTime }
}
