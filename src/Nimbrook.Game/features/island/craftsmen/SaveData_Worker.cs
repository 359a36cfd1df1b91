using System.Globalization;
using Keys = Nimbrook.SyncData_Worker.Keys;

namespace Nimbrook;

/// <summary>A craftsman, in a save.</summary>
public sealed partial class SaveData_Worker : SaveRecord<SyncData_Worker>
{
    public string m_name = "";
    public ulong m_guid;                                // of what he works on; 0 for nothing
    public ulong m_busyTime;                            // until then, in Unix seconds

    protected override void Fields(RecordFields f) => f.Value(Keys.Name, ref m_name).Value(Keys.Guid, ref m_guid).Value(Keys.BusyTime, ref m_busyTime);
}

public sealed class SyncData_Worker : KeyedSyncObject<SyncData_Worker.Keys>
{
    public enum Keys { Name, Guid, BusyTime }
}
