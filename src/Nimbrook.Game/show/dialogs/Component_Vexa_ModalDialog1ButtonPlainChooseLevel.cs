namespace Nimbrook;

/// <summary>A message over the level chooser. Whatever is tapped, the chooser comes back.</summary>
public sealed class Component_Vexa_ModalDialog1ButtonPlainChooseLevel : MessagePopup
{
    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        var def = (ModalGeneric1ButtonDefinitionChooseLevel)definition;
        (Header.Text, Body.Text, Button.Text) = (def.HeaderText, def.BodyText, def.ConfirmButtonLabel);
        (ButtonPressed, closesWithExternalTap) = (def.ConfirmCallback, def.CloseWithExternalTap);
        DrawnFocalObject.Node.IsOn = def.FocalObjectDefinition != null;
        SpinningRays.IsOn = def.FocalObjectDefinition != null && def.ShowRaysForFocalObject;
        if (def.FocalObjectDefinition is { } focal) DrawnObject.MakeIcon(focal.PrefabName, DrawnFocalObject, anchorToBottomOfBounds: true);
        ScrollView.ToStart();
    }

    public void MainButtonPressed()
    {
        Once.Call(ref ButtonPressed);
        ClickCloseBtnEvent();
    }
}
