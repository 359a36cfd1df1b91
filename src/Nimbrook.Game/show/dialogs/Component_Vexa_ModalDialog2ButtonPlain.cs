namespace Nimbrook;

/// <summary>A question with a green button that does it and a red one that does not.</summary>
public class Component_Vexa_ModalDialog2ButtonPlain : Component_Vexa_ModalDialog1ButtonPlain
{
    public Label ButtonActionLabel = null!;     // on the green button; Button is on the red one
    public Label BodyBottom = null!;            // below the thing that is shown

    Action? _buttonRedPressedCallback;
    double readAt;
    bool outsideTapConfirms;

    public override void InitFromDefinition(ModalDialogDefinition definition)
    {
        base.InitFromDefinition(definition);
        var def = (ModalGeneric2ButtonDefinition)definition;
        (ButtonActionLabel.Text, Button.Text) = (def.ConfirmButtonLabel, def.DeclineButtonLabel);
        _buttonRedPressedCallback = def.DeclineCallback;
        readAt = Time.RealNow + def.SecondsToRead;
        outsideTapConfirms = def.OutsideTapConfirms;
        bool hasObject = def.FocalObjectDefinition != null;
        (Body.Text, BodyBottom.Text) = hasObject ? ("", def.BodyText) : (def.BodyText, "");
    }

    public override void MainButtonPressed()
    {
        if (Time.RealNow >= readAt) base.MainButtonPressed();
    }

    public override void TapBeside()
    {
        if (outsideTapConfirms) MainButtonPressed();
        else base.TapBeside();
    }

    /// <summary>The dialog closes before the answer is told.</summary>
    public void RedButtonPressed()
    {
        Hide();
        Once.Call(ref _buttonRedPressedCallback);
    }
}
