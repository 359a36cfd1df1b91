namespace Nimbrook;

// The list beside the camp and the panels.
public sealed partial class NewTutorTaskSystem
{
    const float SecondsToLook = 0.8f;

    internal static UI_GoalContainer_Tutor? List => CommonUISystem.Instance.Alive()?.mainPanel.Alive()?.GoalContainer_Tutor;

    static void Queue(Action show) => UIManager.Instance.TryShowTipActionWithoutUI(false, show);

    /// <summary>For the place that is ready now. What was done before and not yet seen is shown again.</summary>
    internal void ShowInPlace()
    {
        CheckForceFinishAllNewTutor();
        if (Game.InAHomeArea) CatchUp();
        if (Game.InAHomeArea && CheckTutorFinishedLevelOne() && LevelDataManager.Level1EverCompleted)
        {
            NotFinishedLevelOne(false);
            AddNewTaskFromCoding("CompleteLevel_02");
        }
        List.Alive()?.ShowAll(activeTasks);
        foreach (var goal in activeTasks)
            if (goal.Complete) ShowTaskCompleted(goal);
    }

    /// <summary>First the player sees what he has done, and puts down what he holds.</summary>
    async Task ShowTaskCompletedSoon(Goal goal)
    {
        await Wait.Seconds(SecondsToLook);
        await Wait.Until(static () => !MasterObjectMover.IsDraggingObject);
        ShowTaskCompleted(goal);
    }

    /// <summary>At home, when nothing else is in the way. Its reward waits until then.</summary>
    public void ShowTaskCompleted(Goal goal)
    {
        if (Game.InAHomeArea) Queue(() => { if (activeTasks.Contains(goal)) UIManager.Show(new UIPanel_NewTask_Complete_Tutorial.UIPanelData_NewTask_Complete_Tutorial(goal)); });
    }

    /// <summary>Those that are still there and to be done. Where no panel tells of them they are in the list all the same.</summary>
    void Announce(IReadOnlyList<Goal> tasks)
    {
        Goal[] waiting = [.. tasks.Where(activeTasks.Contains)], open = Array.FindAll(waiting, static goal => !goal.Complete);
        bool isOpen = false;
        if (open.Length > 0) UIManager.Show(new UIPanel_NewTask_Tutorial.UIPanelData_NewTask_Tutorial(open), success: panel => isOpen = panel);
        foreach (var goal in isOpen ? waiting.Except(open) : waiting) List.Alive()?.ShowGoalBtn(goal);
    }

    static void ShowGains(List<GoodsData> goods, Node? from)
    {
        if (!from) return;

        foreach (var one in goods)
            if (one.goodsType is GoodsType.Emblems or GoodsType.Premium) UIPanel_MainPanel.ShowGain(one.goodsType == GoodsType.Premium ? CurrencyID.Premium : CurrencyID.Emblems, one.goodsCount, from);
    }
}
