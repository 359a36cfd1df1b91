/*
 * Covers what becomes of a building site and of the castle that can grow from it: work measured by
 * the clock, pieces given by tap or drag, collecting and resting. The short tests play on a small
 * drawn board. The long one plays a game once without a break and notes the outcome, with copies
 * of the store taken on the way; Build then finishes each copy and must reach the same text. It
 * can do so because it goes on from whatever has been done already.
 */
using Brevin;
using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;
using static Nimbrook.Tests.ShoreBoard;

namespace Nimbrook.Tests;

/// <summary>Building sites become buildings, and castles grow and give.</summary>
public class CastleTests
{
    const string Meadow = ". . . . . . .\n. . . . . . .\n. . . . . . .\n. . . . . . .";

    /// <summary>What cannot stand in the site's place leaves the site, which can be begun again.</summary>
    [Theory]
    [InlineData(Site, Piece)]
    [InlineData(WrongSite, WrongSite)]
    public void A_craftsman_builds_by_the_clock(string site, string result) => Fresh.Start(site, result, static (name, result) =>
    {
        var board = ShoreBoard.Of(Meadow);
        var site = (BuildObject)board.Place(name, 2, 1);
        site.DoNextWork();
        board.Pass(300);
        // The work done so far is thrown away: after 300 of 600 seconds the craftsman is free
        // again and the full 600 are asked for.
        site.StopWork();
        Assert.Equal((2, 600), (Free, site.GetDelay()));

        site.DoNextWork();
        board.Pass(599);
        Assert.Equal((1, true), (Free, (bool)site));
        board.Pass(1);
        Assert.Equal((2, result), (Free, board.At(2, 1).GetPrefabName));
        Assert.True(board.At(2, 1) is not BuildObject { IsCanBuild: false });
        BoardChecker.Check(board.Board);
    });

    /// <summary>Two by quick taps, one dragged, and the site saved with them. The fifth stays on the land.</summary>
    [Fact]
    public void Four_pieces_and_a_craftsman_make_a_castle() => Fresh.Start(static () =>
    {
        var board = ShoreBoard.Of(Meadow);
        var site = (BuildObject)board.Place(CastleSite, 0, 0);
        foreach (int x in Enumerable.Range(2, 5)) board.Place(Piece, x, 3);
        board.Frames(5);
        board.At(2, 3).Tapped();
        board.At(3, 3).Tapped();
        Assert.Equal((2, 3, false), (site.CurentSourceCount, Count(Piece), site.InTappableState));
        board.Frames(90);
        board.Drag(new(4, 3), new(1, 1));
        Assert.Equal((3, 2), (site.CurentSourceCount, Count(Piece)));
        // Three of four pieces are not enough: both craftsmen stay free.
        site.DoNextWork();
        Assert.Equal(2, Free);

        var saved = site.GetSaveDataObject();
        site.DestroyDrawnObject_Immediate();
        // Through text and back, so only what is really saved survives. The old object is
        // destroyed, hence the site is fetched anew from the board.
        board.Load([SyncKeys.Read<SaveData_DrawnObject>(new(SyncText.Of(saved)))]);
        site = (BuildObject)board.At(0, 0);
        board.At(5, 3).Tapped();
        board.Drag(new(6, 3), new(1, 1));
        // The tapped piece is the fourth, so the dragged one finds the site full and stays.
        Assert.Equal((4, 1), (site.CurentSourceCount, Count(Piece)));

        site.DoNextWork();
        Game.HasResetMainPanel = false;
        board.Pass(901);
        Assert.Equal((0, 0), (site.GetDelay(), Count(Castle)));        // it waits until its reward can be saved with it
    });

