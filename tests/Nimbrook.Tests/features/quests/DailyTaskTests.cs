using Brevin;
using CorvaneGames.Nimbrook.Goals;
using MyGame.Task;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class DailyTaskTests
{
    // The first tasks: merge anything, merge flowers, win an islet, harvest.
    static readonly (string Deed, string Counted)[] deeds =
    [
        ("Match Magic_Coin_1_Root", "1 0 0 0"),
        ("Match Dreamflower_2", "1 1 0 0"),
        ("Match LifeTree_2", "1 1 0 0"),                        // trees are flowers, too
        ("Create Dreamflower_2", "0 0 0 0"),
        ("CompleteLevel", "0 0 1 0"),
        ("HarvestFrom Dreamflower_2", "0 0 0 1"),
        ("HealLandCell", "0 0 0 0"),
    ];

    [Fact]
    public void Wick_leads_to_the_first_tasks() => LessonStartTests.NewsLeadsTo(TutorStep.Tip_DailyTask, UIPanel_Today.Address);

    [Fact]
    public void Behind_each_tab_of_the_board_hangs_something_and_its_door_counts_all_of_it() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        foreach (var task in DailyTaskSystem.Instance.DailyTasks.Take(2)) task.ForceComplete();
        UIPanel_Today.Show();
        game.Seconds(1);
        var board = (UIPanel_Today)UIManager.Instance.GetLastShowingUI()!;
        Assert.InRange(board.tabs.Sum(static tab => tab.Waiting), 2, 20);
        Assert.Equal($"{board.tabs.Sum(static tab => tab.Waiting)}", UIPanel_MainPanel.Current!.Button("TodayBtn")!.Get<UI_HudButton>()!.newsCount.Text);
        foreach (var tab in board.tabs.FindAll(static tab => tab.Node.IsShown))
        {
            tab.Event_Tapped();
            var cards = new List<UI_ShelfCard>();
            var tasks = new List<UI_DailyTask_Item>();
            board.pages[board.tabs.IndexOf(tab)].AllBelow(cards);
            board.pages[board.tabs.IndexOf(tab)].AllBelow(tasks);
            Assert.True(cards.Exists(static card => card.Node.IsShown) || tasks.Exists(static task => task.Node.IsShown), $"{tab.shelf}");
        }
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void Tasks_count_what_they_ask_for_and_bring_their_gifts_once() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        GoalManager.StarGoals.ForEach(static goal => goal.ForceComplete());     // no day asks for the same as they
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
        var now = DateTime.Parse("2031-05-01 12:00");
        var system = DailyTaskSystem.Instance;
        foreach (var (deed, counted) in deeds)
        {
            NextDay();
            Do(deed);
            Assert.Equal($"{deed}: {counted}", $"{deed}: {string.Join(' ', system.DailyTasks.Select(static task => task.TimesDoneSoFar))}");
        }

        var chests = new List<string>();
        for (int day = 1; day <= 6; day++)
        {
            NextDay();
            Assert.False(system.TryTakeChest());
            for (int i = 0; i < 15; i++) Do("Match Dreamflower_2");
            Do("CompleteLevel");
            int gems = Currencies.Premium;
            Assert.Equal((3, false), (system.Waiting, system.TryTakeChest()));
            for (int i = 0; i < 10; i++) Do("HarvestFrom Dreamflower_2");
            system.UpdateDailyTaskData();                       // as after a restart
            foreach (var task in system.DailyTasks.Concat(system.DailyTasks)) task.TryReceive();
            chests.Add($"{DailyTaskSystem.ChestOfToday}");
            Assert.Equal((gems + 2, 1, true, false, 0), (Currencies.Premium, system.Waiting, system.TryTakeChest(), system.TryTakeChest(), system.Waiting));
        }
        Assert.Equal("0 1 2 3 4 0", string.Join(' ', chests));

        now = now.AddDays(-1);
        Begin();                                                // the clock was set back
        Assert.True(system.FinishedAllTasksToday && !system.CanTakeChest);

        now = now.AddDays(1);
        NextDay();
        for (int i = 0; i < 5; i++) Do("HarvestFrom Dreamflower_2");
        LevelDataManager.LevelData[Consts.LEVEL_HOME]!.ActiveStarGoals.Add(new() { GoalType = GameActionTypeID.HarvestFrom, TargetCategory = CategoryID.ANY, TimesToComplete = 40 });
        for (int i = 0; i < 3; i++) DrawnObject.CreateInFreeCell("Dreamflower_1").Forget();
        system.GiveWayToGoals();                                // what was harvested counts for what comes in its place, and there is nothing to heal
        for (int i = 0; i < 2; i++)
        {
            Assert.Equal("0/15 0/5 0/1 1/2", string.Join(' ', system.DailyTasks.Select(static task => $"{task.TimesDoneSoFar}/{task.Data.TimesToComplete}")));
            system.UpdateDailyTaskData();
        }

        string[] yesterday = Titles();
        now = now.AddDays(1);
        Begin(isFirstDay: false);
        Assert.Equal(3, Titles().Except(yesterday).Count());

        NextDay();
        Assert.Contains("DailyTask/Islet", Titles());
        foreach (var islet in LevelDataManager.LevelData.Values) (islet.TimesWon, islet.MaxStarsAchieved) = (9, islet.MaxStars);
        system.GiveWayToGoals();
        Assert.DoesNotContain("DailyTask/Islet", Titles());     // nothing is left to win
        Assert.Empty(game.Errors);

        string[] Titles() => [.. system.DailyTasks.Select(static task => task.Data.Key_Title)];

        void NextDay()
        {
            now = now.AddDays(1);
            Begin();
        }

        void Begin(bool isFirstDay = true)
        {
            TimeC.Server.GetServerTimeSuccess(new DateTimeOffset(now, TimeSpan.FromHours(8)).ToUnixTimeMilliseconds());
            if (isFirstDay) LocalDB.SetFirstLoginTime(now);     // other days begin with other tasks
            system.UpdateDailyTaskData();
        }
    });

    /// <summary>In two weeks each of them comes by, and none needs money.</summary>
    [Fact]
    public void Films_purchases_and_spent_gems_count_for_a_grown_camp() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
        DrawnObject.TotalDragonPower = 60;
        var counted = new HashSet<TaskType>();
        for (int day = 1; day <= 14; day++)
        {
            TimeC.Server.GetServerTimeSuccess(new DateTimeOffset(2031, 5, day, 12, 0, 0, TimeSpan.FromHours(8)).ToUnixTimeMilliseconds());
            DailyTaskSystem.Instance.UpdateDailyTaskData();
            DailyTaskSystem.GenericSatisfyOnce_GoalChecker(TaskType.WatchVideo);
            Do("UberShopBuy Home_Chest_1");
            GameTaskHandler.TryTriggerAction(GameActionTypeID.Diamond, 10, false);
            counted.UnionWith(DailyTaskSystem.Instance.DailyTasks.Where(static task => task.Complete).Select(static task => task.Data.TaskType));
        }
        Assert.Equal([TaskType.WatchVideo, TaskType.BuyItem, TaskType.Diamond], counted.Order());
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void What_is_done_stays_with_its_task_when_an_update_puts_another_before_it() => Fresh.Start(static () =>
    {
        string[] flowers = ["0", "1", "flowers", "5", "gems,1"];
        Today([["0", "0", "merge", "15", "gems,1"], flowers])[1].SatisfyOnce(3);

        Assert.Equal("merge 0, coins 0, flowers 3", string.Join(", ", Today([["0", "0", "merge", "15", "gems,1"], ["0", "2", "coins", "5", "gems,1"], flowers])
            .Select(static task => $"{task.Data.Key_Title} {task.TimesDoneSoFar}")));

        static List<DailyTask> Today(string[][] rows)
        {
            var table = new ExcelTextDatabase();
            table.Read("tasks", SheetText.Write(["DragonPower", "Id", "Key_Title", "TimesToComplete", "reward"], rows));
            return Assert.Single(DailyTaskData.Read(table)).DailyTaskDataItems.ConvertAll(static item => new DailyTask(item));
        }
    });

    static void Do(string deed)
    {
        string[] words = deed.Split(' ');
        var action = Enum.Parse<GameActionTypeID>(words[0]);
        if (words.Length == 1) GameTaskHandler.TryTriggerAction(action);
        else GameTaskHandler.TryTriggerAction(action, MatchObjectDefinition.Definitions[words[1]]);
    }
}
