namespace Nimbrook;

public static partial class QmSaveLoad
{
    static readonly SavedRecord homeRewards = Add(new(HOME_REWARD_LIST, RewardItem.GetHomeRewardListSaveDataObject));

    public static SaveData_HomeRewardList? LoadHomeRewardListData() => Load<SaveData_HomeRewardList>(HOME_REWARD_LIST);
}
