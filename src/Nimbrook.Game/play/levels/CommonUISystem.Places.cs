namespace Nimbrook;

// The HUD in another place.
public sealed partial class CommonUISystem
{
    const float SecondsUntilCurtain = 0.1f, SecondsUntilCurtainAtHome = 0.5f, SecondsUntilWaiting = 0.5f;

    public float EnterLevelTimer;                       // real seconds at the last change of place
    public Component_Vexa_ModalLevelOptions? Modal_LevelOptions;

    /// <summary>Something opens at home in the next moment, and has the screen first.</summary>
    public static bool BringsNewsHome => Game.InAHomeArea && UIManager.Instance.returnHomeCallBack != null;

    partial void ShowMainPanel()
    {
        CameraManager.Instance.Alive()?.SetGaussianBlur(false);
        mainPanel.Alive()?.ShowNow();
    }

    partial void CloseStartScreen() => GameStartUIC.DestroySelf();

    partial void LiftCurtain()
    {
        if (!BringsNewsHome) DelayInvoke.DelayDo(ShowPlace, Game.InAHomeArea ? 0 : SecondsUntilCurtain);
    }

    /// <summary>The HUD stands by now. Whoever has been on an islet or a driftland finds the view as he left it.</summary>
    static void ShowPlace()
    {
        if ((Game.InALevelArea || Game.InAnEventArea) && Board.Exists && CameraManager.Instance.Alive() is { IsAsLeft: false } camera) ClearView.LookFrom(camera);
        InLevel_UIEventHandler.Instance.HideLoadTransition();
    }

    partial void RememberStars()
    {
        if (LevelManager.Instance.lastEnterLevelInfo is { } last && LevelDataManager.LevelData.TryGetValue(last.lastEnterLevelID, out var visited)) last.newStarCount = visited.DisplayStars;
    }

    partial void GiveWhatWaited()
    {
        if (!BringsNewsHome)
        {
            DelayInvoke.DelayDo(static () => { if (!UIManager.HasUI()) UIManager.Instance.ProgressCallBack().Forget(); }, SecondsUntilWaiting);
            return;
        }
        Run(ReturnHome());
    }

    partial void StampTime() => EnterLevelTimer = (float)Time.RealNow;

    /// <summary>From here on the place can be saved.</summary>
    partial void AllowSaving()
    {
        LifeCycleMgr.ResetMainUIBeforeOver();
        Game.HasResetMainPanel = true;
        LifeCycleMgr.ResetMainUIWhenReady();
    }

    /// <summary>What is to be shown at home opens behind the curtain.</summary>
    static IEnumerator<Wait> ReturnHome()
    {
        yield return Wait.Frame;
        var atHome = UIManager.Instance.returnHomeCallBack;
        UIManager.Instance.returnHomeCallBack = null;
        try { atHome?.Invoke(); }
        catch (Exception error) { Log.Error(error, "coming home:"); }
        yield return Wait.Seconds(SecondsUntilCurtainAtHome);
        InLevel_UIEventHandler.Instance.HideLoadTransition();
    }

    /// <summary>The victory has the screen for itself.</summary>
    public void HideMainPanel_ForNoLevelWinUI()
    {
        if (!mainPanel) return;

        mainPanel.HideButtons();
        mainPanel.TopLevelRoot.IsOn = false;
        mainPanel.GoalContainer.HideGoalBtn(-1);
    }
}
