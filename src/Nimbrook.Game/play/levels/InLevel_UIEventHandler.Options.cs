namespace Nimbrook;

// The buttons around a level.
public sealed partial class InLevel_UIEventHandler
{
    /// <summary>Not while the victory runs: leaving would lose the choice of rewards. Driftlands and the Far Shore wait as they are, so nobody asks there.</summary>
    public void LevelOptionsButtonClicked(bool challengePurchaseRejected = false)
    {
        if (Game.Instance.CurrentLevel is not { m_state: LevelStateID.Playing } level) return;

        if (!Game.InALevelArea || level.IsStaying) GoHome();
        else if (Game.InAChallengeArea && !challengePurchaseRejected) ShowChallengeExit();
        else CommonUISystem.Instance.Modal_LevelOptions.Alive()?.Show();
    }

    public static void GoHome()
    {
        if (Game.IsChangingScenes) return;
        if (Game.Instance.CurrentLevel is { IsStaying: true } won) { won.SetState(LevelStateID.Complete); return; }

        if (Game.InALevelArea) QmAnalyticsHelper.TrackBackToGarden(Game.Instance.CurrentLevel!.Data!);
        QmAnalyticsHelper.StopInIslandTime();
        if (Game.InDemonIsland) LocalSaveManager.SetInt(Consts.DIM_LivingCellCount, Level.TryGetIslandHealLand());
        Game.Instance.Request_LoadHome(false);
    }
}
