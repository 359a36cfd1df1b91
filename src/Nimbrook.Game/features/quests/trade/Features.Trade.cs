namespace Nimbrook;

public static partial class Features
{
    const int OrderOfTrade = 20, GlowForTrade = 30;

    static Feature DailyTrade() => new()
    {
        Packs = static () => [new(Billing.DailyQuestBillingID)],
        PanelsToAnswer = [Consts.UIPanel_ReclaimPanel_DailyQuestBP],
        Tables = [new("Odda's trades", DailyQuestManager.Instance.Load)],
        WritePlayer = static data => DailyQuestManager.Instance.OnSave(data),
        ReadPlayer = static data => DailyQuestManager.Instance.OnLoad(data),
        PlaceReady = DailyQuestManager.Instance.OnEnterCamp,
        AsksFor = static kind => DailyQuestManager.Instance.GetRequestedItemDefinition == kind,
        Every3Seconds = DailyQuestManager.Instance.CheckReclaim,
        Jumps = [new(JumpPosType.Airship, static (_, _) => UIPanel_DailyQuest_new.Show()) { IsOpen = static () => DailyQuestManager.Instance.IsEnabled, Name = "Trade/Title" }],
        AutoPanels = [new(AutoPanelMoment.FifthMerge, OrderOfTrade, OfferTrade), new(AutoPanelMoment.Creation, OrderOfTrade, OfferTrade)],
        PaidRewards = { [RewardFromType.DailyQuest] = static () => DailyQuestManager.Instance.IsBuyVip },
        Purchases = { [DailyQuestManager.BillingID] = static (_, _) => UIPanel_DailyQuest_new.BuySucceedCallBack() },
        Tools =
        [
            new("what Odda wants", DailyQuestManager.Instance.PutRequestedItems),
            new("Odda's trade alone", Modal_DailyQuest.Show),
            new("three trades with Odda", static () => DailyQuestManager.Instance.TradeSomeDays(3)),
        ],
        Gallery =
        [
            new("UIPanel_ReclaimPanel_DailyQuestBP", static () =>
            {
                DailyQuestManager.Instance.TradeSomeDays(1);
                ShowMissed(DailyQuestManager.Instance, 7);
            }),
            new(Consts.UIPanel_DailyQuest_new, static () =>
            {
                DailyQuestManager.Instance.TradeSomeDays(5);
                UIPanel_DailyQuest_new.Show();
            }),
        ],
    };

    /// <summary>All that she wants is there, perhaps since this moment: she calls from her barge, once a day.</summary>
    static void OfferTrade()
    {
        var trade = DailyQuestManager.Instance;
        if (!AutoPanelC.Instance.CanShowToday(OpenTimesKey.Trade)
            || trade is not { IsEnabled: true, HasQuest: true }
            || trade.GetCountOfRequestedItemAvailableInCamp < trade.GetRequestItemCount
            || DrawnObject.TotalDragonPower < GlowForTrade
            || !DailyQuestManager.Barge)
            return;

        AutoPanelC.Instance.AddOpenTimes(OpenTimesKey.Trade);
        DailyQuestManager.Barge!.Call();
    }
}
