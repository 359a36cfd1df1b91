using MyGame.Task;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class TakenOnceTests
{
    /// <summary>A day on which everything is done and taken: the gift for coming, all tasks, the chest, the first day's own tasks and their first step.</summary>
    [Fact]
    public void Each_gift_of_a_day_comes_once_wherever_the_program_stops()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            PlayedStart.Enter(game);
            Assert.True(game.Until(PlayedStart.IsHome));
            PlayedStart.SkipLessons(game);
            SevenDayTaskManager.Instance.BeginToday();
            Assert.True(OfferClaim.Run(static () => { }));
            store.IsCopying = true;
            string expected = TakeAll(game);
            store.IsCopying = false;
            Assert.StartsWith($"{GemsInTables()} gems, Dragon_Life_0 1, ", expected);
            File.WriteAllText(Path.Combine(folder, "expected"), expected);
        });

        string[] stops = [.. Directory.GetDirectories(folder.Path, "stop *").Order()];
        string expected = File.ReadAllText(folder["expected"]);
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            File.WriteAllText(Path.Combine(stop, "end"), TakeAll(game));
        });
        Assert.True(stops.Length > 6);
        Assert.Equal(stops.Select(stop => $"{Path.GetFileName(stop)}: {expected}"), stops.Select(static stop => $"{Path.GetFileName(stop)}: {File.ReadAllText(Path.Combine(stop, "end"))}"));
    }

    /// <summary>What lay in a letter hops onto the land with all the rest, and some stops come in the middle of that.</summary>
    [Fact]
    public void Taking_everything_at_once_loses_and_doubles_nothing_wherever_the_program_stops()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            PlayedStart.PlayUntilHome(game);
            GrownCamp.Grow().Forget();
            game.Seconds(5);
            Letter.Send(GoodsData.GetGoodsData($"{Rare},9"), "left behind", 14);
            Assert.True(OfferClaim.Run(static () => { }));
            store.IsCopying = true;
            Assert.Equal(9, TakeAtOnce(game));
            store.IsCopying = false;
            Assert.True(DrawnObject.GetDefObject(Rare)?.Count > 0);
        });

        string[] stops = Directory.GetDirectories(folder.Path, "stop *");
        Assert.True(stops.Length > 4);
        Fresh.StartEach(stops, static stop =>
        {
            using var game = Start(StoppableStore.Read(stop), stop);
            PlayedStart.PlayUntilHome(game);
            Assert.Equal((Path.GetFileName(stop), 9), (Path.GetFileName(stop), TakeAtOnce(game)));
        });
    }

    const string Rare = "Treasure_Gem_7";

    static int TakeAtOnce(GameHost game)
    {
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
        UIPanel_MainPanel.TakeEverything();
        game.Seconds(4);
        Assert.Empty(game.Errors);
        return (DrawnObject.GetDefObject(Rare)?.Count ?? 0) + GoodsShipManager.Instance.GetPrefabNameFromGoodsShip().GetValueOrDefault(Rare);
    }

    static int GemsInTables() => DailyTaskSystem.Instance.DailyTasks.SelectMany(static task => task.Data.rewardList).Select(static reward => reward.ToGoods())
        .Concat(SevenDayTaskManager.Instance.Task_GetTaskByDay(1).SelectMany(static task => task.RewardList))
        .Where(static goods => goods.goodsType == GoodsType.Premium).Sum(static goods => goods.goodsCount);

    static GameHost Start(ISettingsStore store, string folder) =>
        GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform"), new()), Settings = store, Seed = 5 });

    static string TakeAll(GameHost game)
    {
        Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
        LoginTrack.Current.TryTake();
        DailyTaskSystem.CheatFinishedAllTaskToday();
        foreach (var task in DailyTaskSystem.Instance.DailyTasks) task.TryReceive();
        DailyTaskSystem.Instance.TryTakeChest();
        var week = SevenDayTaskManager.Instance;
        foreach (var task in week.Task_GetTaskByDay(1).ToList())
        {
            task.SatisfyCount(task.TimesToComplete, isTotal: true);
            week.Task_TryCompletedTask(task);
        }
        week.Task_TryReceiveProgressReward();
        Assert.Empty(game.Errors);
        return $"{Currencies.Premium} gems, " + string.Join(", ", GoodsShipManager.Instance.GetPrefabNameFromGoodsShip()
            .OrderBy(static thing => thing.Key, StringComparer.Ordinal)
            .Select(static thing => $"{thing.Key} {thing.Value}"));
    }
}
