/*
 * Puts rewards loosely at the event, festival or shore, where they wait, and collects them later.
 * The Save methods differ in the place given to Rewards.Give, while the Take methods all start
 * TakeLooseRewards.
 */
namespace Nimbrook;

public partial class Level
{
    /// <summary>For the event or festival that runs.</summary>
    public static void SaveRewardItemList(IReadOnlyList<GoodsData>? goodsDatas, bool isFestival) => Rewards.Give(goodsDatas, RewardFromType.Default, (isFestival ? RewardPlace.Festival : RewardPlace.Event).Loose);
    public static void SaveIslandRewardItemList(IReadOnlyList<GoodsData>? goodsDatas) => Rewards.Give(goodsDatas, RewardFromType.Default, RewardPlace.Shore.Loose);

    /// <summary>
    /// Forget lets the caller go on at once, so the rewards may not have been taken yet when this
    /// returns.
    /// </summary>
    public static void TakeHomeRewardItemList(bool isAdReward) => TakeLooseRewards().Forget();
    public static void TakeEventRewardItemList(bool isFestival) => TakeLooseRewards().Forget();
    public static void TakeIslandRewardItemList() => TakeLooseRewards().Forget();
}
