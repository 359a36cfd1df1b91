using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class ForestTests
{
    static readonly Action onToTheEnd = static () => Wood.Jump(ForestConfig.LastLevel);

    static ForestManager Wood => ForestManager.Instance;

    /// <summary>A run with everything in it, stopped after each transaction: what was paid and found is there once, in the basket, on its way or at home.</summary>
    [Fact]
    public void Nothing_is_lost_or_doubled_wherever_a_run_is_stopped()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = DriftlandTests.Start(store, folder);
            Currencies.Premium = 1000;
            Wood.Bring(ForestType.ForestSakura);
            QmSaveLoad.SaveAllTogether();
            var states = new List<string> { Everything() };
            foreach (var step in Journey())
            {
                store.IsCopying = step != onToTheEnd;
                step();
                states.Add(Everything());
            }
            store.IsCopying = false;
            Assert.Empty(game.Errors);
            File.WriteAllLines(Path.Combine(folder, "seen"), states);
        });

        string[] stops = Directory.GetDirectories(folder.Path, "stop *");
        Assert.NotEmpty(stops);
        Fresh.StartEach(stops, static stop =>
        {
            using var game = DriftlandTests.Start(StoppableStore.Read(stop), stop);
            game.Seconds(3);
            Assert.Contains(Everything(), File.ReadAllLines(Path.Combine(stop, "..", "seen")));
        });
    }

    static IEnumerable<Action> Journey()
    {
        yield return Wood.StarGame;
        while (Wood.CurForestLevel < 4) yield return static () => Assert.Equal(ForestManager.Passed, Wood.CompleteCurLevel(false));
        yield return static () =>
        {
            Wood.CallHushling();
            Assert.Equal(ForestManager.Hushling, Wood.CompleteCurLevel(false));
        };
        yield return static () => Assert.True(Wood.BuyRevive());
        yield return static () => Assert.Equal(ForestManager.SecondChest, Wood.CompleteCurLevel(true));
        yield return static () => Assert.Equal(ForestManager.FirstOfTwo, Wood.CompleteCurLevel(false));
        yield return static () => Assert.True(Wood.BuySecondChest());
        yield return onToTheEnd;
        yield return static () => Assert.Equal(1, Wood.TakeHome(RunEnd.Finished)!["Dragon_Zephyr_4_Root"]);
        yield return static () => Assert.True(Wood.BuyRun());
        yield return static () => Wood.CompleteCurLevel(false);
        yield return static () => Assert.Single(Wood.TakeHome(RunEnd.Left)!);
        yield return static () => Assert.Null(Wood.TakeHome(RunEnd.Left));
    }

    static string Everything()
    {
        var found = new SortedDictionary<string, int>(StringComparer.Ordinal);
        foreach (var (thing, count) in Wood.RewardDic.Concat(Wood.LastRewardDic)) found[thing] = found.GetValueOrDefault(thing) + count;
        foreach (var ship in GoodsShipManager.Instance.AllShipDataList.Where(static ship => ship.itemFromType == RewardFromType.ForestReward))
            foreach (var (thing, count) in ship.GetOwnedLevel(Consts.LEVEL_HOME)!.dataDict) found[thing.prefabName] = found.GetValueOrDefault(thing.prefabName) + count;
        return $"{Currencies.Premium} gems, {Wood.PlayTimesToday} runs, {string.Join(", ", found)}";
    }

    [Fact]
    public void A_hushling_is_answered_and_keeps_away_for_a_while()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = DriftlandTests.Start(new MemoryStore(), folder);
            Wood.Bring(ForestType.ForestAvalon);
            var prices = new List<int>();
            for (int i = 0; i < 9; i++)
            {
                Wood.StarGame();
                while (Wood.CurForestLevel < 3) Wood.CompleteCurLevel(false);
                for (int n = 0; n < i; n++) Wood.Revive(false);
                prices.Add(Wood.GetReviveCost());
            }
            Assert.Equal([10, 20, 40, 80, 160, 320, 640, 1000, 1000], prices);

            Wood.StarGame();
            while (Wood.CurForestLevel < 3) Wood.CompleteCurLevel(false);
            Wood.CallHushling();
            Assert.Equal((ForestManager.Hushling, ForestManager.Met, 3), (Wood.CompleteCurLevel(false), Wood.SafeLevelCount, Wood.CurForestLevel));
            Wood.InitSystem();                                          // a restart does not send it away
            Assert.Equal(ForestManager.Met, Wood.SafeLevelCount);
            Wood.Revive(false);
            Wood.CallHushling();                                        // it stays away from this pick, the next level and the safe one
            Assert.Equal((ForestManager.SecondChest, ForestManager.Passed, ForestManager.FirstOfTwo), (Wood.CompleteCurLevel(true), Wood.CompleteCurLevel(false), Wood.CompleteCurLevel(false)));
            Wood.LeaveSafeLevel();
            Assert.Equal((ForestManager.Hushling, 6), (Wood.CompleteCurLevel(false), Wood.CurForestLevel));
            Assert.Empty(Wood.TakeHome(RunEnd.GivenUp)!);
        });
    }

    [Fact]
    public void A_second_chest_holds_something_else_and_something_better()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = DriftlandTests.Start(new MemoryStore(), folder);
            Wood.Bring(ForestType.ForestSakura);
            for (int run = 0; run < 200; run++)
            {
                Wood.StarGame();
                while (Wood.CurForestLevel < 5)
                    if (Wood.CompleteCurLevel(Wood.SafeLevelCount == ForestManager.Revived) == ForestManager.Hushling) Wood.Revive(false);
                Wood.CompleteCurLevel(false);
                Wood.CompleteCurLevel(true);
                Assert.True(Wood.GetOpenIndexByLevel(5) is [var first, var second] && first != second && first + second > 0);
            }
        });
    }

    [Fact]
    public void All_other_chests_show_what_they_held() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = DriftlandTests.Start(new MemoryStore(), folder.Path);
        Wood.Bring(ForestType.ForestSakura);
        Wood.StarGame();
        UIManager.Instance.OpenUIPanel(Consts.UIPanel_Forest_Activity);
        game.Seconds(4);
        game.Tap("C1");
        var chests = ((UIPanel_Forest_Activity)UIManager.Instance.GetLastShowingUI()!).boxItemList;
        Assert.True(game.Until(() => chests.Count(static chest => chest.mIndex != 1 && chest.iconItem.Node.Scale.X > 0) == 3));
    });

    // The wood that comes while a run is unfinished, whether the run goes on, and whether what it has won waits at home.
    [Fact]
    public void An_unfinished_run_belongs_to_its_wood()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            using var game = DriftlandTests.Start(new MemoryStore(), folder);
            TimeC.Server.GetServerTimeSuccess(new DateTimeOffset(2026, 3, 10, 12, 0, 0, TimeSpan.FromHours(8)).ToUnixTimeMilliseconds());
            int waiting = 0;
            foreach (var (wood, start, end, goesOn) in new[] { ("ForestSakura", 8, 15, true), ("forestsakura", 9, 15, true), ("ForestSakura", 8, 16, false), ("ForestAvalon", 8, 15, false) })
            {
                Wood.OnRequestForestConfigSuccess(Calendar("ForestSakura", 8, 15));
                Wood.StarGame();
                Wood.CompleteCurLevel(false);
                Wood.OnRequestForestConfigSuccess(Calendar(wood, start, end));
                waiting += goesOn ? 0 : 1;
                Assert.Equal((wood, goesOn, waiting > 0), (wood, Wood.IsContinue, Wood.LastRewardDic.Count > 0));
                if (Wood.HasRun) Wood.TakeHome(RunEnd.GivenUp);
            }
            int things = Wood.LastRewardDic.Values.Sum();
            Assert.Equal(things, Wood.TakeHome(RunEnd.Reissue)!.Values.Sum());
            Assert.Null(Wood.TakeHome(RunEnd.Reissue));
        });

        static string Calendar(string wood, int start, int end) =>
            $$"""{"events":[{"event_id":"None"},{"event_id":"{{wood}}","dates":[{"notice":"2026-03-07 00:00:00","start":"2026-03-{{start:00}} 00:00:00","end":"2026-03-{{end:00}} 00:00:00"}]}]}""";
    }

    [Fact]
    public void The_calendar_brings_one_wood_at_a_time_and_keeps_its_word() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        LocalSaveManager.SetInt("VerCode.", 500);
        var visits = new Dictionary<long, string>();
        int days = 0;
        foreach (int year in new[] { 2026, 2028 })
            for (var day = new DateTime(year, 1, 1); day.Year == year; day = day.AddDays(1))
            {
                TimeC.Server.GetServerTimeSuccess(new DateTimeOffset(day, TimeSpan.FromHours(8)).AddHours(23).ToUnixTimeMilliseconds());
                var wood = new ForestManager();
                wood.OnRequestForestConfigSuccess(ForestCalendar.On(day)["forest_config"]!.ToJsonString());
                if (!wood.IsRunning) continue;

                days++;
                string visit = $"{wood.CurForestEvent!.type} {wood.CurForestEvent.startSecTime}";
                Assert.Equal(visit, visits.GetValueOrDefault(wood.CurForestEvent.endSecTime, visit));
                visits[wood.CurForestEvent.endSecTime] = visit;
            }
        Assert.Equal((48, 12 * 7 * 2 + 731 - 24 * 21), (visits.Count, days));
        foreach (var visitsOfOne in visits.GroupBy(static visit => visit.Value.Split(' ')[0], static visit => DateTimeOffset.FromUnixTimeSeconds(visit.Key)))
            Assert.All(visitsOfOne.Order().Zip(visitsOfOne.Order().Skip(1)), static two => Assert.True(two.First.AddMonths(8).AddDays(-1) <= two.Second, $"back after {two.Second - two.First}"));
    });
}
