/*
 * Fits the HUD to the place that is entered. ResetMainPanel_ForLevelOrHome sets buttons and bars
 * for a home area or a level. LetIn marks the place as ready, removes the start screen and ends in
 * LiftCurtain, which hides the load transition; at home a waiting returnHomeCallBack runs before
 * that. HideMainPanel_ForNoLevelWinUI clears the panel for the victory.
 */
namespace Nimbrook;

// The HUD in another place.
public sealed partial class CommonUISystem
{
    const float SecondsUntilCurtain = 0.1f, SecondsUntilCurtainAtHome = 0.5f, SecondsUntilWaiting = 0.5f;

    public float EnterLevelTimer;                       // real seconds at the last change of place
    public Component_Vexa_ModalLevelOptions? Modal_LevelOptions;

    /// <summary>Shows what belongs to the place.</summary>
    public void ResetMainPanel_ForLevelOrHome(LevelData level)
    {
        // Stands before the panel check, so the blur is taken away even when there is no main
        // panel.
        CameraManager.Instance.Alive()?.SetGaussianBlur(false);
        if (!mainPanel) return;

        mainPanel.Node.IsOn = true;
        mainPanel.btn_Home_ChooseLevel.IsOn = level.IsAHomeArea;
        mainPanel.btn_Level_Exit.IsOn = !level.IsAHomeArea;
        mainPanel.Bar_Energy.Node.IsOn = level.IsAHomeArea;
        mainPanel.Bar_Coins.Node.IsOn = mainPanel.Bar_Premium.Node.IsOn = true;
        mainPanel.Bar_Coins.RefreshInfo();
        mainPanel.Bar_Premium.RefreshInfo();
        mainPanel.Bar_Energy.RefreshInfo();
    }

    /// <summary>The player sees the place, and from here on it can be saved.</summary>
    public void LetIn(LevelData level)
    {
        Game.HasResetMainPanel = true;
        GameStartUIC.DestroySelf();
        // Takes the stars of the last entered level as they stand now; if that level has no data,
        // newStarCount stays as it was.
        if (LevelManager.Instance.lastEnterLevelInfo is { } last && LevelDataManager.LevelData.TryGetValue(last.lastEnterLevelID, out var visited)) last.newStarCount = visited.DisplayStars;
        EnterLevelTimer = (float)Time.RealNow;
        LiftCurtain();
    }

    void LiftCurtain()
    {
        // Both must hold: a callback that waits while a level is entered is kept for the next
        // arrival at home.
        if (UIManager.Instance.returnHomeCallBack is { } atHome && Game.InAHomeArea)
        {
            // Cleared before it runs, so that it runs once and a new one set by the callback
            // itself is not wiped out.
            UIManager.Instance.returnHomeCallBack = null;
            Run(ReturnHome(atHome));
            return;
        }
        DelayInvoke.DelayDo(InLevel_UIEventHandler.Instance.HideLoadTransition, Game.InAHomeArea ? 0 : SecondsUntilCurtain);
        // HasUI is asked when the half second is over, not now, so a panel opened in between keeps
        // ProgressCallBack from starting.
        DelayInvoke.DelayDo(static () => { if (!UIManager.HasUI()) UIManager.Instance.ProgressCallBack().Forget(); }, SecondsUntilWaiting);
    }

    /// <summary>What is to be shown at home opens behind the curtain.</summary>
    static IEnumerator<Wait> ReturnHome(Action atHome)
    {
        yield return Wait.Frame;
        // A failure is only logged, because an exception leaving the routine here would skip the
        // hiding of the curtain below.
        try { atHome(); }
        catch (Exception error) { Log.Error(error, "coming home:"); }
        yield return Wait.Seconds(SecondsUntilCurtainAtHome);
        InLevel_UIEventHandler.Instance.HideLoadTransition();
    }

    /// <summary>The victory has the screen for itself.</summary>
    public void HideMainPanel_ForNoLevelWinUI()
    {
        if (!mainPanel) return;

        // The reset for the next place sets the buttons and bars again, but not TopLevelRoot,
        // which ShowFrame handles.
        mainPanel.btn_Home_ChooseLevel.IsOn = mainPanel.btn_Level_Exit.IsOn = mainPanel.TopLevelRoot.IsOn = false;
        mainPanel.Bar_Coins.Node.IsOn = mainPanel.Bar_Premium.Node.IsOn = false;
        mainPanel.GoalContainer.HideGoalBtn(-1);
    }
}
