using Keys = Nimbrook.SyncData_TimeStamp.Keys;

namespace Nimbrook;

/// <summary>A point in time in a save.</summary>
public sealed class SaveData_TimeStamp : SaveRecord<SyncData_TimeStamp>, IBinarySerialization
{
    public ulong m_timestamp;   // Unix seconds

    public SaveData_TimeStamp() { }
    public SaveData_TimeStamp(ulong stamp) => m_timestamp = stamp;

    protected override void Fields(RecordFields f) => f.Format(2).Value(Keys.Timestamp, ref m_timestamp);
}

public sealed class SyncData_TimeStamp : KeyedSyncObject<SyncData_TimeStamp.Keys>
{
    public enum Keys { Timestamp }
}
