namespace Nimbrook;

/// <summary>A thing on a card that can be covered, or shine.</summary>
public partial class UI_ItemCard : UICommonIconItem
{
    public Image _sp_mask = null!;
    public Node _go_effect = null!;

    public string GetCurrentIcon => drawnObjectIcon.PrefabNameOfDrawnObject;
    public void SetMaskState(bool shown) => _sp_mask.IsOn = shown;
    public void SetEffectState(bool shown) => _go_effect.IsOn = shown;
}
