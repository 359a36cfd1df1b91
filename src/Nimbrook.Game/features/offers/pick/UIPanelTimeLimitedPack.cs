/*
 * Shows two ready packs and the player's own choice while today's time runs. Showing the panel
 * starts the clock through TimeLimitedPackData.Begin, then fills the labels. The own choice is the
 * one that the choosing panel edits outside the shop, so what is picked there appears here through
 * the messages that the picked row follows.
 */
namespace Nimbrook;

/// <summary>Three offers beside each other while their time runs: gems, a full basket, and one that the player fills.</summary>
public sealed class UIPanelTimeLimitedPack : PackPanel
{
    // from the template
    public Label pos1PremiumCountLabel = null!, pos1PriceLabel = null!, pos2PremiumCountLabel = null!, pos2PriceLabel = null!;
    public List<UICommonIconItem> pos2IconItemList = [];
    public UIOwnChoice picked = null!;

    static OwnChoice Choice => OwnChoice.OfLimitedPack;

    protected override bool IsOffered => TimeLimitedPackData.IsOpen;
    protected override DateTime Ends => TimeLimitedPackData.Ends;

    public override void OnShowBegin()
    {
        // Must come before the end is read: without a stored start, Ends is counted from now and
        // would move along with the clock. With the usual 7200 seconds, a first look at 10:00
        // gives 12:00, and later looks that day keep it.
        TimeLimitedPackData.Begin();
        var (gems, basket) = (TimeLimitedPackData.Pos1Data, TimeLimitedPackData.Pos2Data);
        (pos1PremiumCountLabel.Text, pos2PremiumCountLabel.Text) = ($"x{gems.GetPremiumGoodsCount}", $"x{basket.GetPremiumGoodsCount}");
        pos1PriceLabel.ShowPrice(gems.billingId);
        pos2PriceLabel.ShowPrice(basket.billingId);
        // Gems are left out because the label above already counts them.
        pos2IconItemList.ShowGoods(basket.Things);
        picked.Show(Choice);
        base.OnShowBegin();
    }

    protected override void Refresh() { }

    public void OnBuyPos1Item() => Buy(TimeLimitedPackData.Pos1Data, pos1PremiumCountLabel.Node);
    public void OnBuyPos2Item() => Buy(TimeLimitedPackData.Pos2Data, pos2PremiumCountLabel.Node);

    void Buy(TimeLimitedData pack, Node from) => Buy(pack.billingId, pack.Goods, from);

    public void OnOpenChooseItemPanel() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_OptionalBilling_new, UILayer.Popup, hideOpenUI: false);

    /// <summary>With nothing in it, it leads to the things.</summary>
    public void OnBuyOptionalItem()
    {
        if (Choice.BillingId > 0) Buy(Choice.BillingId, Choice.Goods, [.. picked.buyItemList.Select(static item => item.Node)]);
        else OnOpenChooseItemPanel();
    }
}
