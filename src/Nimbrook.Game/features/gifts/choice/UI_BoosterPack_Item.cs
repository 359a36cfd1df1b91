namespace Nimbrook;

/// <summary>A place for a thing that the player picks.</summary>
public sealed class UI_BoosterPack_Item : Component
{
    // from the template
    public UICommonIconItem CommonIconItem = null!;
    public Node AddBtn = null!;

    GoodsData? shown;

    public void UpdateItemIcon(GoodsData? goods)
    {
        (AddBtn.IsOn, CommonIconItem.Node.IsOn) = (goods == null, goods != null);
        if (goods != null && goods != shown) CommonIconItem.InitIconAsync(goods.IconName, goods.goodsCount);
        shown = goods;
    }
}
