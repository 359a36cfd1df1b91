namespace Nimbrook;

/// <summary>What Odda has for a while: a card for each offer of the camp.</summary>
public sealed class OffersPage : ShopPage
{
    public UI_Shelf offers = null!;                     // from the template

    public override void Fill()
    {
        offers.Fill();
        cards.PerLine = Math.Max(LeastPerShelf, (offers.Count + 1) / 2);
        cards.Arrange();
        shelves.ToStart();
    }

    /// <summary>The cards look by themselves.</summary>
    public override void Refresh() { }
}
