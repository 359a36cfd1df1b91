/*
 * Ties a mine's two indexes, two job times and worker flag to the keys they are saved under,
 * through the list in Fields.
 */
using Keys = Nimbrook.SyncData_MineObject.Keys;

namespace Nimbrook;

public sealed partial class SaveData_MineObject : SaveRecord<SyncData_MineObject>
{
    public int m_loopIndex, m_sizeIndex;
    public ulong m_delayToUpdateTimer, m_collectTime;   // when a job ends; 0: none runs
    public bool m_isUseWorker;

    /// <summary>
    /// Each field is passed by reference with the key of the same meaning; swapping two keys of one
    /// type would compile and mix up their values.
    /// </summary>
    protected override void Fields(RecordFields f) => f
        .Value(Keys.LoopIndex, ref m_loopIndex).Value(Keys.SizeIndex, ref m_sizeIndex)
        .Value(Keys.DelayToUpdateTimer, ref m_delayToUpdateTimer).Value(Keys.CollectTime, ref m_collectTime).Value(Keys.IsUseWorker, ref m_isUseWorker);
}

public sealed class SyncData_MineObject : KeyedSyncObject<SyncData_MineObject.Keys>
{
    public enum Keys { LoopIndex, SizeIndex, DelayToUpdateTimer, CollectTime, IsUseWorker }
}
