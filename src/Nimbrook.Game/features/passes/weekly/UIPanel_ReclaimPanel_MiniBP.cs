/*
 * Fills the shared dialog PassReclaim with the steps, rewards and actions of the merge challenge,
 * asking the pass system anew at each call.
 */
namespace Nimbrook;

/// <summary>The next gift of the merge challenge, for gems.</summary>
public sealed class UIPanel_ReclaimPanel_MiniBP : PassReclaim
{
    static MiniBattlePassSystem Pass => MiniBattlePassSystem.Instance;

    protected override int Level => Pass.GetLevelByScoreNow();
    /// <summary>
    /// The count of reached steps is also the index of the first one not reached: after 3 steps,
    /// index 3 is the fourth. Past the last step it is null.
    /// </summary>
    protected override (GoodsData, GoodsData)? Next => Pass.MiniBattlePassTasks.ElementAtOrDefault(Level)?.Data is { } step ? (step.RewardList(false)[0].ToGoods(), step.RewardList(true)[0].ToGoods()) : null;
    protected override bool HasPaidRow => Pass.isBuyVip;
    protected override GemSpendTo? SpentOn => GemSpendTo.MiniBattlePassReclaim;
    protected override void Complete() => Pass.ForceFinishLevel();
    protected override void ReceiveAll() => Pass.ReceiveAll();
}
