/*
 * Counts one step for the daily tasks of the type WatchVideo.
 */
namespace Nimbrook;

public static partial class AdManager
{
    static partial void CountForTasks() => DailyTaskSystem.GenericSatisfyOnce_GoalChecker(TaskType.WatchVideo);
}
