namespace Nimbrook;

/// <summary>What is bought for the island comes there, wherever the player is.</summary>
static class IslandPurchases
{
    const float SecondsUntilTip = 0.5f;

    internal static Action<int, List<GoodsData>>? For(int billingId) => billingId is >= Billing.IslandDailyVigorBilling1 and <= Billing.IslandQuickBuildBillingID ? Give : null;

    static void Give(int billingId, List<GoodsData> goods)
    {
        Rewards.Give(goods, RewardFromType.Billing, Game.InDemonIsland ? RewardPlace.Here : RewardPlace.Shore.Loose);
        if (billingId is Billing.IslandWorkdayVigorBillingID or Billing.IslandWeekendVigorBillingID && !Game.InDemonIsland) OfferClaim.Show(TellWhereItIs);
    }

    static void TellWhereItIs() => DelayInvoke.DelayDo(static () =>
        UIManager.Instance.TryShowTipActionWithoutUI(false, static () => UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/DemonIsland/GardenBilling_RewardTip"))), SecondsUntilTip);
}
