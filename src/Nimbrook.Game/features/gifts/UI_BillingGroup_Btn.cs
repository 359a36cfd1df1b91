namespace Nimbrook;

/// <summary>The way into the gift centre, and the offers behind its tabs.</summary>
public static class UI_BillingGroup_Btn
{
    const string Page = "BillingGroup", Title = "礼包中心按钮";      // in what is counted

    public static UI_BoosterPack_Btn BoosterPackBtn { get; } = new();
    public static UI_3DaysPack_Btn ThreeDaysPackBtn { get; } = new();
    public static UI_BlackFriday_Btn BlackFridayBtn { get; } = new();
    public static UI_ValueBPElfPack_Btn ValueBpElfPackBtn { get; } = new();

    public static UI_BillingGroup_Btn_Item[] BillingGroupBtnItems { get; } =
        [BoosterPackBtn, ThreeDaysPackBtn, BlackFridayBtn, new UI_DiamondShop_Btn(), new UI_WelcomeBack_Btn(), ValueBpElfPackBtn, new UI_BPElfPack_Btn(), new UI_BPElfShop_Btn(), new UI_MysteryBox_Btn()];

    public static bool isOpen => !GameCfgC.IsBlockPayment() && !GameLoginC.TestBilling && Game.InAHomeArea && BillingGroupBtnItems.Any(static offer => offer.IsOpen);
    public static int News => BillingGroupBtnItems.Count(static offer => offer is { IsOpen: true, HasGift: true }) is > 0 and var gifts ? gifts
        : Array.Exists(BillingGroupBtnItems, static offer => offer is { IsOpen: true, ShouldShowPip: true }) ? HudButton.New
        : 0;

    internal static Dictionary<int, Action<int, List<GoodsData>>> Purchases =>
        BillingGroupBtnItems.SelectMany(static offer => offer.AllBillingIds.Select(id => KeyValuePair.Create(id, (Action<int, List<GoodsData>>)offer.BuySucceedCallBack))).ToDictionary();

    public static UI_BillingGroup_Btn_Item? Offer(UIPanel_BillingGroup.BillingGroupType type) => Array.Find(BillingGroupBtnItems, offer => offer.BillingGroupType == type);

    /// <summary>One that cannot read its settings stays closed and keeps none of the others from opening.</summary>
    internal static void AStart()
    {
        foreach (var offer in BillingGroupBtnItems)
            try { offer.AStart(); }
            catch (Exception error) { Log.Error(error, $"{offer.BillingGroupType} stays closed:"); }
    }

    /// <summary>For rewards that are a purchase. They are asked for once, when the remote settings are known.</summary>
    internal static IEnumerable<BillingData> ReadPacks()
    {
        AStart();
        return new[] { ValueBpElfPackBtn.DailyPack, ValueBpElfPackBtn.LargePack, BlackFridayBtn.blackFridayRewardItem?.Pack }.OfType<LimitedPack>().Concat(UI_WelcomeBack_Btn.Packs).Select(static pack => pack.Bill);
    }

    internal static void CheckStatus()
    {
        if (!Game.InAHomeArea) return;

        foreach (var offer in BillingGroupBtnItems) offer.CheckStatus();
        UIPanel_BillingGroup.RefreshOpen();
    }

    public static void Event_BtnClicked()
    {
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_BillingGroup);
        QmAnalyticsHelper.TrackBillStatistics(Page, QmAnalyticsHelper.ActionType.Open, Title);
    }

    internal static void TrackButton() => QmAnalyticsHelper.TrackBillStatistics(Page, QmAnalyticsHelper.ActionType.ButtonShow, Title);

    /// <param name="how">Show: there is a tab for it. Open: its page is in front.</param>
    internal static void TrackBillingGroupShow(UI_BillingGroup_Btn_Item offer, QmAnalyticsHelper.ActionType how)
    {
        foreach (int id in offer.BillingIds) QmAnalyticsHelper.TrackBillStatistics(Page, how, Billing.GetBillingTitle($"{id}"), $"{id}");
    }
}
