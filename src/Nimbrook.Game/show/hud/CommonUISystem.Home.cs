namespace Nimbrook;

// What the player has and who he is.
public sealed partial class CommonUISystem
{
    partial void ShowSettingsAndMail()
    {
        if (mainPanel) mainPanel.settingBtn.IsOn = true;
        LocalDB.LoadLocalMailData();
    }

    partial void RefreshCurrencyBars(LevelData level)
    {
        if (!mainPanel) return;

        // Stone is seen at home, for it is what shops and building sites take there.
        mainPanel.Bar_Energy.Node.IsOn = mainPanel.Bar_Stone.Node.IsOn = level.IsAHomeArea;
        mainPanel.Bar_Energy.RefreshInfo();
        mainPanel.Bar_Stone.RefreshInfo();
        mainPanel.Bar_Coins.RefreshInfo();
        mainPanel.Bar_Premium.RefreshInfo();
    }

    partial void ShowPoints(LevelData level)
    {
        if (!mainPanel) return;

        mainPanel.pointsCounter.Node.IsOn = level.IsAHomeArea;
        mainPanel.pointsCounter.ShowNow();
    }

    partial void ShowLockButtons(LevelData level)
    {
        if (mainPanel) mainPanel.SetLockScreenBtn();
    }

    partial void ShowOrHide_CommonBtn(LevelData level)
    {
        if (!mainPanel) return;

        mainPanel.vexa_profile.IsOn = level.IsAHomeArea;
        mainPanel.RefreshProfile();
    }

    partial void ShowArea(LevelData level)
    {
        if (mainPanel) mainPanel.UI_HomeLand.IsOn = level.EventType == EventTypeID.NONE;
    }

    /// <summary>What was written in the language before.</summary>
    public void Refresh_ByChangeLanguage()
    {
        if (!mainPanel) return;

        mainPanel.ObjectInfoBar.ForceUpdataCurrent_ShowInfo();
        mainPanel.RefreshProfile();
        mainPanel.pointsCounter.ShowNow();
        mainPanel.GoalContainer.SetGoals(GoalManager.StarGoals);
    }
}
