using Keys = Nimbrook.SyncData_ObstacleObject.Keys;

namespace Nimbrook;

public sealed partial class SaveData_ObstacleObject : SaveRecord<SyncData_ObstacleObject>
{
    public ulong m_clearTimer;                          // when the running step ends; 0: none runs
    public int m_curentIndex;

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.ClearTimer, m_clearTimer);
        to.Set(Keys.CurIndex, m_curentIndex);
    }

    public override void Import(QmSyncObject data)
    {
        m_clearTimer = data.GetULong(Keys.ClearTimer);
        m_curentIndex = data.GetInt(Keys.CurIndex);
    }
}

public sealed class SyncData_ObstacleObject : KeyedSyncObject<SyncData_ObstacleObject.Keys>
{
    public enum Keys { ClearTimer, CurIndex }
}
