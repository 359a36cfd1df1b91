/*
 * Answers questions about a rectangular block of cells from its lower left index, its size and its
 * Cells array.
 */
namespace Nimbrook;

public partial class MetaCell
{
    /// <summary>
    /// The last cell of the array, so Cells must not be empty and its order matters.
    /// </summary>
    public Cell OppositeAnchor => Cells[^1];
    /// <summary>
    /// Inclusive: a block from row 4 with a height of 2 has its top at 5.
    /// </summary>
    public int CellIndex_Top => m_yCellIndexLowerLeft + m_heightInCells - 1;

    public bool Contain(Cell cell) => Array.IndexOf(Cells, cell) >= 0;

    /// <summary>Lies in line with the other, beside or above it.</summary>
    public bool SharesXorYOverlap(MetaCell compareTo) =>
        SharesSpan(m_xCellIndexLowerLeft, CellIndex_Right, compareTo.m_xCellIndexLowerLeft, compareTo.CellIndex_Right)
        || SharesSpan(m_yCellIndexLowerLeft, CellIndex_Top, compareTo.m_yCellIndexLowerLeft, compareTo.CellIndex_Top);

    /// <summary>
    /// A single dead or fogged cell is enough to make the whole block count.
    /// </summary>
    public bool DeadOrFog => Array.Exists(Cells, static cell => cell.Dead || cell.Fogged);
    public bool HasSubKeyHole => Array.Exists(Cells, static cell => cell.IsSubKeyhole);

    /// <summary>
    /// A neighbour counts even when it belongs to this block itself.
    /// </summary>
    public bool HasAnyLiveCellNear() => Array.Exists(Cells, static cell => IsLive(cell.m_left) || IsLive(cell.m_up) || IsLive(cell.m_right) || IsLive(cell.m_down));
    /// <summary>
    /// A missing neighbour, null, isn't live.
    /// </summary>
    static bool IsLive(Cell? cell) => cell is { Dead: false, Fogged: false };

    /// <summary>
    /// The board does the check for this block's rectangle; the block only passes its position and
    /// size along.
    /// </summary>
    public bool MeetsRequirements(bool allowedToHaveOccupiedCells, bool allowedToHaveDeadCells, bool allowStickyCells, bool allowKeyHole) =>
        Anchor.m_board.MeetsRequirements(m_xCellIndexLowerLeft, m_yCellIndexLowerLeft, m_widthInCells, m_heightInCells, allowedToHaveOccupiedCells, allowedToHaveDeadCells, allowStickyCells, allowKeyHole);
}
