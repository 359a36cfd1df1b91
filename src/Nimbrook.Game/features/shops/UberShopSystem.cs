namespace Nimbrook;

/// <summary>The way into the shop, and what waits there.</summary>
public static partial class UberShopSystem
{
    static readonly TimeSpan islandItemsStay = TimeSpan.FromHours(6);

    /// <summary>Where the player is, or was last.</summary>
    public static ShopTab currentTabIndex = ShopTab.Egg;

    static ShopTab lastAtHome = ShopTab.Egg;

    /// <summary>At home with what he looked at last, elsewhere with what is needed there.</summary>
    public static void OpenUberShop()
    {
        currentTabIndex = Game.InAHomeArea ? lastAtHome : Game.InDemonIsland ? ShopTab.Build : ShopTab.Chest;
        Show();
    }

    static void Show()
    {
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_UberShop);
        TimeC.Server.RequestServerTime(null);               // goods and limits change with the day
        PremiumShopSystem.TrackAllCard(isOpen: false);
    }

    internal static void ButtonTapped()
    {
        TrackButton(QmAnalyticsHelper.ActionType.Open, "钻石商店按钮点击");
        OpenUberShop();
    }

    internal static void TrackButton(QmAnalyticsHelper.ActionType action, string title) => QmAnalyticsHelper.TrackBillStatistics("PremiumShop", action, title);

    /// <summary>Where more gems are.</summary>
    public static void OpenPremiumShop() => OpenAt(ShopTab.Premium);

    public static void OpenAt(ShopTab tab)
    {
        currentTabIndex = tab;
        if (Open is { } shop) shop.SwitchTabTo(tab);
        else Show();
    }

    internal static void NoteTab(ShopTab tab)
    {
        currentTabIndex = tab;
        if (Game.InAHomeArea) lastAtHome = tab;
    }

    /// <summary>Where gems fly that are bought in the shop.</summary>
    public static Node? Purse => Open.Alive()?.purse;

    static Component_Vexa_UberShop? Open => UIManager.Instance.Alive()?.GetUIByPrefabName(Consts.UIPanel_UberShop).Alive() is Component_Vexa_UberShop { isShowUI: true } shop ? shop : null;

    public static IEnumerable<ShopWare> WaresOf(ShopTab tab) => tab switch
    {
        ShopTab.Egg => Component_Vexa_ShopMenu.EggsOnShelf,
        ShopTab.Chest => Component_Vexa_ShopMenu.GetCandidateShopItemDefinitions(ShopButtonID.ChestShop),
        ShopTab.Build => Component_Vexa_BuildMenu.GetOffered(),
        ShopTab.Island => OnIsland.Wares,
        ShopTab.Timed when Game.InAHomeArea => Component_Vexa_TimedShopMenu.Offered,
        _ => [],
    };

    /// <summary>And for how many gems: 0 for what costs coins.</summary>
    public static (ShopTab Tab, int Gems)? SoldAt(MatchObjectDefinition kind)
    {
        if (UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_ItemStore)) return null;

        foreach (var tab in new[] { ShopTab.Egg, ShopTab.Build })
            if (WaresOf(tab).FirstOrDefault(ware => !ware.Locked && (ware.ObjectDef == kind || ware.Wanted == kind.PrefabName)) is { } ware)
                return (tab, ware.CurrencyType == CurrencyID.Premium ? ware.GetCurrentCost() : 0);
        return null;
    }

    /// <summary>What can be built on the island. It changes every few hours.</summary>
    public static IEnumerable<BuildMenu_ItemDefinition> IslandItems => LocalSaveManager.GetString(Consts.IUS_SaveGroupItems, "").Split(',')
        .Select(static name => Component_Vexa_BuildMenu.MenuItemDefinitions.Find(item => item.IsIsland && item.PrefabName == name))
        .OfType<BuildMenu_ItemDefinition>();
    internal static DateTime IslandItemsRenewed => LocalSaveManager.GetTime(Consts.IUS_LastRefreshTime) + islandItemsStay;

    /// <summary>What else Odda has there, and how much of it is free today.</summary>
    static (IEnumerable<ShopWare> Wares, int Gifts) OnIsland
    {
        get
        {
            IEnumerable<ShopWare> wares = [];
            int gifts = 0;
            LookAtIsland(ref wares, ref gifts);
            return (wares, gifts);
        }
    }

    static partial void LookAtIsland(ref IEnumerable<ShopWare> wares, ref int gifts);

    /// <summary>There is something that is not locked.</summary>
    public static bool CanOpen(ShopTab tab) => tab == ShopTab.Premium ? PremiumShopSystem.IsPremiumShopActive
        : tab == ShopTab.Offers ? UIPanel_MainPanel.On(Shelf.Shop).Any()
        : WaresOf(tab).Any(static ware => !ware.Locked);

    /// <summary>What can be taken for nothing, or unlocked.</summary>
    public static int NewsOf(ShopTab tab) => tab == ShopTab.Premium ? UI_VipClaim_Btn.ToCollect
        : tab == ShopTab.Island ? OnIsland.Gifts
        : tab == ShopTab.Offers ? UIPanel_MainPanel.GiftsOn(Shelf.Shop)
        : WaresOf(tab).Count(static ware => ware.IsFree || ware.ReadyToUnlock);

    /// <summary>On the shelves of eggs, chests and buildings.</summary>
    public static IEnumerable<ShopWare> FreeWares => new[] { ShopTab.Egg, ShopTab.Chest, ShopTab.Build }.SelectMany(WaresOf).Where(static ware => ware.IsFree);

    public static void TakeFreeWares()
    {
        foreach (var ware in FreeWares.ToList()) ware.Buy(price: 0);
    }

    public static int News => NewsOf(ShopTab.Egg) + NewsOf(ShopTab.Chest) + NewsOf(ShopTab.Build) + NewsOf(ShopTab.Premium) + NewsOf(ShopTab.Island) + NewsOf(ShopTab.Offers);

    /// <summary>Prices, countdowns and what the player can afford change while he looks.</summary>
    internal static void Refresh() => Open.Alive()?.RefreshAll();

    /// <summary>There are other things than before.</summary>
    internal static void Refill() => Open.Alive()?.SwitchTabTo(currentTabIndex);
}
