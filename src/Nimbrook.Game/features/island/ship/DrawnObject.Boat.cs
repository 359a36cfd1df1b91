namespace Nimbrook;

public partial class DrawnObject
{
    /// <summary>The finger holds it over the deck. On the land it has its old place again, and falls back there.</summary>
    internal void HoverOverDeck(Vector2 point, MetaCell? cameFrom)
    {
        m_targetMetaCell?.UnhighlightAnyRedCells();
        ClearMatchPartners();
        ClearCurrentPushList();
        LeaveOverlap();
        if (cameFrom is not null && cameFrom != m_metaCell && cameFrom.CanBeOccupiedBy(this)) OccupyMetaCell(cameFrom);
        m_targetMetaCell = m_metaCell;
        if (!Idle) SetMatchState(MatchStateID.Idle);
        MoveRootPosition(point - Position2D);
    }
}
