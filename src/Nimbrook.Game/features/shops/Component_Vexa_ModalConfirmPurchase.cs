namespace Nimbrook;

/// <summary>Shows what is bought and what it costs. The green button pays.</summary>
public sealed class Component_Vexa_ModalConfirmPurchase : Component_Vexa_ModalDialog1ButtonPlain
{
    public Image currencyIcon = null!;

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        base.InitFromDefinition(definition);
        var purchase = (ModalConfirmPurchaseDefinition)definition;
        Button.Text = purchase.Cost.ToString("n0");
        currencyIcon.PictureName = Currencies.PictureOf(purchase.CurrencyType);
    }
}
