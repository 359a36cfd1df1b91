namespace Nimbrook;

/// <summary>What all messages have: words, a button, and perhaps a thing of the world above them.</summary>
public abstract class MessagePopup : PopupUIBase, IModalDialog
{
    public Label Header = null!, Body = null!, Button = null!;
    [MayBeEmpty] public ScrollView ScrollView = null!;                          // only of long texts
    [MayBeEmpty] public Node SpinningRays = null!;
    [MayBeEmpty] public Component_Vexa_DrawnObjectIcon DrawnFocalObject = null!;

    protected Action? ButtonPressed;
    protected bool closesWithExternalTap = true;        // as the definition says

    protected override void OnFrame() => PressGreenByEnter();

    public override void InitPanel()
    {
        base.InitPanel();
        isGenerialPopup = true;
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.MultiOpen, UICycleType.Cycle);
        ListenToMask();
    }

    public abstract void InitFromDefinition(ModalDialogDefinition definition);

    public override void TapBeside()
    {
        if (closesWithExternalTap) base.TapBeside();
    }
}
