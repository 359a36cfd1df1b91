namespace Nimbrook;

/// <summary>One pack of a driftland: what is inside, what it is worth, and its price.</summary>
public sealed class UI_EventPackCard : Component
{
    // From the template.
    public UICommonIconItem[] items = [];
    public Node buy = null!, soldOut = null!, points = null!;
    public Label price = null!, pointsLabel = null!, timesLabel = null!, compared = null!;

    EventPackPanel panel = null!;
    EventArea area = null!;
    EventPack? pack;

    public void Show(EventPackPanel panel, EventArea area, EventPack pack)
    {
        (this.panel, this.area, this.pack) = (panel, area, pack);
        items.ShowGoods(pack.GoodsOn(area));
        points.IsOn = pack.Light > 0;
        compared.Text = pack.Compared > 0 ? UIGlobal.Compare(pack.BillingId, $"{pack.Compared}") : "";
        pointsLabel.Text = $"+{EventPoints.For(area, pack.Light):N0}";
    }

    public void Refresh()
    {
        if (pack == null) return;

        bool isFree = pack.BillingId == 0, isOnItsWay = !isFree && Billing.HasOpenOrder(pack.BillingId);
        int taken = EventPacks.TimesTaken(area, pack);
        buy.IsOn = isFree ? EventPacks.CanTakeFree(area, pack) : EventPacks.TimesLeft(area, pack) > 0;
        soldOut.IsOn = taken >= pack.Most;
        price.ShowPrice(pack.BillingId, isFree ? LanguageManager.GetText("Fixed/Common/Claim") : null);
        timesLabel.Text =
            isOnItsWay ? LanguageManager.GetText("Packs/OnItsWay")
            : isFree && taken == 0 && !buy.IsOn ? LanguageManager.GetText("DriftPacks/BuyAll")
            : pack.Most > 1 ? $"{taken}/{pack.Most}"
            : "";
    }

    public void OnTake()
    {
        if (pack != null) panel.Take(pack, [.. items.Where(static item => item.Node.IsOn).Select(static item => item.Node)]);
    }
}
