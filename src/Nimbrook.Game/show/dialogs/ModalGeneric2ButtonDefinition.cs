namespace Nimbrook;

/// <summary>A question: a green button that does it, and a red one.</summary>
public partial class ModalGeneric2ButtonDefinition() : ModalGeneric1ButtonDefinition(Consts.UIPanel_GenericPopup2)
{
    public string DeclineButtonLabel = "";
    public Action? DeclineCallback;
    public float SecondsToRead;                 // a tap on the green button before was meant for what the question covers
    public bool OutsideTapConfirms;             // and so does Escape

    public new static ModalGeneric2ButtonDefinition Create() => new();

    public ModalGeneric2ButtonDefinition SetDeclineLabel(string value)
    {
        DeclineButtonLabel = value;
        return this;
    }

    public ModalGeneric2ButtonDefinition SetDeclineCallback(Action? declineCallback)
    {
        DeclineCallback = declineCallback;
        return this;
    }

    public new static class Presets
    {
        /// <summary>The red button says "Cancel" and does nothing.</summary>
        public static ModalDialogDefinition Simple2Button(string headerText, string bodyText, string actionButtonText, bool obscureScreen, Action? confirmCallback) =>
            Simple2Button(headerText, bodyText, actionButtonText, Cancel, confirmCallback, obscureScreen: obscureScreen);

        public static ModalDialogDefinition Simple2Button(
            string headerText, string bodyText, string greenButtonText, string redButtonText,
            Action? greenButtonCallback, Action? redButtonCallback = null, Action? closedCallback = null,
            bool closeWithExternalTap = true, bool obscureScreen = true,
            MatchObjectDefinition? focalObject = null, bool showSpinningRaysForFocalObject = false) =>
            Create().SetDeclineLabel(redButtonText).SetDeclineCallback(redButtonCallback).SetFocalObject(focalObject, showSpinningRaysForFocalObject)
                .SetTexts(headerText, bodyText).SetConfirmLabel(greenButtonText).SetCallbacks(greenButtonCallback, closedCallback)
                .SetExternalTapClose(closeWithExternalTap).SetObscureScreen(obscureScreen);
    }
}
