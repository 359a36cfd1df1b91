/*
 * Ties the end time of a building appointment, a source count and a worker flag to the keys they
 * are saved under, through the one list in Fields.
 */
using Keys = Nimbrook.SyncData_BuildObject.Keys;

namespace Nimbrook;

public sealed partial class SaveData_BuildObject : SaveRecord<SyncData_BuildObject>
{
    public ulong m_buildAppointmentFinishTime;          // 0: nobody builds
    public int m_curentSourceCount;
    public bool m_isUseWorker;

    /// <summary>
    /// The fields go by reference, so f can assign them as well as read them.
    /// </summary>
    protected override void Fields(RecordFields f) => f
        .Value(Keys.BuildAppointmentFinishTime, ref m_buildAppointmentFinishTime).Value(Keys.CurentSourceCount, ref m_curentSourceCount).Value(Keys.IsUseWorker, ref m_isUseWorker);
}

public sealed class SyncData_BuildObject : KeyedSyncObject<SyncData_BuildObject.Keys>
{
    public enum Keys { BuildAppointmentFinishTime, CurentSourceCount, IsUseWorker }
}
