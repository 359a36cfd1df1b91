/*
 * Sets up a board for merge tests without the sheets of the game: Of loads two recipes and four
 * definitions first, then builds a board of open cells.
 */
namespace Nimbrook.Tests;

/// <summary>An open board on which the flowers of the game merge.</summary>
static class MergeBoard
{
    public static PlayedBoard Of(int width, int height)
    {
        MatchRecipe.Load(DrawnSheet.Of("""
            Match Input Item | Default Output
            Dreamflower_1 | Dreamflower_2
            Dreamflower_2 | Dreamflower_3
            """));
        MatchObjectDefinition.Load(DrawnSheet.Of("""
            Prefab | W | H | Off-Grid | Saves | Can Drag | Can Select
            Dreamflower_1 | 1 | 1 |  | x | x | x
            Dreamflower_2 | 1 | 1 |  | x | x | x
            Dreamflower_3 | 1 | 1 |  | x | x | x
            Loot_Orb_1_Root | 1 | 1 | x | x | x | x
            """));
        // Of(3, 2) gives two lines of ". . .", one dot for each cell.
        return new(string.Join('\n', Enumerable.Repeat(string.Join(' ', Enumerable.Repeat('.', width)), height)));
    }

    /// <summary>
    /// A kind without a list of objects counts as 0.
    /// </summary>
    public static int Count(string kind) => DrawnObject.GetDefObject(kind)?.Count ?? 0;
}
