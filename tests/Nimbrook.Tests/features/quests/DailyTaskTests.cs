using CorvaneGames.Nimbrook.Goals;
using MyGame.Task;
using Xunit;

namespace Nimbrook.Tests;

public class DailyTaskTests
{
    // The first tasks: merge anything, merge flowers, win an islet, watch a film.
    static readonly (string Deed, string Counted)[] deeds =
    [
        ("Match Magic_Coin_1_Root", "1 0 0 0"),
        ("Match Dreamflower_2", "1 1 0 0"),
        ("Match LifeTree_2", "1 1 0 0"),                        // trees are flowers, too
        ("Create Dreamflower_2", "0 0 0 0"),
        ("CompleteLevel", "0 0 1 0"),
        ("HealLandCell", "0 0 0 0"),
    ];

    [Fact]
    public void Tasks_count_what_they_ask_for_and_bring_their_gifts_once() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.Begin(folder.Path);
        PlayedStart.PlayUntilHome(game);
        PlayedStart.SkipLessons(game);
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
            DailyTaskSystem.GenericSatisfyOnce_GoalChecker(TaskType.WatchVideo, 5);
            system.UpdateDailyTaskData();                       // as after a restart
            foreach (var task in system.DailyTasks.Concat(system.DailyTasks)) task.TryReceive();
            chests.Add($"{DailyTaskSystem.ChestOfToday}");
            Assert.Equal((gems + 2, 1, true, false, 0), (Currencies.Premium, system.Waiting, system.TryTakeChest(), system.TryTakeChest(), system.Waiting));
        }
        Assert.Equal("0 1 2 3 4 0", string.Join(' ', chests));

        now = now.AddDays(-1);
        Begin();                                                // the clock was set back
        Assert.True(system.FinishedAllTasksToday && !system.CanTakeChest);
        Assert.Empty(game.Errors);

        void NextDay()
        {
            now = now.AddDays(1);
            Begin();
        }

        void Begin()
        {
            TimeC.Server.GetServerTimeSuccess(new DateTimeOffset(now, TimeSpan.FromHours(8)).ToUnixTimeMilliseconds());
            system.UpdateDailyTaskData();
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
