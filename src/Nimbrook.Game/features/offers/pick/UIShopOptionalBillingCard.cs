namespace Nimbrook;

/// <summary>In the shop: the way to a pack that the player fills himself.</summary>
public sealed class UIShopOptionalBillingCard : Component
{
    // from the template
    public Image button = null!;
    public Label text = null!;

    int shownSecond = -1;

    protected override void OnFrame()
    {
        if (shownSecond == (int)Time.RealNow) return;

        shownSecond = (int)Time.RealNow;
        bool waits = OwnChoice.WaitsForTomorrow;
        UIGlobal.SetButtonLook(button, text, waits ? UIBtnType.Grey : UIBtnType.Green);
        text.Text = LanguageManager.GetText(waits ? "Shop/BackTomorrow" : "OwnChoice/Fill");
    }

    public void OnOptionalBilling()
    {
        if (!OwnChoice.WaitsForTomorrow) UIManager.Instance.OpenUIPanel(Consts.UIPanel_OptionalBilling_UberShop, UILayer.Popup);
    }
}
