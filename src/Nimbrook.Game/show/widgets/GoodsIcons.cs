namespace Nimbrook;

/// <summary>Goods and pictures on the places that a card has for them.</summary>
public static class GoodsIcons
{
    /// <summary>A picture of any size, as large as there is room.</summary>
    public static void ShowFitted(this Image image, string picture, float room)
    {
        image.PictureName = picture;
        image.ShowFitted(image.Picture, room);
    }

    /// <summary>Without one it stays as it is.</summary>
    public static void ShowFitted(this Image image, Picture? picture, float room)
    {
        if (picture.Alive() is { } look) (image.Picture, image.Size) = (look, look.Size * (room / Math.Max(look.Size.X, look.Size.Y)));
    }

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
