/*
 * Checks the points, the gifts and the panel of the island's pass. The score tests place one thing
 * on a ShoreBoard and ask the pass about it directly. The gift test plays a pass to its end in one
 * run and again from each stop, and compares the texts that Tell makes of all that has arrived.
 * PlayUntilWednesday can be entered at any stage, because each of its steps first asks whether it
 * is still to be done.
 */
using CorvaneGames.Nimbrook.Goals;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>The pass of the Far Shore: what brings points there, and that all gifts arrive.</summary>
public class ShorePassTests
{
    /// <summary>
    /// The level that PlayUntilWednesday plays up to and the number of steps whose gifts are
    /// expected; both must stay the same.
    /// </summary>
    const int Reached = 6;
    /// <summary>
    /// A fixed start keeps each run within the same week of the pass. The end is reached by moving
    /// the date two days on.
    /// </summary>
    static readonly DateTime monday = new(2031, 5, 19, 12, 0, 0);

    static IslandBattlePassSystem Pass => IslandBattlePassSystem.Instance;

    /// <summary>
    /// Points need both the right action and the right category: digging brings nothing while the
    /// half is about matching, nor does matching a building while it is about IntegralCategories.
    /// Digging counts double the vigour, so the rock gives 2 × 5 = 10 and the mine 2 × 8 = 16.
    /// </summary>
    [Theory]
    [InlineData("IslandDig obstacle", "IslandDig", ShoreBoard.Rock, 10)]           // twice its vigour
    [InlineData("IslandDig obstacle", "IslandDig", ShoreBoard.Mine, 16)]
    [InlineData("Match ANY", "IslandDig", ShoreBoard.Rock, 0)]
    [InlineData("IslandBuild building", "IslandBuild", ShoreBoard.NextMine, 55)]
    [InlineData("IslandBuild building", "IslandBuild", ShoreBoard.Castle, 2500)]
    [InlineData("IslandBuild building", "Match", ShoreBoard.Piece, 0)]
    [InlineData("Match ANY", "Match", ShoreBoard.Piece, 3)]                        // the second of a chain of buildings
    [InlineData("Match ANY", "Match", ShoreBoard.Helper, 85)]                      // without a chain its tier counts
    [InlineData("Match IntegralCategories", "Match", ShoreBoard.Piece, 0)]
    public void Only_what_the_half_is_about_brings_points(string about, string action, string thing, int score) => Fresh.Start(about, action, thing, score, static (about, action, name, score) =>
    {
        string[] words = about.Split(' ');
        var board = ShoreBoard.Of(". . . .\n. . . .\n. . . .");
        var thing = board.Place(name, 1, 0);
        // Sets the step, because the price depends on it: the first two steps cost 5, but the last
        // costs 8 and would give 16 points.
        if (thing is ObstacleObject rock) rock.curentIndex = 1;
        // Only the first row of the sheet is used, and the list of steps stays empty because the
        // score does not depend on gifts.
        var group = new IslandBattlePassDataGroup(DrawnSheet.Of($"""
            GoalType | TargetCategory | Key_Title
            {words[0]} | {words[1]} | x
            """)[0], []);
        Assert.Equal(score, IslandBattlePassSystem.GetScore(group, Enum.Parse<GameActionTypeID>(action), thing));
    });

    /// <summary>Else another week's turn comes first.</summary>
    [Theory]
    [InlineData("IslandDig obstacle", ShoreBoard.Mine, true)]
    [InlineData("IslandDig obstacle", ShoreBoard.Chest, false)]
    [InlineData("Match IntegralCategories", ShoreBoard.Chest, true)]
    [InlineData("Match IntegralCategories", ShoreBoard.Mine, false)]
    [InlineData("Match ANY", ShoreBoard.Mine, true)]
    public void A_half_is_about_what_the_land_has(string about, string thing, bool isPossible) => Fresh.Start(about, thing, isPossible, static (about, thing, isPossible) =>
    {
        string[] words = about.Split(' ');
        // The thing placed here is the only one on the board, so it alone decides whether the goal
        // can be reached.
        ShoreBoard.Of(". . . .\n. . . .\n. . . .").Place(thing, 1, 0);
        var group = new IslandBattlePassDataGroup(DrawnSheet.Of($"""
            GoalType | TargetCategory | Key_Title
            {words[0]} | {words[1]} | x
            """)[0], []);
        Assert.Equal(isPossible, IslandBattlePassSystem.CanBeDone(group));
    });

