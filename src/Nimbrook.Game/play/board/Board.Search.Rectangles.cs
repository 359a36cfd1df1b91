namespace Nimbrook;

/// <summary>Whether places in line with what is searched around come before the others of the same ring.</summary>
public enum CellAdjacencySearchTypeID { PreferAdjacent, AllowAll }

/// <summary>What place an object needs: its size in cells, and where it may lie.</summary>
public sealed record PlaceSearch(int Width, int Height)
{
    public PlaceSearch(MatchObjectDefinition kind) : this(kind.WidthInTiles, kind.HeightInTiles) { }

    /// <summary>In cells around the inner rectangle; below 0 the whole board.</summary>
    public int Radius { get; init; } = -1;

    /// <summary>Also on the inner rectangle. Otherwise it touches that, and covers none of it.</summary>
    public bool MayCoverInner { get; init; }
    public bool MayBeDead { get; init; }
    public bool MayBeOccupied { get; init; }
    public bool MayBeSticky { get; init; } = true;

    public CellProximitySearchTypeID Proximity { get; init; } = CellProximitySearchTypeID.PreferCloser;
    public CellAdjacencySearchTypeID Adjacency { get; init; } = CellAdjacencySearchTypeID.PreferAdjacent;

    /// <summary>Its lower left cell is one of these.</summary>
    public HashSet<Cell>? OnlyFrom { get; init; }

    /// <summary>Leaves its cells before the place is taken.</summary>
    public DrawnObject? Leaving { get; init; }

    /// <summary>Decides between places that are equally good.</summary>
    public Predicate<MetaCell>? Rather { get; init; }
}

// Places for objects: rectangles of cells. Only the one that is found becomes a MetaCell.
public sealed partial class Board
{
    readonly List<(int X, int Y)> foundPlaces = [];         // of the search that runs

    /// <summary>The rectangle, or null when it runs over the edge or a hole. Fog, dead land and occupants do not matter.</summary>
    public MetaCell? GetMetaCell(int boardX, int boardY, int metaCellWidth, int metaCellHeight) =>
        HasAllCells(boardX, boardY, metaCellWidth, metaCellHeight) ? new(this, boardX, boardY, metaCellWidth, metaCellHeight) : null;

    /// <summary>The rectangle whose middle is nearest to a point, moved inside the board. Over a hole: the nearest one that has all its cells.</summary>
    public MetaCell? GetMetaCell_CenteredOn(float worldX, float worldY, int metaWidth, int metaHeight, bool errorIfOverNullCell = false)
    {
        var center = MapWorldToGrid(new(worldX, worldY));
        int x = Math.Clamp(GetLowerLeftMetaCellCornerIndex(center.X, metaWidth), 0, Math.Max(0, m_widthInCells - metaWidth));
        int y = Math.Clamp(GetLowerLeftMetaCellCornerIndex(center.Y, metaHeight), 0, Math.Max(0, m_heightInCells - metaHeight));
        if (GetMetaCell(x, y, metaWidth, metaHeight) is { } found) return found;

        if (errorIfOverNullCell) GuiManager.ErrorMessage($"Tried to get a centered MetaCell centered at ({worldX}, {worldY}) but it was over a null cell.");
        return GetMetaCellNear(MapGridToWorld(x + 0.5f, y + 0.5f), 1, 1,
            new(metaWidth, metaHeight) { MayCoverInner = true, MayBeDead = true, MayBeOccupied = true, Adjacency = CellAdjacencySearchTypeID.AllowAll });
    }

    public MetaCell? GetMetaCell_CenteredOn(float worldX, float worldY, DrawnObject forObject, bool errorIfOverNullCell = false) =>
        GetMetaCell_CenteredOn(worldX, worldY, forObject.Definition!.WidthInTiles, forObject.Definition.HeightInTiles, errorIfOverNullCell);

    /// <summary>The first index of a row of cells with its middle at a place of the grid. An even row snaps to the nearest joint, a half to the lower one.</summary>
    public static int GetLowerLeftMetaCellCornerIndex(float metaCellCenterCoordinate, int dimensionSizeInCells)
    {
        if (dimensionSizeInCells % 2 == 1) return (int)MathF.Floor(metaCellCenterCoordinate) - dimensionSizeInCells / 2;

        return (int)MathF.Ceiling(metaCellCenterCoordinate - 0.5f) - dimensionSizeInCells / 2;
    }

