namespace Nimbrook;

/// <summary>Today's three things beside the board, on a shelf that a tap brings out. What is bought here falls down before the player.</summary>
public sealed class UI_DailySale : Component
{
    const float ShelfSeconds = 0.3f;

    public List<CommonShopCardItem> items = [];             // from the template
    public Component_Vexa_DrawnObjectIcon first = null!;
    public Node shelf = null!;

    string shown = "";

    public static bool HasSomething => Component_Vexa_TimedShopMenu.RegularItems.Any(static item => item.Left > 0);

    /// <summary>Whether it is another day, or what there is has changed.</summary>
    public static void Look()
    {
        if (!Game.InAHomeArea) return;
        if (Component_Vexa_TimedShopMenu.EnsureToday()) UberShopSystem.Refill();
        if (UIPanel_MainPanel.Current?.DailySale is { Node.IsOn: true } sale) sale.RefreshItemsStats();
    }

    protected override void OnHidden() => shelf.IsOn = false;

    public void Event_Basket()
    {
        shelf.IsOn = !shelf.IsOn;
        if (!shelf.IsOn) return;

        Tween.Stop(shelf);
        shelf.Scale = default;
        Tween.Scale(shelf, Vector3.One, ShelfSeconds).With(Ease.OutBack);
    }

    public void RefreshItemsStats()
    {
        var offered = Component_Vexa_TimedShopMenu.RegularItems.ToList();
        if (offered.Find(static item => item.Left > 0) is { } next) first.Show(next.PrefabName);
        string now = string.Join(' ', offered.Select(static item => item.PrefabName));
        for (int i = 0; i < items.Count; i++)
            if (now != shown) items[i].SetInfo(offered.ElementAtOrDefault(i));
            else items[i].UpdateInfo();
        shown = now;
    }
}
