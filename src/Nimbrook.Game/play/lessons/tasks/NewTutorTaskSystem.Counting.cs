using CorvaneGames.Nimbrook.Goals;

namespace Nimbrook;

public sealed partial class NewTutorTaskSystem
{
    /// <summary>What happens in the camp.</summary>
    void Count(GameActionTypeID action, DrawnObject target)
    {
        if (activeTasks.Count == 0 || !Game.InAHomeArea) return;

        foreach (var goal in activeTasks.ToArray())
            if (goal.GoalType == action && IsMeant(goal, target)) goal.SatisfyOnceTutorTask();
    }

    /// <summary>The wish egg is used whichever of the three was dropped.</summary>
    internal void SeeMerge(Merge merge)
    {
        if (merge.WithSoulEgg && Game.InAHomeArea) Running("MergeSoulEgg")?.SatisfyOnceTutorTask();
    }

    static bool IsMeant(Goal goal, DrawnObject target) =>
        goal.PrefabName != "" && goal.PrefabName == target.GetPrefabName || target.Definition!.CountsAs(goal.TargetCategory);

    /// <summary>For the first time. Its win is stored together with what the tasks count.</summary>
    internal void LevelIsWon(LevelData level)
    {
        GoalManager.Instance.GenericSatisfyOnce_Tutor_GoalChecker(level.IsChallenge ? GameActionTypeID.CompleteChallengeLevel : GameActionTypeID.CompleteLevel);
        CheckCompleteLevel02();
    }

    /// <summary>The second to fourth islet, by their wins.</summary>
    public void CheckCompleteLevel02() =>
        Running("CompleteLevel_02")?.SetSatisfactionCount_Tutor(
            LevelDataManager.GetLevel4Data() is { EverCompleted: true } ? 3 : LevelDataManager.GetLevel3Data() is { EverCompleted: true } ? 2 : LevelDataManager.GetLevel2Data() is { EverCompleted: true } ? 1 : 0);

    /// <summary>A task has come on.</summary>
    public void UpdateTaskProgress(Goal goal)
    {
        if (!activeTasks.Contains(goal)) return;

        KeepLater();
        List.Alive()?.UpdateGoalInfo(goal);
        if (goal.Complete) ShowTaskCompletedSoon(goal).Forget();
    }
}
