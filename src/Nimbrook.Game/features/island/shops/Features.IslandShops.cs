namespace Nimbrook;

public static partial class Features
{
    static Feature IslandShops() => new()
    {
        GivesElsewhere = static (billingId, _) => IslandPurchases.For(billingId),
        Tables =
        [
            new("vigour for sale", IslandMenu_ItemDefinition.Init_LoadDefinitions, Reports: LoadScriptID.IslandMenu_ItemDefinitions),
            new("cards with vigour", LuckyDrawDefinition.LoadLuckyDrawConfig, Reports: LoadScriptID.DemonIsland_LuckyDraw),
        ],
        Buttons =
        [
            new("EnergyShopBtn") { Shows = static place => place.IsDemonIsland },
            new("IslandVideoFreeRewardBtn", HudRow.Left)
            {
                Shelf = Shelf.Camp,
                Order = 50,
                Icon = "icon_film",
                Tapped = static () => UIManager.Instance.OpenUIPanel(Consts.UIPanel_VideoReward_Island, UILayer.Popup),
                After = TutorStep.Tip_DemonIsland_Mine,
                Shows = static place => place.IsDemonIsland && AdManager.CanShowAD(),
                TitleNow = static () => "Shore/Clips",
                Task = static () => LanguageManager.GetText("Shore/MoreTomorrow"),
            },
            PackOfIsland("VigorSupplyPackBtn_Island", 90, "vigour_2", DemonIslandManager.Daily, alsoAtHome: false),
            PackOfIsland("WorkdayVigorPackBtn_Island", 91, "vigour_3", DemonIslandManager.Workday, alsoAtHome: false),
            PackOfIsland("WeekendVigorPackBtn_Island", 92, "vigour_3", DemonIslandManager.Weekend, alsoAtHome: true),
            PackOfIsland("QuickBuildPackBtn", 93, "craftsman_builder", DemonIslandManager.Quick, alsoAtHome: true),
        ],
        Purchases =
        {
            [Billing.IslandUberShopBillingID1] = static (id, _) => Component_Vexa_IslandMenu.BuySucceedCallBack(id),
            [Billing.IslandUberShopBillingID2] = static (id, _) => Component_Vexa_IslandMenu.BuySucceedCallBack(id),
            [Billing.IslandUberShopBillingID3] = static (id, _) => Component_Vexa_IslandMenu.BuySucceedCallBack(id),
            [Billing.IslandVigorOnceBillingID] = static (_, _) => { },
            [Billing.IslandDailyVigorBilling1] = static (_, _) => DemonIslandManager.Daily.BuySucceedCallBack(),
            [Billing.IslandDailyVigorBilling2] = static (_, _) => DemonIslandManager.Daily.BuySucceedCallBack(),
            [Billing.IslandDailyVigorBilling3] = static (_, _) => DemonIslandManager.Daily.BuySucceedCallBack(),
            [Billing.IslandWorkdayVigorBillingID] = static (_, _) => DemonIslandManager.Workday.BuySucceedCallBack(),
            [Billing.IslandWeekendVigorBillingID] = static (_, _) => DemonIslandManager.Weekend.BuySucceedCallBack(),
            [Billing.IslandQuickBuildBillingID] = static (_, _) => DemonIslandManager.Quick.BuySucceedCallBack(),
        },
        EveryMinute = static () => UberShopSystem.UpdateIslandItemsShop(force: false),
        Offers =
        [
            new("vigour of the day", static () => DemonIslandManager.Daily.WhyClosed, DemonIslandManager.Daily.Open),
            new("vigour for workdays", static () => DemonIslandManager.Workday.WhyClosed, DemonIslandManager.Workday.Open),
            new("vigour for the weekend", static () => DemonIslandManager.Weekend.WhyClosed, DemonIslandManager.Weekend.Open),
            new("quick building", static () => DemonIslandManager.Quick.WhyClosed, DemonIslandManager.Quick.Open),
            new("great pack of vigour", static () => GameCfgC.IsBlockPayment() ? "payments are off" : null, DemonIslandManager.OpenOnce),
        ],
        Tools = [new("other pieces in the island's shop", static () => UberShopSystem.UpdateIslandItemsShop(force: true))],
        Gallery =
        [
            new("UIPanel_WorkdayVigorPack", DemonIslandManager.Workday.Open), new("UIPanel_WeekendVigorPack", DemonIslandManager.Weekend.Open), new("UIPanel_QuickBuildPack", DemonIslandManager.Quick.Open),
            new("UIPanel_VigorValuePack", DemonIslandManager.OpenOnce),
            new("UIPanel_DailyPassCollect_VigorShop", static () => UIPanel_DailyPassCollect_VigorShop.Open(Component_Vexa_IslandMenu.MenuItemDefinitions.First(static pack => pack.isSubscription), static _ => { })),
        ],
    };

    static HudButton PackOfIsland(string name, int order, string picture, IslandOffer offer, bool alsoAtHome) =>
        Icon_BasePack.Of(name, order, picture, offer.Open, static () => true, () => offer.Ends) with { Shows = place => (place.IsDemonIsland || alsoAtHome && place.IsAHomeArea) && offer.Check() };
}
