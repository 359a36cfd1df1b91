namespace Nimbrook;

/// <summary>The two shelves of a shop with a card for each thing. What does not fit is reached sideways.</summary>
public sealed class ShopPage : Component
{
    const int LeastPerShelf = 3;

    // from the template
    public ShopTab shop;
    public ScrollView shelves = null!;
    public Grid cards = null!;
    public CommonShopCardItem card = null!;             // the first one; the others are copies

    readonly List<CommonShopCardItem> all = [];

    public void Fill()
    {
        var offered = UberShopSystem.WaresOf(shop).ToList();
        if (all.Count == 0) all.Add(card);
        while (all.Count < offered.Count) all.Add(card.Node.Copy(cards.Node).Get<CommonShopCardItem>()!);
        for (int i = 0; i < all.Count; i++) all[i].SetInfo(offered.ElementAtOrDefault(i));
        cards.PerLine = Math.Max(LeastPerShelf, (offered.Count + 1) / 2);
        cards.IsOn = true;
        shelves.ToStart();
    }

    public void Refresh()
    {
        if (!Node.IsOn) return;

        foreach (var item in all) item.UpdateInfo();
    }
}