    /// <summary>A place near a point, at the rectangle of cells that begins under it: the inner one.</summary>
    public MetaCell? GetMetaCellNear(Vector2 lowerLeftCellSearchAnchorWorld, int innerCellWidth, int innerCellHeight, PlaceSearch place)
    {
        if (GetCellNear(lowerLeftCellSearchAnchorWorld) is not { } anchor) return null;

        int left = anchor.m_xIndex, bottom = anchor.m_yIndex, farthest = place.Radius < 0 ? MaxCellCountToEdgeOfBoardFrom(anchor) : place.Radius;
        var (reachX, reachY) = place.MayCoverInner ? (0, 0) : (place.Width - 1, place.Height - 1);
        foundPlaces.Clear();
        for (int radius = 0; radius <= farthest; radius++)
        {
            var ring = radius == 0
                ? new Ring(left, left, bottom, bottom)
                : new Ring(left - radius - reachX, left + innerCellWidth - 1 + radius, bottom - radius - reachY, bottom + innerCellHeight - 1 + radius);
            while (ring.Next())
                if (MeetsRequirements(ring.X, ring.Y, place.Width, place.Height, place.MayBeOccupied, place.MayBeDead, place.MayBeSticky, allowKeyHole: true, place.Leaving)
                    && (place.OnlyFrom == null || place.OnlyFrom.Contains(m_cells![ring.X][ring.Y]!))) foundPlaces.Add((ring.X, ring.Y));
            if (foundPlaces.Count > 0 && place.Proximity == CellProximitySearchTypeID.PreferCloser) break;
        }
        if (foundPlaces.Count == 0) return null;

        if (place.Adjacency == CellAdjacencySearchTypeID.PreferAdjacent)
            Prefer(found => MetaCell.SharesSpan(found.X, found.X + place.Width - 1, left, left + innerCellWidth - 1)
                || MetaCell.SharesSpan(found.Y, found.Y + place.Height - 1, bottom, bottom + innerCellHeight - 1));
        Prefer(found => found.X == left || found.Y == bottom);
        if (place.Rather is { } isBetter) Prefer(found => isBetter(new(this, found.X, found.Y, place.Width, place.Height)));
        var (x, y) = Globals.RandomElement(foundPlaces);
        return new(this, x, y, place.Width, place.Height);
    }

    void Prefer(Predicate<(int X, int Y)> isBetter)
    {
        if (foundPlaces.Exists(isBetter)) foundPlaces.RemoveAll(place => !isBetter(place));
    }

    /// <summary>A free place near a point, if possible one that is not hidden. Null when the board has none.</summary>
    public MetaCell? GetEmptyMetaCellNear(Vector2 near, int metaWidth, int metaHeight, bool allowStickyCells = true)
    {
        return Find(HiddenLand.Except(EmptyLivingCells)) ?? Find(null);

        MetaCell? Find(HashSet<Cell>? onlyFrom) =>
            GetMetaCellNear(near, 1, 1, new(metaWidth, metaHeight) { MayCoverInner = true, MayBeSticky = allowStickyCells, Adjacency = CellAdjacencySearchTypeID.AllowAll, OnlyFrom = onlyFrom });
    }

    /// <summary>A free place near a rectangle.</summary>
    public MetaCell? GetEmptyMetaCellNear(MetaCell searchAround, PlaceSearch place) => GetMetaCellNear(searchAround.Anchor.Center, searchAround.m_widthInCells, searchAround.m_heightInCells, place);

    /// <summary>Whether an object may be put on a rectangle: all cells there and clear of fog, taken, dead, sticky or key ones only where allowed.</summary>
    public bool MeetsRequirements(int boardX, int boardY, int width, int height, bool allowOccupiedCells, bool allowDeadCells, bool allowStickyCells, bool allowKeyHole, DrawnObject? leaving = null)
    {
        if (!HasAllCells(boardX, boardY, width, height)) return false;

        for (int x = boardX; x < boardX + width; x++)
            for (int y = boardY; y < boardY + height; y++)
            {
                var cell = m_cells![x][y]!;
                if (!allowOccupiedCells && cell.Occupied && (leaving == null || cell.m_occupant != leaving) || !allowDeadCells && cell.Dead || !allowStickyCells && cell.IsSticky) return false;
                if (cell.IsSubKeyhole || cell.IsKeyhole && !(allowKeyHole && cell.IsUnlocked) || cell.Fogged) return false;
            }
        return true;
    }

    bool HasAllCells(int boardX, int boardY, int width, int height)
    {
        if (boardX < 0 || boardY < 0 || boardX + width > m_widthInCells || boardY + height > m_heightInCells) return false;

        for (int x = boardX; x < boardX + width; x++)
            for (int y = boardY; y < boardY + height; y++)
                if (m_cells![x][y] == null) return false;
        return true;
    }
}
