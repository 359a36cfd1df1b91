/*
 * Merges a gem with things of another kind on a small board that has its own recipes and
 * definitions. Board makes the gem from three cogs; each test then drags it away from (4, 0) and
 * counts what is left.
 */
using Xunit;

namespace Nimbrook.Tests;

/// <summary>The gem of the craftsmen stands for one thing of any kind.</summary>
public class CraftsmansGemTests
{
    const string Cog = "DI_Item_CraftsmanGem_4", Gem = "DI_Item_CraftsmanGem_5", Plank = "DI_A_StormPort_1", Coil = "DI_A_StormPort_2";

    [Fact]
    public void Two_of_a_kind_merge_with_a_gem() => Fresh.Start(static () =>
    {
        var board = Board();
        // The gem and two planks count as three of a kind and become one coil, beside the one
        // already there.
        board.Drag(new(4, 0), new(0, 1));
        Assert.Equal((0, 0, 2), (ShoreBoard.Count(Gem), ShoreBoard.Count(Plank), ShoreBoard.Count(Coil)));
        BoardChecker.Check(board.Board);
    });

    /// <summary>Laid on a single thing, or beside them, it is a gem again.</summary>
    [Theory]
    [InlineData(2, 1)]
    [InlineData(2, 0)]
    public void A_gem_that_merges_nothing_stays_one(int x, int y) => Fresh.Start(x, y, static (x, y) =>
    {
        var board = Board();
        board.Drag(new(4, 0), new(x, y));
        Assert.Equal((1, 2, 1), (ShoreBoard.Count(Gem), ShoreBoard.Count(Plank), ShoreBoard.Count(Coil)));
        // The gem must also have its own definition, not that of the thing it was laid on.
        Assert.Equal(1, DrawnObject.GetDefObject(Gem)!.Count(static one => one.Definition!.PrefabName == Gem));
        BoardChecker.Check(board.Board);
    });

    /// <summary>With a gem that three cogs have just become.</summary>
    static PlayedBoard Board()
    {
        MatchRecipe.Load(DrawnSheet.Of($"""
            Match Input Item | Default Output
            {Plank} | {Coil}
            {Coil} | DI_A_StormPort_3
            {Cog} | {Gem}
            """));
        MatchObjectDefinition.Load(DrawnSheet.Of($"""
            Prefab | W | H | Saves | Can Drag | Can Select | Key - Chain
            {Plank} | 1 | 1 | x | x | x | Harbour
            {Coil} | 1 | 1 | x | x | x | Harbour
            DI_A_StormPort_3 | 1 | 1 | x | x | x | Harbour
            {Cog} | 1 | 1 | x | x | x | Gems
            {Gem} | 1 | 1 | x | x | x | Gems
            """));
        var board = new PlayedBoard(". . . . .\n. . . . .");
        DrawnObject.CurrentLevel!.Data!.EventType = EventTypeID.DemonIsland;
        board.Place(Plank, 0, 0);
        board.Place(Plank, 0, 1);
        board.Place(Coil, 2, 1);
        board.Place(Cog, 3, 0);
        board.Place(Cog, 4, 0);
        board.Place(Cog, 4, 1);
        // The third cog laid on the other two makes the gem at (4, 0), where the tests pick it up;
        // the frames give the merge time to end.
        board.Drag(new(3, 0), new(4, 0));
        board.Frames(120);
        return board;
    }
}
