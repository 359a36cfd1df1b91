namespace Nimbrook;

/// <summary>The gem page: gems for themselves, what the player puts together, and what else is sold for money.</summary>
public sealed class UIPanel_PremiumShop : ShopPage
{
    // from the template
    public Component_Vexa_PremiumMenuScrollItem gemCard = null!, packCard = null!;      // others are copied from them, and stand before them
    public Grid cards = null!;
    public Label says = null!;

    readonly List<Component_Vexa_PremiumMenuScrollItem> gemCards = [], packCards = [];

    public override void Fill()
    {
        FillCards();
        shelves.ToStart();
        if (UI_VipClaim_Btn.ToCollect > 0) shelves.GlideTo(packCards[0].Node, 0);      // what is due comes first
        SayWhatIsLeft();
        PremiumShopSystem.TrackAllCard(isOpen: true);
    }

    void SayWhatIsLeft() => says.Text = QuenbySdk.Evenings is >= 0 and var evenings ? LanguageManager.GetText("Shop/Says/Evenings").With(evenings) : LanguageManager.GetText("Shop/Says/Gems");

    void FillCards()
    {
        int count = Fill(gemCards, gemCard, PremiumShopSystem.Diamonds) + Fill(packCards, packCard, PremiumShopSystem.Packs);
        (cards.PerLine, cards.IsOn) = (PerShelf(count + 1), true);      // with the player's own
    }

    static int Fill(List<Component_Vexa_PremiumMenuScrollItem> cards, Component_Vexa_PremiumMenuScrollItem pattern, IEnumerable<PremiumCurrencyPackDefinition> packs)
    {
        int count = 0;
        foreach (var pack in packs)
        {
            if (cards.Count == count)
            {
                cards.Add(pattern.Node.Copy(pattern.Node.Parent).Get<Component_Vexa_PremiumMenuScrollItem>()!);
                cards[^1].Node.Index = pattern.Node.Index;
            }
            cards[count++].SetInfo(pack);
        }
        foreach (var unused in cards.Skip(count)) unused.SetInfo(null);
        return count;
    }

    public override void Refresh()
    {
        if (!PremiumShopSystem.Packs.Select(static pack => pack.OrrinID).SequenceEqual(packCards.Select(static card => card.GetPackDef?.OrrinID).OfType<string>()))
            FillCards();                                    // one is sold for ever
        foreach (var card in gemCards) card.SetSoldOutAndSpecialStateIfApplicable();
        foreach (var card in packCards) card.SetSoldOutAndSpecialStateIfApplicable();
        SayWhatIsLeft();
    }
}
