/*
 * Offers a cheat that finishes all of today's tasks, and a button for it in the debug panel.
 */
namespace Nimbrook;

static partial class Cheats
{
    public static string FinishTodaysTasks()
    {
        DailyTaskSystem.CheatFinishedAllTaskToday();
        return "all of today's tasks";
    }
}

public sealed partial class UIPanel_MyDebug
{
    partial void AddTasksButton() => CreateButton("Finish today's tasks", Cheats.FinishTodaysTasks);
}
