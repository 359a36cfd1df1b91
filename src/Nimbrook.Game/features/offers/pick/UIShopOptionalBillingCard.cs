namespace Nimbrook;

/// <summary>In the shop: the way to a pack that the player fills himself.</summary>
public sealed class UIShopOptionalBillingCard : Component
{
    public void OnOptionalBilling() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_OptionalBilling_UberShop, UILayer.Popup);
}
