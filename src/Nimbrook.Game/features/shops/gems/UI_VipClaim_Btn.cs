namespace Nimbrook;

/// <summary>The button that fetches everything the player has paid for and gets day by day.</summary>
public static class UI_VipClaim_Btn
{
    /// <summary>A benefit with today's goods.</summary>
    public static int ToCollect => (DailyPass.HasGemsToCollectToday() ? 1 : 0) + (CanCollectSubscription ? 1 : 0);

    static bool CanCollectSubscription => LocalDB.subscribeState && !LocalDB.GetSubscribeReceiveState();

    public static bool Shows => ToCollect > 0 && !GameCfgC.IsBlockPayment();

    public static void Pressed()
    {
        DailyPass.TryGiveTodaysGems();
        TryGiveSubscription();
        CheckStats();
    }

    static void TryGiveSubscription()
    {
        if (!CanCollectSubscription || PremiumCurrencyPackDefinition.GetPackDefinition(Billing.SubscriptionBillindID) is not { } pack) return;

        Trade.Claim(pack.BundleItems.ConvertAll(static item => new GoodsData(item.BundleItemID, item.Amount)), RewardFromType.Subscription, static () => LocalDB.UpdateSubscribeReceiveState(true));
    }

    /// <summary>The first day's eggs came with it.</summary>
    public static void SubscriptionPurchased(int billingId, List<GoodsData> goods)
    {
        if (LocalDB.subscribeState) LocalDB.UpdateSubscribeRechargeState();
        else LocalDB.UpdateSubscribeState(true);
        LocalDB.UpdateSubscribeReceiveState(true);
    }

    /// <summary>Beside the board and in the shop.</summary>
    public static void CheckStats()
    {
        CommonUISystem.Instance.Alive()?.mainPanel.Alive()?.RefreshButtons();
        UberShopSystem.Refresh();
    }
}