    /// <summary>Ten for each small step: 30, 40, 50 and 60 for the next star.</summary>
    [Theory]
    [InlineData(1, 25, 10, 2, 5)]
    [InlineData(1, 0, 75, 3, 5)]            // two stars by one piece
    [InlineData(4, 50, 30, 5, 0)]           // the rest is dropped
    [InlineData(5, 0, 10, 5, 0)]            // it needs nothing: the piece stays
    public void A_castle_grows_by_pieces(int stars, int has, int piece, int starsThen, int hasThen) => Fresh.Start(stars, has, piece, starsThen, hasThen, static (stars, has, piece, starsThen, hasThen) =>
    {
        var board = ShoreBoard.Of(Meadow);
        // The piece is worth what the case says. 25 + 10 is 35, which pays the 30 for the second
        // star and leaves 5; 75 pays 30 and 40 and leaves 5; 50 + 30 pays the 60 for the fifth
        // star, and the last 20 are dropped.
        MatchObjectDefinition.GetDefinition(SmallPiece)!.MKExp = piece;
        var castle = (CastleObject)board.Place(Castle, 0, 0);
        (castle.CurentLevel, castle.Exp) = (stars, has);
        board.Place(SmallPiece, 4, 3);
        board.Drag(new(4, 3), new(1, 1));
        Assert.Equal((starsThen, hasThen, stars == CastleObject.MostStars ? 1 : 0), (castle.CurentLevel, castle.Exp, Count(SmallPiece)));
        BoardChecker.Check(board.Board);
    });

    [Fact]
    public void A_castle_is_collected_and_rests() => Fresh.Start(static () =>
    {
        var board = ShoreBoard.Of(Meadow);
        var castle = (CastleObject)board.Place(Castle, 0, 0);
        castle.ClickToCollect();
        // The second click finds a craftsman at work and costs nothing: 100 - 10 = 90.
        castle.ClickToCollect();
        Assert.Equal((90, 1), (Vigour, Free));
        board.Pass(4);
        // The work is over, but four things lie in the castle, so this click sends nobody.
        castle.ClickToCollect();
        Assert.Equal((90, 2, 4), (Vigour, Free, castle.CustomLootBundle.Count));
        castle.Tapped();
        board.Frames(60);
        // The four things were three planks for the land and one egg, which went home.
        Assert.Equal((3, 1), (Count(Plank), GoodsShipManager.Instance.AllShipDataList.Sum(static ship => ship.GetOwnedLevel(Consts.LEVEL_HOME)?.GetDataCount() ?? 0)));

        // Exactly the price of the skip. While the castle rests a click takes no vigour; after the
        // skip it takes 10 again.
        Currencies.CurrencyAmounts[CurrencyID.Premium] = 41;
        castle.ClickToCollect();
        Assert.Equal(90, Vigour);
        Assert.True(castle.SkipTimeToCollect());
        castle.ClickToCollect();
        Assert.Equal((80, 0), (Vigour, Currencies.Premium));
    });

