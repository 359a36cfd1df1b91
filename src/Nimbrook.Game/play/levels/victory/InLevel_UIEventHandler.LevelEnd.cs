namespace Nimbrook;

// From the points of a victory to the way home: the choice of rewards.
public sealed partial class InLevel_UIEventHandler
{
    const float SecondsUntilLeaving = 0.3f;

    public void HideNonLevelWinUI() => CommonUISystem.Instance.HideMainPanel_ForNoLevelWinUI();

    public static bool ShouldShowBringHomeMenu() => Game.Instance.CurrentLevel?.Data is { HasPickAndChooseRewards: true } && LevelDataManager.UnlockedLevelRewardsYet();

    /// <summary>When there is nothing to choose, the level is over at once.</summary>
    public void SetUpBringHomeMenuState()
    {
        bool isOpen = false;
        try { isOpen = Game.InAChallengeArea ? Component_Vexa_ChallengeVictory.TryOpen() : ShouldShowBringHomeMenu() && CommonUISystem.Instance.bringHomeMenu.Alive() is { } menu && menu.TriggerBringHomeMenu(); }
        catch (Exception error) { Log.Error(error, "in the choice of rewards"); }
        if (isOpen && !Game.InAChallengeArea) CommonUISystem.Instance.uiPanel_LevelComplete.Alive()?.Unfold();
        else if (!isOpen) Game.Instance.CurrentLevel?.BringHomeMenuDone();
    }

    /// <summary>The player has chosen. Whatever fails here, he comes home.</summary>
    public async Task DoneWithBringHomeMenuClicked()
    {
        if (Game.Instance.CurrentLevel is not { Win: { MenuDone: false } win } level) return;

        win.MenuDone = true;
        try
        {
            win.Save();
            CommonUISystem.Instance.bringHomeMenu.Alive()?.HideMenu();
            QmAnalyticsHelper.TrackGemsAtEnd(level.Data!, win.Offers.Where(static offer => offer is { Free: false, Taken: true }).Sum(static offer => offer.Price));
        }
        catch (Exception error) { Log.Error(error, "after the choice of rewards"); }
        await Wait.Seconds(SecondsUntilLeaving);
        if (Game.Instance.CurrentLevel == level && !GameLoginC.ReadyRestartGame && !GameLoginC.ReloadScene) level.BringHomeMenuDone();   // after another log-in the next visit ends it
    }
}
