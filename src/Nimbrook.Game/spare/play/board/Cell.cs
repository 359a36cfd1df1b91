namespace Nimbrook;

public partial class Cell
{
    public int XYID => m_xIndex + 1000 * m_yIndex;
    public bool OverlapOccupied => m_overlapOccupant != null;
    public DrawnObject? OverlapOccupant => m_overlapOccupant;

    public bool HasAnyEmptyAdjacentLivingCells() =>
        m_left is { EmptyAndAlive: true } || m_right is { EmptyAndAlive: true } || m_up is { EmptyAndAlive: true } || m_down is { EmptyAndAlive: true };
}
