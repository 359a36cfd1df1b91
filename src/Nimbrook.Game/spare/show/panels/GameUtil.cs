/*
 * Answers small questions about the board, the loot and the last level entered, and finds where a
 * widget lies on the screen. Both position methods start from CornersOnScreen, which sends the
 * world corners through the camera of UIManager. The rest opens popups and user pages and gives
 * the text about the players' group.
 */
namespace Nimbrook;

public static partial class GameUtil
{
    const int MostLootOrbs = 500;
    public static int GetLivingLandNum() => Board.Instance.LivingCells.Count;
    /// <summary>
    /// Exactly 500 orbs are still within the limit, and so is a category without an entry.
    /// </summary>
    public static bool IsLootCountOverLimit() => DrawnObject.CategoryObjects.TryGetValue(CategoryID.LootOrbs, out var orbs) && orbs.Count > MostLootOrbs;

    /// <summary>
    /// A missing record and an empty id both count as the first time.
    /// </summary>
    public static bool IsFirstEnterHome() => string.IsNullOrEmpty(LevelManager.Instance.lastEnterLevelInfo?.lastEnterLevelID);

    /// <summary>Deletes every stored value but these.</summary>
    public static void DeleteAllPrefsWithout(ICollection<string> list) => UExt.DeleteAllPrefsWithout(list);

    /// <summary>In pixels of the screen.</summary>
    public static Vector2 GetUITopLeftCorner(Widget uiWidget)
    {
        var corners = CornersOnScreen(uiWidget);
        // The two values may come from different corners, so a turned widget gives the corner of
        // the box around it.
        return new(corners.Min(static corner => corner.X), corners.Max(static corner => corner.Y));
    }

    /// <summary>
    /// The mean of the corners is the middle even of a turned widget; the 4 relies on there being
    /// four corners.
    /// </summary>
    public static Vector2 GetUICenterCorner(Widget uiWidget) => CornersOnScreen(uiWidget).Aggregate(static (sum, corner) => sum + corner) / 4;

    static Vector2[] CornersOnScreen(Widget widget) => Array.ConvertAll(widget.WorldCorners, static corner => UIManager.Instance.CommonUI_Camera.ToScreen(new(corner, 0)));

    public static void ShowGenericPopup_TwoBtn(Action? greenAction, Action? redAction, Action? cancelAction) =>
        UIManager.Show(ModalGeneric2ButtonDefinition.Presets.Simple2Button("Head", "Content", "greenText", "redText", greenAction, redAction, cancelAction, closeWithExternalTap: true, obscureScreen: true));

    public static void ShowUserAgreement() => GameLoginC.ClickUserBtn();
    public static void ShowService() { }

    public static string GetPlayerTeamTip() => GameCfgC.HasPlayerTeam() && GetTeamNum() != "" ? "玩家QQ群：" + GetTeamNum() : "";
    public static string GetTeamNum() => Consts.PlayerGroupNumber;
    public static string GetQQGroupKey() => "";
}
