namespace Nimbrook;

// Others make way for what is dropped on them.
public partial class DrawnObject
{
    List<DrawnObject>? m_pushList;                      // shown aside while it is held over them
    (MetaCell From, MetaCell? To) makesWay;             // as it was shown when another one was last held over it
    DrawnObject[] mergesAside = [];                     // with whom it would merge there

    /// <summary>On the Far Shore that is all that is larger than one cell, such as the site of a castle.</summary>
    static bool IsTooGreatToPush(DrawnObject occupant) =>
        occupant.Definition is { AreaInTiles: > 1 } kind && (Game.InDemonIsland || kind.HasCategory(CategoryID.MonsterHouse) || kind.HasCategory(CategoryID.CoinStorage));

    void UpdatePushListForNewTargetMetaCell()
    {
        var occupants = m_targetMetaCell?.GetOccupants();
        if (occupants == null)
        {
            ClearCurrentPushList();
            return;
        }

        m_pushList ??= [];
        for (int i = m_pushList.Count - 1; i >= 0; i--)
            if (!occupants.Contains(m_pushList[i])) RemoveFromPushList(i);
        foreach (var one in occupants)
            if (!ReferenceEquals(one, this) && !m_pushList.Contains(one) && !IsTooGreatToPush(one))
            {
                m_pushList.Add(one);
                ObjectAnim.PlayPushed(one, m_targetMetaCell);
                one.ShowWayFrom(m_targetMetaCell!, this);
            }
    }

    void ClearCurrentPushList()
    {
        for (int i = (m_pushList?.Count ?? 0) - 1; i >= 0; i--) RemoveFromPushList(i);
    }

    void RemoveFromPushList(int atIndex)
    {
        var one = m_pushList![atIndex];
        m_pushList.RemoveAt(atIndex);
        if (!one) return;

        ObjectAnim.StopPushed(one);
        one.DestroyMergeTipNumObj();
        foreach (var partner in one.mergesAside)
            if (partner)
            {
                partner.RemoveHighlight();
                ObjectAnim.StopPotentialMatch(partner);
            }
        one.mergesAside = [];
    }

    /// <summary>It merges where it comes to lie, if it can. So it goes where it does not or, when there is no such place beside, says how many.</summary>
    void ShowWayFrom(MetaCell pushed, DrawnObject pusher)
    {
        makesWay = (pushed, FreePlaceBeside(pushed, pusher));
        if (makesWay.To is not { } place || MergeGroup.At(place, this, pusher) is not { EnoughMatchPartners: true, Others: var partners }) return;

        mergesAside = Array.FindAll(partners, one => one != pusher);
        SetMergeTip(partners.Length + 1);
        foreach (var partner in mergesAside)
        {
            partner.HighlightGreen(forMatch: true);
            ObjectAnim.PlayPotentialMatch(this, partner, place);
        }
    }

    MetaCell? FreePlaceBeside(MetaCell pushed, DrawnObject? pusher = null) =>
        Board.Instance.GetEmptyMetaCellNear(pushed, new(Definition!)
        {
            MayCoverInner = pusher == null, Leaving = pusher,
            Rather = place => MergeGroup.At(place, this, pusher) is { EnoughMatchPartners: false, IsOneComing: false },
        });

    /// <summary>All at once: the others leave, it takes the cells, and they get theirs.</summary>
    bool TryOccupyTargetMetaCellByPushingOccupants()
    {
        if (m_targetMetaCell is not { } target || !target.OccupantsCanBePushedOutAndOccupiedBy(this)) return false;

        var pushed = target.GetOccupants();
        pushed?.Remove(this);
        if (pushed != null)
            foreach (var one in pushed) one.VacateMetaCell();
        UpdateDragOrClickTargetCell(target, forceOccupyNewTargetImmediately: true);
        if (pushed != null)
            foreach (var one in pushed) one.ForcePushHomelessObjectToNewLocationOrOrb(target);
        return true;
    }

    public void ForcePushHomelessObjectToNewLocationOrOrb(MetaCell nearCell)
    {
        VacateMetaCell();
        if (makesWay is { To: { } shown } && makesWay.From == nearCell && shown.CanBeOccupiedBy(this)) UpdateDragOrClickTargetCell(shown, forceOccupyNewTargetImmediately: true);
        else MoveToFreePlaceOrOrb(nearCell);
    }

    /// <summary>It glides to the place, which is its own at once. A full board puts it into a loot orb in the same step, so it is never in two places or in none.</summary>
    void MoveToFreePlaceOrOrb(MetaCell near)
    {
        if (FreePlaceBeside(near) is { } free)
            UpdateDragOrClickTargetCell(free, forceOccupyNewTargetImmediately: true);
        else
            Globals.SwoopDropToFreeMetaCell_OrShoveIntoOrb(this, wasObjectCreatedThisFrame: false).Forget();
    }
}
