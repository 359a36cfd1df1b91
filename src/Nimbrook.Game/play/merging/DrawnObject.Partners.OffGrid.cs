namespace Nimbrook;

// Things off the grid merge with those of their kind above the same cell and the cells around it.
public partial class DrawnObject
{
    static readonly List<DrawnObject> partnersBefore = [];

    /// <summary>The same for things off the grid. Partners that stay keep their look.</summary>
    public void CheckForMatchPartners_OffGrid()
    {
        if (Definition?.MatchRecipe == null || ChainReactionDepth > 0 && !MergeRules.Here.AllowsChains) return;

        partnersBefore.Clear();
        if (MatchPartners != null)
        {
            partnersBefore.AddRange(MatchPartners);
            MatchPartners.Clear();
            foreach (var one in partnersBefore)
                if (one.MatchState == MatchStateID.ReservedForMatch) one.SetMatchState(MatchStateID.ReservedForMatchRecheck);
        }
        CheckForMatchPartners_OffGridSubroutine();
        foreach (var one in partnersBefore)
            if (one.MatchState == MatchStateID.ReservedForMatchRecheck) one.ReleaseMatchReservation();

        if (!EnoughMatchPartners(needTip: false))
        {
            ClearMatchPartners();
            return;
        }
        foreach (var one in MatchPartners!)
            if (!partnersBefore.Contains(one)) one.AddVisualsAsAMatchPartner(this);
    }

    void CheckForMatchPartners_OffGridSubroutine()
    {
        if (!DrawnObjectLists.TryGetValue(Definition!, out var all) || all.Count <= EnoughPartners) return;

        var board = Board.Instance;
        board.UpdateOffGridMatchLocations(all);
        if (board.GetCellBelowFlying(Position2D) is not { } start) return;

        int visit = board.NextVisit();
        toVisit.Push(start);
        while (toVisit.TryPop(out var cell))
        {
            if (cell.Visited == visit) continue;

            cell.Visited = visit;
            if (!ClaimAllAbove(cell) && cell != start) continue;

            Visit(cell.m_down);
            Visit(cell.m_up);
            Visit(cell.m_right);
            Visit(cell.m_left);
            if (cell != start) continue;

            for (int corner = 0; corner < 4; corner++)              // who stands beside it may stand over a corner
                Visit(board.GetCell(start.m_xIndex + (corner < 2 ? -1 : 1), start.m_yIndex + (corner % 2 == 0 ? -1 : 1)));
        }

        static void Visit(Cell? cell)
        {
            if (cell != null) toVisit.Push(cell);
        }
    }

    bool ClaimAllAbove(Cell cell)
    {
        if (cell.OffGridMatchObjects is not { } here) return false;

        int before = MatchPartners?.Count ?? 0;
        foreach (var one in here)
            if (one.TryClaimForMatch(this)) (MatchPartners ??= []).Add(one);
        return MatchPartners?.Count > before;
    }
}
