/*
 * Shows what the paid row holds and starts its purchase, leaving behind a callback that
 * MiniBattlePassSystem.BuySucceed runs once the purchase is booked.
 */
namespace Nimbrook;

/// <summary>Offers the golden row of the merge challenge.</summary>
public sealed class UIPanel_BuyMiniBP_Tips : PassTips
{
    /// <summary>Once, after it was bought here. It goes with its panel.</summary>
    public static Action? BuyMiniBPTipsCallBack;

    static MiniBattlePassSystem Pass => MiniBattlePassSystem.Instance;

    /// <summary>
    /// Lists the paid rewards of all steps, whether reached or not.
    /// </summary>
    protected override IEnumerable<GoodsData> Rewards => Pass.MiniBattlePassTasks.SelectMany(static task => task.Data.RewardList(isVip: true)).Select(static reward => new GoodsData(reward.name, reward.count));
    protected override int BillingId => Pass.BillingId;
    protected override bool IsBought => Pass.isBuyVip;
    protected override DateTime Ends => Pass.ShopEnds;

    protected override void Pay()
    {
        // Set before paying, so that it is there when the purchase succeeds. It closes this offer,
        // then collects in the challenge panel if that is still alive.
        BuyMiniBPTipsCallBack = () =>
        {
            ClickCloseBtnEvent();
            (UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_MergeChallenge) as UIPanel_MiniBattlePass).Alive()?.ReceiveAllUnlockedReward();
        };
        Billing.Instance.PayWithPayload(new(Pass.BillingId));
    }

    public override void OnRemove() => BuyMiniBPTipsCallBack = null;
}
