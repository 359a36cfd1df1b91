using CorvaneGames.Nimbrook.Activity;

namespace Nimbrook;

/// <summary>Offers the golden row of the season.</summary>
public sealed class UIPanel_BuyBP_Tips : PassTips
{
    /// <summary>Once, after the gold pass was bought here: whoever marks it as bought calls this afterwards. It goes with its panel.</summary>
    public static Action? BuyBPTipsCallBack;

    static BattlePassActivity Pass => BattlePassActivity.Instance;
    static PremiumCurrencyPackDefinition? Pack => PremiumCurrencyPackDefinition.GetBattlePassDefinition();

    protected override IEnumerable<GoodsData> Rewards => Enumerable.Range(1, BattlePassData.LEVEL_MAX)
        .Select(Pass.GetRewardPay)
        .OfType<RewardItem>()
        .Select(static reward => new GoodsData(reward.PrefabName, reward.Num));
    protected override int BillingId => Pack?.BillingId ?? Billing.NoBillingID;
    protected override bool IsBought => Pass.m_isPayGoldPass;
    protected override DateTime Ends => CompetitionSeason.Instance.Ends;

    protected override void Pay()
    {
        if (Pack is not { } pack) return;

        BuyBPTipsCallBack = ClickCloseBtnEvent;
        Billing.Instance.TryMakePurchase(pack);
    }

    public override void OnRemove() => BuyBPTipsCallBack = null;
}
