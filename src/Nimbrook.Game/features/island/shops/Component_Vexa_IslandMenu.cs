namespace Nimbrook;

/// <summary>The vigour that Odda has for the Far Shore.</summary>
public static class Component_Vexa_IslandMenu
{
    public static readonly List<IslandMenu_ItemDefinition> MenuItemDefinitions = [];        // in the order of the sheet

    public static IEnumerable<IslandMenu_ItemDefinition> GetOffered() => Game.InDemonIsland ? ShopWare.InOrder(MenuItemDefinitions) : [];

    /// <summary>A card has something for today.</summary>
    public static int ToReceive => GetOffered().Count(static pack => pack.State == IslandMenu_ItemDefinition.CardState.ToReceive);

    public static void BuySucceedCallBack(int billingId) => IslandMenu_ItemDefinition.CountPaid(billingId);
}

/// <summary>The shelves for them.</summary>
public sealed class IslandShopPage : ShopPage
{
    public Component_Vexa_IslandMenu_Scroll_Item vigourCard = null!;        // from the template; the others are copies
    public Grid cards = null!;
    public Component_CurrencyBar purse = null!;

    readonly List<Component_Vexa_IslandMenu_Scroll_Item> all = [];

    public override void Fill()
    {
        if (all.Count == 0) all.Add(vigourCard);
        var offered = Component_Vexa_IslandMenu.GetOffered().ToList();
        while (all.Count < offered.Count) all.Add(vigourCard.Node.Copy(cards.Node).Get<Component_Vexa_IslandMenu_Scroll_Item>()!);
        for (int i = 0; i < all.Count; i++) all[i].SetInfo(offered.ElementAtOrDefault(i));
        cards.IsOn = true;
        shelves.ToStart();
        QmAnalyticsHelper.SendPlain("demonisland_shop3", ("show", 1));
    }

    public override void Refresh()
    {
        foreach (var card in all) card.UpdateInfo();
    }
}
