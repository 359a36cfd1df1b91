/*
 * Shows the waiting rewards of the home as one list, though none is kept here: it is gathered from
 * the loose goods ships whenever someone asks. Adding sends the thing through Rewards.Give to the
 * loose place of the home. Taking goes to Level.TakeLooseRewards, whether it is for home, event,
 * festival or island.
 */
namespace Nimbrook;

// Ways to the loose things among all that waits.
public partial class RewardItem
{
    /// <summary>
    /// Runs anew at each enumeration. A ship that has no owned home level adds nothing; one with
    /// three entries there yields three rewards, which share its itemFromType.
    /// </summary>
    static IEnumerable<RewardItem> panelDelayBringHomeList =>
        from ship in GoodsShipManager.Instance.AllShipDataList where ship.shipType == GoodsShipType.Loose
        from thing in ship.GetOwnedLevel(Consts.LEVEL_HOME)?.dataDict ?? [] select new RewardItem(thing.Key.prefabName, thing.Value, ship.itemFromType);

    public static void AddItemToSaveHomeRewardList(RewardItem reward) => Rewards.Give([new(GoodsType.Item, reward.PrefabName, reward.Num)], reward.GetRewardFromType, RewardPlace.Home.Loose);

    public static SaveData_HomeRewardList GetHomeRewardListSaveDataObject() => new()
    {
        m_panelDelayBringHomeList = [.. panelDelayBringHomeList.Select(static reward => new SaveData_RewardItem { m_prefabName = reward.PrefabName, m_num = reward.Num, rewardFromType = reward.GetRewardFromType })],
    };

    public static void InitHomeRewardList() => QmSaveLoad.LoadPlayerData();

    public static Task TakeHomeRewardItemDrop(bool isADReward) => Level.TakeLooseRewards();
    public static Task TakeEventRewardItemDrop() => Level.TakeLooseRewards();
    public static Task TakeFestivalRewardItemDrop() => Level.TakeLooseRewards();
    public static Task TakeIslandRewardItemDrop() => Level.TakeLooseRewards();
}
