namespace Nimbrook;

/// <summary>A thing on a card that can be covered, or shine.</summary>
public partial class UI_ItemCard : UICommonIconItem
{
    public Image _sp_mask = null!;
    public Node _go_effect = null!;

    /// <summary>A tap tells what it is, or does what is told here.</summary>
    public void InitIcon(GoodsData? goods) => InitIcon(goods, OnInfo);

    public void InitIcon(GoodsData? goods, Action? tapped)
    {
        if (goods == null) return;

        SetMaskState(false);
        SetEffectState(false);
        InitIconAsync(goods.IconName, goods.goodsCount, goods.goodsType == GoodsType.UnlimitedWork);
        drawnObjectIcon.Node.On().Tapped = _ => tapped?.Invoke();
    }

    public void SetMaskState(bool shown) => _sp_mask.IsOn = shown;
    public void SetEffectState(bool shown) => _go_effect.IsOn = shown;
}
