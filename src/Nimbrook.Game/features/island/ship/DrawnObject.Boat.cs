namespace Nimbrook;

public partial class DrawnObject
{
    /// <summary>The finger holds it over the deck. On the land it keeps the place that it has, and falls back there.</summary>
    internal void HoverOverDeck(Vector2 point)
    {
        m_targetMetaCell?.UnhighlightAnyRedCells();
        ClearMatchPartners(clearSoulMatch: true);
        ClearCurrentPushList();
        LeaveOverlap();
        m_targetMetaCell = m_metaCell;
        if (!Idle) SetMatchState(MatchStateID.Idle);
        MoveRootPosition(point - Position2D);
    }
}
