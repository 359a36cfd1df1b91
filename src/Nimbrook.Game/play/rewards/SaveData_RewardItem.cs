using Keys = Nimbrook.SyncData_RewardItem.Keys;

namespace Nimbrook;

public sealed partial class SaveData_RewardItem : SaveRecord<SyncData_RewardItem>
{
    public string m_prefabName = "";
    public int m_num;
    public RewardFromType rewardFromType;

    public override void Put(SyncWriter to)
    {
        to.Set(Keys.PrefabName, m_prefabName);
        to.Set(Keys.Num, m_num);
        to.Set(Keys.RewardFromType, (int)rewardFromType);
    }

    public override void Import(QmSyncObject data)
    {
        m_prefabName = data.GetString(Keys.PrefabName) ?? "";
        m_num = data.GetInt(Keys.Num);
        rewardFromType = (RewardFromType)data.GetInt(Keys.RewardFromType);
    }
}

public sealed class SyncData_RewardItem : KeyedSyncObject<SyncData_RewardItem.Keys>
{
    public enum Keys { PrefabName, Num, RewardFromType }
}
