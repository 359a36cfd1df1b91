namespace Nimbrook;

/// <summary>The button that fetches everything the player has paid for and gets day by day.</summary>
public static class UI_VipClaim_Btn
{
    /// <summary>A benefit with today's goods.</summary>
    public static int ToCollect => (DailyPass.HasGemsToCollectToday() ? 1 : 0) + (CanCollectSubscription ? 1 : 0) + (ConcentrateWorkC.HasGemsToCollectToday ? 1 : 0);

    static bool CanCollectSubscription => LocalDB.subscribeState && !LocalDB.GetSubscribeReceiveState();

    public static bool Shows => ToCollect > 0 && !GameCfgC.IsBlockPayment();

    /// <summary>Everything that is due today.</summary>
    public static (bool Gems, bool Gift, bool Focus) Collect()
    {
        var given = (DailyPass.TryGiveTodaysGems(), TryGiveSubscription(), ConcentrateWorkC.Receive());
        CheckStats();
        return given;
    }

    public static void Pressed()
    {
        var (gems, gift, focus) = Collect();
        if (!gems && !gift && !focus) return;

        UIPanel_MonthlyCollect.Open(gems, gift, focus);
        if (!gems) return;

        MessageSubscriptionC.Instance.TrySubscript(SubscriptTemplate.MonthlyCardReceive, true);
        PayRechargeManager.TryOpenDailyPassPanel();
    }

    /// <summary>Of one day.</summary>
    public static List<GoodsData> GiftOfSubscription => PremiumCurrencyPackDefinition.GetPackDefinition(Billing.SubscriptionBillindID)?.BundleItems
        .ConvertAll(static item => new GoodsData(item.BundleItemID, item.Amount))
        ?? [];

    static bool TryGiveSubscription() => CanCollectSubscription && Trade.Claim(GiftOfSubscription, RewardFromType.Subscription, static () => LocalDB.UpdateSubscribeReceiveState(true));

    /// <summary>The first day's eggs came with it.</summary>
    public static void SubscriptionPurchased(int billingId, List<GoodsData> goods)
    {
        if (LocalDB.subscribeState)
        {
            Endings.NoteBought(billingId, Consts.SubscribeUpdateTime);
            LocalDB.UpdateSubscribeRechargeState();
            PayRechargeManager.GiveExtras(PayRechargeManager.PanelType.Subscription);
        }
        else BeginSubscription();
        LocalDB.UpdateSubscribeReceiveState(true);
    }

    internal static void BeginSubscription()
    {
        Endings.NoteBought(Billing.SubscriptionBillindID, Consts.SubscribeUpdateTime);
        LocalDB.UpdateSubscribeState(true);
    }

    /// <summary>Beside the board and in the shop.</summary>
    public static void CheckStats()
    {
        UIPanel_MainPanel.Current?.RefreshButtons();
        UberShopSystem.Refresh();
    }
}
