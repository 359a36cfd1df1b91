namespace Nimbrook;

/// <summary>A message with one button, and perhaps a thing of the world above it.</summary>
public class Component_Vexa_ModalDialog1ButtonPlain : MessagePopup
{
    public Node okButton = null!;
    [MayBeEmpty] public Node guideButton = null!;
    [MayBeEmpty] public Image Sign = null!;

    public bool firstUIShowTweenWhenClose;      // how the panel behind it comes back
    public bool closeShowLastUI;                // whether it does; set anew by each definition

    Action? ModalClosedCallback;
    DrawnObject? drawnObject;

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        var def = (ModalGeneric1ButtonDefinition)definition;
        (Header.Text, Body.Text, Button.Text) = (def.HeaderText, def.BodyText, def.ConfirmButtonLabel);
        (ModalClosedCallback, ButtonPressed) = (def.CloseCallback, def.ConfirmCallback);
        closesWithExternalTap = def.CloseWithExternalTap;
        closeShowLastUI = true;
        ShowFocalObject(def);
        Sign.PictureName = def.Picture;
        ScrollView.ToStart();
    }

    void ShowFocalObject(ModalGeneric1ButtonDefinition def)
    {
        var focal = def.FocalObjectDefinition;
        DrawnFocalObject.Node.IsOn = focal != null;
        SpinningRays.IsOn = focal != null && def.ShowRaysForFocalObject;
        drawnObject = focal == null ? null : DrawnObject.MakeIcon(focal.PrefabName, DrawnFocalObject, anchorToBottomOfBounds: true);
        LetHover(focal is not (null or BeingDefinition) && !focal.HasCategory(CategoryID.Wonders));

        bool canGuide = drawnObject && def.GuideDiscovery && Features.PagesOf(focal!).Any();
        (okButton.IsOn, guideButton.IsOn) = (!canGuide, canGuide);
    }

    /// <summary>Creatures and wonders stand still: they move by themselves.</summary>
    void LetHover(bool hovers)
    {
        if (DrawnFocalObject.Node.Get<Component_GameObjBaseAnimTween>() is not { } movement) return;

        if (hovers) movement.EnableAnim();
        else movement.DisableAnim();
    }

    /// <summary>The answer is told before the dialog closes.</summary>
    public virtual void MainButtonPressed()
    {
        Once.Call(ref ButtonPressed);
        Hide();
    }

    public void Hide()
    {
        Once.Call(ref ModalClosedCallback);
        UIManager.Instance.CloseUIPanel(this, closeShowLastUI, firstUIShowTweenWhenClose);
    }

    public void Event_CloseBoxPressed() => Hide();

    public void Event_GuildButtonPressed()
    {
        var kind = drawnObject.Alive()?.Definition;
        MainButtonPressed();
        if (kind != null) Features.PagesOf(kind).LastOrDefault()?.Invoke();
    }

    public override void TapBeside()
    {
        if (closesWithExternalTap) Hide();
    }
}
