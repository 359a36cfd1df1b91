namespace Nimbrook;

/// <summary>A page with a card for each thing that is sold.</summary>
public class WaresPage : ShopPage
{
    // from the template
    public Grid cards = null!;
    public CommonShopCardItem card = null!;             // the first one; the others are copies

    readonly List<CommonShopCardItem> all = [];

    protected virtual IEnumerable<ShopWare> Offered => UberShopSystem.WaresOf(shop);

    public override void Fill()
    {
        var offered = Offered.ToList();
        if (all.Count == 0) all.Add(card);
        while (all.Count < offered.Count) all.Add(card.Node.Copy(cards.Node).Get<CommonShopCardItem>()!);
        for (int i = 0; i < all.Count; i++) all[i].SetInfo(offered.ElementAtOrDefault(i));
        cards.PerLine = PerShelf(offered.Count);
        cards.IsOn = true;
        shelves.ToStart();
    }

    public override void Refresh()
    {
        foreach (var item in all) item.UpdateInfo();
    }
}
