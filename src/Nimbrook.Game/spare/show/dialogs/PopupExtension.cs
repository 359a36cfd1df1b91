/*
 * Shows a one-button notice that a function is locked; its title, text and button label are looked
 * up by key at each call.
 */
namespace CorvaneGames.Nimbrook.UI;

using global::Nimbrook;

/// <summary>Popups that many parts of the game need.</summary>
public static class PopupExtension
{
    public static void PopupFunctionNotOpen() => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(
        LanguageManager.GetText("Dialogs/Function_Locked_Title"), LanguageManager.GetText("Dialogs/Function_Locked_Desc"), LanguageManager.GetText("Script/Button_Hail")));
}
