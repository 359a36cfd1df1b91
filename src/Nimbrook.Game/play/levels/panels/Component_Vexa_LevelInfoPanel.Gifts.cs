namespace Nimbrook;

// What an islet may bring home, and what its numbers mean.
public sealed partial class Component_Vexa_LevelInfoPanel
{
    const float AlphaWithoutRoom = 0.5f;

    public Node rewardTitle = null!, Slot3Container = null!, LevelRewardsLockIconObj = null!, BoxRewardsLockIconObj = null!, chestTime = null!;
    public List<UICommonIconItem> EggDrawnObjectIcons = [];
    public List<Label> EggRarityLabels = [];
    public Label VictoryChestDescription = null!, VictoryChestTimeStamp = null!;        // its name, and how long it takes to open
    public UICommonIconItem victoryChest = null!;               // pale while the room for chests is full
    public Component_Vexa_DrawnObjectIcon DrawnIcon3 = null!;   // for winning it again and again
    public Label Label_ItemsCollected = null!;

    void ShowGifts(LevelData level)
    {
        MatchObjectDefinition[] gifts = [.. new[] { level.FirstGift ?? level.FreeRewardEgg, level.FreeReward_Chance1, level.FreeReward_Chance2 }.OfType<MatchObjectDefinition>()];
        rewardTitle.IsOn = gifts.Length > 0;
        LevelRewardsLockIconObj.IsOn = gifts.Length > 0 && !LevelDataManager.UnlockedLevelRewardsYet();
        if (LevelRewardsLockIconObj.IsOn) gifts = [];
        for (int i = 0; i < EggDrawnObjectIcons.Count; i++)
        {
            EggDrawnObjectIcons[i].Node.IsOn = i < gifts.Length;
            if (i >= gifts.Length) continue;

            EggDrawnObjectIcons[i].InitIconAsync(gifts[i].PrefabName, 0);
            EggRarityLabels[i].Text = "";
            gifts[i].Rarity?.FormatRarityLabel(EggRarityLabels[i], gifts[i].Rarity!.Name);
        }
        ShowChest(gifts.Length > 0 && level.HasTimedChests ? level.TimedChests_BasicSize[VictoryChestManager.GetCurrentTierIndex()] : "");
    }

    void ShowChest(string chest)
    {
        bool isUnlocked = LevelDataManager.UnlockedBoxRewardsYet();
        victoryChest.Node.IsOn = chestTime.IsOn = chest != "" && isUnlocked;
        BoxRewardsLockIconObj.IsOn = chest != "" && !isUnlocked;
        if (!victoryChest.Node.IsOn) return;

        victoryChest.InitIconAsync(chest, 0);
        victoryChest.Node.GetOrAdd<Widget>().Alpha = VictoryChestManager.IsThereFreeSpace() ? 1 : AlphaWithoutRoom;
        var kind = MatchObjectDefinition.GetDefinition(chest);
        (VictoryChestDescription.Text, VictoryChestTimeStamp.Text) = (kind?.Name ?? "", UIGlobal.GetFormatTime((int)(kind?.TimedUnlockSeconds ?? 0)));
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
        Explain("Script/Dialog_MultiWinReward_Progress", LanguageManager.GetText("Script/Dialog_MultiWinReward_Body").With(wins).Replace("{REWARD}", reward?.Name));
    }

    public void TimeDragonPowerClicked() => Explain("Script/Dialog_LevelInfo_FastestTime_Title", m_currentLevelData!.EverCompleted
        ? LanguageManager.GetText("Script/Dialog_LevelInfo_FastestTime_Tally").With(Minutes(m_currentLevelData.BestTime)) : LanguageManager.GetText("Script/Dialog_LevelInfo_FastestTime_None"));

    public void PointsClicked() => Explain("Script/Dialog_LevelInfo_Points_Title", m_currentLevelData!.EverCompleted
        ? LanguageManager.GetText("Script/Dialog_LevelInfo_Points_Tally").Replace("{HIGHSCOREPOINTS}", Globals.FormatWithCommas(m_currentLevelData.HighScore))
        : LanguageManager.GetText("Script/Dialog_LevelInfo_Points_None"));

    static void Explain(string title, string text) =>
        UIManager.Show(ModalGeneric1ButtonDefinition.Presets.Simple1Button(LanguageManager.GetText(title), text), UILayer.Tip, hideOpenUI: false);
}
