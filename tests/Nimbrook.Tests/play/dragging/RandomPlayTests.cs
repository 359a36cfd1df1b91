/*
 * Plays random drags and taps on a small board, from a fixed seed for each case, and checks after
 * them that the state still holds together. A move tops up or thins out the board, counts what is
 * there, plays one press with its moves and release, and compares the count again. The spawn and
 * destroy handlers feed the two static counters, and a changes count above zero switches the
 * comparison off for that move. Every tenth move also waits until things rest, and every twentieth
 * ends by saving, clearing and loading the board under a pressed finger.
 */
using System.Numerics;
using CorvaneGames.Nimbrook;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>A child plays: drags from anywhere to anywhere, lets go early, taps what moves. Whatever it does, nothing is lost, doubled or stuck.</summary>
public class RandomPlayTests
{
    const int Width = 7, Height = 6, Moves = 400, FewFreeCells = 4;
    const string Orb = "Loot_Orb_1_Root";

    /// <summary>
    /// What a refill may place. Each name needs a row in the sheet of OpenBoard, as it is looked up
    /// in the definitions. Dreamflower_3 is not among them, so a refill never adds one.
    /// </summary>
    static readonly string[] kinds = ["Dreamflower_1", "Dreamflower_2", "Home_Chest_1", "LivingStone_5", "LivingStone_7"];

