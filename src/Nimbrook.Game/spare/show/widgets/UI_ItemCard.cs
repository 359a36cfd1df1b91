namespace Nimbrook;

public partial class UI_ItemCard
{
    public Image? _sp_itemBg;                            // only some cards have one

    /// <summary>Gems lie on gold.</summary>
    public void SetSpItemBgForPaymentPackItem(GoodsData goods) => _sp_itemBg.Alive()?.Color = goods.goodsType == GoodsType.Premium ? new(1, 0.87f, 0.5f) : Color.White;

    public string GetCurrentIcon => drawnObjectIcon.PrefabNameOfDrawnObject;
}
