namespace Nimbrook;

// The cells that it takes. Only here do cells and object learn of each other.
public partial class DrawnObject
{
    /// <summary>The last cells that it moved into: where it falls back to while it lies over others.</summary>
    public MetaCell? HomeMetaCell;

    public bool OnAnyCell => m_metaCell is not null;

    /// <summary>Takes all the cells or none. Without them it keeps the place it has; when it has none, it goes to a free one or into a loot orb.</summary>
    public bool OccupyMetaCell(MetaCell newMetaCell, bool useOverlappingSlot = false)
    {
        if (!RequiresCellPlacement)
        {
            GuiManager.ErrorMessage($"Trying to make object {this} occupy a cell when it isn't a cell-placeable item.");
            return false;
        }
        if (_matchState == MatchStateID.Death) return false;       // it has left the board under the finger
        if (newMetaCell.IsFullyOccupiedBy(this, requireSizeParity: true))
        {
            m_targetMetaCell = newMetaCell;
            return true;
        }
        if (!newMetaCell.VerifySizesMatch(this) || !newMetaCell.HasRoomFor(this, useOverlappingSlot))
        {
            Log.Error($"{this} cannot lie on {newMetaCell}: it is taken.");
            if (m_metaCell is null) Globals.SwoopDropToFreeMetaCell_OrShoveIntoOrb(this, wasObjectCreatedThisFrame: true, allowStickyCells: true).Forget();
            return false;
        }

        var home = useOverlappingSlot ? HomeMetaCell : newMetaCell;
        VacateMetaCell();
        m_metaCell = m_targetMetaCell = newMetaCell;
        HomeMetaCell = home;
        newMetaCell.Take(this, useOverlappingSlot);
        HiddenLand.Note(this);
        if (!useOverlappingSlot) TryAddDeathComponents();
        return true;
    }

    public bool OverlapOccupyMetaCell(MetaCell newMetaCell) => OccupyMetaCell(newMetaCell, useOverlappingSlot: true);

    public void VacateMetaCell()
    {
        if (m_metaCell is not { } left) return;

        m_metaCell = HomeMetaCell = null;
        if (m_targetMetaCell == left) m_targetMetaCell = null;
        left.Vacate(this);
    }

    static bool IsOnlyOver(DrawnObject one) => one.m_metaCell is { } cells && cells.IsOverlapObject(one);

    /// <summary>Its home or, when another thing has come there meanwhile, a free place near it.</summary>
    MetaCell PlaceToFallBackTo
    {
        get
        {
            var home = HomeMetaCell ?? m_metaCell!;
            return home.CanBeOccupiedBy(this) ? home : Board.Instance.GetEmptyMetaCellNear(home.Center, home.m_widthInCells, home.m_heightInCells) ?? home;
        }
    }

    /// <summary>Back to its own cells while they are free.</summary>
    void LeaveOverlap()
    {
        if (IsOnlyOver(this) && HomeMetaCell is { } home && home.CanBeOccupiedBy(this)) OccupyMetaCell(home);
    }
}
