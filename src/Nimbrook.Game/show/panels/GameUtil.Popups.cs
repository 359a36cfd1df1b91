namespace Nimbrook;

// Messages with nothing special about them, and the pages of the publisher.
public static partial class GameUtil
{
    public static void ShowGenericPopup(string title, string content, string picture = "") => UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(title, content, picture: picture));
    public static void ShowGenericPopup_ChooseLevel(string title, string content) => UIManager.Show(ModalGeneric1ButtonDefinitionChooseLevel.Presets.Simple1Button(title, content));

    public static void ShowPolicy() => GameLoginC.ClickPolicyBtn();
}
