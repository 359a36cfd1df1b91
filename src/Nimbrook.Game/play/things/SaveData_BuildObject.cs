using Keys = Nimbrook.SyncData_BuildObject.Keys;

namespace Nimbrook;

public sealed partial class SaveData_BuildObject : SaveRecord<SyncData_BuildObject>
{
    public ulong m_buildAppointmentFinishTime;          // 0: nobody builds
    public int m_curentSourceCount;
    public bool m_isUseWorker;

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.BuildAppointmentFinishTime, m_buildAppointmentFinishTime);
        to.Set(Keys.CurentSourceCount, m_curentSourceCount);
        to.Set(Keys.IsUseWorker, m_isUseWorker);
    }

    public override void Import(QmSyncObject data)
    {
        m_buildAppointmentFinishTime = data.GetULong(Keys.BuildAppointmentFinishTime);
        m_curentSourceCount = data.GetInt(Keys.CurentSourceCount);
        m_isUseWorker = data.GetBool(Keys.IsUseWorker);
    }
}

public sealed class SyncData_BuildObject : KeyedSyncObject<SyncData_BuildObject.Keys>
{
    public enum Keys { BuildAppointmentFinishTime, CurentSourceCount, IsUseWorker }
}
