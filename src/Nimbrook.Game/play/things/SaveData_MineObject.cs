using Keys = Nimbrook.SyncData_MineObject.Keys;

namespace Nimbrook;

public sealed partial class SaveData_MineObject : SaveRecord<SyncData_MineObject>
{
    public int m_loopIndex, m_sizeIndex;
    public ulong m_delayToUpdateTimer, m_collectTime;   // when a job ends; 0: none runs
    public bool m_isUseWorker;

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.LoopIndex, m_loopIndex);
        to.Set(Keys.SizeIndex, m_sizeIndex);
        to.Set(Keys.DelayToUpdateTimer, m_delayToUpdateTimer);
        to.Set(Keys.CollectTime, m_collectTime);
        to.Set(Keys.IsUseWorker, m_isUseWorker);
    }

    public override void Import(QmSyncObject data)
    {
        m_loopIndex = data.GetInt(Keys.LoopIndex);
        m_sizeIndex = data.GetInt(Keys.SizeIndex);
        m_delayToUpdateTimer = data.GetULong(Keys.DelayToUpdateTimer);
        m_collectTime = data.GetULong(Keys.CollectTime);
        m_isUseWorker = data.GetBool(Keys.IsUseWorker);
    }
}

public sealed class SyncData_MineObject : KeyedSyncObject<SyncData_MineObject.Keys>
{
    public enum Keys { LoopIndex, SizeIndex, DelayToUpdateTimer, CollectTime, IsUseWorker }
}
