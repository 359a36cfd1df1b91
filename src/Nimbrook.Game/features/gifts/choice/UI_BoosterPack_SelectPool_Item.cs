/*
 * Shows one thing of the pool and sends a tap to the picker, which changes the picks and then
 * calls Mark on each item.
 */
namespace Nimbrook;

/// <summary>One thing of the pool.</summary>
public sealed class UI_BoosterPack_SelectPool_Item : Component
{
    const float Unavailable = 0.55f;

    // from the template
    public UICommonIconItem CommonIconItem = null!;
    public Node Selected = null!;
    public Widget card = null!;

    public GoodsData Goods { get; private set; } = null!;

    UIPanel_BoosterPack_SelectPool picker = null!;

    public void SetInfo(GoodsData goods, UIPanel_BoosterPack_SelectPool picker)
    {
        (this.picker, Goods, Node.IsOn) = (picker, goods, true);
        CommonIconItem.InitIconAsync(goods.IconName, goods.goodsCount);
    }

    public void Mark(bool isSelected, bool canMark)
    {
        Selected.IsOn = isSelected;
        // In a full pack the marked ones stay bright, as a tap gives them back, and the others are
        // dimmed.
        card.Alpha = isSelected || canMark ? 1 : Unavailable;
    }

    public void Event_ItemClicked() => picker.Toggle(Goods);
}
