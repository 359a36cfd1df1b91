namespace Nimbrook;

public enum CellProximitySearchTypeID { RandomFromAll, PreferCloser }
public enum DeadCellSearchID { Any, NeedsHealing }

// Single cells.
public sealed partial class Board
{
    readonly List<Cell> foundCells = [];                // of the search that runs

    /// <summary>The cell under a point of the world.</summary>
    public Cell? GetCell(float worldX, float worldY)
    {
        var (x, y) = IndexAt(new(worldX, worldY));
        return GetCell(x, y);
    }

    /// <summary>The cell under somebody who flies. Over the brook or the rim it is the nearest of those around.</summary>
    public Cell? GetCellBelowFlying(Vector2 at)
    {
        var (x, y) = IndexAt(at);
        if (GetCell(x, y) is { Fogged: false } under) return under;

        Cell? nearest = null;
        for (int i = 0; i < 9; i++)
            if (GetCell(x - 1 + i % 3, y - 1 + i / 3) is { Fogged: false } cell && (nearest == null || Vector2.DistanceSquared(at, cell.Center) < Vector2.DistanceSquared(at, nearest.Center))) nearest = cell;
        return nearest;
    }

    /// <summary>The cell under the point or, when that is a hole or fogged, the nearest other one.</summary>
    public Cell? GetCellNear(Vector2 near)
    {
        var under = GetCell(near.X, near.Y);
        if (under is { Fogged: false }) return under;

        Cell? nearest = null;
        float shortest = float.MaxValue;
        for (int x = 0; x < m_widthInCells; x++)
            foreach (var cell in m_cells![x])
            {
                if (cell == null) continue;
                float distance = Vector2.DistanceSquared(near, cell.Center);
                if (distance < shortest && !cell.Fogged) (nearest, shortest) = (cell, distance);
            }
        return nearest == null ? under : nearest;
    }

    /// <summary>A ring as wide as this reaches the farthest edge.</summary>
    public int MaxCellCountToEdgeOfBoardFrom(Cell start) =>
        Math.Max(Math.Max(start.m_xIndex, m_widthInCells - start.m_xIndex), Math.Max(start.m_yIndex, m_heightInCells - start.m_yIndex));

    /// <summary>A free cell near a point. A radius below 0 searches the whole board.</summary>
    public Cell? GetEmptyCellNear(Vector2 nearPosition, int searchCellRadius, CellProximitySearchTypeID searchType, bool allowDeadCells)
    {
        if (GetCellNear(nearPosition) is not { } center) return null;

        if (searchCellRadius < 0) searchCellRadius = MaxCellCountToEdgeOfBoardFrom(center);
        foundCells.Clear();
        for (int radius = 0; radius <= searchCellRadius; radius++)
        {
            var ring = Ring.Around(center.m_xIndex, center.m_yIndex, radius);
            while (ring.Next())
                if (IsUsable(ring.X, ring.Y) && m_cells![ring.X][ring.Y]! is { Occupied: false } cell && (allowDeadCells || !cell.Dead)) foundCells.Add(cell);
            if (foundCells.Count > 0 && searchType == CellProximitySearchTypeID.PreferCloser) break;
        }
        return Globals.RandomElement(foundCells);
    }

    /// <summary>A random point on a free cell, for things that lie off the grid.</summary>
    public Vector2 GetEmptyWorldPointNear(Vector2 nearPosition, int searchCellRadius, CellProximitySearchTypeID searchType, bool allowDeadCells)
    {
        var cell = GetEmptyCellNear(nearPosition, searchCellRadius, searchType, allowDeadCells);
        if (cell == null) cell = GetCellNear(nearPosition);
        return cell == null ? nearPosition : MapGridToWorld(cell.m_xIndex + Globals.Random(0, 1), cell.m_yIndex + Globals.Random(0, 1));
    }
    public Cell? GetRandomLivingCell(bool preferEmpty) => Globals.RandomElement(preferEmpty && EmptyLivingCells.Count > 0 ? EmptyLivingCells : LivingCells);

    /// <summary>A corner where four cells meet, anywhere inside the grid.</summary>
    public Vector2 GetRandomPointOnInternalGridJoint() => RandomJoint(1, m_widthInCells - 1, 1, m_heightInCells - 1);

    /// <summary>Such a corner for creatures that wander: at home only in the part that a camp of this strength has opened.</summary>
    public Vector2 GetRandomPointOnInternalGridJointStepByStep()
    {
        if (Game.InAHomeArea && DrawnObject.TotalDragonPower < 25) return RandomJoint(8, 26, 13, 25);
        if (Game.InAHomeArea && DrawnObject.TotalDragonPower < 630) return RandomJoint(1, 43, 13, 33);

        return GetRandomPointOnInternalGridJoint();
    }

    static Vector2 RandomJoint(int left, int right, int bottom, int top) => MapGridToWorld(Globals.RandomInt(left, right), Globals.RandomInt(bottom, top));

    /// <summary>The nearest dead cells, nearest first; null when there is no dead land.</summary>
    public List<Cell>? GetDeadCellsClosestTo(Vector2 searchStart, int numToFind, DeadCellSearchID deadSearchType)
    {
        if (DeadCells.Count == 0) return null;

        var nearest = new List<Cell>(numToFind);
        foreach (var cell in DeadCells)
        {
            if (deadSearchType == DeadCellSearchID.NeedsHealing && !cell.DeathComponent!.NeedsMoreHealing) continue;

            float distance = Vector2.DistanceSquared(searchStart, cell.Center);
            int at = nearest.Count;
            while (at > 0 && distance < Vector2.DistanceSquared(searchStart, nearest[at - 1].Center)) at--;
            if (at == numToFind) continue;
            if (nearest.Count == numToFind) nearest.RemoveAt(numToFind - 1);
            nearest.Insert(at, cell);
        }
        return nearest;
    }

    /// <summary>The outline: the first cell from each place of the four edges inwards, each cell once.</summary>
    List<Cell> GetOutterCellRing()
    {
        var outline = new List<Cell>();
        for (int x = 0; x < m_widthInCells - 1; x++) Add(GetFirstCellInLine(x, m_heightInCells - 1, 0, -1));
        for (int y = m_heightInCells - 1; y > 0; y--) Add(GetFirstCellInLine(m_widthInCells - 1, y, -1, 0));
        for (int x = m_widthInCells - 1; x > 0; x--) Add(GetFirstCellInLine(x, 0, 0, 1));
        for (int y = 0; y < m_heightInCells - 1; y++) Add(GetFirstCellInLine(0, y, 1, 0));
        return outline;

        void Add(Cell? cell)
        {
            if (cell != null && !outline.Contains(cell)) outline.Add(cell);
        }
    }

    /// <summary>Over holes, a step at a time; one of the steps is 1 or -1 and the other 0. Null when there is none up to the edge.</summary>
    Cell? GetFirstCellInLine(int x, int y, int xDelta, int yDelta)
    {
        while (InBounds(x, y) && m_cells![x][y] == null) (x, y) = (x + xDelta, y + yDelta);
        return GetCell(x, y);
    }
}
