namespace Nimbrook;

/// <summary>What an offer holds, in the basket and on the window before it.</summary>
public sealed class UI_Basket : Component
{
    public List<Component_Vexa_DrawnObjectIcon> inBasket = [];      // filled by the template
    public List<UICommonIconItem> items = [];
    public Image place = null!;

    public void Show(IEnumerable<GoodsData> goods)
    {
        var list = goods.ToList();
        items.ShowGoods(list);
        for (int i = 0; i < inBasket.Count; i++)
        {
            inBasket[i].Node.IsOn = i < list.Count;
            if (i < list.Count) inBasket[i].Show(list[i].IconName);
        }
    }
}
