using Keys = Nimbrook.SyncData_RewardItem.Keys;

namespace Nimbrook;

public sealed class SaveData_RewardItem : SaveRecord<SyncData_RewardItem>, IBinarySerialization
{
    public string m_prefabName = "";
    public int m_num;
    public RewardFromType rewardFromType;

    protected override void Fields(RecordFields f) => f.Format(31, first: 31)
        .Value(Keys.PrefabName, ref m_prefabName).Value(Keys.Num, ref m_num).Number(Keys.RewardFromType, ref rewardFromType);
}

public sealed class SyncData_RewardItem : KeyedSyncObject<SyncData_RewardItem.Keys>
{
    public enum Keys { PrefabName, Num, RewardFromType }
}
