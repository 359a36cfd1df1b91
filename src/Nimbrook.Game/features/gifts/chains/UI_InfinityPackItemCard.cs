/*
 * Shows one InfinityItem: SetItemInfo fills in goods and price and lays the icons out, SetState
 * dresses the card for its place in the row, and ShowTaken marks it as bought. SetItemInfo has to
 * come first, because SetState reads Item and the buy button needs the panel. ShowTaken comes
 * after SetState, which would switch a buy button on again.
 */
namespace Nimbrook;

/// <summary>One card of the chain: golden in front, locked behind it.</summary>
public sealed class UI_InfinityPackItemCard : Component
{
    const float AloneScale = 1.25f, LockedAlpha = 0.55f;

    static readonly Vector3[][] places =                        // for one, two and three things
    [
        [new(0, 64, 0)], [new(0, 178, 0), new(0, -50, 0)], [new(0, 178, 0), new(-87, -50, 0), new(87, -50, 0)],
    ];

    // filled by the template
    public Node bg_Golden = null!, bg_Murasaki = null!, btn_Buy = null!, btn_Free = null!, btn_BuyComplete = null!, lockIcon = null!, arrow = null!, particle = null!;
    public List<UICommonIconItem> items = [];
    public Label costLabel = null!;

    UIPanel_InfinityPack panel = null!;

    public InfinityItem Item { get; private set; } = new();
    public Node[] Places => [.. items.Where(static item => item.Node.IsOn).Select(static item => item.Node)];

    public void SetItemInfo(InfinityItem item, UIPanel_InfinityPack panel)
    {
        (Item, this.panel) = (item, panel);
        var goods = GoodsData.GetGoodsData(item.reward);
        items.ShowGoods(goods);
        // At least one, as the row of places is found by count - 1; two goods take row 1, one
        // above the other.
        SetItemPos(Math.Clamp(goods.Count, 1, items.Count));
        costLabel.ShowPrice(item.billingID, item.IsFree ? "" : null);
        btn_BuyComplete.IsOn = false;
    }

    void SetItemPos(int count)
    {
        for (int i = 0; i < count; i++) items[i].Node.Parent!.Position = places[count - 1][i];
        // Set for other counts too, so a card that held a lone thing shrinks back from 1.25 when
        // it is filled again.
        items[0].Node.Parent!.Scale = Vector3.One * (count == 1 ? AloneScale : 1);
    }

    /// <param name="place">0 is in front.</param>
    public void SetState(int place)
    {
        bool isInFront = place == 0;
        bg_Golden.IsOn = particle.IsOn = isInFront;
        bg_Murasaki.IsOn = lockIcon.IsOn = !isInFront;
        btn_Free.IsOn = Item.IsFree;
        btn_Buy.IsOn = !Item.IsFree;
        btn_Free.Get<Widget>()!.Alpha = btn_Buy.Get<Widget>()!.Alpha = isInFront ? 1 : LockedAlpha;
        // Were Shown 3, places 0 and 1 would have an arrow and place 2, the last, none.
        arrow.IsOn = place < InfinityPackManager.Shown - 1;
    }

    public void ShowTaken()
    {
        btn_Buy.IsOn = btn_Free.IsOn = false;
        btn_BuyComplete.IsOn = true;
    }

    public void ClickBuyButton() => panel.Take(this);
}
