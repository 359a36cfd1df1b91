/*
 * Ties an obstacle's step index and the end of its running step to their keys.
 */
using Keys = Nimbrook.SyncData_ObstacleObject.Keys;

namespace Nimbrook;

public sealed partial class SaveData_ObstacleObject : SaveRecord<SyncData_ObstacleObject>
{
    public ulong m_clearTimer;                          // when the running step ends; 0: none runs
    public int m_curentIndex;

    /// <summary>
    /// The index goes under CurIndex, a shorter name than the field has.
    /// </summary>
    protected override void Fields(RecordFields f) => f.Value(Keys.ClearTimer, ref m_clearTimer).Value(Keys.CurIndex, ref m_curentIndex);
}

public sealed class SyncData_ObstacleObject : KeyedSyncObject<SyncData_ObstacleObject.Keys>
{
    public enum Keys { ClearTimer, CurIndex }
}
