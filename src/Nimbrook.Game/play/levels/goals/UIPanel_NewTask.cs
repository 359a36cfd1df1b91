namespace Nimbrook;

/// <summary>New goals: the one that has taken a place in the list, all of them, or new tasks of the camp.</summary>
public sealed class UIPanelData_NewTask : ModalDialogDefinition
{
    public readonly int uiIndex;
    public readonly bool allGoals;
    public readonly List<ChainGoal> chainGoal = [];

    public UIPanelData_NewTask(int uiIndex, bool allGoals) : base(Consts.UIPanel_NewTask) => (this.uiIndex, this.allGoals) = (uiIndex, allGoals);
    public UIPanelData_NewTask(List<ChainGoal> chainGoal) : base(Consts.UIPanel_NewTask) => this.chainGoal = chainGoal;
}

/// <summary>New goals stand large in the middle. A tap, or some seconds, send them into the list at the edge; of more than three the others are there already.</summary>
public sealed class UIPanel_NewTask : GoalNews, IModalDialog
{
    const int MostShown = 3;
    const float SecondsBetweenFlights = 0.25f, WidthOfSlot = 380;
    const float SecondsToLook = 5;

    public Label Title = null!;
    public List<NewTaskSlot> task = [];

    readonly List<object> shown = [];                   // goals or tasks
    bool hasFlown;
    float untilGone;

    public void InitFromDefinition(ModalDialogDefinition definition)
    {
        var news = (UIPanelData_NewTask)definition;
        var goals = GoalManager.StarGoals;
        shown.Clear();
        shown.AddRange((news.chainGoal.Count > 0 ? news.chainGoal.Cast<object>() : news.allGoals ? goals : goals.Skip(news.uiIndex).Take(news.uiIndex < 0 ? 0 : 1)).Take(MostShown));
        Title.Text = news.allGoals ? LanguageManager.GetText("UI/FunctionUnlock/Title").With(LanguageManager.GetText(Game.InDemonIsland ? "Tut/Header/Tip_DemonIslandLevelGoal_1" : "Tut/Header/Tip_HomeLevelGoal_1"))
            : LanguageManager.GetText("UI/NewTask/Title_NewTask");
        for (int i = 0; i < task.Count; i++)
        {
            task[i].Node.IsOn = i < shown.Count;
            if (i >= shown.Count) continue;

            task[i].Node.Position = new((i - (shown.Count - 1) / 2f) * WidthOfSlot, 0, 0);
            task[i].Show(shown[i]);
        }
    }

    public override void OnShowBegin()
    {
        base.OnShowBegin();
        (hasFlown, untilGone) = (false, SecondsToLook);
        foreach (object goal in shown) Goals.Alive()?.Announce(goal);
        if (shown is [ChainGoal, ..]) Goals.Alive()?.MoveScrollViewToBottom();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (untilGone > 0 && (untilGone -= Time.Delta) <= 0) ClickCloseBtnEvent();
    }

    /// <summary>Whatever closes it, they arrive in the list.</summary>
    public override void OnHideBegin()
    {
        if (hasFlown || Goals is not { } goals) return;

        hasFlown = true;
        NewTutorTaskSystem.List.Alive()?.CheckStatus();     // makes room for them
        for (int i = 0; i < shown.Count; i++)
        {
            object goal = shown[i];
            if (goals.CellOf(goal) is { } cell)
                GoalFlight.Start(
                    task[i].Picture, task[i].icon.Node, 1, cell._icon_item.Node, GoalFlight.SizeInList, i * SecondsBetweenFlights,
                    () => { if (goals) goals.Arrived(goal); });
            else goals.Arrived(goal);
        }
    }
}

/// <summary>One goal, large.</summary>
public sealed class NewTaskSlot : Component
{
    public Component_Vexa_DrawnObjectIcon icon = null!;
    public Label taskDesc = null!;

    public string Picture { get; private set; } = "";

    public void Show(object goal)
    {
        (Picture, taskDesc.Text) = goal is ChainGoal task ? (task.IconPrefab, task.Title) : (((Goal)goal).Icon, ((Goal)goal).Text);
        icon.Show(Picture);
    }
}
