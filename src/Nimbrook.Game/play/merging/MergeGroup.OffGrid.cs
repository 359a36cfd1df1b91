namespace Nimbrook;

// Things off the grid merge with those of their kind above the same cell and the cells around it. What a player drops takes all that touch it in the picture.
public readonly partial record struct MergeGroup
{
    const float Near = 1.25f;                           // cells
    const float ComesRunning = 3;                       // units: from so far the third joins two that touch

    static readonly Stack<Cell> toVisit = [];
    static DrawnObject[] foundLast = [];

    /// <summary>The same for a thing off the grid, where it is now. Asked in every frame of a drag: as long as they stay the same, nothing is made for the answer.</summary>
    public static MergeGroup Around(DrawnObject thing, bool byPlayer)
    {
        if (!MayLead(thing) || !DrawnObject.DrawnObjectLists.TryGetValue(thing.Definition!, out var all) || all.Count <= DrawnObject.EnoughPartners) return none;

        var board = Board.Instance;
        board.UpdateOffGridMatchLocations(all);
        var start = board.GetCell(thing.X, thing.Y);
        if (start is { Fogged: true }) return none;

        found.Clear();
        if (start != null) AddAllAround(start, thing);
        foreach (var one in all)                                        // the brook and the rim have no cells
            if (IsNear(one, thing)) TryAdd(one, thing);
        if (byPlayer)
        {
            AddAllTouching(all, thing);
            if (found.Count == 1 && thing.GetDropTarget().Alive()?.HasActionsAvailable(AutonomyLevelID.UserDirected) != true) CallThird(all, thing);
        }

        if (!found.SequenceEqual(foundLast)) foundLast = [.. found];
        return new(thing.Definition, foundLast);
    }

    static bool TryAdd(DrawnObject one, DrawnObject thing)
    {
        if (found.Contains(one) || !one.MayBeClaimedBy(thing)) return false;

        found.Add(one);
        return true;
    }

    static void AddAllAround(Cell start, DrawnObject thing)
    {
        var board = start.m_board;
        int visit = board.NextVisit();
        toVisit.Push(start);
        while (toVisit.TryPop(out var cell))
        {
            if (cell.Visited == visit) continue;

            cell.Visited = visit;
            if (!AddAllAbove(cell, thing) && cell != start) continue;

            Push(cell.m_down);
            Push(cell.m_up);
            Push(cell.m_right);
            Push(cell.m_left);
            if (cell != start) continue;

            for (int corner = 0; corner < 4; corner++)              // who stands beside it may stand over a corner
                Push(board.GetCell(start.m_xIndex + (corner < 2 ? -1 : 1), start.m_yIndex + (corner % 2 == 0 ? -1 : 1)));
        }

        static void Push(Cell? cell)
        {
            if (cell != null) toVisit.Push(cell);
        }
    }

    static bool AddAllAbove(Cell cell, DrawnObject thing)
    {
        bool isAny = false;
        foreach (var one in cell.OffGridMatchObjects ?? []) isAny |= TryAdd(one, thing);
        return isAny;
    }

    /// <summary>From one to the next.</summary>
    static void AddAllTouching(List<DrawnObject> all, DrawnObject thing)
    {
        for (int i = -1; i < found.Count; i++)
        {
            var from = i < 0 ? thing : found[i];
            foreach (var one in all)
                if (Touch(from, one)) TryAdd(one, thing);
        }
    }

    static void CallThird(List<DrawnObject> all, DrawnObject thing)
    {
        DrawnObject? nearest = null;
        foreach (var one in all)
            if (Distance(one) < (nearest == null ? ComesRunning : Distance(nearest)) && !found.Contains(one) && one.MayBeClaimedBy(thing)) nearest = one;
        if (nearest != null) found.Add(nearest);

        float Distance(DrawnObject one) => Vector2.Distance(one.Position2D, thing.Position2D);
    }

    /// <summary>In the picture.</summary>
    static bool Touch(DrawnObject one, DrawnObject other)
    {
        if (one.Node.Get<Outline>().Alive() is not { Bounds: var own } || other.Node.Get<Outline>().Alive() is not { Bounds: var others }) return false;

        var (way, room) = (Vector3.Abs(own.Center - others.Center) * 2, own.Size + others.Size);
        return way.X <= room.X && way.Y <= room.Y;
    }

    static bool IsNear(DrawnObject one, DrawnObject other)
    {
        var way = Vector2.Abs(Board.MapWorldToGrid(one.Position2D) - Board.MapWorldToGrid(other.Position2D));
        return MathF.Max(way.X, way.Y) < Near;
    }
}
