/*
 * Plays the boat that carries planks between the Far Shore and home. One long test runs the steps
 * of Voyages in order while the store leaves copies of itself, then starts a game from each copy
 * and counts planks and gems; the others put cargo down on the land or work out the time left from
 * the settings. The steps build on one another through the static game state, so their order and
 * the land they run on matter.
 */
using System.Globalization;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class BoatTests
{
    const string Plank = "DI_A_StormPort_1", Coin = "Magic_Coin_1_Root";
    const int Planks = 9, Places = 8, Gems = 1000, Price = 7;

    /// <summary>
    /// Kept in a field so that the loop over the steps can recognise it and not copy during it; the
    /// first step has already loaded the boat with copying on.
    /// </summary>
    static readonly Action loadAgain = static () => Lying().Take(Places).ToList().ForEach(static plank => Boat.AddItemToShip(plank));

    static DemonShipManager Boat => DemonShipManager.Instance;

    /// <summary>Both ways with a full boat, called back once, into a camp that has room for some of it: stopped after each transaction, every plank is there once.</summary>
    [Fact]
    public void Cargo_is_neither_lost_nor_doubled_wherever_a_voyage_is_stopped()
    {
        using var folder = new TemporaryFolder();
        Fresh.Start(folder.Path, static folder =>
        {
            var store = new StoppableStore(folder);
            using var game = Land(store, folder);
            foreach (var step in Voyages(game))
            {
                store.IsCopying = step != loadAgain;
                step();
                store.IsCopying = false;
            }
            Assert.Empty(game.Errors);
        });

        string[] stops = Directory.GetDirectories(folder.Path, "stop *");
        Assert.NotEmpty(stops);
        Fresh.StartEach(stops, static stop =>
        {
            using var game = DriftlandTests.Start(StoppableStore.Read(stop), stop);
            // Counted before crossing over, because Lying sees only the land that is drawn now.
            int atHome = Lying().Count;
            DemonIslandManager.Instance.CrossOver();
            Arrive(game);
            Assert.Equal(Planks, atHome + Lying().Count + Boat.ToHomeRewardIds.Count + Boat.ToIslandRewardIds.Count);
            // Payment and arrival must be saved together: 993 gems go with a finished voyage, 1000
            // with one still under way.
            if (Boat.ShipType == DemonShipManager.ToHome) Assert.Equal(Boat.IsShipComplete(), Currencies.Premium < Gems);     // hurried when it was paid for
        });
    }

    [Fact]
    public void Cargo_that_is_put_down_on_its_kind_merges() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Land(new(), folder.Path);
        Assert.True(Boat.AddItemToShip(Lying()[^1]));
        UIManager.Show(Consts.UIPanel_DemonShip);
        Assert.True(game.Until(static () => IDeck.Open != null));
        Assert.True(Boat.RemoveItemFromShip(Plank, Lying()[0].Position2D));
        // Fewer than 7 means that at least three of the nine are gone, which together with the egg
        // tells a merge from a plank merely put down.
        Assert.True(game.Until(static () => DrawnObject.GetDefObject(ShoreBoard.Egg) is { Count: > 0 } && Lying().Count < Planks - 2));
        Assert.Empty(game.Errors);
    });

    [Fact]
    public void Cargo_that_is_put_down_on_a_rock_lies_beside_it() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = Land(new(), folder.Path);
        foreach (var plank in Lying().Skip(1)) plank.DestroyDrawnObject_Immediate();
        Assert.True(Boat.AddItemToShip(Lying()[0]));
        var rock = DrawnObject.GetAllDrawnObjects().OfType<ObstacleObject>().First(static rock => rock is { IsNail: true, InFog: false });
        Assert.True(Boat.RemoveItemFromShip(Plank, rock.Position2D));
        game.Seconds(3);
        Assert.True(Lying() is [{ Idle: true, m_metaCell: not null }]);
        Assert.Null(Node.Named(PrefabDB.kPrefabName_HighlightRed_Iso));
        Assert.Empty(game.Errors);
    });

    /// <summary>On the Far Shore, beside the boat.</summary>
    static GameHost Land(MemoryStore store, string folder)
    {
        var game = DriftlandTests.Start(store, folder);
        IslandTools.CrossOver();
        Arrive(game);
        Prepare();
        return game;
    }

    /// <summary>Only these planks lie on the shore.</summary>
    internal static void Prepare()
    {
        Currencies.Premium = Gems;
        foreach (var plank in Lying()) plank.DestroyDrawnObject_Immediate();
        for (int i = 0; i < Planks; i++) DrawnObject.CreateInFreeCell(Plank).Wait();
        // Saved before the first step, so that the earliest copy already holds nine planks and
        // 1000 gems.
        QmSaveLoad.SaveAllTogether();
    }

    /// <summary>
    /// An iterator: the code between two yields runs when the caller asks for the next step. Each
    /// action must therefore be run before going on. The price is checked only after the voyage was
    /// hurried, and the ways home and back are made while nothing is copied.
    /// </summary>
    internal static IEnumerable<Action> Voyages(GameHost game)
    {
        yield return static () =>
        {
            // The expected value is taken before the plank is loaded: true for counts 0 to 7,
            // false for the ninth plank at 8.
            foreach (var plank in Lying()) Assert.Equal(Boat.ToHomeRewardIds.Count < Places, Boat.AddItemToShip(plank));
        };
        yield return static () => Assert.True(Boat.RemoveItemFromShip(Plank, Lying()[0].Position2D));
        yield return static () => Assert.True(Boat.AddItemToShip(Lying()[0]));
        yield return Boat.StartShip;
        yield return static () =>
        {
            Boat.CancelShip();
            Boat.GiveRemainReward();
            Boat.GiveRemainReward();                                        // a second tap
            Assert.Equal((Planks, DemonShipManager.Idle), (Lying().Count, Boat.ShipType));
        };
        yield return loadAgain;
        yield return Boat.StartShip;
        yield return static () => Assert.True(Boat.FastShip(shownPrice: Price));
        Assert.Equal(Gems - Price, Currencies.Premium);

        // Coins then fill the home until three cells are free, so 3 of the 8 planks are landed and
        // 5 stay aboard; the boat must count as arrived until those are out too.
        DriftlandTests.GoHome(game);
        while (Board.Instance.EmptyLivingCells.Count > 3) DrawnObject.CreateInFreeCell(Coin).Wait();
        yield return static () =>
        {
            Boat.GiveRemainReward();
            Assert.Equal((3, Places - 3), (Lying().Count, Boat.ToHomeRewardIds.Count));
            Assert.True(Boat.IsShipComplete());
        };
        foreach (var coin in DrawnObject.GetDefObject(Coin)!.ToArray()) coin.DestroyDrawnObject_Immediate();
        yield return static () =>
        {
            Boat.GiveRemainReward();
            Assert.Equal((Places, DemonShipManager.Idle), (Lying().Count, Boat.ShipType));
        };
        yield return static () => Lying().Take(2).ToList().ForEach(static plank => Boat.AddItemToShip(plank));
        yield return Boat.StartShip;
        yield return static () => Boat.FastShip(0);

        DemonIslandManager.Instance.CrossOver();
        Arrive(game);
        yield return static () =>
        {
            Boat.GiveRemainReward();
            // One had stayed on the shore and two came back: 3.
            Assert.Equal(Planks - Places + 2, Lying().Count);
        };
    }

    static void Arrive(GameHost game)
    {
        Assert.True(game.Until(static () => Game.InDemonIsland && !QmSaveLoad.BlockSave(true)));
        game.Seconds(1);
    }

    /// <summary>
    /// A new list, empty when there are no such planks, so callers may load or destroy planks while
    /// they walk through it.
    /// </summary>
    static List<DrawnObject> Lying() => DrawnObject.GetDefObject(Plank)?.FindAll(static one => one is { Dead: false, InFog: false, IsDying: false }) ?? [];

    /// <summary>
    /// A voyage lasts 7200 seconds. Sent 119 minutes ago, 60 are left; 121 minutes ago, none. A
    /// start ten hours in the future counts as just sent, and a time that cannot be read as
    /// arrived.
    /// </summary>
    [Theory]
    [InlineData("0", 7200)]
    [InlineData("119", 60)]
    [InlineData("121", 0)]
    [InlineData("-600", 7200)]                                              // the clock was set back
    [InlineData("?", 0)]
    public void The_time_left_is_never_more_than_a_voyage(string minutesAgo, int seconds) => Fresh.Start(minutesAgo, seconds, static (minutesAgo, seconds) =>
    {
        LocalSaveManager.SetInt(Consts.IDS_DemonShipType, DemonShipManager.ToHome);
        LocalSaveManager.SetString(
            Consts.IDS_LastSendShipTime,
            double.TryParse(minutesAgo, out double minutes)
                ? TimeC.Cn.Now.AddMinutes(-minutes).ToString(Consts.TimeFormat_second, CultureInfo.InvariantCulture)
                : minutesAgo);
        Boat.LoadData(forceLoad: true);
        // Up to five seconds may pass between writing the time and asking for it.
        Assert.InRange(Boat.ShippingTimeLeft(), Math.Max(0, seconds - 5), seconds);
        Assert.Equal(seconds == 0, Boat.IsShipComplete());
    });
}
