/*
 * Prepares the HUD for the loaded place. CurrentLevelReady runs the HUD reset, the frame, the
 * goals and the introduction in this order, each in its own try, so that a failing step is logged
 * and the next ones still run. It waits for nothing, and the task it returns is already complete.
 */
namespace Nimbrook;

// What happens between the loaded board and the first touch.
public sealed partial class InLevel_UIEventHandler
{
    /// <summary>When it is done, the place can be played and saved.</summary>
    public Task<int> CurrentLevelReady()
    {
        // Needs a current level with data: this stands outside the try, so a missing one throws to
        // the caller.
        var level = Game.Instance.CurrentLevel!.Data!;
        var hud = CommonUISystem.Instance;
        foreach (var step in new Action<LevelData>[] { hud.ResetMainPanel_ForLevelOrHome, ShowFrame, ShowGoals, Introduce })
            try { step(level); }
            catch (Exception error) { Log.Error(error, $"making the HUD ready for {level.LevelID}"); }     // the player gets in all the same

        return Task.FromResult(0);
    }

    static void ShowFrame(LevelData level)
    {
        if (LevelSky.Current) LevelSky.Current.Show(level);
        if (Panel is not { } panel) return;

        // Off for every place first; only a real level brings it back by the tween, so at home it
        // stays hidden.
        panel.TopLevelRoot.IsOn = false;
        if (level.IsOnlyLevel) panel.ShowTopLevelTween();
    }

    static void ShowGoals(LevelData level)
    {
        Goals.Alive()?.SetGoals(level.ActiveStarGoals);
        Goals.Alive()?.ShowGoalBtn(-1);
    }

    void Introduce(LevelData level)
    {
        if (level.IsAHomeArea)
        {
            ShowBanner(level.LevelBanner);
            MusicManager.StartTrack();
        }
        // For a level that is already complete no popup opens, and OnLevelIntroClose with its tip
        // and music is not reached from here.
        if (level.IsOnlyLevel && !Game.Instance.CurrentLevel!.LevelComplete) SetLevelGoalPopup(OnLevelIntroClose);
    }

    static void SetLevelGoalPopup(Action closed) => UIManager.Show(new ModalDialogDefinition_LevelGoalPopup(closed), uiLayer: UILayer.Normal);

    /// <summary>
    /// The level is looked up when the popup closes, and by then there may be none.
    /// </summary>
    static void OnLevelIntroClose() => Game.Instance.CurrentLevel?.ShowLevelStartTipAndStartMusic();
}
