namespace Nimbrook;

/// <summary>The page of one pack: what is in it, for how much, how long, and how many are left.</summary>
public abstract class LimitedPackPage : UI_BillingGroup_Item
{
    // from the template
    public List<UICommonIconItem> IconItems = [];
    public Label TimeLeft = null!, price = null!, buyLimit = null!;
    public Node buyBtn = null!, soldOutBtn = null!;

    protected abstract LimitedPack Pack { get; }
    protected abstract TimeSpan RemainingTime { get; }

    public override void InitPanel()
    {
        base.InitPanel();
        IconItems.ShowGoods(Pack.Goods);
        price.ShowPrice(Pack.BillingId);
    }

    public override void OnRefresh()
    {
        int left = Pack.Left;
        TimeLeft.Text = UIGlobal.GetFormatTime(RemainingTime);
        buyLimit.Text = LanguageManager.GetText("GiftCentre/Left").With(Math.Max(0, left), Pack.BuyLimit);
        (buyBtn.IsOn, soldOutBtn.IsOn) = (left > 0, left < 1);
    }

    public void Event_BuyClicked() => Buy(Pack.Bill, RemainingTime);
}
