/*
 * Holds one point in time as whole seconds and names the key under which the tree keeps it.
 */
using Keys = Nimbrook.SyncData_TimeStamp.Keys;

namespace Nimbrook;

/// <summary>A point in time in a save.</summary>
public sealed partial class SaveData_TimeStamp : SaveRecord<SyncData_TimeStamp>
{
    public ulong m_timestamp;   // Unix seconds

    /// <summary>
    /// SyncKeys.Read can only make records that have a constructor without parameters.
    /// </summary>
    public SaveData_TimeStamp() { }
    public SaveData_TimeStamp(ulong stamp) => m_timestamp = stamp;

    protected override void Fields(RecordFields f) => f.Value(Keys.Timestamp, ref m_timestamp);
}

public sealed class SyncData_TimeStamp : KeyedSyncObject<SyncData_TimeStamp.Keys>
{
    public enum Keys { Timestamp }
}
