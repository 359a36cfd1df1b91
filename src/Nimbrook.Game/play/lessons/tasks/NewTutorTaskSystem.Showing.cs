namespace Nimbrook;

// The list beside the camp and the panels.
public sealed partial class NewTutorTaskSystem
{
    const float SecondsToLook = 0.8f, SecondsGolden = 1.1f;

    internal static UI_GoalContainer_Tutor? List => UIPanel_MainPanel.Current?.GoalContainer_Tutor;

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
        if (Game.InAHomeArea) Queue(() => Celebrate(goal));
    }

    /// <summary>Its card turns golden, and what it brings flies from there. Whoever leaves meanwhile sees it again when he comes home.</summary>
    void Celebrate(Goal goal)
    {
        if (!activeTasks.Contains(goal) || List.Alive()?.ItemOf(goal) is { IsGolden: true }) return;

        var item = List.Alive()?.ItemOf(goal);
        item.Alive()?.TurnGolden();
        DelayInvoke.DelayDo(() => { if (Game.InAHomeArea) Confirm(goal, item.Alive()?.reward.Node); }, SecondsGolden);
    }

    /// <summary>What is not in the list yet slides into it, and play goes on. A tap on one tells what it wants.</summary>
    void Announce()
    {
        if (List is not { } list) return;

        foreach (var goal in activeTasks) list.ShowNewGoal(goal);
    }

    static void ShowGains(List<GoodsData> goods, Node? from)
    {
        if (!from) return;

        foreach (var one in goods)
            if (one.goodsType is GoodsType.Emblems or GoodsType.Premium) UIPanel_MainPanel.ShowGain(one.goodsType == GoodsType.Premium ? CurrencyID.Premium : CurrencyID.Emblems, one.goodsCount, from);
    }
}
