namespace Nimbrook;

/// <summary>What Odda has for a while: a card for each offer of the camp.</summary>
public sealed class OffersPage : ShopPage
{
    public UI_Shelf offers = null!;                     // from the template

    public override void Fill()
    {
        offers.Fill();
        Arrange();
        shelves.ToStart();
    }

    /// <summary>The cards look by themselves.</summary>
    public override void Refresh() { }

    protected override void OnFrame()
    {
        Arrange();
        base.OnFrame();
    }

    /// <summary>An offer may come or go while somebody looks at the others.</summary>
    void Arrange()
    {
        if (offers.cards.PerLine == PerShelf(offers.Count)) return;

        offers.cards.PerLine = PerShelf(offers.Count);
        offers.cards.Arrange();
    }
}
