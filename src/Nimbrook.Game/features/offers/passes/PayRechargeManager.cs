namespace Nimbrook;

/// <summary>When a pass is about to end, the game offers to go on with it, with something extra; when there is none, it offers one.</summary>
public static class PayRechargeManager
{
    public enum PanelType { DailyPass, Subscription }

    const int LastDays = 3;

    public static PanelType CurPanelType { get; private set; }

    public static int GetRemainDay(PanelType type) => type == PanelType.DailyPass ? DailyPass.DaysLeft
        : Math.Max(0, (int)Math.Ceiling((LocalDB.GetSubscribeLastPayTime().AddDays(LocalDB.DaysOfSubscription) - TimeC.Cn.Now).TotalDays));

    public static PremiumCurrencyPackDefinition? GetPack(PanelType type) => PremiumCurrencyPackDefinition.GetPackDefinition(type == PanelType.DailyPass ? DailyPass.BillingID : Billing.SubscriptionBillindID);

    /// <summary>Only for who goes on while it still runs.</summary>
    public static List<GoodsData> GetRewardList(PanelType type) => GoodsData.GetGoodsData(type == PanelType.DailyPass
        ? "Magic_Coin_5_Root,1;gems,50;Green_Tree_4,1"
        : "FountainShimmer_1,1;Mystery_Egg_3,1;Dragon_Sharp_1_Root,1");

    /// <summary>Today's gems were just taken: the moment to ask whoever has only few days left.</summary>
    public static void TryOpenDailyPassPanel() => Offer(PanelType.DailyPass, OpenTimesKey.MonthlyCard);

    /// <summary>For camps that have grown beyond their first third.</summary>
    public static void TryOpenSubscriptionPanel()
    {
        if (!Game.InHomeCampArea || UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_Broom) || Board.Instance.GetFogArea(FogGroupID.H) != null) return;

        Offer(PanelType.Subscription, OpenTimesKey.Subscription);
    }

    static void Offer(PanelType type, OpenTimesKey kind)
    {
        if (WhyClosed(type) == null && AutoPanelC.Instance.CanShowToday(kind)) AutoPanelC.Instance.Offer(() => Open(type), kind);
    }

    internal static string? WhyClosed(PanelType type) => GameCfgC.IsBlockPayment() ? "payments are off"
        : GetPack(type) is not { } pack ? "not sold"
        : Billing.HasOpenOrder(pack.BillingId) ? "on its way"
        : GetRemainDay(type) > LastDays ? "enough days left"
        : null;

    internal static void Open(PanelType type)
    {
        CurPanelType = type;
        var pack = GetPack(type)!;
        if (GetRemainDay(type) > 0) UIManager.Instance.OpenUIPanel(Consts.UIPanel_PayRecharge);
        else UIPanel_MonthlyCard.Open(pack);
        BasePackManager.Track(type == PanelType.DailyPass ? "MonthlyCard" : "Subscript", QmAnalyticsHelper.ActionType.AutoOpen, pack.BillingId);
    }

    /// <summary>In the step in which the next thirty days are paid.</summary>
    public static void GiveExtras(PanelType type) => Rewards.Give(GetRewardList(type), RewardFromType.Billing);
}
