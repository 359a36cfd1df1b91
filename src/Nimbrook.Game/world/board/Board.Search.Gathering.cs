namespace Nimbrook;

// New things land beside their own kind, so that what can merge gathers.
public sealed partial class Board
{
    /// <summary>Beside the nearest object of the same kind with room next to it, else near the point.</summary>
    public MetaCell? GetFarmTownEmptyMetaCellWithSameDef(MatchObjectDefinition def, Vector2 near)
    {
        if (!HasRoomOnCells(def)) return null;

        return FindBeside(def, near, ObjectsOnCells(other => ReferenceEquals(other, def))) ?? FindAt(def, near);
    }

    /// <summary>Beside objects of the same step of its chain, then of other steps, else near the point.</summary>
    public MetaCell? GetFarmTownEmptyMetaCellByMatchDefinition(MatchObjectDefinition def, Vector2 near)
    {
        if (!HasRoomOnCells(def)) return null;
        if (def.m_locKey_Chain == "" || def.MatchRecipe == null) return FindAt(def, near);

        return FindBeside(def, near, ObjectsOnCells(other => other.m_locKey_Chain == def.m_locKey_Chain && other.ChainPosition == def.ChainPosition))
            ?? FindBeside(def, near, ObjectsOnCells(other => other.m_locKey_Chain == def.m_locKey_Chain && other.ChainPosition != def.ChainPosition))
            ?? FindAt(def, near);
    }

    bool HasRoomOnCells(MatchObjectDefinition def) => def.RequiresCellPlacement && !BoardTooFullFor(def);

    static List<DrawnObject> ObjectsOnCells(Predicate<MatchObjectDefinition> isWanted)
    {
        var objects = new List<DrawnObject>();
        foreach (var (def, all) in DrawnObject.DrawnObjectLists)
            if (isWanted(def)) objects.AddRange(all.Where(static one => one.OnAnyCell));
        return objects;
    }

    MetaCell? FindBeside(MatchObjectDefinition def, Vector2 near, List<DrawnObject> objects)
    {
        int reach = Math.Max(def.WidthInTiles, def.HeightInTiles);
        foreach (var other in objects.OrderBy(one => Vector2.DistanceSquared(one.m_metaCell!.Center, near)))
            if (GetEmptyMetaCellNear(other.m_metaCell!, false, reach, def.WidthInTiles, def.HeightInTiles, CellProximitySearchTypeID.PreferCloser, CellAdjacencySearchTypeID.AllowAll, false, true) is { } free) return free;
        return null;
    }

    MetaCell? FindAt(MatchObjectDefinition def, Vector2 near) =>
        GetMetaCell_CenteredOn(near.X, near.Y, def.WidthInTiles, def.HeightInTiles) is { } around
            ? GetEmptyMetaCellNear(around, true, -1, def.WidthInTiles, def.HeightInTiles, CellProximitySearchTypeID.PreferCloser, CellAdjacencySearchTypeID.AllowAll, false, true)
            : null;
}
