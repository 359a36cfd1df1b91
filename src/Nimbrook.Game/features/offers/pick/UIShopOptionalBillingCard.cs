namespace Nimbrook;

/// <summary>In the shop: the way to a pack that the player fills himself.</summary>
public sealed class UIShopOptionalBillingCard : Component
{
    // from the template
    public Image button = null!;
    public Label text = null!;

    protected override void OnFrame()
    {
        UIGlobal.SetButtonLook(button, text, OwnChoice.WaitsForTomorrow ? UIBtnType.Grey : UIBtnType.Green);
        text.Text = LanguageManager.GetText(OwnChoice.WaitsForTomorrow ? "Shop/BackTomorrow" : "OwnChoice/Fill");
    }

    public void OnOptionalBilling()
    {
        if (!OwnChoice.WaitsForTomorrow) UIManager.Instance.OpenUIPanel(Consts.UIPanel_OptionalBilling_UberShop, UILayer.Popup);
    }
}
