namespace Nimbrook;

// The buttons around a level.
public sealed partial class InLevel_UIEventHandler
{
    /// <summary>One tap goes home, for each place waits as it is. Where the way back has a price, or a clock runs, it asks first. Not while the victory runs: leaving would lose the choice of rewards.</summary>
    public void LevelOptionsButtonClicked(bool challengePurchaseRejected = false)
    {
        if (Game.Instance.CurrentLevel is not { m_state: LevelStateID.Playing } level) return;

        if (level.IsStaying || challengePurchaseRejected) GoHome();
        else if (Game.InAChallengeArea) ShowChallengeExit();
        else if (level.CostOfWayBack > 0 && CommonUISystem.Instance.Modal_LevelOptions.Alive() is { } question) question.Show();
        else GoHome();
    }

    /// <summary>A key is soon pressed by mistake: on an islet it asks.</summary>
    public void BackKeyPressed()
    {
        if (Game.InALevelArea && !Game.InAChallengeArea && Game.Instance.CurrentLevel is { m_state: LevelStateID.Playing, IsStaying: false }) CommonUISystem.Instance.Modal_LevelOptions.Alive()?.Show();
        else LevelOptionsButtonClicked();
    }

    public static void GoHome()
    {
        if (Game.IsChangingScenes) return;
        if (Game.Instance.CurrentLevel is { IsStaying: true } won) { won.SetState(LevelStateID.Complete); return; }

        if (Game.InALevelArea)
        {
            QmAnalyticsHelper.TrackBackToGarden(Game.Instance.CurrentLevel!.Data!);
            LevelManager.Instance.LeaveBeforeEnd(Game.Instance.CurrentLevel.Data!);
        }
        QmAnalyticsHelper.StopInIslandTime();
        if (Game.InDemonIsland) LocalSaveManager.SetInt(Consts.DIM_LivingCellCount, Level.TryGetIslandHealLand());
        Game.Instance.Request_LoadHome(false);
    }
}
