namespace Nimbrook;

public sealed class UIPanelData_NewTask_Complete : ModalDialogDefinition
{
    public readonly Goal? goal;
    public readonly ChainGoal? chainGoal;

    public UIPanelData_NewTask_Complete(Goal goal) : base(Consts.UIPanel_NewTask_Complete) => this.goal = goal;
    public UIPanelData_NewTask_Complete(ChainGoal chainGoal) : base(Consts.UIPanel_NewTask_Complete) => this.chainGoal = chainGoal;
}

/// <summary>A goal that is done comes back from the list to the middle. With the panel's end it pays what it promised.</summary>
public sealed class UIPanel_NewTask_Complete : GoalNews, IModalDialog
{
    public Component_Vexa_DrawnObjectIcon taskIcon = null!;
    public Node check = null!;                          // on the picture
    public UICommonIconItem RewardIcon = null!;
    public Label taskDesc = null!;

    Goal? goal;                                         // one of the two
    ChainGoal? _chainGoal;

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        var done = (UIPanelData_NewTask_Complete)definition;
        (goal, _chainGoal) = (done.goal, done.chainGoal);
        taskDesc.Text = goal?.Text ?? _chainGoal!.Title;
        taskIcon.Show(Picture);
        if (goal != null) RewardIcon.InitIconAsync(goal.GetNormalRewardPrefab(), 0);
        else if (_chainGoal!.RewardList is [var first, ..]) RewardIcon.InitIconAsync(first.goodsName, first.goodsCount);
        RewardIcon.Node.IsOn = goal != null ? goal.GetNormalRewardPrefab() != "" : _chainGoal!.RewardList.Count > 0;
    }

    string Picture => goal?.Icon ?? _chainGoal!.IconPrefab;

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        if (goal == null || Goals.Alive()?.CellOf(goal) is not { } cell) { Check(); return; }

        taskIcon.Node.IsOn = check.IsOn = false;
        Goals.Alive()?.Announce(goal);
        GoalFlight.Start(Picture, cell._icon_item.Node, GoalFlight.SizeInList, taskIcon.Node.Parent!, 1, 0, () => { if (this) Check(); });
    }

    void Check()
    {
        taskIcon.Node.IsOn = check.IsOn = true;
        Tween.PunchScale(check, new(0.7f, 0.7f, 0), 0.5f);
    }

    /// <summary>Whatever closes it, it pays.</summary>
    public override void OnHideBegin()
    {
        if (_chainGoal != null) ChainGoalManager.Instance.TryClaimReward();
        if (goal == null) return;

        Goals.Alive()?.Arrived(goal);
        if (InLevel_UIEventHandler.Exists && InLevel_UIEventHandler.IsWaitingForPlayer(goal)) InLevel_UIEventHandler.Instance.OnNextQuestClick(goal.UIIndex, ignoreIncomplete: true);
    }
}
