namespace Nimbrook;

/// <summary>What a goal or a task asks for, what it brings, where to find it, and for some goals a price to have it done.</summary>
public sealed partial class UIPanelGoalInfo : PopupUIBase
{
    public Label PanelTitle = null!, Universal_Goals_GoalText = null!, Universal_Goals_HelpText = null!, Universal_Goals_ObjectiveCount = null!;
    public Slider progress = null!;
    public Component_Vexa_DrawnObjectIcon goalIcon = null!;
    public List<UICommonIconItem> rewards = [];
    public Label Universal_Goals_RewardItemName = null!;     // where there is only one
    public Node SkipQuestPanel = null!, searchBtn = null!;
    public Grid skipPanelGrid = null!;                  // of the two
    public Grid others = null!;                         // in the camp: everything that can be done now
    public UI_GoalChoice choice = null!;                // the first of them; the others are copies
    public Label SkipQuestCostLabel = null!, FindLabel = null!;

    Goal? goal;                                         // one of the two
    ChainGoal? _chainGoal;

    static UI_GoalContainer? Goals => UIPanel_MainPanel.Current?.GoalContainer.Alive();

    public override void InitPanel()
    {
        base.InitPanel();
        SetUIInfo(UIPriority.Coexist, UITweenSpeed.Normal, UIMultiOpenType.OnlyOne, UICycleType.Cycle);
    }

    /// <summary>By its place in the list. An index that no goal has closes the panel.</summary>
    public void SetGoalInfoPanelTextAndState(int goalIndex)
    {
        if (GoalManager.StarGoals.ElementAtOrDefault(goalIndex) is not { } shown) { ClickCloseBtnEvent(); return; }

        BouncingArrow.Disable(HelpArrowTypeID.QuestStar);
        CommonUISystem.Instance.m_activeGoalInfoPanel = goalIndex;
        (goal, _chainGoal) = (shown, null);
        shown.EverViewed = true;
        Goals.Alive()?.HideTip(shown);
        bool isMissed = Game.InALevelArea && !shown.CanStillBeDone;
        Tell(LanguageManager.GetText(Game.InAHomeArea ? "Tut/Header/Tip_HomeLevelGoal_1"
            : Game.InDemonIsland ? "Tut/Header/Tip_DemonIslandLevelGoal_1"
            : Game.InAnEventArea ? "UI/Remains/TaskHeader"
            : "UI/Level/TaskHeader"),
            shown.Icon, shown.Text, isMissed ? LanguageManager.GetText("SceneUI/GoalProgress/Missed") : Ways.FirstFor(shown.GoalType) is { } first ? LanguageManager.GetText("UI/DemonIsland/FogUnlockTip").With(first.Name) : shown.HelpText, shown.Progress.Done, shown.Progress.Needed, [new(shown.GetNormalRewardPrefab(), 1)]);
        SkipQuestPanel.IsOn = shown is { CanPayToSkip: true, Complete: false };
        SkipQuestCostLabel.Text = $"{shown.PriceToSkip}";
        Currencies.MarkPrice(SkipQuestCostLabel, Currencies.CanAfford(CurrencyID.Premium, shown.PriceToSkip));
        ShowFilm(shown);
        searchBtn.IsOn = !shown.Complete && !isMissed && (shown.PrefabName != "" || shown.TargetCategory > CategoryID.NONE || Game.InHomeCampArea && Ways.IsHealing(shown.GoalType));
        skipPanelGrid.Arrange();
    }

    public void SetChainGoalInfo(ChainGoal task)
    {
        (goal, _chainGoal) = (null, task);
        task.EverViewed = true;
        ChainGoalManager.Instance.Save();
        Goals.Alive()?.HideTip(task);
        Tell(LanguageManager.GetText("Tut/Header/Tip_HomeLevelGoal_1"), task.IconPrefab, task.Title, task.Body, task.TimesDoneSoFar, task.TimesToComplete, task.RewardList);
        SkipQuestPanel.IsOn = false;
        ShowFilm(null);
        searchBtn.IsOn = task.CanSearch;
        skipPanelGrid.Arrange();
    }

    readonly List<UI_GoalChoice> choices = [];

    void ShowOthers()
    {
        object[] all = UI_GoalContainer.HasDeck ? [.. GoalManager.StarGoals, .. ChainGoalManager.Instance.Shown] : [];
        if (choices.Count == 0) choices.Add(choice);
        while (choices.Count < all.Length) choices.Add(choice.Node.Copy(others.Node).Get<UI_GoalChoice>()!);
        for (int i = 0; i < choices.Count; i++) choices[i].Show(this, all.Length > 1 ? all.ElementAtOrDefault(i) : null, (object?)goal ?? _chainGoal);
        others.Arrange();
    }

    internal void Choose(object chosen)
    {
        if (chosen is ChainGoal task) SetChainGoalInfo(task);
        else SetGoalInfoPanelTextAndState(GoalManager.StarGoals.IndexOf((Goal)chosen));
    }

    void Tell(string header, string icon, string text, string help, int done, int needed, List<GoodsData> goods)
    {
        (PanelTitle.Text, Universal_Goals_GoalText.Text, Universal_Goals_HelpText.Text) = (header, text, help);
        Universal_Goals_ObjectiveCount.Text = $"{done} / {needed}";
        progress.Value = (float)done / needed;
        goalIcon.Show(icon);
        ShowOthers();
        FindLabel.Text = LanguageManager.GetText("UI/DailyQuest/Find");
        for (int i = 0; i < rewards.Count; i++)
        {
            rewards[i].Node.IsOn = i < goods.Count && goods[i].goodsName != "";
            if (rewards[i].Node.IsOn) rewards[i].InitIconAsync(goods[i].goodsName, goods[i].goodsCount > 1 ? goods[i].goodsCount : 0);
        }
        Universal_Goals_RewardItemName.Text = goods is [var only] && MatchObjectDefinition.TryGetValue(only.goodsName, out var kind) ? $"{kind.Name} {kind.GetVisibleLevelTextShortParenthetical()}".TrimEnd() : "";
    }

    public void SkipQuest()
    {
        if (InLevel_UIEventHandler.Instance.SkipQuest()) ClickCloseBtnEvent();
    }

    public override void OnHideBegin()
    {
        if (InLevel_UIEventHandler.Exists) InLevel_UIEventHandler.Instance.HideGoalInfoPanel();
    }

    /// <summary>Null: for what is shown there is no film.</summary>
    partial void ShowFilm(Goal? shown);
}
