using System.Numerics;
using Xunit;

namespace Nimbrook.Tests;

public class GridTests
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(43, 0)]
    [InlineData(0, 33)]
    [InlineData(99, 99)]
    public void The_world_leads_back_to_the_cell(int x, int y)
    {
        Assert.Equal((x, y), Board.IndexAt(Board.MapGridToWorld(x + 0.5f, y + 0.5f)));
        Assert.Equal((x - 1, y), Board.IndexAt(Board.MapGridToWorld(x - 0.01f, y + 0.5f)));
    }

    [Fact]
    public void One_step_goes_right_and_slightly_up_or_left_and_up()
    {
        Assert.Equal(0, Vector2.Distance(new(1.2021f, 0.2611f), Board.MapGridToWorld(1, 0)), 0.0002f);
        Assert.Equal(0, Vector2.Distance(new(-0.4997f, 0.6075f), Board.MapGridToWorld(0, 1)), 0.0002f);
    }

    [Theory]
    [InlineData(0, "55")]
    [InlineData(1, "46 56 66 65 64 54 44 45")]
    [InlineData(2, "37 47 57 67 77 76 75 74 73 63 53 43 33 34 35 36")]
    public void Rings_go_clockwise_from_the_upper_left(int radius, string places)
    {
        var ring = Ring.Around(5, 5, radius);
        var visited = new List<string>();
        while (ring.Next()) visited.Add($"{ring.X}{ring.Y}");
        Assert.Equal(places, string.Join(' ', visited));
    }

    [Theory]
    [InlineData(5.3f, 2, 4)]
    [InlineData(5.5f, 2, 4)]
    [InlineData(5.7f, 2, 5)]
    [InlineData(5.3f, 4, 3)]
    [InlineData(5.9f, 3, 4)]
    [InlineData(5.9f, 1, 5)]
    [InlineData(0.3f, 2, -1)]
    public void Even_sizes_snap_to_the_nearest_joint(float center, int size, int lowerLeft) =>
        Assert.Equal(lowerLeft, Board.GetLowerLeftMetaCellCornerIndex(center, size));

    [Fact]
    public void A_rectangle_stays_on_the_board_and_off_holes()
    {
        var board = DrawnBoard.Of("""
            . . . .
            . . . -
            . . . .
            """);
        var beyond = Board.MapGridToWorld(9, 0.5f);
        Assert.Equal(new(board, 3, 0, 1, 1), board.GetMetaCell_CenteredOn(beyond.X, beyond.Y, 1, 1));
        var hole = Board.MapGridToWorld(3, 1);
        var beside = board.GetMetaCell_CenteredOn(hole.X, hole.Y, 2, 2)!;
        Assert.True(beside.CellIndex_Right <= 2);
        Assert.Null(board.GetMetaCell(2, 0, 2, 2));
    }

    [Fact]
    public void A_removed_cell_is_in_no_list_and_nobodys_neighbour()
    {
        var board = DrawnBoard.Of("""
            . . .
            . # .
            . . .
            """);
        board.InitOutterRing();
        var removed = board.GetCell(1, 1)!;
        board.RemoveCell(removed);
        BoardChecker.Check(board);
        Assert.Null(board.GetCell(0, 1)!.m_right);
        Assert.Equal(8, board.OutterRingCells.Distinct().Count());
        Assert.Equal(8, board.OutterRingCells.Count);
    }
}
