namespace Nimbrook;

public static partial class Features
{
    static Feature DailyTasks() => new()
    {
        Tables = [new("tasks of the day", DailyTaskSystem.Instance.Initialize)],
        NewDay = DailyTaskSystem.Instance.UpdateDailyTaskData,
        Buttons =
        [
            new("TodayBtn")
            {
                Shelves = [Shelf.Today, Shelf.Week, Shelf.Events, Shelf.Board],
                Icon = "notice_board_small",
                Tapped = UIPanel_DailyTask.Show,
                Shows = static place => place.IsAHomeArea && UIPanel_DailyTask.HasSomething,
                News = static () => UIPanel_MainPanel.GiftsOn(Shelf.Today, Shelf.Week, Shelf.Events, Shelf.Board),
            },
            new("DailyTaskBtn", HudRow.Left)
            {
                Shelf = Shelf.Board, Order = 10, Look = "DailyTasks/Button", Icon = "icon_quest", Tapped = UIPanel_DailyTask.Show, After = TutorStep.Tip_DailyTask,
                Note = static () => DailyTaskSystem.Instance.TodayTasksProgress, News = static () => DailyTaskSystem.Instance.Waiting, CountsEach = true, Take = DailyTaskSystem.Instance.TakeAll,
            },
        ],
        Tools = [new("do today's tasks", DailyTaskSystem.CheatFinishedAllTaskToday)],
        Gallery = [new("UIPanel_DailyTask", static () =>
        {
            foreach (var task in DailyTaskSystem.Instance.DailyTasks.Take(2)) task.ForceComplete();
            DailyTaskSystem.Instance.GetDailyTask(1)?.TryReceive();
            UIPanel_DailyTask.Show();
        })],
    };
}
