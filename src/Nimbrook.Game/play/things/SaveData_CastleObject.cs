using Keys = Nimbrook.SyncData_CastleObject.Keys;

namespace Nimbrook;

public sealed partial class SaveData_CastleObject : SaveRecord<SyncData_CastleObject>
{
    public int m_curentLevel, m_exp;
    public ulong m_delayToCollectTime, m_collectTime;   // the second is 0 when nobody collects

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.CurentLevel, m_curentLevel);
        to.Set(Keys.Exp, m_exp);
        to.Set(Keys.DelayToCollectTime, m_delayToCollectTime);
        to.Set(Keys.CollectTime, m_collectTime);
    }

    public override void Import(QmSyncObject data)
    {
        m_curentLevel = data.GetInt(Keys.CurentLevel);
        m_exp = data.GetInt(Keys.Exp);
        m_delayToCollectTime = data.GetULong(Keys.DelayToCollectTime);
        m_collectTime = data.GetULong(Keys.CollectTime);
    }
}

public sealed class SyncData_CastleObject : KeyedSyncObject<SyncData_CastleObject.Keys>
{
    public enum Keys { CurentLevel, Exp, DelayToCollectTime, CollectTime }
}
