/*
 * Registers the record of rewards that wait for the camp, whose content comes from RewardItem's
 * own list, and loads it typed.
 */
namespace Nimbrook;

public static partial class QmSaveLoad
{
    public const string HOME_REWARD_LIST = "_HomeRewardList";

    static readonly SavedRecord homeRewards = Add(new(HOME_REWARD_LIST, RewardItem.GetHomeRewardListSaveDataObject) { OlderForm = typeof(SaveData_HomeRewardList) });

    public static SaveData_HomeRewardList? LoadHomeRewardListData() => Load<SaveData_HomeRewardList>(HOME_REWARD_LIST);
}
