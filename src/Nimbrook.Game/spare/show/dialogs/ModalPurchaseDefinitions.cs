/*
 * Describes the dialog that confirms buying the starter pack, and builds it through a preset. When
 * Game.CanMakePurchase is false the preset gives PurchaseFailed instead, and neither the texts nor
 * the callbacks passed in are used.
 */
namespace Nimbrook;

/// <summary>The same for the pack of beginners, which costs money.</summary>
public partial class ModalConfirmStarterPackDefinition() : ModalGeneric1ButtonDefinition(Consts.UIPanel_StarterPackPurchase)
{
    public string LocalizedCost = "";                   // the price as it is shown

    public ModalConfirmStarterPackDefinition SetLocalizedCost(string value)
    {
        LocalizedCost = value;
        return this;
    }
}

public partial class ModalDialogDefinition
{
    public static partial class Presets
    {
        /// <summary>
        /// SetLocalizedCost comes first in the chain because it is declared on the starter pack's
        /// own definition, which the later setters need not return.
        /// </summary>
        public static ModalDialogDefinition StarterPackPurchaseConfirmation(string headerText, string bodyText, string localizedCost, bool obscureScreen, MatchObjectDefinition? focalObject,
            bool showSpinningRaysForFocalObject, Action? eventPlayerConfirmed, Action? eventPlayerCancelled) =>
            !Game.CanMakePurchase ? PurchaseFailed : new ModalConfirmStarterPackDefinition().SetLocalizedCost(localizedCost).SetFocalObject(focalObject, showSpinningRaysForFocalObject)
                .SetTexts(headerText, bodyText).SetObscureScreen(obscureScreen).SetCallbacks(eventPlayerConfirmed, eventPlayerCancelled);
    }
}
