/*
 * Holds one reward as a name, a count and a source, and ties each to its key in Fields, which
 * hands the fields over by ref so that they can be set as well as read.
 */
using Keys = Nimbrook.SyncData_RewardItem.Keys;

namespace Nimbrook;

public sealed partial class SaveData_RewardItem : SaveRecord<SyncData_RewardItem>
{
    public string m_prefabName = "";
    public int m_num;
    public RewardFromType rewardFromType;

    protected override void Fields(RecordFields f) => f.Value(Keys.PrefabName, ref m_prefabName).Value(Keys.Num, ref m_num).Number(Keys.RewardFromType, ref rewardFromType);
}

public sealed class SyncData_RewardItem : KeyedSyncObject<SyncData_RewardItem.Keys>
{
    /// <summary>
    /// Numbered by position from 0 to 2, so a key put in between would shift those after it.
    /// </summary>
    public enum Keys { PrefabName, Num, RewardFromType }
}
