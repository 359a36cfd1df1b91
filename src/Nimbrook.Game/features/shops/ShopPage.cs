namespace Nimbrook;

/// <summary>The two shelves of a shop with a card for each thing. What does not fit is reached sideways.</summary>
public class ShopPage : Component
{
    protected const int LeastPerShelf = 3;
    const float NoMore = 0.01f;
    const float Overhang = 60;                          // of the signs on the outer cards

    // from the template
    public ShopTab shop;
    public ScrollView shelves = null!;
    public Grid cards = null!;
    public CommonShopCardItem card = null!;             // the first one; the others are copies
    public Node back = null!, further = null!;          // only while there is something that way

    readonly List<CommonShopCardItem> all = [];

    protected virtual IEnumerable<ShopWare> Offered => UberShopSystem.WaresOf(shop);

    public virtual void Fill()
    {
        var offered = Offered.ToList();
        if (all.Count == 0) all.Add(card);
        while (all.Count < offered.Count) all.Add(card.Node.Copy(cards.Node).Get<CommonShopCardItem>()!);
        for (int i = 0; i < all.Count; i++) all[i].SetInfo(offered.ElementAtOrDefault(i));
        cards.PerLine = Math.Max(LeastPerShelf, (offered.Count + 1) / 2);
        cards.IsOn = true;
        shelves.ToStart();
    }

    public virtual void Refresh()
    {
        foreach (var item in all) item.UpdateInfo();
    }

    protected override void OnFrame()
    {
        float hidden = shelves.Content.Size.X - shelves.Node.Get<Panel>()!.Size.X, at = shelves.Offset.X;
        (back.IsOn, further.IsOn) = (hidden > Overhang && at > NoMore, hidden > Overhang && at < 1 - NoMore);
    }

    public void Event_Back() => Turn(-1);
    public void Event_Further() => Turn(1);

    /// <summary>By as much as is seen.</summary>
    void Turn(int way)
    {
        float view = shelves.Node.Get<Panel>()!.Size.X, hidden = shelves.Content.Size.X - view;
        if (hidden > 1) shelves.GlideTo(new Vector2(Math.Clamp(shelves.Offset.X + way * view / hidden, 0, 1), 0));
    }
}
