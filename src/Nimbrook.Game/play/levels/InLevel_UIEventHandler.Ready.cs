namespace Nimbrook;

// What happens between the loaded board and the first touch.
public sealed partial class InLevel_UIEventHandler
{
    const int LevelsWithExitHint = 5, BarsAtHome = 7, BarsInALevel = 3;

    public ObjectPool? progressBarPool;                 // of the land that heals; a new one in each place

    /// <summary>When it is done, the place can be played and saved.</summary>
    public Task<int> CurrentLevelReady()
    {
        var level = Game.Instance.CurrentLevel!.Data!;
        var hud = CommonUISystem.Instance;
        foreach (var step in new Action<LevelData>[] { ShowSky, hud.ResetMainPanel_ForLevelOrHome, ShowFrame, ShowGoals, Introduce, MakeProgressBars })
            try { step(level); }
            catch (Exception error) { Log.Error(error, $"making the HUD ready for {level.LevelID}"); }     // the player gets in all the same

        return Task.FromResult(0);
    }

    /// <summary>Before the HUD: what becomes ready with it may hang something there.</summary>
    static void ShowSky(LevelData level)
    {
        if (LevelSky.Current) LevelSky.Current.Show(level);
    }

    static void ShowFrame(LevelData level)
    {
        if (UIPanel_MainPanel.Current is not { } panel) return;

        panel.TopLevelRoot.IsOn = false;                // it comes when the level has said what it asks for
        panel.wayHome.IsOn = false;
        panel.exitHint.IsOn = level is { IsOnlyLevel: false } or { EverCompleted: false, LevelIndex: <= LevelsWithExitHint };
    }

    static void ShowGoals(LevelData level)
    {
        Goals.Alive()?.SetGoals(GoalManager.StarGoals);
        Goals.Alive()?.ShowGoalBtn(-1);
    }

    void Introduce(LevelData level)
    {
        if (level.IsAHomeArea)
        {
            ShowBanner(Game.InHomeCampArea ? PlayerInfoData.Instance.GetCampName() : level.LevelBanner);
            MusicManager.StartTrack();
        }
        bool isNextRound = level.IsNextRound;
        level.IsNextRound = false;
        if (!level.IsOnlyLevel || Game.Instance.CurrentLevel!.LevelComplete || ChallengeLevelController.IsTimeUp) return;

        if (isNextRound)
        {
            UIPanel_MainPanel.Current?.ShowTopLevelTween();
            OnChallengeIntroClose();
        }
        else SetLevelGoalPopup(level.IsChallenge ? OnChallengeIntroClose : OnLevelIntroClose);
    }

    void MakeProgressBars(LevelData level) =>
        progressBarPool = PrefabDB.Find(Consts.WorldUI_Slider_HealLand).Alive() is { } bar ? new(Board.InWorldUIRoot, bar, level.IsAHomeArea ? BarsAtHome : BarsInALevel) : null;

    /// <summary>The level begins also without it.</summary>
    static void SetLevelGoalPopup(Action closed)
    {
        bool isOpen = false;
        UIManager.Show(new ModalDialogDefinition_LevelGoalPopup(closed), UILayer.Normal, success: popup => isOpen = popup);
        if (!isOpen) closed();
    }

    static void OnLevelIntroClose() => Game.Instance.CurrentLevel?.ShowLevelStartTipAndStartMusic();
}
