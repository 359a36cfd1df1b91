using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

// The tasks of a new player, wherever he is.
public sealed partial class GoalManager
{
    static IEnumerable<Goal> TasksAbout(GameActionTypeID action) => NewTutorTaskSystem.Instance.ActiveTasks.Where(goal => goal.GoalType == action).ToArray();

    /// <summary>Something happened that is about no thing of the board.</summary>
    public void GenericSatisfyOnce_Tutor_GoalChecker(GameActionTypeID actionType)
    {
        foreach (var task in TasksAbout(actionType)) task.SatisfyOnceTutorTask();
    }

    public void HaveHealedLandTotal_Tutor()
    {
        if (!Game.InAHomeArea) return;

        foreach (var task in TasksAbout(GameActionTypeID.HaveHealedLand)) task.SetSatisfactionCount_Tutor(Board.Instance.LivingCells.Count);
    }

    public void DragonPowerChanged_Tutor()
    {
        if (!Game.InAHomeArea) return;

        foreach (var task in TasksAbout(GameActionTypeID.DragonPower)) task.SetSatisfactionCount_Tutor(DrawnObject.TotalDragonPower);
    }
}
