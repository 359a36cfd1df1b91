/*
 * Ties the seconds of work a worker has left to their one key, by reference, so that Fields serves
 * both directions.
 */
using Keys = Nimbrook.SyncData_WorkerObject.Keys;

namespace Nimbrook;

public sealed partial class SaveData_WorkerObject : SaveRecord<SyncData_WorkerObject>
{
    public int m_workingTimeLeft;                       // seconds

    protected override void Fields(RecordFields f) => f.Value(Keys.WorkingTimeLeft, ref m_workingTimeLeft);
}

public sealed class SyncData_WorkerObject : KeyedSyncObject<SyncData_WorkerObject.Keys>
{
    public enum Keys { WorkingTimeLeft }
}
