namespace Nimbrook;

/// <summary>The tabs of the shop. Stored nowhere, but other features and lessons go by their order.</summary>
public enum ShopTab { Timed, Egg, Build, Chest, Premium, Island }

/// <summary>The way into the shop, and what waits there.</summary>
public static class UberShopSystem
{
    /// <summary>Where the player was last.</summary>
    public static ShopTab currentTabIndex = ShopTab.Egg;

    public static void OpenUberShop() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_UberShop);

    public static IEnumerable<ShopWare> WaresOf(ShopTab tab) => tab switch
    {
        ShopTab.Egg => Component_Vexa_ShopMenu.GetCandidateShopItemDefinitions(ShopButtonID.EggShop),
        ShopTab.Chest => Component_Vexa_ShopMenu.GetCandidateShopItemDefinitions(ShopButtonID.ChestShop),
        ShopTab.Build => Component_Vexa_BuildMenu.GetOffered(),
        _ => [],
    };

    /// <summary>There is something that is not locked.</summary>
    public static bool CanOpen(ShopTab tab) => WaresOf(tab).Any(static ware => !ware.Locked);

    /// <summary>What can be unlocked or taken for nothing.</summary>
    public static int NewsOf(ShopTab tab) => WaresOf(tab).Count(static ware => ware.ReadyToUnlock || ware.IsFree);

    public static int News => NewsOf(ShopTab.Egg) + NewsOf(ShopTab.Chest) + NewsOf(ShopTab.Build);

    /// <summary>Prices, countdowns and what the player can afford change while he looks.</summary>
    internal static void Refresh()
    {
        if (UIManager.Instance.Alive()?.GetUIByPrefabName(Consts.UIPanel_UberShop).Alive() is Component_Vexa_UberShop { isShowUI: true } shop) shop.RefreshAll();
    }
}
