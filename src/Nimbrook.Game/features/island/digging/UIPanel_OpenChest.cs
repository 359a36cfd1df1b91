namespace Nimbrook;

/// <summary>Shows a chest of the Far Shore and what may be in it, before it opens.</summary>
public static class UIPanel_OpenChest
{
    public static void OpenChest(DrawnObject chest, Action openAction) =>
        UIManager.Show(ModalDialogDefinition.Presets.PurchaseConfirmationWithPreview(
            "", "", CurrencyID.Emblems, 0, focalObject: chest.Definition, eventPlayerConfirmed: openAction, objTapped: chest));
}