    static int changes;                                 // things that were made or used up, besides orbs
    static int orbsSeen;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(10)]
    public void Nothing_is_lost_or_stuck(int seed) => Fresh.Start(seed, static seed =>
    {
        Globals.s_randomNumberGenerator = new(seed);
        var board = OpenBoard();
        // Orbs do not raise changes, so a move in which nothing but orbs came or went still has
        // its belongings compared, with the loot inside them counted.
        DrawnObject.OnObjectSpawn += static thing =>
        {
            if (thing.GetPrefabName == Orb) orbsSeen++;
            else changes++;
        };
        DrawnObject.OnObjectDestroy += static thing =>
        {
            if (thing.GetPrefabName != Orb) changes++;
        };
        for (int move = 0; move < Moves; move++)
        {
            MakeRoomOrRefill(board);
            // Counted after the refill, and changes is cleared after it too, so that what was sold
            // or placed there is not blamed on the move.
            int before = Belongings();
            changes = 0;
            Play(board);
            if (move % 10 == 0) CheckAllRests(board, move);
            // A merge or an opened chest rightly alters the sum, so it is compared only if nothing
            // but orbs was made or destroyed.
            if (changes == 0) Assert.Equal(before, Belongings());
            if (move % 20 == 19) StartAgain(board);
        }
        // Without this a run in which hardly anything happened would pass as well.
        Assert.True(LevelUtils.Stats.mergeCount > 5 && orbsSeen > 0, $"only {LevelUtils.Stats.mergeCount} merges and {orbsSeen} orbs");
    });

    /// <summary>Large flowers, houses that nobody can push, rocks that nobody can move, chests, and a corner of dead land.</summary>
    static PlayedBoard OpenBoard()
    {
        MatchRecipe.Load(DrawnSheet.Of("""
            Match Input Item | Default Output
            Dreamflower_1 | Dreamflower_2
            Dreamflower_2 | Dreamflower_3
            """));
        MatchObjectDefinition.Load(DrawnSheet.Of($"""
            Prefab | W | H | Off-Grid | Saves | Can Drag | Can Select | Categories | On Tap: Num Taps | On Tap: Create | On Tap: Creation Count | On Tap: Die
            Dreamflower_1 | 1 | 1 |  | x | x | x | | | | |
            Dreamflower_2 | 1 | 1 |  | x | x | x | | | | |
            Dreamflower_3 | 2 | 2 |  | x | x | x | | | | |
            LivingStone_5 | 1 | 1 |  | x |   | x | | | | |
            LivingStone_7 | 2 | 1 |  | x | x | x | MonsterHouse | | | |
            Home_Chest_1 | 1 | 1 |  | x | x | x | | 2 | Dreamflower_1 | 1,3 | x
            {Orb} | 1 | 1 | x | x | x | x | | 1 | Dreamflower_1 | 1 | x
            """));
        // For a width of 7 this is ". . . . . . .". The last row swaps its first character for
        // "#", which leaves 41 of the 42 cells alive.
        string row = string.Join(' ', Enumerable.Repeat('.', Width));
        return new(string.Join('\n', Enumerable.Repeat(row, Height - 1)) + "\n#" + row[1..]);
    }

    static void MakeRoomOrRefill(PlayedBoard board)
    {
        var things = DrawnObject.GetAllDrawnObjects();
        // Only idle things are sold, so nothing that is held or in the middle of a merge
        // disappears here.
        if (board.Board.EmptyLivingCells.Count < FewFreeCells) Globals.RandomElement(things.FindAll(static thing => thing.Idle)).Alive()?.DestroyDrawnObject(DeathReasonID.Sold);
        var kind = MatchObjectDefinition.Definitions[Globals.RandomElement([.. kinds])!]!;
        // Caps a kind at 12 if it can be matched and at 3 if not, so that things which never merge
        // don't fill the board. Where no free place is found, nothing is added.
        if (things.Count(one => one.Definition == kind) < (kind.Matchable ? 12 : 3)
            && board.Board.GetEmptyMetaCellNear(Board.MapGridToWorld(Point().X, Point().Y), kind.WidthInTiles, kind.HeightInTiles) is { } free)
            kind.PlaceIn(free);
    }

    static void Play(PlayedBoard board)
    {
        var at = Point();
        board.Press(at);
        // A draw of zero or less skips the loop, and the press is released where it began, as a
        // tap.
        for (int steps = Globals.RandomInt(-3, 5); steps > 0; steps--)
        {
            board.Move(at = Point());
            board.Frames(Globals.RandomInt(0, 12));
            Check(board);
        }
        board.Release(at);
        board.Frames(Globals.RandomInt(0, 30));
        Check(board);
    }

    /// <summary>All comes back from a save in the middle of whatever happens.</summary>
    static void StartAgain(PlayedBoard board)
    {
        board.Press(Point());
        board.Move(Point());
        board.Frames(Globals.RandomInt(0, 20));
        // What is dying still stands in the list but is not expected back from the save, so it is
        // taken off. A dying orb stays counted, for the loot it holds.
        int before = Belongings() - DrawnObject.GetAllDrawnObjects().Count(static thing => thing.MatchState == MatchStateID.Dying && thing.GetPrefabName != Orb);
        var saved = DrawnObject.GetSaveDataForAllDrawnObjects();
        MasterObjectMover.SceneChangeCleanup();
        foreach (var thing in DrawnObject.GetAllDrawnObjects()) thing.DestroyDrawnObject_Immediate();
        board.Load(saved);
        Check(board);
        Assert.Equal(before, Belongings());
        // Ends the press from before the load, so that the next move starts without a finger down.
        board.Release(Point());
    }

    /// <summary>Also beside the land.</summary>
    static Vector2 Point() => new(Globals.RandomInt(-1, Width), Globals.RandomInt(-1, Height));

    /// <summary>On the board and in orbs.</summary>
    static int Belongings() => DrawnObject.GetAllDrawnObjects().Sum(static thing => thing.GetPrefabName == Orb ? thing.CustomLootBundle.Count : 1);

    static void Check(PlayedBoard board)
    {
        BoardChecker.Check(board.Board);
        foreach (var thing in DrawnObject.GetAllDrawnObjects())
        {
            Assert.False(thing.IsDestroyed);
            if (thing.RequiresCellPlacement) Assert.True(thing.OnAnyCell, $"{thing} lies nowhere, {thing.MatchState}");
        }
        // A cell must hold the very object registered under that guid, not a leftover from before
        // a merge or a load.
        foreach (var cell in board.Board.AllCells)
            if (cell.m_occupant is { } thing) Assert.Same(thing, DrawnObject.TryGetFromGuidMap(thing.m_guid));
        CheckRecords(board.Board);
    }

    /// <summary>A save in any frame gives each thing a place of its own.</summary>
    static void CheckRecords(Board board)
    {
        // The cells are worked out from the saved position and size alone. A 2 by 2 flower claims
        // four, and a second record that claims one of them fails.
        var taken = new HashSet<Cell>();
        foreach (var record in DrawnObject.GetSaveDataForAllDrawnObjects())
            if (record.m_requiresCellPlacement)
                foreach (var cell in board.GetMetaCell_CenteredOn(record.m_position.X, record.m_position.Y, record.m_widthInTiles, record.m_heightInTiles)!.Cells)
                    Assert.True(taken.Add(cell), $"{record.m_prefabName} {record.m_guid} lies on {cell}");
    }

    static void CheckAllRests(PlayedBoard board, int move)
    {
        board.Frames(500);                              // longer than a selection lasts
        foreach (var thing in DrawnObject.GetAllDrawnObjects())
        {
            Assert.True(thing is { MatchState: MatchStateID.Idle, IsOn: false, Selected: false }, $"move {move}: {thing} is {thing.MatchState}");
            Assert.True(thing.MatchPartners is null or { Count: 0 });
            // At rest a thing has arrived: where it lies is where it was going, and it fills all
            // of that place. Things without a place, such as orbs, are passed over.
            if (thing.m_metaCell is { } place) Assert.Equal((place, true), (thing.m_targetMetaCell, place.IsFullyOccupiedBy(thing, true)));
        }
    }
}
