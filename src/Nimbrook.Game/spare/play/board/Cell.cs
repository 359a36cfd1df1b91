/*
 * Answers what a cell holds and what lies around it, and controls how it looks. Living cells can
 * be drawn as dead through FillDeathColor, which the two fill methods set and clear together with
 * the occupant's.
 */
namespace Nimbrook;

public partial class Cell
{
    /// <summary>
    /// Column 12 in row 3 gives 3012. The numbers are unique only while columns stay within 0 to
    /// 999.
    /// </summary>
    public int XYID => m_xIndex + 1000 * m_yIndex;
    public bool OverlapOccupied => m_overlapOccupant != null;
    public DrawnObject? OverlapOccupant => m_overlapOccupant;

    /// <summary>
    /// A missing neighbour at the board's edge doesn't match, and diagonal ones aren't looked at.
    /// </summary>
    public bool HasAnyEmptyAdjacentLivingCells() =>
        m_left is { EmptyAndAlive: true } || m_right is { EmptyAndAlive: true } || m_up is { EmptyAndAlive: true } || m_down is { EmptyAndAlive: true };

    /// <summary>For templates that begin hidden.</summary>
    public void ShowRenderer()
    {
        Node.Get<Drawing>().Alive()?.IsOn = true;
        foreach (var child in Node.Children) child.IsOn = true;
    }

    /// <summary>Of living land that nothing living can reach.</summary>
    public Component_FilledDeathColor? FillDeathColor;

    public void TryAddFillDeathColor()
    {
        if (Dead) return;

        FillDeathColor = Node.GetOrAdd<Component_FilledDeathColor>();
        FillDeathColor.SetFillLevel(Component_FilledDeathColor.UsualLevel);
        m_occupant.Alive()?.TryAddFillDeathColor();
    }

    public void TryRemoveFillDeathColor()
    {
        // A dead cell keeps whatever fill it has, and its occupant isn't told.
        if (Dead) return;

        FillDeathColor.Alive()?.RemoveFillDeathColor();
        FillDeathColor = null;
        m_occupant.Alive()?.TryRemoveFillDeathColor();
    }

    /// <summary>
    /// About looks only: a living cell with a fill gives true here while Dead stays false.
    /// </summary>
    public bool ShowDead => Dead || FillDeathColor is { Destroyed: false };

    /// <summary>
    /// A board without a fog map gives NONE.
    /// </summary>
    public FogGroupID FogGroup => m_board.m_fogMap?.FogGroupAt(m_xIndex, m_yIndex) ?? FogGroupID.NONE;
}
