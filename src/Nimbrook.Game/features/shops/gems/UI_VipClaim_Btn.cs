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

    public static bool TryGiveSubscription() =>
        CanCollectSubscription && Trade.Claim([new(PremiumShopSystem.SubscriptionGift, PremiumShopSystem.SubscriptionGiftCount)], RewardFromType.Subscription, static () => LocalDB.UpdateSubscribeReceiveState(true));

    /// <summary>Beside the board and in the shop.</summary>
    public static void CheckStats()
    {
        CommonUISystem.Instance.Alive()?.mainPanel.Alive()?.RefreshButtons();
        UberShopSystem.Refresh();
    }
}
