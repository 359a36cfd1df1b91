namespace Nimbrook;

/// <summary>Goods on the places that a card has for them.</summary>
public static class GoodsIcons
{
    /// <summary>Places without goods are hidden.</summary>
    public static void ShowGoods(this IReadOnlyList<UICommonIconItem> places, IEnumerable<GoodsData> goods)
    {
        var list = goods.ToList();
        for (int i = 0; i < places.Count; i++)
        {
            places[i].Node.IsOn = i < list.Count;
            if (i < list.Count) places[i].Show(list[i]);
        }
    }

    public static void Show(this UICommonIconItem place, GoodsData goods) => place.InitIconAsync(goods.IconName, goods.goodsCount, goods.goodsType == GoodsType.UnlimitedWork);
}
