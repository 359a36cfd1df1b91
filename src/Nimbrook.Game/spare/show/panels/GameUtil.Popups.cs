/*
 * Opens a popup with two buttons and pages of the login code, and builds the line that names the
 * players' group. The popup's texts are fixed; its three actions come from the caller.
 */
namespace Nimbrook;

public static partial class GameUtil
{
    public static void ShowGenericPopup_TwoBtn(Action? greenAction, Action? redAction, Action? cancelAction) =>
        UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button("Head", "Content", "greenText", "redText", greenAction, redAction, cancelAction, closeWithExternalTap: true, obscureScreen: true));

    public static void ShowUserAgreement() => GameLoginC.ClickUserBtn();
    public static void JumpBeiAn() => GameLoginC.ShowPage(Consts.RegistrationAddress);
    public static void ShowService() { }

    /// <summary>
    /// Empty unless the configuration has a group and its number is not empty.
    /// </summary>
    public static string GetPlayerTeamTip() => GameCfgC.HasPlayerTeam() && GetTeamNum() != "" ? "玩家QQ群：" + GetTeamNum() : "";
    public static string GetTeamNum() => Consts.PlayerGroupNumber;
    public static string GetQQGroupKey() => "";
}
