namespace Nimbrook;

// What an islet may bring home, and what its numbers mean.
public sealed partial class Component_Vexa_LevelInfoPanel
{
    public Node rewardRow = null!, Slot3Container = null!;
    public List<UICommonIconItem> EggDrawnObjectIcons = [];
    public Component_Vexa_DrawnObjectIcon DrawnIcon3 = null!;   // for winning it again and again
    public Label Label_ItemsCollected = null!;

    void ShowGifts(LevelData level)
    {
        MatchObjectDefinition[] gifts = [.. new[] { level.FreeRewardEgg, level.FreeReward_Chance1, level.FreeReward_Chance2 }.OfType<MatchObjectDefinition>()];
        rewardRow.IsOn = gifts.Length > 0 && LevelDataManager.UnlockedLevelRewardsYet();
        for (int i = 0; i < EggDrawnObjectIcons.Count; i++)
        {
            EggDrawnObjectIcons[i].Node.IsOn = i < gifts.Length;
            if (i < gifts.Length) EggDrawnObjectIcons[i].InitIconAsync(gifts[i].PrefabName, 0);
        }
    }

    void ShowProgressReward(LevelData level)
    {
        Slot3Container.IsOn = level is { HasProgressRewards: true, EverCompleted: true };
        if (!Slot3Container.IsOn) return;

        DrawnIcon3.Show(level.GetProgressRewardPrefabName());
        Label_ItemsCollected.Text = $"{level.TimesWonSinceLastReward}/{level.GetTotalWinsNeededForThisProgressReward()}";
    }

    public void RewardHealProgressClicked()
    {
        int wins = m_currentLevelData!.GetWinsNeededForNextReward();
        var reward = MatchObjectDefinition.GetDefinition(m_currentLevelData.GetProgressRewardPrefabName());
        Explain("Script/Dialog_MultiWinReward_Progress", LanguageManager.GetText(wins == 1 ? "Script/Dialog_MultiWinReward_Body_Singular" : "Script/Dialog_MultiWinReward_Body_Plural").Replace("{WINSNEEDED}", $"{wins}").Replace("{REWARD}", reward?.Name));
    }

    public void TimeDragonPowerClicked() => Explain("Script/Dialog_LevelInfo_FastestTime_Title", m_currentLevelData!.EverCompleted
        ? $"{LanguageManager.GetText("Script/Dialog_LevelInfo_FastestTime_Tally")} {Minutes(m_currentLevelData.BestTime)}" : LanguageManager.GetText("Script/Dialog_LevelInfo_FastestTime_None"));

    public void PointsClicked() => Explain("Script/Dialog_LevelInfo_Points_Title", m_currentLevelData!.EverCompleted
        ? LanguageManager.GetText("Script/Dialog_LevelInfo_Points_Tally").Replace("{HIGHSCOREPOINTS}", Globals.FormatWithCommas(m_currentLevelData.HighScore)) : LanguageManager.GetText("Script/Dialog_LevelInfo_Points_None"));

    static void Explain(string title, string text) =>
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(LanguageManager.GetText(title), text), hideFirstUI: false, uiLayer: UILayer.Tip);
}
