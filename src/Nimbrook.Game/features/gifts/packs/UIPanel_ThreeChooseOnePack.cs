namespace Nimbrook;

/// <summary>Three packs beside each other. Whoever buys one sees the others go.</summary>
public sealed class UIPanel_ThreeChooseOnePack : PackPanel
{
    public UI_ThreeChooseOneItemCard itemCard_Small = null!, itemCard_Mid = null!, itemCard_Big = null!;

    protected override bool IsOffered => ThreeChooseOneManager.IsOpenThreeChooseOnePack;
    protected override DateTime Ends => ThreeChooseOneManager.GetCurrentPackEndTime;

    public override void OnShowBegin()
    {
        if (ThreeChooseOneManager.GetConfig is { } config)
        {
            itemCard_Small.SetInfo(config.item_small);
            itemCard_Mid.SetInfo(config.item_mid);
            itemCard_Big.SetInfo(config.item_big);
        }
        base.OnShowBegin();
    }

    protected override void Refresh() { }

    public void BuySmall() => Buy(itemCard_Small);
    public void BuyMid() => Buy(itemCard_Mid);
    public void BuyBig() => Buy(itemCard_Big);

    void Buy(UI_ThreeChooseOneItemCard card)
    {
        if (IsOffered && card.Pack is { } pack) Buy(pack.billingID, GoodsData.GetGoodsData(pack.rewards), card.Node);
    }
}
