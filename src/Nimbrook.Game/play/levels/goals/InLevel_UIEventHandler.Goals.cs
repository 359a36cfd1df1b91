namespace Nimbrook;

// Goals tell here what happened to them.
public sealed partial class InLevel_UIEventHandler
{
    const float SecondsUntilFeedback = 0.5f;            // the merge itself is looked at first

    static UI_GoalContainer? Goals => Panel.Alive()?.GoalContainer.Alive();

    public void GoalProgressedButNotComplete(int uiIndex, bool playProgressFeedback, Goal goal)
    {
        if (uiIndex < 0 || Goals is not { } goals) return;

        goals.UpdateGoalBtnsState(uiIndex, goal);
        if (playProgressFeedback) DelayInvoke.DelayDo(() => { if (goals) goals.ActivateGoalProgressed(uiIndex, goal); }, SecondsUntilFeedback);
    }

    public void CompleteGoal(int uiIndex, Goal goal)
    {
        if (uiIndex >= 0) Goals.Alive()?.ActivateGoalProgressed(uiIndex, goal);
    }

    /// <summary>So many of what wins the level are there.</summary>
    public void UpdateTopGoal(int number) => Panel.Alive()?.TopLevelGoal.Alive()?.UpdateGoalCount(number);
}
