using CorvaneGames.Nimbrook.Goals;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>The boards of the first days and of the merge challenge.</summary>
public class BoardTests
{
    static readonly DateTime first = new(2031, 5, 19, 12, 0, 0);

    static RisingOnTheChartsManager Ranks => RisingOnTheChartsManager.Instance;

    [Fact]
    public void Newcomers_have_two_boards_in_their_first_week() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = MergeChallengeTests.Start(new MemoryStore(), folder.Path, first);
        foreach (var (day, glow, expected) in new[]
        {
            (1, 23, RankType.None), (1, 24, RankType.ElfPower), (3, 24, RankType.ElfPower), (4, 99, RankType.None),
            (5, 23, RankType.None), (5, 24, RankType.Merge), (7, 99, RankType.Merge), (8, 99, RankType.None),
        })
        {
            MergeChallengeTests.SetDate(first.AddDays(day - 1));
            DrawnObject.TotalDragonPower = glow;
            game.Seconds(1.1f);
            Assert.Equal((day, glow, expected), (day, glow, Ranks.NewPlayerRank));
        }
    });

    [Fact]
    public void Whoever_comes_on_the_last_day_of_a_board_has_another_evening() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = MergeChallengeTests.Start(new MemoryStore(), folder.Path, first);
        DrawnObject.TotalDragonPower = 24;
        foreach (var (day, expected) in new[] { (3, RankType.ElfPower), (4, RankType.ElfPower), (7, RankType.Merge), (8, RankType.Merge), (9, RankType.None) })
        {
            MergeChallengeTests.SetDate(first.AddDays(day - 1));
            game.Seconds(1.1f);
            Assert.Equal((day, expected), (day, Ranks.NewPlayerRank));
        }
    });

    /// <summary>Through a whole year, in which a camp glows some eight brighter each evening.</summary>
    [Fact]
    public void The_next_brighter_camp_is_never_far() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = MergeChallengeTests.Start(new MemoryStore(), folder.Path, first);
        game.Seconds(1);
        foreach (var (day, glow) in new[] { (150, 1250), (200, 1600), (250, 2010), (300, 2450), (350, 2830), (400, 3240) })
        {
            MergeChallengeTests.SetDate(first.AddDays(day));
            DrawnObject.TotalDragonPower = glow;
            MainRankManager.Instance.NextToOutshine();          // asks for today's
            game.Seconds(1);
            Assert.InRange(MainRankManager.Instance.NextToOutshine()!.At, glow + 1, glow + 100);
        }
    });

    [Fact]
    public void A_merge_of_five_counts_twice() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = MergeChallengeTests.Start(new MemoryStore(), folder.Path, first);
        MergeChallengeTests.SetDate(first.AddDays(5));
        DrawnObject.TotalDragonPower = 50;
        int merges = 0, ofFive = 0;
        GameActionHandler.OnAction += (action, _) =>
        {
            if (action == GameActionTypeID.Match) merges++;
            if (action == GameActionTypeID.Match5Plus) ofFive++;
        };
        for (int i = 0; i < 5; i++) DrawnObject.CreateInFreeCell("Magic_Coin_1_Root").Forget();
        game.Seconds(2);
        MergeItemManager.DrawnObjectAuto321([.. Enum.GetValues<DiscoveryChainType>()], MergeItemManager.FiveIntoTwo, static () => { }).Forget();
        game.Seconds(8);
        Assert.True(ofFive > 0);
        Assert.Equal(merges + ofFive, Ranks.Of(RankType.Merge).Point);
    });

    [Theory]
    [InlineData(0, 0)]
    [InlineData(50, 0.06)]
    [InlineData(350, 0.12 + 0.22 + 0.22 / 6)]
    [InlineData(1300, 1)]
    public void The_way_is_as_far_as_the_points(int points, double share) => Assert.Equal(share, UIPanel_RisingOnTheCharts.ShareOf([100, 300, 600, 900, 1200], points), 4);

    /// <summary>Three gifts on the way, one of them forgotten, and the place in the end.</summary>
    [Fact]
    public void A_board_gives_everything_once_wherever_the_program_stops()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = MergeChallengeTests.Start(store, folder, first);
            store.IsCopying = true;
            File.WriteAllText(Path.Combine(folder, "expected"), PlayTheBoard(game));
            store.IsCopying = false;
            Assert.Equal(2, LocalDB.LocalMailList.Count);
            Assert.Equal(3, Ranks.Of(RankType.Merge).StagesReached);
        });

        string[] stops = [.. Directory.GetDirectories(folder.Path, "stop *").Order()];
        Fresh.StartEach(stops, static stop =>
        {
            using var game = MergeChallengeTests.Start(StoppableStore.Read(stop), stop, first);
            File.WriteAllText(Path.Combine(stop, "end"), PlayTheBoard(game));
        });
        Assert.True(stops.Length > 4);
        string expected = File.ReadAllText(folder["expected"]);
        Assert.Equal(stops.Select(stop => $"{Path.GetFileName(stop)}: {expected}"), stops.Select(static stop => $"{Path.GetFileName(stop)}: {File.ReadAllText(Path.Combine(stop, "end"))}"));
    }

    static string PlayTheBoard(GameHost game)
    {
        var board = Ranks.Of(RankType.Merge);
        foreach (int points in (int[])[130, 250])
        {
            if (board.IsSettled) break;

            MergeChallengeTests.SetDate(first.AddDays(5));
            DrawnObject.TotalDragonPower = 50;
            Ranks.AddPoints(Math.Max(0, points - board.Point));
            Assert.True(game.Until(static () => !QmSaveLoad.BlockSave(true)));
            if (points == 130) Ranks.ClaimProgressReward(RankType.Merge);
            game.Seconds(4);
            Assert.True(OfferClaim.Run(static () => { }));
        }
        MergeChallengeTests.SetDate(first.AddDays(8));
        Assert.True(game.Until(() => board.IsSettled));
        Ranks.CheckPlaces();
        game.Seconds(1);
        PlayedStart.OpenPost(withPlaces: true);
        Assert.Empty(game.Errors);
        return $"{Currencies.Premium} gems, " + string.Join(", ", GoodsShipManager.Instance.GetPrefabNameFromGoodsShip()
            .OrderBy(static thing => thing.Key, StringComparer.Ordinal)
            .Select(static thing => $"{thing.Key} {thing.Value}"));
    }

    /// <summary>On the last evening, too: he meets others who have a little, and has to go on to stay before them.</summary>
    [Fact]
    public void A_newcomer_comes_late_to_no_board() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = MergeChallengeTests.Start(new MemoryStore(), folder.Path, first);
        DrawnObject.TotalDragonPower = 50;
        MergeChallengeTests.SetDate(first.Date.AddDays(2).AddHours(17));
        Ranks.AddPoints(RisingOnTheChartsManager.UnlockRankPoint);
        Assert.InRange(Place(), 1, 5);
        MergeChallengeTests.SetDate(first.Date.AddDays(2).AddHours(22));
        Assert.InRange(Place(), 6, 29);

        int Place()
        {
            var list = Ranks.RequestGetRankList(RankType.ElfPower);
            Assert.True(game.Until(() => list.IsCompleted));
            Assert.True(list.Result!.Count > 9);
            return list.Result!.Find(static row => row.IsSelf)!.Rank;
        }
    });

    [Fact]
    public void Neighbours_only_climb_until_a_board_is_over() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = MergeChallengeTests.Start(new MemoryStore(), folder.Path, first);
        DrawnObject.TotalDragonPower = 50;
        Ranks.AddPoints(100);
        var before = new Dictionary<string, int>();
        List<RankData> rows = [];
        for (int hour = 0; hour < 84; hour += 3)
        {
            if (hour == 63) before = rows.ToDictionary(static row => row.Uid, static row => row.Point);
            MergeChallengeTests.SetDate(first.AddHours(hour));
            var list = Ranks.RequestGetRankList(RankType.ElfPower);
            Assert.True(game.Until(() => list.IsCompleted));
            var now = list.Result!;
            Assert.All(rows, row => Assert.True(now.Find(one => one.Uid == row.Uid)!.Point >= row.Point));
            Assert.Equal(now.OrderByDescending(static row => row.Point).Select(static row => row.Point), now.Select(static row => row.Point));
            Assert.Equal(Enumerable.Range(1, now.Count), now.Select(static row => row.Rank));
            if (hour > 63) Assert.Equal(rows, now);             // it ended at midnight
            rows = now;
        }
        Assert.Equal(30, rows.Count);
    });

    /// <summary>Whoever is the first there meets others, on the newcomers' boards and on those that come each week.</summary>
    [Fact]
    public void A_contest_never_has_one_name() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = MergeChallengeTests.Start(new MemoryStore(), folder.Path, first);
        DrawnObject.TotalDragonPower = 50;
        MergeChallengeTests.SetDate(new(2031, 6, 5, 0, 1, 0));          // the second half of that week has just begun
        MiniBattlePassSystem.Instance.CheckReclaim();
        Ranks.SetRankPoint_MergeChallenge(RisingOnTheChartsManager.UnlockRankPoint);
        var list = Ranks.RequestGetRankList(RankType.MergeChallenge);
        Assert.True(game.Until(() => list.IsCompleted));
        Assert.InRange(list.Result!.Count, 10, 30);
    });

    [Fact]
    public void Points_of_merging_days_count_on_a_board_behind_their_gifts() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = MergeChallengeTests.Start(new MemoryStore(), folder.Path, first);
        DrawnObject.TotalDragonPower = 50;
        MergeChallengeTests.SetDate(new(2031, 6, 5, 0, 1, 0));
        MiniBattlePassSystem.Instance.CheckReclaim();
        MiniBattlePassSystem.Instance.ForceFinishLevel();
        Assert.Equal(MiniBattlePassSystem.Instance.MiniBattlePassScore, Ranks.Of(RankType.MergeChallenge).Point);

        MiniBattlePassSystem.Instance.OpenMainPanel(auto: false);
        game.Seconds(1);
        var page = UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_MergeChallenge)!.Node.Get<UI_ChallengeRanks>()!;
        foreach (bool showsRanks in new[] { true, false })
        {
            page.RankTapped();
            game.Seconds(1);
            Assert.Equal((showsRanks, !showsRanks), (page.ranks.board.Node.IsShown, page.gifts.IsShown));
        }
        Assert.Empty(game.Errors);
    });

    /// <summary>Some go on quickly and some slowly, so that a player finds somebody before him and somebody behind.</summary>
    [Fact]
    public void The_neighbours_go_on_for_years() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = MergeChallengeTests.Start(new MemoryStore(), folder.Path, first);
        var before = new Dictionary<string, int>();
        for (int year = 0; year <= 5; year++)
        {
            MergeChallengeTests.SetDate(first.AddYears(year));
            var asked = MainRankManager.Instance.TryGetRankFromCloud();
            Assert.True(game.Until(() => asked.IsCompleted));
            foreach (var type in Enum.GetValues<MainRankManager.RankType>())
            {
                var others = MainRankManager.Instance.GetRankAndRefreshSelf(type).FindAll(static row => !row.IsSelf);
                Assert.All(others, row => Assert.True(row.Point >= before.GetValueOrDefault($"{type} {row.Uid}")));
                if (type == MainRankManager.RankType.ElfPower) Assert.All(others, row => Assert.True(row.Point > before.GetValueOrDefault($"{type} {row.Uid}")));
                if (type == MainRankManager.RankType.Level) Assert.All(others, static row => Assert.InRange(row.Point, 1, LevelDataManager.MaxLevelIndex));
                Assert.True(others.Select(static row => row.Point).Distinct().Count() > (type == MainRankManager.RankType.Level ? 3 : 15), $"{type} after {year} years");
                foreach (var row in others) before[$"{type} {row.Uid}"] = row.Point;
            }
        }
    });
}
