/*
 * Builds the data of a message with one button through setters that change one instance and return
 * it, so that calls can be chained. PrefabName decides which panel is opened: Create starts with
 * the plain one, and SetFocalObject exchanges it for the one with an object. The setters here
 * return ModalGeneric1ButtonDefinition even on a subclass, so a chain has to call the subclass's
 * own setters first. Presets run whole chains and hand the result out as a ModalDialogDefinition.
 */
namespace Nimbrook;

/// <summary>A message with one button, and perhaps a thing of the world above it.</summary>
public partial class ModalGeneric1ButtonDefinition(string prefabName) : ModalDialogDefinition(prefabName)
{
    const string Plain = "Prefabs/Vexa/GameUI/UIPanel_GenericPopup1", WithObject = Plain + "WithObject", Scrollable = "Prefabs/Vexa/GameUI/UIPanel_GenericScrollableText";

    public string HeaderText = "", BodyText = "", ConfirmButtonLabel = "";
    public string Picture = "";                         // of what it is about, when that is no thing of the world
    public MatchObjectDefinition? FocalObjectDefinition, SecondObjectDefinition, ThirdObjectDefinition;
    public bool GuideDiscovery;                         // the button leads to the thing's page in the collection
    public bool ShowRaysForFocalObject;

    /// <summary>
    /// Looked up at each reading and not stored, so a change of language shows in the next message
    /// that is built.
    /// </summary>
    protected static string Okay => LanguageManager.GetText("Script/Button_Okay");
    protected static string Cancel => LanguageManager.GetText("Script/Button_Cancel");

    public static ModalGeneric1ButtonDefinition Create() => new(Plain);

    public ModalGeneric1ButtonDefinition SetTexts(string headerText, string bodyText)
    {
        (HeaderText, BodyText) = (headerText, bodyText);
        return this;
    }

    public ModalGeneric1ButtonDefinition SetConfirmLabel(string value)
    {
        ConfirmButtonLabel = value;
        return this;
    }

    public ModalGeneric1ButtonDefinition SetPicture(string value)
    {
        Picture = value;
        return this;
    }

    public ModalGeneric1ButtonDefinition SetFocalObject(MatchObjectDefinition? value, bool enableRays, bool guideDiscovery = false)
    {
        (FocalObjectDefinition, ShowRaysForFocalObject, GuideDiscovery) = (value, enableRays, guideDiscovery);
        // Only the plain prefab is exchanged, so subclasses and the scrollable message keep their
        // own. The call itself decides, not the object: with a null value the prefab changes as
        // well.
        if (PrefabName == Plain) PrefabName = WithObject;
        return this;
    }

    public ModalGeneric1ButtonDefinition SetSecondObject(MatchObjectDefinition? value)
    {
        SecondObjectDefinition = value;
        return this;
    }

    public ModalGeneric1ButtonDefinition SetThirdObject(MatchObjectDefinition? value)
    {
        ThirdObjectDefinition = value;
        return this;
    }

    /// <summary>
    /// Hides ModalDialogDefinition.Presets, where the purchase questions are built; those have to
    /// be called by that full name.
    /// </summary>
    public new static class Presets
    {
        /// <summary>The button says "Okay" unless told otherwise.</summary>
        public static ModalDialogDefinition Simple1Button(
            string headerText, string bodyText, string? closeButtonText = null, bool obscureScreen = false, Action? modalClosedCallback = null,
            Action? confirmCallback = null, string picture = "") =>
            Create().SetPicture(picture).SetTexts(headerText, bodyText).SetConfirmLabel(closeButtonText ?? Okay).SetObscureScreen(obscureScreen).SetCallbacks(confirmCallback, modalClosedCallback);

        /// <summary>
        /// Sets the focal object in any case, so this overload opens the prefab with an object even
        /// when focalObject is null. The label has no fallback here.
        /// </summary>
        public static ModalDialogDefinition Simple1Button(string headerText, string bodyText, string closeButtonText, bool obscureScreen, MatchObjectDefinition? focalObject, bool showSpinningRaysForFocalObject,
            Action? modalClosedCallback = null, Action? confirmCallback = null, bool guideDiscovery = false) =>
            Create().SetFocalObject(focalObject, showSpinningRaysForFocalObject, guideDiscovery).SetTexts(headerText, bodyText).SetConfirmLabel(closeButtonText)
                .SetObscureScreen(obscureScreen).SetCallbacks(confirmCallback, modalClosedCallback);

        /// <summary>
        /// Starts from the scrollable prefab instead of Create and sets no callbacks, so the button
        /// has no action of its own.
        /// </summary>
        public static ModalDialogDefinition Scrollable1Button(string headerText, string bodyText) =>
            new ModalGeneric1ButtonDefinition(Scrollable).SetTexts(headerText, bodyText).SetConfirmLabel(Okay);
    }
}
