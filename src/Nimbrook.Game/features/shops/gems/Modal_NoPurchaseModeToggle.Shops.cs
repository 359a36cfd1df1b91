namespace Nimbrook;

public sealed partial class Modal_NoPurchaseModeToggle
{
    static partial void TellShops() => Component_Vexa_PremiumPurchaseButton.UpdateStatusForCurrentNoPurchaseMode();
}
