using CorvaneGames.Nimbrook.Goals;
using MyGame.Task;
using Xunit;

namespace Nimbrook.Tests;

public class FirstWeekTests
{
    [Fact]
    public void It_begins_when_the_land_is_there_counts_each_day_and_gives_each_step_once()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = PlayedStart.Begin(folder);
            PlayedStart.PlayUntilHome(game);
            PlayedStart.SkipLessons(game);
            Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
            var week = SevenDayTaskManager.Instance;
            Assert.False(week.IsOpen);                          // there is mist

            week.BeginToday();
            var now = TimeC.Cn.Now.Date.AddHours(12);
            for (int day = 1; day <= 10; day++, now = now.AddDays(1))
            {
                SetClock(now);
                week.CountDay();
                week.CountDay();                                // twice on one day
                Assert.Equal((true, day), (week.IsOpen, week.Task_GetContinueDay));
            }
            Assert.Equal(7, Progress(week, "7_1"));             // seven days on which he came

            for (int i = 0; i < 20; i++) GameTaskHandler.TryTriggerAction(GameActionTypeID.Match, MatchObjectDefinition.Definitions["Dreamflower_2"]);
            Assert.Equal((20, 20), (Progress(week, "1_2"), Progress(week, "7_4")));     // one deed, two tasks
            for (int i = 0; i < 3; i++) GameTaskHandler.TryTriggerAction(GameActionTypeID.FinishGoals);
            for (int i = 0; i < 15; i++) GameTaskHandler.TryTriggerAction(GameActionTypeID.HarvestFrom, MatchObjectDefinition.Definitions["Dreamflower_2"]);
            GameTaskHandler.TryTriggerAction(GameActionTypeID.HealLandCell);

            for (int i = 0; i < 2; i++)                         // also after a restart
            {
                foreach (int day in Enumerable.Range(1, 7))
                    foreach (var task in week.Task_GetTaskByDay(day)) week.Task_TryCompletedTask(task);
                Assert.Equal(100, week.Task_GetCurScore);       // seven days, the merges, the goals and the harvests
                int gems = Currencies.Premium;
                Assert.Equal(i == 0, week.Task_TryReceiveProgressReward());
                Assert.Equal(gems + (i == 0 ? 10 : 0), Currencies.Premium);
                week.ReloadFromSave();
            }

            week.Pack_PaySuccess(733);
            Assert.Equal(8, LocalSaveManager.GetInt(Consts.CKey_SevenDayPack_BuyRecord, 0));

            var forgotten = week.Task_GetTaskByDay(2).First(static task => task.IsUnComplete);
            forgotten.SatisfyCount(forgotten.TimesToComplete, isTotal: true);
            SetClock(now);
            Assert.False(week.IsOpen);
            int letters = LocalDB.LocalMailList.Count;
            week.CountDay();
            week.CountDay();
            Assert.Equal(letters + 1, LocalDB.LocalMailList.Count);
            Assert.Equal(forgotten.RewardList, LocalDB.LocalMailList[^1].goodsList!);
            Assert.Empty(game.Errors);
        });
    }

    [Fact]
    public void What_was_taken_hangs_last() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        var week = SevenDayTaskManager.Instance;
        week.BeginToday();
        UIPanel_SevenDayTask.Show();
        game.Seconds(1);
        var panel = (TaskDaysPanel)UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_SevenDayTask)!;
        var came = Tasks().First();
        Assert.True(came.IsWaiting);                            // he has come today

        panel._taskItemGrid.Children[0].Get<UI_SDT_TaskItem>()!.ClaimTapped();
        Assert.Equal(came, Tasks().Last());
        Assert.Empty(game.Errors);

        IEnumerable<CommonTaskData> Tasks() => panel._taskItemGrid.Children.Select(static note => note.Get<UI_SDT_TaskItem>()!.task);
    });

    static int Progress(SevenDayTaskManager week, string id) => week.Task_GetTaskByDay(id[0] - '0').First(task => task.TaskId == id).TimesDoneSoFar;
    static void SetClock(DateTime now) => TimeC.Server.GetServerTimeSuccess(new DateTimeOffset(now, TimeSpan.FromHours(8)).ToUnixTimeMilliseconds());
}
