namespace Nimbrook;

/// <summary>A message over the level chooser. Whatever is tapped, the chooser comes back.</summary>
public sealed class Component_Vexa_ModalDialog1ButtonPlainChooseLevel : PopupUIBase, IModalDialog
{
    public Label Header = null!, Body = null!, Button = null!;
    public ScrollView ScrollView = null!;
    public Node SpinningRays = null!;
    public Component_Vexa_DrawnObjectIcon DrawnFocalObject = null!;

    Action? ButtonPressed;

    public override void InitPanel()
    {
        InitByDefaultFormat();
        isGenerialPopup = true;
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.MultiOpen, UICycleType.Cycle);
        ListenToMask();
        IsInit = true;
    }

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        var def = (ModalGeneric1ButtonDefinitionChooseLevel)definition;
        (Header.Text, Body.Text, Button.Text) = (def.HeaderText, def.BodyText, def.ConfirmButtonLabel);
        ButtonPressed = def.ConfirmCallback;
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
