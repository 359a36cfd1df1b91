/*
 * Builds the data of a one-button message that has a prefab of its own. It derives straight from
 * ModalDialogDefinition, so a panel that casts to ModalGeneric1ButtonDefinition can't take it. The
 * setters change one instance and return it, and Presets chain them.
 */
namespace Nimbrook;

/// <summary>A message with one button that leads back to the level chooser.</summary>
public partial class ModalGeneric1ButtonDefinitionChooseLevel(string prefabName) : ModalDialogDefinition(prefabName)
{
    public string HeaderText = "", BodyText = "", ConfirmButtonLabel = "";
    public MatchObjectDefinition? FocalObjectDefinition;
    public bool ShowRaysForFocalObject;

    public static ModalGeneric1ButtonDefinitionChooseLevel Create() => new(Consts.UIPanel_GenericPopupChooseLevel);

    public ModalGeneric1ButtonDefinitionChooseLevel SetTexts(string headerText, string bodyText)
    {
        (HeaderText, BodyText) = (headerText, bodyText);
        return this;
    }

    public ModalGeneric1ButtonDefinitionChooseLevel SetConfirmLabel(string value)
    {
        ConfirmButtonLabel = value;
        return this;
    }

    /// <summary>
    /// PrefabName stays as it is, with or without an object, unlike in
    /// ModalGeneric1ButtonDefinition.
    /// </summary>
    public ModalGeneric1ButtonDefinitionChooseLevel SetFocalObject(MatchObjectDefinition? value, bool enableRays)
    {
        (FocalObjectDefinition, ShowRaysForFocalObject) = (value, enableRays);
        return this;
    }

    public new static class Presets
    {
        /// <summary>
        /// Only a null label falls back to the "Okay" text; an empty one stays empty. SetCallbacks
        /// takes the confirming action first, while the parameters here name the closing one first.
        /// Both have the same type, so the compiler won't notice if they are swapped.
        /// </summary>
        public static ModalDialogDefinition Simple1Button(
            string headerText, string bodyText, string? closeButtonText = null, bool obscureScreen = false, Action? modalClosedCallback = null,
            Action? confirmCallback = null) =>
            Create().SetTexts(headerText, bodyText).SetConfirmLabel(closeButtonText ?? LanguageManager.GetText("Script/Button_Okay"))
                .SetObscureScreen(obscureScreen).SetCallbacks(confirmCallback, modalClosedCallback);

        public static ModalDialogDefinition Simple1Button(string headerText, string bodyText, string closeButtonText, bool obscureScreen, MatchObjectDefinition? focalObject, bool showSpinningRaysForFocalObject,
            Action? modalClosedCallback = null, Action? confirmCallback = null) =>
            Create().SetFocalObject(focalObject, showSpinningRaysForFocalObject).SetTexts(headerText, bodyText).SetConfirmLabel(closeButtonText)
                .SetObscureScreen(obscureScreen).SetCallbacks(confirmCallback, modalClosedCallback);
    }
}
