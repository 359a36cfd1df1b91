using Keys = Nimbrook.SyncData_TimeStamp.Keys;

namespace Nimbrook;

/// <summary>A point in time in a save.</summary>
public sealed partial class SaveData_TimeStamp : SaveRecord<SyncData_TimeStamp>
{
    public ulong m_timestamp;   // Unix seconds

    public SaveData_TimeStamp() { }
    public SaveData_TimeStamp(ulong stamp) => m_timestamp = stamp;

    public override void Put(SyncWriter to) => to.Set(Keys.Timestamp, m_timestamp);
    public override void Import(QmSyncObject data) => m_timestamp = data.GetULong(Keys.Timestamp);
}

public sealed class SyncData_TimeStamp : KeyedSyncObject<SyncData_TimeStamp.Keys>
{
    public enum Keys { Timestamp }
}
