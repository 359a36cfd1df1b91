/*
 * Pairs a castle's level, experience and two times with their keys; Fields is the list that hands
 * them over.
 */
using Keys = Nimbrook.SyncData_CastleObject.Keys;

namespace Nimbrook;

public sealed partial class SaveData_CastleObject : SaveRecord<SyncData_CastleObject>
{
    public int m_curentLevel, m_exp;
    public ulong m_delayToCollectTime, m_collectTime;   // the second is 0 when nobody collects

    /// <summary>
    /// A new field needs a member in Keys and an entry here, or this list passes it by.
    /// </summary>
    protected override void Fields(RecordFields f) => f
        .Value(Keys.CurentLevel, ref m_curentLevel).Value(Keys.Exp, ref m_exp).Value(Keys.DelayToCollectTime, ref m_delayToCollectTime).Value(Keys.CollectTime, ref m_collectTime);
}

public sealed class SyncData_CastleObject : KeyedSyncObject<SyncData_CastleObject.Keys>
{
    public enum Keys { CurentLevel, Exp, DelayToCollectTime, CollectTime }
}
