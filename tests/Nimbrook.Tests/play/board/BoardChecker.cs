/*
 * Fails the running test when a board's lists or links have drifted from its cells. Check takes
 * the grid as the truth, works out each list afresh from the flags of the cells, and then follows
 * the links between cells and occupants in both directions.
 */
using Xunit;

namespace Nimbrook.Tests;

/// <summary>Looks at a whole board: cells and objects point at each other, and the lists say what the cells say.</summary>
static class BoardChecker
{
    public static void Check(Board board)
    {
        // The grid must exist; empty places in it are skipped.
        var cells = board.m_cells!.SelectMany(static column => column).OfType<Cell>().ToList();
        Same(cells, board.AllCells);
        Same(cells.Where(static cell => !cell.Dead), board.LivingCells);
        // Dead cells under fog belong to neither the living nor the dead list.
        Same(cells.Where(static cell => cell.Dead && !cell.Fogged), board.DeadCells);
        Same(cells.Where(static cell => !cell.Occupied && !cell.IsLockedKeyhole), board.EmptyCells);
        Same(cells.Where(static cell => cell.EmptyAndAlive && !cell.Fogged && !cell.IsLockedKeyhole), board.EmptyLivingCells);

        foreach (var cell in cells)
        {
            Assert.Same(cell, board.GetCell(cell.m_xIndex, cell.m_yIndex));
            foreach (var thing in new[] { cell.m_occupant, cell.m_overlapOccupant }.OfType<DrawnObject>()) Assert.True(thing.m_metaCell!.Contain(cell));
        }
        // A thing over several cells is checked once. It must either fill its whole area or lie on
        // top in each of its cells.
        foreach (var thing in cells.SelectMany(static cell => new[] { cell.m_occupant, cell.m_overlapOccupant }).OfType<DrawnObject>().Distinct())
            Assert.True(thing.m_metaCell!.IsFullyOccupiedBy(thing, true) || thing.m_metaCell.Cells.All(cell => cell.m_overlapOccupant == thing));
    }

    /// <summary>
    /// Sorting makes the order irrelevant, but a cell listed twice still fails.
    /// </summary>
    static void Same(IEnumerable<Cell> expected, List<Cell> list) =>
        Assert.Equal(expected.OrderBy(static cell => cell.XYID), list.OrderBy(static cell => cell.XYID));
}
