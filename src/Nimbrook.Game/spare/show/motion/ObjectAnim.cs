namespace Nimbrook;

public static partial class ObjectAnim
{
    const float CellSeconds = 1.5f, CellHeight = 0.3f;

    /// <summary>It shrinks away.</summary>
    public static void PlayGreenArrowAppear(Node m_greenDownArrow) => BrevinTween.ScaleTo(m_greenDownArrow, "GreenArrowAppear", ArrowSeconds, 0, 0);

    /// <summary>A cell bounces into view, and what stands on it.</summary>
    public static void PlayCellAppears(int xCellIndex, int yCellIndex)
    {
        if (Board.Instance.GetCell(xCellIndex, yCellIndex) is not { Fogged: false } cell) return;

        BrevinTween.PunchPosition(cell.Node, "CellAppear", CellSeconds, 0, CellHeight);
        if (cell.m_occupant.Alive()?.m_localPositionAnimTarget is { } moved) BrevinTween.PunchPosition(moved, "CellAppear_EntityOccupant", CellSeconds, 0, CellHeight);
    }

    public static void PlayHitBoundary(DrawnObject drawnObject)
    {
        if (!BrevinTween.ObjectHasScaleAnimPlaying(drawnObject)) BrevinTween.PunchScale(drawnObject, "HitABoundary_ObjectAnim");
    }
}
