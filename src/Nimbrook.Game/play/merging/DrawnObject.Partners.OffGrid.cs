namespace Nimbrook;

// Things off the grid merge with those of their kind above the same cell and the cells around it. What a player drops takes all that touch it in the picture.
public partial class DrawnObject
{
    const float Beside = 1.25f;                         // cells
    const float ComesRunning = 3;                       // units: from so far the third joins two that touch

    static readonly List<DrawnObject> partnersBefore = [];

    /// <summary>The same for things off the grid. Partners that stay keep their look.</summary>
    public void CheckForMatchPartners_OffGrid(bool byPlayer = false)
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
        CheckForMatchPartners_OffGridSubroutine(byPlayer);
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

    void CheckForMatchPartners_OffGridSubroutine(bool byPlayer)
    {
        if (!DrawnObjectLists.TryGetValue(Definition!, out var all) || all.Count <= EnoughPartners) return;

        var board = Board.Instance;
        board.UpdateOffGridMatchLocations(all);
        var start = board.GetCell(X, Y);
        if (start is { Fogged: true }) return;

        if (start != null) ClaimAllAround(start);
        foreach (var one in all)                                        // the brook and the rim have no cells
            if (IsBeside(one)) TryTake(one);
        if (!byPlayer) return;

        ClaimAllTouching(all);
        if (MatchPartners is [_] && GetDropTarget().Alive()?.HasActionsAvailable(AutonomyLevelID.UserDirected) != true) CallThird(all);
    }

    bool TryTake(DrawnObject one)
    {
        if (one.InFog || !one.TryClaimForMatch(this)) return false;

        (MatchPartners ??= []).Add(one);
        return true;
    }

    /// <summary>From one to the next.</summary>
    void ClaimAllTouching(List<DrawnObject> all)
    {
        for (int i = -1; i < (MatchPartners?.Count ?? 0); i++)
        {
            var from = i < 0 ? this : MatchPartners![i];
            foreach (var one in all)
                if (from.Touches(one)) TryTake(one);
        }
    }

    void CallThird(List<DrawnObject> all)
    {
        foreach (var one in all.Where(one => Vector2.Distance(one.Position2D, Position2D) < ComesRunning).OrderBy(one => Vector2.Distance(one.Position2D, Position2D)))
            if (TryTake(one)) return;
    }

    /// <summary>In the picture.</summary>
    bool Touches(DrawnObject other)
    {
        if (Node.Get<Outline>().Alive() is not { Bounds: var own } || other.Node.Get<Outline>().Alive() is not { Bounds: var others }) return false;

        var (way, room) = (Vector3.Abs(own.Center - others.Center) * 2, own.Size + others.Size);
        return way.X <= room.X && way.Y <= room.Y;
    }

    bool IsBeside(DrawnObject other)
    {
        var way = Vector2.Abs(Board.MapWorldToGrid(other.Position2D) - Board.MapWorldToGrid(Position2D));
        return MathF.Max(way.X, way.Y) < Beside;
    }

    void ClaimAllAround(Cell start)
    {
        var board = Board.Instance;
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
