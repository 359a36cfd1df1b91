/*
 * Picks a random cell among the empty or empty living ones.
 */
namespace Nimbrook;

public partial class Board
{
    public Cell? GetRandomEmptyCell() => Globals.RandomElement(EmptyCells);
    public Cell? GetRandomEmptyLivingCell() => Globals.RandomElement(EmptyLivingCells);
}
