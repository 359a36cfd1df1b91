/*
 * Checks what a merge leaves behind, by number and by kind. Both tests lay out flowers, drag the
 * last one to a free cell beside the others, count what is there afterwards and let BoardChecker
 * look at the whole board.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

/// <summary>Flowers of the game: three of a kind give one of the next.</summary>
public class MergeTests
{
    const string Flower = "Dreamflower_1", Next = "Dreamflower_2";

    /// <summary>
    /// Five give two, three give one, and the rest comes back: 8 is 5 and 3 and gives 3, while 7 is
    /// 5 and 2 and gives 2 with 2 left over.
    /// </summary>
    [Theory]
    [InlineData(3, 1, 0)]
    [InlineData(4, 1, 1)]
    [InlineData(5, 2, 0)]
    [InlineData(6, 2, 1)]
    [InlineData(7, 2, 2)]
    [InlineData(8, 3, 0)]
    [InlineData(9, 3, 1)]
    [InlineData(10, 4, 0)]
    [InlineData(13, 5, 0)]
    public void Merging_takes_fives_first(int inputs, int outputs, int givenBack) => Fresh.Start($"{inputs} {outputs} {givenBack}", static row =>
    {
        int[] numbers = [.. row.Split(' ').Select(int.Parse)];
        // Without this the results could merge on among themselves, and 13 flowers would not leave
        // 5 to be counted.
        Game.Level_CampAllowChainReactions = false;
        var board = MergeBoard.Of(7, 3);
        // All but one lie in rows 1 and 2, seven to a row, which leaves (0, 0) free as the target
        // beside (0, 1).
        for (int i = 0; i < numbers[0] - 1; i++) board.Place(Flower, i % 7, 1 + i / 7);
        board.Place(Flower, 6, 0);
        board.Drag(new(6, 0), new(0, 0));
        Assert.Equal((numbers[1], numbers[2]), (MergeBoard.Count(Next), MergeBoard.Count(Flower)));
        Assert.Equal(Next, board.At(0, 0).GetPrefabName);
        BoardChecker.Check(board.Board);
    });

    /// <summary>Two of the next kind wait beside the place: the result merges with them by itself.</summary>
    [Fact]
    public void A_result_beside_its_own_kind_merges_on() => Fresh.Start(static () =>
    {
        var board = MergeBoard.Of(5, 2);
        board.Place(Next, 1, 0);
        board.Place(Next, 2, 0);
        board.Place(Flower, 0, 1);
        board.Place(Flower, 1, 1);
        board.Place(Flower, 4, 1);
        // The flower lands beside (0, 1) and completes three. Their result at (0, 0) then touches
        // the two that wait at (1, 0) and (2, 0).
        board.Drag(new(4, 1), new(0, 0));
        board.Frames(90);
        Assert.Equal((0, 0, 1), (MergeBoard.Count(Flower), MergeBoard.Count(Next), MergeBoard.Count("Dreamflower_3")));
        Assert.Equal(1, CorvaneGames.Nimbrook.LevelUtils.Stats.comboCount);
        BoardChecker.Check(board.Board);
    });
}
