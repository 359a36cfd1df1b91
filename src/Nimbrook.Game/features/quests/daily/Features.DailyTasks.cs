namespace Nimbrook;

public static partial class Features
{
    static Feature DailyTasks() => new()
    {
        Tables = [new("tasks of the day", DailyTaskSystem.Instance.Initialize)],
        NewDay = DailyTaskSystem.Instance.UpdateDailyTaskData,
        Buttons =
        [
            new("DailyTaskBtn", HudRow.Left)
            {
                Shelf = Shelf.Board, Order = 10, Look = "DailyTasks/Button", Icon = "icon_quest", Tapped = UIPanel_Today.Show, After = TutorStep.Tip_DailyTask,
                Note = static () => DailyTaskSystem.Instance.TodayTasksProgress, News = static () => DailyTaskSystem.Instance.Waiting, CountsEach = true, Take = DailyTaskSystem.Instance.TakeAll,
            },
        ],
        Tools = [new("do today's tasks", DailyTaskSystem.CheatFinishedAllTaskToday)],
        Gallery = [new(UIPanel_Today.Address, static () =>
        {
            foreach (var task in DailyTaskSystem.Instance.DailyTasks.Take(2)) task.ForceComplete();
            DailyTaskSystem.Instance.GetDailyTask(1)?.TryReceive();
            UIPanel_Today.Show();
        })],
    };
}
