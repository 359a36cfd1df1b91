namespace Nimbrook;

// New things land beside their own kind, so that what can merge gathers.
public sealed partial class Board
{
    const int Around = 3;                                   // cells

    /// <summary>Beside objects of the same step of its chain, then of other steps, else near the point.</summary>
    public MetaCell? GetFarmTownEmptyMetaCellByMatchDefinition(MatchObjectDefinition def, Vector2 near, int cellRadius = -1) =>
        HasRoomOnCells(def) ? FindAmongKin(def, near, cellRadius, KinOf(def)) : null;

    /// <summary>Beside the nearest of its own kind, else near the point.</summary>
    public MetaCell? GetFarmTownEmptyMetaCellWithSameDef(MatchObjectDefinition def, Vector2 near, int cellRadius = -1) =>
        HasRoomOnCells(def) ? FindBeside(ObjectsOnCells(other => other == def), def, near) ?? FindAt(def, near, cellRadius) : null;

    /// <summary>The same as the first, but a place that can be seen comes before all others.</summary>
    public MetaCell? GetFarmTownEmptyMetaCellByMatchDefinitionInScreen(MatchObjectDefinition def, Vector2 near, int cellRadius = -1)
    {
        if (!HasRoomOnCells(def)) return null;

        var kin = KinOf(def);
        return FindAmongKin(def, near, cellRadius, kin, GetScreenCell()) ?? FindAmongKin(def, near, cellRadius, kin);
    }

    /// <summary>Beside its like, wherever that lies, else on open land: what the player has tidied stays tidy.</summary>
    public MetaCell? FindPlaceForGift(MatchObjectDefinition def, Vector2 near, Vector2 openLand)
    {
        if (!HasRoomOnCells(def)) return null;

        var seen = HiddenLand.Except(EmptyLivingCells);
        return FindBeside(ObjectsOnCells(other => other == def), def, near, seen) ?? FindBeside(KinOf(def).OtherSteps, def, near, seen) ?? FindAt(def, openLand, -1, seen) ?? FindAt(def, openLand, -1);
    }

    /// <summary>Where most free cells lie together, if possible in the picture.</summary>
    public Vector2 FindOpenLand(Vector2 near)
    {
        var seen = GetScreenCell();
        return (seen.Count > 0 ? seen : [.. EmptyLivingCells]).OrderByDescending(CountFreeAround).ThenBy(cell => Vector2.DistanceSquared(cell.Center, near)).FirstOrDefault().Alive()?.Center ?? near;
    }

    int CountFreeAround(Cell middle) => EmptyLivingCells.Count(cell => Math.Abs(cell.m_xIndex - middle.m_xIndex) <= Around && Math.Abs(cell.m_yIndex - middle.m_yIndex) <= Around);

    /// <summary>The free cells whose middle the player sees.</summary>
    public HashSet<Cell> GetScreenCell() => HiddenLand.Except(EmptyLivingCells.Where(static cell => FreeView.Shows(cell.Center, cell.Center)));

    bool HasRoomOnCells(MatchObjectDefinition def) => def.RequiresCellPlacement && !BoardTooFullFor(def);

    static (List<DrawnObject> SameStep, List<DrawnObject> OtherSteps) KinOf(MatchObjectDefinition def)
    {
        if (def.m_locKey_Chain == "" || def.MatchRecipe == null) return ([], []);

        return (ObjectsOnCells(other => other.m_locKey_Chain == def.m_locKey_Chain && other.ChainPosition == def.ChainPosition),
            ObjectsOnCells(other => other.m_locKey_Chain == def.m_locKey_Chain && other.ChainPosition != def.ChainPosition));
    }

    static List<DrawnObject> ObjectsOnCells(Predicate<MatchObjectDefinition> isWanted)
    {
        var objects = new List<DrawnObject>();
        foreach (var (def, all) in DrawnObject.DrawnObjectLists)
            if (isWanted(def)) objects.AddRange(all.Where(static one => one.OnAnyCell));
        return objects;
    }

    MetaCell? FindAmongKin(MatchObjectDefinition def, Vector2 near, int cellRadius, (List<DrawnObject> SameStep, List<DrawnObject> OtherSteps) kin, HashSet<Cell>? onlyFrom = null) =>
        FindBeside(kin.SameStep, def, near, onlyFrom) ?? FindBeside(kin.OtherSteps, def, near, onlyFrom) ?? FindAt(def, near, cellRadius, onlyFrom);

    MetaCell? FindBeside(List<DrawnObject> objects, MatchObjectDefinition def, Vector2 near, HashSet<Cell>? onlyFrom = null)
    {
        int reach = Math.Max(def.WidthInTiles, def.HeightInTiles);
        foreach (var other in objects.OrderBy(one => Vector2.DistanceSquared(one.m_metaCell!.Center, near)))
            if (FindAround(other.m_metaCell!, false, reach, def, onlyFrom) is { } free) return free;
        return null;
    }

    MetaCell? FindAt(MatchObjectDefinition def, Vector2 near, int cellRadius, HashSet<Cell>? onlyFrom = null) =>
        GetMetaCell_CenteredOn(near.X, near.Y, def.WidthInTiles, def.HeightInTiles) is { } around ? FindAround(around, true, cellRadius, def, onlyFrom) : null;

    MetaCell? FindAround(MetaCell around, bool allowOverlapOfCenter, int radius, MatchObjectDefinition def, HashSet<Cell>? onlyFrom) =>
        GetEmptyMetaCellNear(around, new(def) { Radius = radius, MayCoverInner = allowOverlapOfCenter, Adjacency = CellAdjacencySearchTypeID.AllowAll, OnlyFrom = onlyFrom });
}
