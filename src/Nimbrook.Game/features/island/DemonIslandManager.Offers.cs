namespace Nimbrook;

// Packs for the island, each in its own time.
public sealed partial class DemonIslandManager
{
    const int HoursOfDaily = 10, HoursOfQuick = 8;

    static GoodsData Vigour(int count) => new(GoodsType.IslandEnergy, "IslandEnergy", count);
    static GoodsData Helper => new(GoodsType.Item, "DI_Item_MagicCraftsman", 1);

    public static readonly BillingData
        IslandVigorOnceBillingID = new(Billing.IslandVigorOnceBillingID, [Vigour(500)]),
        IslandDailyVigorBilling1 = new(Billing.IslandDailyVigorBilling1, [Vigour(70)]),
        IslandDailyVigorBilling2 = new(Billing.IslandDailyVigorBilling2, [Vigour(150)]),
        IslandDailyVigorBilling3 = new(Billing.IslandDailyVigorBilling3, [Vigour(310)]),
        IslandWorkdayVigorBillingID = new(Billing.IslandWorkdayVigorBillingID, [Helper, Vigour(400)]),
        IslandWeekendVigorBillingID = new(Billing.IslandWeekendVigorBillingID, [Vigour(300), Helper, new(GoodsType.Item, "Treasure_Gem_1", 2)]),
        IslandQuickBuildBillingID = new(Billing.IslandQuickBuildBillingID, [Helper, Vigour(150)]);

    public static readonly IslandOffer
        Daily = new(Consts.DIM_DailyShowTime, Consts.DIM_DailyShowBuy, TimeSpan.FromHours(HoursOfDaily), static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_VigorSupplyPack)),
        Quick = new(Consts.DIM_QuickShowTime, Consts.DIM_QuickShowBuy, TimeSpan.FromHours(HoursOfQuick), static () => Open(Consts.UIPanel_QuickBuildPack, IslandQuickBuildBillingID, "Quick", Quick!))
        {
            MayBegin = static () => Game.InDemonIsland && IslandBattlePassSystem.Instance is { IsOpen: true, IslandBattlePassDataGroup.GoalType: GameActionTypeID.IslandBuild },
        },
        Workday = new(
            Consts.DIM_WorkdayShowTime, Consts.DIM_WorkdayShowBuy, TimeSpan.FromDays(1),
            static () => Open(Consts.UIPanel_WorkdayVigorPack, IslandWorkdayVigorBillingID, "Workday", Workday!, "weekday_pack"))
        {
            Week = Consts.DIM_WorkdayShowIndex, IsOn = static day => day is not (DayOfWeek.Saturday or DayOfWeek.Sunday),
        },
        Weekend = new(
            Consts.DIM_WeekendShowTime, Consts.DIM_WeekendShowBuy, TimeSpan.FromDays(1),
            static () => Open(Consts.UIPanel_WeekendVigorPack, IslandWeekendVigorBillingID, "Weekend", Weekend!, "weekend_pack"))
        {
            Week = Consts.DIM_WeekendShowIndex, IsOn = static day => day is DayOfWeek.Saturday or DayOfWeek.Sunday,
        };

    static void Open(string panel, BillingData pack, string name, IslandOffer? offer, string counted = "")
    {
        if (counted != "") QmAnalyticsHelper.SendPlain(counted, ("show", 1));
        UIManager.Instance.OpenUIPanel(panel, afferentData: new UIPanel_CommonPackData
        {
            BillingInfo = pack, Title = LanguageManager.GetText("Shore/Pack/" + name), Body = LanguageManager.GetText("Shore/PackSays/" + name), EndTime = offer?.Ends, Counted = counted,
            PayCallBack = () =>
            {
                int energy = pack.goodsList!.Sum(static goods => goods.goodsType == GoodsType.IslandEnergy ? goods.goodsCount : 0);
                if (UIManager.Instance.GetUIByPrefabName(panel).Alive() is { } open) GetIslandEnergyEffect(open.Node, energy);
            },
        });
    }

    /// <summary>After vigour was spent on a rock, until the player has looked at it that day.</summary>
    public void TryShowOnceEnergyBillingPanel()
    {
        if (CanShowOnce) AutoPanelC.Instance.Offer(OpenOnce);
    }

    static bool CanShowOnce => !GameCfgC.IsBlockPayment() && !IsPending(TutorStep.Tip_DemonIsland_Mine) && LocalSaveManager.GetInt(Consts.DIM_OnceValueToday, 0) == 0;

    internal static void OpenOnce()
    {
        LocalSaveManager.SetInt(Consts.DIM_OnceValueToday, 1);          // however it is closed
        Open(Consts.UIPanel_VigorValuePack, IslandVigorOnceBillingID, "Value", offer: null, "potion_pack");
    }
}
