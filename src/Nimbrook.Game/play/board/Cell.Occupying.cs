namespace Nimbrook;

// Who may lie here. Fog is the callers' business.
public sealed partial class Cell
{
    /// <summary>Healing points are worth this much more when land is healed by pulling a thing off it.</summary>
    public static float k_pointMultiplierForHealingDeadTileByPullingObjectFromIt = 1;

    public bool CanBeOccupiedBy(DrawnObject newOccupant) =>
        !Dead && KeyholeAccepts(newOccupant) && (m_occupant == null || ReferenceEquals(m_occupant, newOccupant));

    /// <summary>Whether it may lie over the occupant to merge with it.</summary>
    public bool CanBeOverlapOccupiedBy(DrawnObject newOccupant)
    {
        if (Dead || !KeyholeAccepts(newOccupant)) return false;
        if (m_occupant != null && !newOccupant.MayMergeWith(m_occupant)) return false;

        return m_overlapOccupant == null || ReferenceEquals(m_overlapOccupant, newOccupant);
    }

    public bool OccupantsCanBePushedOutAndOccupiedBy(DrawnObject pusher)
    {
        if (Dead || IsLockedKeyhole || IsSubKeyhole && !FitsKeyhole(pusher)) return false;

        return m_occupant == null || ReferenceEquals(m_occupant, pusher) || m_occupant.IsInADraggableState();
    }

    internal void SetOccupant(DrawnObject newOccupant)
    {
        m_occupant = newOccupant;
        m_board.UpdateLists(this);
        ShowPendingKey();
    }

    internal void SetOverlapOccupant(DrawnObject newOverlapOccupant) => m_overlapOccupant = newOverlapOccupant;

    /// <summary>Pulling a thing off dead land heals the land.</summary>
    internal void ClearOccupant()
    {
        var left = m_occupant;
        m_occupant = null;
        m_board.UpdateLists(this);
        HidePendingKey();
        if (!Dead) return;

        m_deathComponent!.InstantHeal(k_pointMultiplierForHealingDeadTileByPullingObjectFromIt);
        if (left != null) GoalManager.Instance.MatchOnDeadLand(left);
    }

    internal void ClearOverlapOccupant()
    {
        m_overlapOccupant = null;
        HidePendingKey();
    }
}
