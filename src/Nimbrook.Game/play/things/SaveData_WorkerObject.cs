using Keys = Nimbrook.SyncData_WorkerObject.Keys;

namespace Nimbrook;

public sealed partial class SaveData_WorkerObject : SaveRecord<SyncData_WorkerObject>
{
    public int m_workingTimeLeft;                       // seconds

    public override void Put(SyncWriter to) => to.Set(Keys.WorkingTimeLeft, m_workingTimeLeft);
    public override void Import(QmSyncObject data) => m_workingTimeLeft = data.GetInt(Keys.WorkingTimeLeft);
}

public sealed class SyncData_WorkerObject : KeyedSyncObject<SyncData_WorkerObject.Keys>
{
    public enum Keys { WorkingTimeLeft }
}
