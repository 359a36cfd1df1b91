namespace Nimbrook;

// What the player has and who he is.
public sealed partial class CommonUISystem
{
    const float SecondsOfHint = 5;

    partial void ShowButtons() => mainPanel.Alive()?.ShowButtons();

    partial void RefreshCurrencyBars()
    {
        if (!mainPanel) return;

        mainPanel.Bar_Energy.RefreshInfo();
        mainPanel.Bar_Stone.RefreshInfo();
        mainPanel.Bar_Coins.RefreshInfo();
        mainPanel.Bar_Premium.RefreshInfo();
        mainPanel.Bar_IslandEnergy.RefreshInfo();
        mainPanel.Bar_IslandPower.RefreshInfo();
    }

    partial void ShowPoints() => mainPanel.Alive()?.pointsCounter.ShowNow();
    partial void ShowOrHide_CommonBtn() => mainPanel.Alive()?.RefreshProfile();
    partial void ShowLock() => mainPanel.Alive()?.SetLockScreenBtn();

    partial void ShowArea(LevelData level)
    {
        if (!mainPanel) return;

        mainPanel.ShowBarsOf(level);
        mainPanel.UI_HomeLand.IsOn = level.EventType == EventTypeID.NONE || level.IsDemonIsland;
        mainPanel.GoalContainer.Node.Attach(level.IsAHomeArea || level.IsEventLevel || level.IsDemonIsland ? mainPanel.TasksAtHome : mainPanel.TasksAway, keepWorld: false);
    }

    /// <summary>What was written in the language before.</summary>
    public void Refresh_ByChangeLanguage()
    {
        if (!mainPanel) return;

        RefreshCurrencyBars();
        mainPanel.ObjectInfoBar.ForceUpdataCurrent_ShowInfo();
        mainPanel.RefreshProfile();
        mainPanel.pointsCounter.ShowNow();
        mainPanel.GoalContainer.SetGoals(GoalManager.StarGoals);
        mainPanel.GoalContainer_Tutor.CheckStatus();
    }
}