    /// <summary>Some gifts are taken, some left, and the golden row is bought late. After the end the rest comes by mail.</summary>
    [Fact]
    public void Every_gift_of_the_shore_arrives_once_wherever_it_was_stopped()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = MergeChallengeTests.Start(store, folder, monday);
            Arrive(game);
            Assert.True(game.Until(static () => Pass.IsOpen));
            // Read before any gift is taken, because the final count contains the whole balance
            // and not only what was gained.
            int gems = Currencies.Premium;
            store.IsCopying = true;
            // The lambdas are static and can capture nothing, so results leave them as files in
            // the folder they are given.
            File.WriteAllText(Path.Combine(folder, "end"), PlayUntilWednesday(game));
            store.IsCopying = false;
            // Adds up the free and the golden gifts of the first six steps by name, with the
            // starting gems as one more entry. With 100 gems at the start and two gifts of 10, the
            // expected entry would be 120.
            File.WriteAllText(
                Path.Combine(folder, "expected"),
                Tell(IslandBattlePassData.IslandBattlePassPlusDataGroups[0].IslandBattlePassDataItems
                    .Take(Reached)
                    .SelectMany(static step => step.freeRewardList.Concat(step.vipRewardList))
                .Append(new("Premium_Currency_Root", gems)).GroupBy(static gift => gift.name).ToDictionary(static kind => kind.Key, static kind => kind.Sum(static gift => gift.count))));
        });

        string[] stops = [.. Directory.GetDirectories(folder.Path, "stop *").Order()];
        Fresh.StartEach(stops, static stop =>
        {
            using var game = MergeChallengeTests.Start(StoppableStore.Read(stop), stop, monday);
            Arrive(game);
            // The end is written into the folder of the stop itself, so the runs do not overwrite
            // each other.
            File.WriteAllText(Path.Combine(stop, "end"), PlayUntilWednesday(game));
        });
        // Guards against a run that left too few copies to say anything about restarts.
        Assert.True(stops.Length > 6);
        string expected = File.ReadAllText(folder["expected"]);
        // The path stands on both sides only so that a failure names its run. The uninterrupted
        // run is held to the same text as the stops.
        Assert.All([folder.Path, .. stops], stop => Assert.Equal($"{stop}: {expected}", $"{stop}: {File.ReadAllText(Path.Combine(stop, "end"))}"));
    }

    /// <summary>Nothing of the shore strands in the camp, and nothing that lives on the shore.</summary>
    [Theory]
    [InlineData(Consts.LEVEL_HOME)]
    [InlineData(Consts.LEVEL_ISLAND)]
    public void What_was_left_in_a_letter_comes_where_it_is_of_use(string opened) => Fresh.Start(opened, static opened =>
    {
        using var folder = new TemporaryFolder();
        using var game = MergeChallengeTests.Start(new MemoryStore(), folder.Path, monday);
        if (opened == Consts.LEVEL_ISLAND) Arrive(game);
        // One letter carries a thing for each place, so opening it in either level must send one
        // of them to the other.
        Letter.Send(GoodsData.GetGoodsData($"{ShoreBoard.Helper},1;Dragon_Life_0,1"), "left", 14);
        Do(game, UIPanelMail.Open);
        Do(game, static () => ((UIPanelMail)UIManager.Instance.GetLastShowingUI()!).OnReadAll());
        Assert.Equal((opened, Consts.LEVEL_HOME, Consts.LEVEL_ISLAND), (Game.CurrentLevelID, PlaceOf("Dragon_Life_0"), PlaceOf(ShoreBoard.Helper)));

        // Single fails when the thing was sent nowhere and also when it was entered for two
        // levels.
        static string PlaceOf(string thing) => Assert.Single(
            GoodsShipManager.Instance.AllShipDataList.SelectMany(static ship => ship.ownedLevelList),
            level => level.dataDict.Keys.Any(one => one.prefabName == thing)).levelId;
    });

    /// <summary>Also when all gifts are reached.</summary>
    [Fact]
    public void Only_who_asks_for_the_golden_row_is_asked_and_only_once() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = MergeChallengeTests.Start(new MemoryStore(), folder.Path, monday);
        Arrive(game);
        Assert.True(game.Until(static () => Pass.IsOpen));
        while (!Pass.IsFinishAllTaskThisBP) Do(game, Pass.ForceFinishLevel);
        // Reaching all gifts must not open a panel by itself.
        Assert.False(UIManager.HasUI());
        // The question can be left by its button or by the back key. Both must lead back to the
        // pass panel, with the question gone and not asked again.
        foreach (var leave in new Action[] { () => game.Tap("Yes"), AndroidBackPathItem.AndroidBackButtonPressed })
        {
            Do(game, Pass.Open);
            Do(game, static () => ((UIPanel_IslandBattlePass)UIManager.Instance.GetLastShowingUI()!).BuyTapped());
            Do(game, AndroidBackPathItem.AndroidBackButtonPressed);
            Do(game, leave);
            Assert.Null(UIManager.Instance.GetUIByPrefabName(Consts.UIPanel_BuyIslandBP_Tips).Alive());
            Assert.IsType<UIPanel_IslandBattlePass>(UIManager.Instance.GetLastShowingUI());
            Do(game, static () => UIManager.Instance.GetLastShowingUI()!.ClickCloseBtnEvent());
        }
    });

    static void Arrive(GameHost game)
    {
        // A stop may already lie on the island. The wait below comes before the lessons are
        // skipped, so that the level is loaded and can be saved.
        if (!Game.InDemonIsland) IslandTools.CrossOver();
        Assert.True(game.Until(static () => Game.InDemonIsland && !QmSaveLoad.BlockSave(true)));
        IslandTools.SkipLessons();
        game.Seconds(4);
    }

    static string PlayUntilWednesday(GameHost game)
    {
        // A stop taken after the end of the pass skips all playing and goes on to the count.
        if (Pass.PlusBattlePassNow)
        {
            while (Pass.Progress.Level < 3) Do(game, Pass.ForceFinishLevel);
            // Gifts are collected at level 3 only. A stop at this level repeats the call, which
            // must not give them twice; a stop beyond it leaves the rest for the mail.
            if (Pass.Progress.Level == 3) Do(game, static () => Pass.ReceiveAll());
            while (Pass.Progress.Level < Reached) Do(game, Pass.ForceFinishLevel);
            // The golden row is bought after level 6 is reached, so its gifts for the earlier
            // steps have to be made up for. A stop after the payment must not pay again.
            if (!Pass.isBuyVip)
                Do(
                    game,
                    static () => OfferClaim.Run(static () => Billing.Instance.OnPaymentWithPayloadResult(
                        QuenbySdk.PaymentResult.Success, Pass.BillingId, $$"""{"billingId":{{Pass.BillingId}}}""")));
            // Counts from midnight of the first day: two days and 13 hours later is Wednesday, one
            // in the afternoon.
            MergeChallengeTests.SetDate(monday.Date.AddDays(2).AddHours(13));
            for (int seconds = 0; Pass.PlusBattlePassNow; seconds++)
            {
                Assert.True(seconds < 60, $"{UIManager.Instance.GetLastShowingUI()}");
                // Closes whatever covers the game while the pass runs out, but leaves the pass
                // panel itself open. After 60 seconds the test fails and names the panel on top.
                if (UIManager.Instance.GetLastShowingUI().Alive() is { } panel and not UIPanel_IslandBattlePass) panel.ClickCloseBtnEvent();
                game.Seconds(1);
            }
        }
        Do(game, static () => { });
        // The points and the golden row belong to the finished pass and must not carry over.
        Assert.Equal((0, false), (Pass.IslandBattlePassScore, Pass.isBuyVip));
        Assert.Empty(game.Errors);
        return Tell(WhatHasCome());
    }

    /// <summary>In the balls of both places, on the shore also on the land, and by mail.</summary>
    static Dictionary<string, int> WhatHasCome()
    {
        var things = new Dictionary<string, int> { ["Premium_Currency_Root"] = Currencies.Premium };
        // A ship without an entry for one of the levels gives null, which counts as empty.
        var packed = GoodsShipManager.Instance.AllShipDataList
            .SelectMany(static ship => new[] { ship.GetOwnedLevel(Consts.LEVEL_HOME), ship.GetOwnedLevel(Consts.LEVEL_ISLAND) })
            .SelectMany(static level => level?.dataDict.Select(static one => (one.Key.prefabName, one.Value)) ?? []);
        // Orbs on the loaded board are already out of the ships, so their contents are counted
        // too, one for each name listed.
        var unpacked = (XUtils.Tools.GetDrawnObjectsByCategoryID(CategoryID.LootOrbs) ?? [])
            .Where(static orb => orb is { Dead: false, HasCustomLoot: true })
            .SelectMany(static orb => orb.CustomLootBundle.GetAllListPrefabNames())
            .Select(static name => (name, 1));
        var sent = LocalDB.LocalMailList.SelectMany(static mail => mail.goodsList ?? []).Select(static goods => (goods.goodsName, goods.goodsCount));
        // The three sources are summed by name, so a gift that was both delivered and mailed shows
        // as one too many, and a lost one as missing.
        foreach (var (name, count) in packed.Concat(unpacked).Concat(sent)) things[name] = things.GetValueOrDefault(name) + count;
        return things;
    }

    static void Do(GameHost game, Action deed)
    {
        deed();
        game.Seconds(3);                                // until it is stored
    }

    /// <summary>
    /// Ordinal order makes the text independent of the order in which things were found, so two
    /// runs can be compared as strings. Three of A and one of B read "3 A, 1 B".
    /// </summary>
    static string Tell(Dictionary<string, int> things) => string.Join(", ", things.OrderBy(static thing => thing.Key, StringComparer.Ordinal).Select(static thing => $"{thing.Value} {thing.Key}"));
}
