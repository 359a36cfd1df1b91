namespace Nimbrook;

/// <summary>One of three packs: its gems, the things with them, and what it costs.</summary>
public sealed class UI_ThreeChooseOneItemCard : Component
{
    public List<UICommonIconItem> icons = [];               // filled by the template
    public Label originPrice = null!, price = null!, gems = null!, percent = null!;

    public ThreeChooseOneItemConfig? Pack { get; private set; }

    public void SetInfo(ThreeChooseOneItemConfig pack)
    {
        Pack = pack;
        var goods = GoodsData.GetGoodsData(pack.rewards);
        gems.Text = $"x{goods.FirstOrDefault()?.goodsCount}";
        originPrice.Text = UIGlobal.Compare(pack.billingID, pack.originPrice);
        price.ShowPrice(pack.billingID);
        percent.ShowWorth(pack.billingID, LanguageManager.Percent(pack.percent));
        icons.ShowGoods(goods.Skip(1));
    }
}
