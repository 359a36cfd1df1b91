namespace Nimbrook;

/// <summary>Today's three things beside the board. What is bought here falls down before the player.</summary>
public sealed class UI_DailySale : Component
{
    public List<CommonShopCardItem> items = [];             // from the template

    string shown = "";

    public static bool HasSomething => Component_Vexa_TimedShopMenu.RegularItems.Any(static item => item.Left > 0);

    /// <summary>Whether it is another day, or what there is has changed.</summary>
    public static void Look()
    {
        if (!Game.InAHomeArea) return;
        if (Component_Vexa_TimedShopMenu.EnsureToday()) UberShopSystem.Refill();
        if (CommonUISystem.Instance.Alive()?.mainPanel.Alive()?.DailySale is { Node.IsOn: true } sale) sale.RefreshItemsStats();
    }

    public void RefreshItemsStats()
    {
        var offered = Component_Vexa_TimedShopMenu.RegularItems.ToList();
        string now = string.Join(' ', offered.Select(static item => item.PrefabName));
        for (int i = 0; i < items.Count; i++)
            if (now != shown) items[i].SetInfo(offered.ElementAtOrDefault(i));
            else items[i].UpdateInfo();
        shown = now;
    }
}
