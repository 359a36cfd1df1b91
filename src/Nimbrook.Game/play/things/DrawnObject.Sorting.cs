namespace Nimbrook;

// While the board is tidied, things glide slowly to the places that they have been given.
public partial class DrawnObject
{
    const float ShareASecond = 2, SortedWhenNearerThan = 0.02f;

    MetaCell? autoSortAnchorCellTarget;

    public void SetToAutoSortState(MetaCell anchorMetaCell)
    {
        autoSortAnchorCellTarget = anchorMetaCell;
        SetMatchState(MatchStateID.Sorting);
    }

    void UpdateSorting()
    {
        if (autoSortAnchorCellTarget is null || m_targetMetaCell is not { } target)
        {
            SetMatchState(MatchStateID.Idle);
            return;
        }

        var goal = target.Center;
        MoveRootPosition((goal - Position2D) * Math.Min(1, ShareASecond * Time.Delta));
        if (Vector2.Distance(goal, Position2D) >= SortedWhenNearerThan) return;

        SetRootPosition(goal);
        SetMatchState(MatchStateID.Idle);
    }
}
