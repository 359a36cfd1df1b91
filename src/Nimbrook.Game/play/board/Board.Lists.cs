using System.Runtime.InteropServices;

namespace Nimbrook;

/// <summary>The lists of the board that a cell stands in.</summary>
[Flags]
public enum CellLists { None, Living = 1, Empty = 2, EmptyLiving = 4, Dead = 8, OutterRingDead = 16 }

// Lists follow from the cells. Whoever changes whether a cell is taken, dead, fogged or a locked keyhole calls UpdateLists.
public sealed partial class Board
{
    // Read them, but never change them.
    public readonly List<Cell> AllCells = [], LivingCells = [], EmptyCells = [], EmptyLivingCells = [], DeadCells = [];
    public readonly List<Cell> OutterRingCells = [], OutterRingDeadCells = [];

    public bool HasDeadCells => DeadCells.Count > 0;

    /// <summary>Puts the cell at the end of the lists where it belongs now and takes it out of the others.</summary>
    public void UpdateLists(Cell cell)
    {
        bool dead = cell.Dead, fogged = cell.Fogged, empty = !cell.Occupied && !cell.IsLockedKeyhole;
        File(cell, LivingCells, CellLists.Living, !dead);
        File(cell, EmptyCells, CellLists.Empty, empty);
        File(cell, EmptyLivingCells, CellLists.EmptyLiving, empty && !dead && !fogged);
        File(cell, DeadCells, CellLists.Dead, dead && !fogged);
        File(cell, OutterRingDeadCells, CellLists.OutterRingDead, dead && !fogged && cell.IsOutterRingCell);
    }

    /// <summary>Finds the cells of the outline, once the board is complete.</summary>
    public void InitOutterRing()
    {
        OutterRingCells.Clear();
        OutterRingCells.AddRange(GetOutterCellRing());
        foreach (var cell in OutterRingCells) cell.IsOutterRingCell = true;
        foreach (var cell in OutterRingCells) UpdateLists(cell);
    }

    void LeaveLists(Cell cell)
    {
        File(cell, LivingCells, CellLists.Living, false);
        File(cell, EmptyCells, CellLists.Empty, false);
        File(cell, EmptyLivingCells, CellLists.EmptyLiving, false);
        File(cell, DeadCells, CellLists.Dead, false);
        File(cell, OutterRingDeadCells, CellLists.OutterRingDead, false);
        OutterRingCells.Remove(cell);
        cell.IsOutterRingCell = false;
    }

    void ClearLists()
    {
        AllCells.Clear();
        LivingCells.Clear();
        EmptyCells.Clear();
        EmptyLivingCells.Clear();
        DeadCells.Clear();
        OutterRingCells.Clear();
        OutterRingDeadCells.Clear();
    }

    static void File(Cell cell, List<Cell> list, CellLists mark, bool belongs)
    {
        if (belongs == ((cell.InLists & mark) != 0)) return;

        cell.InLists ^= mark;
        if (belongs) list.Add(cell);
        else list.RemoveAt(IndexIn(list, cell));
    }

    static int IndexIn(List<Cell> list, Cell cell)
    {
        var cells = CollectionsMarshal.AsSpan(list);
        int at = 0;
        while (!ReferenceEquals(cells[at], cell)) at++;
        return at;
    }
}
