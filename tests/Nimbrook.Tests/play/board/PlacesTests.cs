using System.Numerics;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class PlacesTests
{
    [Fact]
    public void An_object_takes_all_its_cells_or_none() => Fresh.Start(static () =>
    {
        var board = DrawnBoard.Of("""
            . . . .
            . . a .
            . . . .
            """);
        var house = DrawnBoard.Thing("house", 2, 2);
        Assert.True(house.OccupyMetaCell(new(board, 0, 0, 2, 2)));
        Assert.False(house.OccupyMetaCell(new(board, 1, 0, 2, 2)));
        Assert.Equal(new(board, 0, 0, 2, 2), house.m_metaCell);
        BoardChecker.Check(board);

        Assert.True(house.OccupyMetaCell(new(board, 0, 0, 2, 2)));   // where it is already
        Assert.True(house.OccupyMetaCell(new(board, 0, 1, 2, 2)));   // over cells of its own
        BoardChecker.Check(board);
        house.VacateMetaCell();
        Assert.Equal(11, board.EmptyCells.Count);

        house.DestroyDrawnObject_Immediate();
        Assert.False(house.OccupyMetaCell(new(board, 0, 0, 2, 2)));
        Assert.Equal(11, board.EmptyCells.Count);
        BoardChecker.Check(board);
    });

    [Fact]
    public void Whatever_moves_the_board_stays_right() => Fresh.Start(static () =>
    {
        var board = DrawnBoard.Open(9, 7);
        board.InitOutterRing();
        var things = Enumerable.Range(0, 25).Select(static i => DrawnBoard.Thing("size" + i % 4, 1 + i % 2, 1 + i % 4 / 2)).ToList();
        for (int step = 0; step < 3000; step++)
        {
            var thing = Globals.RandomElement(things)!;
            var cell = Globals.RandomElement(board.AllCells)!;
            switch (Globals.RandomInt(0, 9))
            {
                case 0: thing.VacateMetaCell(); break;
                case 1: cell.IsKeyhole = !cell.IsKeyhole; break;
                case 2: cell.m_deathComponent = cell.Dead ? null : new(); board.UpdateLists(cell); break;
                default:
                    if (board.GetMetaCell(cell.m_xIndex, cell.m_yIndex, thing.Definition!.WidthInTiles, thing.Definition.HeightInTiles) is { } place
                        && place.CanBeOccupiedBy(thing))
                        Assert.True(thing.OccupyMetaCell(place));
                    break;
            }
            if (step % 10 == 0) BoardChecker.Check(board);
        }
    });

    [Fact]
    public void The_free_place_is_the_nearest() => Fresh.Start(static () =>
    {
        for (int round = 0; round < 300; round++)
        {
            string signs = "...#a-";
            int side = 2 + round % 8;
            var board = DrawnBoard.Of(string.Join('\n', Enumerable.Range(0, side).Select(_ => string.Join(' ', Enumerable.Range(0, side).Select(_ => signs[Globals.RandomInt(0, signs.Length - 1)])))));
            if (board.AllCells.Count == 0) continue;

            foreach (int size in (int[])[1, 2, 3])
            {
                var start = Globals.RandomElement(board.AllCells)!;
                var free = new List<(int X, int Y)>();
                for (int x = 0; x <= side - size; x++)
                    for (int y = 0; y <= side - size; y++)
                        if (board.GetMetaCell(x, y, size, size) is { } place && place.Cells.All(static cell => cell.EmptyAndAlive)) free.Add((x, y));
                int Rings((int X, int Y) place) => Math.Max(Math.Abs(place.X - start.m_xIndex), Math.Abs(place.Y - start.m_yIndex));

                var found = board.GetEmptyMetaCellNear(start.Center, size, size);
                if (free.Count == 0) Assert.Null(found);
                else Assert.Equal(free.Min(Rings), Rings((found!.m_xCellIndexLowerLeft, found.m_yCellIndexLowerLeft)));
            }
        }
    });

    [Fact]
    public void A_place_beside_a_rectangle_touches_it_without_covering_it() => Fresh.Start(static () =>
    {
        var board = DrawnBoard.Open(10, 10);
        var house = new MetaCell(board, 4, 4, 2, 2);
        DrawnBoard.Thing("house", 2, 2).OccupyMetaCell(house);
        var seen = new HashSet<MetaCell>();
        for (int i = 0; i < 200; i++)
        {
            var beside = board.GetEmptyMetaCellNear(house, new(3, 2) { Radius = 3 })!;
            Assert.DoesNotContain(beside.Cells, house.Contain);
            Assert.True(beside.SharesXorYOverlap(house));
            seen.Add(beside);
        }
        Assert.True(seen.Count > 1);
    });

    /// <summary>Its kind lies at both ends; the camera shows the right one.</summary>
    [Fact]
    public void A_place_that_can_be_seen_comes_before_a_nearer_one() => Fresh.Start(static () =>
    {
        var kind = MatchObjectDefinition.Definitions["a"] = new() { PrefabName = "a", m_locKey_Chain = "Letters" };
        MatchRecipe.Load(DrawnSheet.Of("Match Input Item | Default Output\na | b"));
        kind.MatchRecipe = MatchRecipe.MatchRecipes["a"];
        string far = string.Join(' ', Enumerable.Repeat('.', 40));
        var board = new PlayedBoard($"a {far} a").Board;
        var left = Board.MapGridToWorld(2, 0.5f);
        Camera.Main!.Node.Position = new(Board.MapGridToWorld(42, 0.5f), 0);

        Assert.Equal(1, board.GetFarmTownEmptyMetaCellByMatchDefinition(kind, left)!.m_xCellIndexLowerLeft);
        Assert.Equal(40, board.GetFarmTownEmptyMetaCellByMatchDefinitionInScreen(kind, left)!.m_xCellIndexLowerLeft);
        Camera.Main.Node.Position = new(0, 500, 0);
        Assert.Equal(1, board.GetFarmTownEmptyMetaCellByMatchDefinitionInScreen(kind, left)!.m_xCellIndexLowerLeft);
    });

    /// <summary>The birthday's sticks merge with nothing.</summary>
    [Fact]
    public void What_is_gathered_lands_beside_its_like() => Fresh.Start(static () =>
    {
        var kind = MatchObjectDefinition.Definitions["a"] = new() { PrefabName = "a", LandsBesideItsLike = true };
        _ = new PlayedBoard("a . . . . . .");
        var stick = new Node("a").Add<DrawnObject>();
        stick.SetDefinition(kind);
        stick.PositionTapSpawn(Board.MapGridToWorld(6.5f, 0.5f));
        Assert.Equal(1, stick.m_metaCell!.m_xCellIndexLowerLeft);
    });

    [Fact]
    public void The_board_does_not_keep_what_somebody_destroyed() => Fresh.Start(static () =>
    {
        var board = new PlayedBoard("a .\n. .");
        board.At(0, 1).m_root!.Destroy();
        board.Frames(2);
        Assert.Null(board.Board.GetCell(0, 1)!.m_occupant);
        Assert.Empty(DrawnObject.GetDefObject("a")!);
        BoardChecker.Check(board.Board);
    });

    [Theory]
    [InlineData(". . # a", 1, 1, false)]
    [InlineData("a a # a", 1, 1, true)]
    [InlineData(". . . . . .\n. . . . . .", 2, 2, false)]
    [InlineData(". . .\n. . a", 2, 2, true)]                            // a place, but no room to move
    [InlineData(". a . a . a .\na . a . a . a\n. a . a . a .", 2, 2, true)]   // room, but no place
    public void The_board_is_full_when_nothing_more_fits(string picture, int width, int height, bool full) =>
        Assert.Equal(full, DrawnBoard.Of(picture).BoardTooFullFor(new MatchObjectDefinition { WidthInTiles = width, HeightInTiles = height }));

    [Fact]
    public void A_locked_keyhole_takes_only_its_key()
    {
        var board = DrawnBoard.Open(3, 1);
        var (key, other) = (DrawnBoard.Thing("key"), DrawnBoard.Thing("other"));
        var hole = board.GetCell(1, 0)!;
        (hole.KeyObjectDefinition, hole.IsKeyhole) = (key.Definition, true);

        Assert.True(hole.CanBeOccupiedBy(key));
        Assert.False(hole.CanBeOccupiedBy(other));
        Assert.False(hole.OccupantsCanBePushedOutAndOccupiedBy(key));
        Assert.DoesNotContain(hole, board.EmptyLivingCells);
        hole.IsUnlocked = true;
        Assert.True(hole.CanBeOccupiedBy(other));
        BoardChecker.Check(board);
    }

    [Fact]
    public void The_nearest_dead_land_comes_first()
    {
        var board = DrawnBoard.Of("# . # # . . #");
        Assert.Equal([2, 0, 3], board.GetDeadCellsClosestTo(board.GetCell(1, 0)!.Center + new Vector2(0.1f, 0), 3, DeadCellSearchID.Any)!.Select(static cell => cell.m_xIndex));
    }

    /// <summary>Behind a mine nobody would see it, nor get hold of it.</summary>
    [Fact]
    public void What_the_game_sets_down_is_seen_as_long_as_there_is_room() => Fresh.Start(static () =>
    {
        var board = new PlayedBoard(". . .\n. . .\n. m .");
        board.At(1, 0).Node.Add<Sprite>().Picture = new() { Size = new(1.6f, 2), Pivot = new(0.8f, 0) };
        board.Frames(1);
        var behind = board.Board.GetCell(1, 1)!;
        Assert.NotEqual(behind, board.Board.GetEmptyMetaCellNear(behind.Center, 1, 1)!.Anchor);

        var next = board.Board.GetCell(2, 1)!;               // behind what comes in the same frame, too
        Assert.Equal(next, board.Board.GetEmptyMetaCellNear(next.Center, 1, 1)!.Anchor);
        var mine = new Node("mine").Add<DrawnObject>();
        mine.Node.Add<Sprite>().Picture = new() { Size = new(1.6f, 2), Pivot = new(0.8f, 0) };
        mine.SetDefinition(MatchObjectDefinition.Definitions["m"]!);
        mine.OccupyMetaCell(new(board.Board.GetCell(2, 0)!));
        Assert.NotEqual(next, board.Board.GetEmptyMetaCellNear(next.Center, 1, 1)!.Anchor);
        mine.VacateMetaCell();
        board.Frames(1);

        foreach (var cell in board.Board.AllCells.Where(cell => cell != behind && !cell.Occupied).ToArray())
        {
            var thing = new Node("full").Add<DrawnObject>();
            thing.SetDefinition(MatchObjectDefinition.Definitions["m"]!);
            thing.OccupyMetaCell(new(cell));
        }
        Assert.Equal(behind, board.Board.GetEmptyMetaCellNear(behind.Center, 1, 1)!.Anchor);
    });

    /// <summary>However it came there. Whoever only thinks about his next move finds all as it was.</summary>
    [Fact]
    public void What_nobody_can_see_comes_out_from_behind_a_large_thing() => Fresh.Start(static () =>
    {
        using var folder = new TemporaryFolder();
        using var game = PlayedStart.AtHome(folder.Path);
        PlayedStart.SkipLessons(game);
        var before = Board.Instance.EmptyLivingCells.First(static cell => cell.m_up is { EmptyAndAlive: true });
        var behind = before.m_up!;
        Put("RainbowFlower_6", before);
        var leaf = Put("Leaf_Spring_1", behind);
        CameraManager.Instance.SwoopTo(behind.Center);
        game.Tap("1,1");

        game.Seconds(4);
        Assert.Same(behind, leaf.m_metaCell!.Anchor);
        game.Seconds(6);
        Assert.NotSame(behind, leaf.m_metaCell!.Anchor);
        var place = leaf.m_metaCell.Anchor;
        game.Seconds(10);
        Assert.Same(place, leaf.m_metaCell.Anchor);
        Assert.Empty(game.Errors);

        static DrawnObject Put(string kind, Cell place)
        {
            var thing = DrawnObject.CreateInFreeCell(kind).Result!;
            Assert.True(thing.OccupyMetaCell(new(place)));
            thing.SetRootPosition(place.Center);
            return thing;
        }
    });
}