    /// <summary>Fed, built, fed again and collected: wherever the program is stopped, the same way leads to the same things.</summary>
    [Fact]
    public void Nothing_of_a_castle_is_lost_or_doubled_wherever_it_is_left()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Start(store, folder);
            CrossOver(game);
            IslandTools.SkipLessons();
            Worker.LetFoundJoin();
            foreach (string name in new[] { FirstSite, Hall, Hall, Hall, Hall, SmallHouse }) DrawnObject.CreateInFreeCell(name).Forget();
            game.Seconds(3);
            // Saved before copying begins, so that the first copy already has the site, the halls
            // and the house.
            QmSaveLoad.SaveAllTogether();
            store.IsCopying = true;
            Build(game);
            store.IsCopying = false;
            Assert.Empty(game.Errors);
            File.WriteAllText(Path.Combine(folder, "seen"), Everything());
        });

        string[] stops = Directory.GetDirectories(folder.Path, "stop *");
        Assert.True(stops.Length > 5);
        Fresh.StartEach(stops, static stop =>
        {
            // The clock is set before the game starts, so that it loads at the time at which it
            // was stopped.
            StoppableStore.SetClock(stop);
            using var game = Start(StoppableStore.Read(stop), stop);
            Build(game);
            Assert.Equal(File.ReadAllText(Path.Combine(stop, "..", "seen")), Everything());
        });
    }

    internal const string FirstSite = "DI_A_StormPort_Max_Build", Hall = "DI_A_StormPort_7", SmallHouse = "DI_A_StormPort_6";

    static GameHost Start(MemoryStore store, string folder)
    {
        // Asked before the game exists, because a running game may write the key itself. Only a
        // store without it goes through the opening and the lessons; a copy goes on where it was.
        bool isFirstStart = !store.Has(LocalSaveManager.Single.StatePolicy);
        var game = GameHost.Headless(new(typeof(Game).Assembly, "Scene__AppLoader") { Sdk = new LocalSdk(Path.Combine(folder, "platform"), new()), Settings = store, Seed = 5 });
        if (isFirstStart) PlayedStart.Enter(game);
        Assert.True(game.Until(static () => (PlayedStart.IsHome() || Game.InDemonIsland) && !QmSaveLoad.BlockSave(true)));
        if (isFirstStart) PlayedStart.SkipLessons(game);
        return game;
    }

    static void CrossOver(GameHost game)
    {
        if (!Game.InDemonIsland) IslandTools.CrossOver();
        Assert.True(game.Until(static () => Game.InDemonIsland && !QmSaveLoad.BlockSave(true)));
    }

    /// <summary>Does what is left to do.</summary>
    /// <param name="begin">How far ahead the clock was when all was still to be done.</param>
    internal static void Build(GameHost game, TimeSpan begin = default)
    {
        CrossOver(game);
        // Continues with the halls that are left: with one already given, three rounds remain, and
        // with none lying there the loop is skipped.
        while (BuildObject.TryCollectSource(Hall) is { IsCanSourceCollect: true } site && DrawnObject.GetDefObject(Hall) is [var hall, ..])
        {
            Assert.True(site.CollectSource(hall));
            game.Seconds(2.5f);
        }
        // A site already at work has a WorkEnd and is passed over, and once the castle stands
        // there may be none to find.
        BuildObject.Builds.Find(static site => site is { IsCanBuild: true, WorkEnd: null } && site.SourceDefinition != null).Alive()?.DoNextWork();
        game.Seconds(2.5f);
        // The clock only moves forward: a copy stopped at ten hours stays there when asked for
        // nine.
        GoOnTo(begin + TimeSpan.FromHours(9));
        Assert.True(game.Until(static () => CastleObject.CastleUp.Count == 1));
        game.Seconds(2.5f);

        var castle = CastleObject.CastleUp[0];
        if (DrawnObject.GetDefObject(SmallHouse) is [var house, ..]) Assert.True(castle.CollectSource(house));
        game.Seconds(2.5f);
        GoOnTo(begin + TimeSpan.FromHours(10));
        game.Seconds(1);
        // Needs no check: a castle that rests or still holds things ignores the click.
        castle.ClickToCollect();
        game.Seconds(2.5f);
        GoOnTo(begin + TimeSpan.FromHours(11));
        game.Seconds(2.5f);
        if (castle.HasCustomLoot) castle.Tapped();
        game.Seconds(2.5f);
    }

    /// <summary>Who was stopped later is there already.</summary>
    static void GoOnTo(TimeSpan ahead) => Time.Ahead = Time.Ahead > ahead ? Time.Ahead : ahead;

    static string Everything()
    {
        // Single fails when there is no castle or a second one. Things without a cell are not on
        // the land and are left out of the count below.
        var castle = CastleObject.CastleUp.Single();
        int eggs = GoodsShipManager.Instance.AllShipDataList.Sum(static ship => ship.GetOwnedLevel(Consts.LEVEL_HOME)?.GetDataCount() ?? 0);
        int things = DrawnObject.GetAllDrawnObjects().Count(static thing => thing.m_metaCell != null);
        return $"{things} things, {Currencies.Premium} gems, {Currencies.Emblems} coins, {eggs} eggs, "
            + $"{castle.CurentLevel} stars, {castle.Exp}, {castle.IsCollect} {castle.HasCustomLoot}";
    }
}
