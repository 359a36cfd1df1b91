namespace Nimbrook;

public sealed class LevelInfoModalDialogDefinition(LevelData levelData) : ModalDialogDefinition(Consts.UIPanel_LevelInfo)
{
    public readonly LevelData levelData = levelData;
}

/// <summary>What a level asks for, what was reached in it, and the button that leads there.</summary>
public sealed partial class Component_Vexa_LevelInfoPanel : PopupUIBase, IModalDialog
{
    const float WayIn = 560, SecondsIn = 0.3f;

    static readonly Vector2 alone = new(330, 80), besideCost = new(216, 80);     // of the words on the button

    public Label Label_LevelName = null!, Label_BestTime = null!, Label_HighScore = null!, Label_PlayButtonText = null!, Label_EnergyCost = null!, labelWin = null!;
    public Component_Vexa_DrawnObjectIcon LevelWinGoal = null!;
    public Node EnergySpriteObj = null!, card = null!;
    public Button btnPlay = null!;
    public List<LevelInfoTask> tasks = [];

    internal LevelData? m_currentLevelData;
    Vector3 place;                                      // of the card
    double standsAt;                                    // before, a tap was meant for the button that opened the map

    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Immediate);
        place = card.Position;
    }

    /// <summary>It slides in beside the map.</summary>
    public override void OnShowBegin()
    {
        card.Position = place + new Vector3(WayIn, 0, 0);
        Tween.Move(card, place, SecondsIn).With(Ease.OutBack);
        standsAt = Time.RealNow + SecondsIn;
    }

    /// <summary>Another level takes the place of the one that is shown.</summary>
    public static void Show(LevelData level)
    {
        if (UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_LevelInfo) is Component_Vexa_LevelInfoPanel open) open.Turn(level);
        else UIManager.Show(new LevelInfoModalDialogDefinition(level), UILayer.PopupNear, hideOpenUI: false);
    }

    void Turn(LevelData level)
    {
        if (level == m_currentLevelData) return;

        ShowForLevel(level);
        Tween.PunchScale(card, new(0.04f, 0.04f, 0), SecondsIn);
    }

    public void InitFromDefinition(ModalDialogDefinition definition) => ShowForLevel(((LevelInfoModalDialogDefinition)definition).levelData);

    public void ShowForLevel(LevelData level)
    {
        m_currentLevelData = level;
        StandardUI.IsOn = !level.IsChallenge && !level.IsAHomeArea;
        ChallengeLevelUI_v2.IsOn = level.IsChallenge;
        campPage.IsOn = level.IsAHomeArea;
        ShowTitleOfMap(StandardUI.IsOn);
        if (level.IsAHomeArea)
        {
            ShowCamp(level);
            return;
        }
        if (level.IsChallenge)
        {
            ShowChallenge(level);
            return;
        }
        Label_LevelName.Text = level.LevelBanner;
        LevelWinGoal.Show(level.LevelCompletion_PrefabName);
        labelWin.Text = level.WhatWins;
        Label_BestTime.Node.Parent!.IsOn = Label_HighScore.Node.Parent!.IsOn = level.EverCompleted;
        if (level.EverCompleted) (Label_BestTime.Text, Label_HighScore.Text) = (Minutes(level.BestTime), Globals.FormatWithCommas(level.HighScore));
        ShowTasks(level);
        ShowGifts(level);
        ShowProgressReward(level);
        ShowPlayButton(level);
    }

    /// <summary>Large pages have their own ribbon where it hangs.</summary>
    static void ShowTitleOfMap(bool isOn) => UIPanel_ChooseLevel.Current.Alive()?.title.IsOn = isOn;

    public override void OnHideBegin() => ShowTitleOfMap(true);

    static string Minutes(float seconds) => TimeSpan.FromSeconds(MathF.Max(1, seconds)).ToString(seconds < 3600 ? @"m\:ss" : @"h\:mm\:ss");

    /// <summary>Of a level that is under way the stars of this visit, else those of the best one.</summary>
    void ShowTasks(LevelData level)
    {
        var saved = QmSaveLoad.LoadLevelData(level.LevelID)?.m_goals;
        for (int i = 0; i < tasks.Count; i++)
        {
            tasks[i].Node.IsOn = i < level.ActiveStarGoals.Count;
            if (i >= level.ActiveStarGoals.Count) continue;

            var goal = level.ActiveStarGoals[i];
            tasks[i].Show(goal, saved?.Exists(record => record.m_localID == goal.LocalID && record.m_completed) ?? level.HasStarOf(i));
        }
    }

    /// <summary>Whoever has all its stars can still be quicker than he was.</summary>
    void ShowPlayButton(LevelData level)
    {
        bool isBegun = Level.LevelSaveFileExists(level.LevelID), hasAll = level.EverCompleted && level.DisplayStars >= level.ActiveStarGoals.Count;
        Label_PlayButtonText.Text = isBegun ? LanguageManager.GetText("Script/Level_Continue")
            : hasAll ? LanguageManager.GetText("Script/Level_Beat").With(Minutes(level.BestTime))
            : LanguageManager.GetText(level.EverCompleted ? "Script/Level_PlayAgain" : "Script/Level_Play");
        int cost = LevelManager.Instance.GetEntryCost(level);
        EnergySpriteObj.IsOn = cost > 0;
        Label_EnergyCost.Text = $"{cost}";
        Label_PlayButtonText.Node.Position = new(cost > 0 ? -62 : 0, 5, 0);
        Label_PlayButtonText.Size = cost > 0 ? besideCost : alone;
    }

    public void PlayLevelButtonClicked()
    {
        if (Time.RealNow < standsAt) return;

        MessageSubscriptionC.Instance.TrySubscript(SubscriptTemplate.LevelEnergyRecovery, true);
        if (Game.Instance.CurrentLevel is { IsHomeLevel: true } home) home.NoteFigures();
        LevelManager.Instance.EnterLevelAndChargeEnergy(m_currentLevelData!.LevelID);
    }

    /// <summary>The map behind it was never hidden.</summary>
    public override void ClickCloseBtnEvent() => UIManager.Instance.CloseUIPanel(this, showLastUI: false);
}
