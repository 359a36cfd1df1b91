namespace Nimbrook;

// The rules of the cells, asked for a whole rectangle.
public sealed partial class MetaCell
{
    public bool Occupied => Array.Exists(Cells, static cell => cell.Occupied);
    public bool Dead => Array.Exists(Cells, static cell => cell.Dead);

    public bool CanBeOccupiedBy(DrawnObject o)
    {
        if (!VerifySizesMatch(o)) return false;

        foreach (var cell in Cells)
            if (!cell.CanBeOccupiedBy(o)) return false;
        return true;
    }

    public bool CanBeOverlapOccupiedBy(DrawnObject o)
    {
        if (!VerifySizesMatch(o)) return false;

        foreach (var cell in Cells)
            if (!cell.CanBeOverlapOccupiedBy(o)) return false;
        return true;
    }

    public bool OccupantsCanBePushedOutAndOccupiedBy(DrawnObject pusher)
    {
        if (!VerifySizesMatch(pusher)) return false;

        foreach (var cell in Cells)
            if (!cell.OccupantsCanBePushedOutAndOccupiedBy(pusher)) return false;
        return !Game.InDemonIsland || GetOccupants() is not { } occupants || occupants.TrueForAll(occupant => ReferenceEquals(occupant, pusher) || CanMakeWay(occupant));
    }

    /// <summary>On the island nothing is pushed without a place to go, unless it can take the pusher's.</summary>
    bool CanMakeWay(DrawnObject occupant)
    {
        var (width, height) = (occupant.Definition!.WidthInTiles, occupant.Definition.HeightInTiles);
        if (Anchor.m_board.GetEmptyMetaCellNear(this, new(width, height) { MayCoverInner = true }) != null) return true;
        if (m_widthInCells < width || m_heightInCells < height) return false;

        return m_widthInCells != width || m_heightInCells != height || Area == 1;
    }

    public bool VerifySizesMatch(DrawnObject o, bool showErrorOnMismatch = true)
    {
        var def = o.Definition!;
        if (def.WidthInTiles == m_widthInCells && def.HeightInTiles == m_heightInCells) return true;

        if (showErrorOnMismatch) GuiManager.ErrorMessage($"Size mismatch in MetaCell. Object size: [{def.WidthInTiles}, {def.HeightInTiles}] and MetaCell Size: [{m_widthInCells}, {m_heightInCells}]");
        return false;
    }

    public bool IsFullyOccupiedBy(DrawnObject o, bool requireSizeParity) =>
        (!requireSizeParity || VerifySizesMatch(o)) && Array.TrueForAll(Cells, cell => ReferenceEquals(cell.m_occupant, o));

    public bool IsOverlapObject(DrawnObject o) => ReferenceEquals(Anchor.m_overlapOccupant, o);

    /// <summary>Each object that lies here once, in the order of the cells; null when there is none.</summary>
    public List<DrawnObject>? GetOccupants()
    {
        List<DrawnObject>? occupants = null;
        foreach (var cell in Cells)
            if (cell.m_occupant is { } occupant && (occupants == null || !occupants.Contains(occupant))) (occupants ??= []).Add(occupant);
        return occupants;
    }

    /// <summary>Whether the slot of every cell is free or already its own.</summary>
    internal bool HasRoomFor(DrawnObject o, bool overlapping)
    {
        foreach (var cell in Cells)
            if ((overlapping ? cell.m_overlapOccupant : cell.m_occupant) is { } other && !ReferenceEquals(other, o)) return false;
        return true;
    }

    /// <summary>Only for DrawnObject.OccupyMetaCell, which has asked whether there is room.</summary>
    internal void Take(DrawnObject o, bool overlapping)
    {
        foreach (var cell in Cells)
            if (overlapping) cell.SetOverlapOccupant(o);
            else cell.SetOccupant(o);
    }

    /// <summary>Only for DrawnObject.VacateMetaCell.</summary>
    internal void Vacate(DrawnObject o)
    {
        foreach (var cell in Cells)
            if (ReferenceEquals(cell.m_occupant, o)) cell.ClearOccupant();
            else if (ReferenceEquals(cell.m_overlapOccupant, o)) cell.ClearOverlapOccupant();
            else GuiManager.ErrorMessage($"{o} is trying to vacate {cell}, but it's not there.");
    }

    /// <summary>Of its dead cells, spread over all; at least 1 when any is dead.</summary>
    public int GetAverageDeathLevel()
    {
        int sum = 0;
        foreach (var cell in Cells)
            if (cell.Dead) sum += cell.DeathComponent!.DeadLevel;
        return sum == 0 ? 0 : Math.Max(1, sum / Area);
    }

    public void HighlightRed_AnyObstructingCells(DrawnObject o)
    {
        foreach (var cell in Cells)
            if (!cell.CanBeOccupiedBy(o)) cell.HighlightRed();
    }

    public void UnhighlightAnyRedCells()
    {
        foreach (var cell in Cells) cell.Unhighlight();
    }

    public void SetMetaCellSubKeyHole(MatchObjectDefinition key)
    {
        foreach (var cell in Cells)
            if (!cell.IsKeyhole) (cell.IsSubKeyhole, cell.KeyObjectDefinition) = (true, key);
    }

    public void UnlockMetaCellSubKeyHole()
    {
        foreach (var cell in Cells)
            if (!cell.IsKeyhole) cell.IsSubKeyhole = false;
    }
}
