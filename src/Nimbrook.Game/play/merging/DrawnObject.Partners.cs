namespace Nimbrook;

// Those with whom it would merge where it lies, or is held, are claimed: nobody else has a say in them until they are released.
public partial class DrawnObject
{
    internal const int EnoughPartners = 2;

    public List<DrawnObject>? MatchPartners;            // never itself; null when they are too few
    public int ChainReactionDepth;                      // 0 when the player placed it

    MatchObjectDefinition? mergesAs;                    // with its partners: a joker is what they are
    bool awaitsLike;                                    // one that would merge with it is still on its way to the place beside it

    internal bool IsSoulEgg => Definition is { IsSoulEgg: true, MatchRecipe: null };

    /// <summary>It merges as what it is laid on: a wish egg as any egg, the craftsmen's gem as anything but its own.</summary>
    internal bool IsJoker => IsSoulEgg || Definition is { IsBoostCR: true };

    /// <summary>A joker is what it lies over.</summary>
    internal bool CanStandFor(DrawnObject other) => other.Definition is { } kind && Definition is { } own
        && (IsSoulEgg ? ReferenceEquals(kind, own) || kind.HasCategory(CategoryID.Eggs)
            : own.IsBoostCR && kind.MatchRecipe != null && kind.m_locKey_Chain != own.m_locKey_Chain && kind.IsSameSize(own));

    /// <summary>If enough others came to them. An egg may also be laid on the wish egg.</summary>
    internal bool MayMergeWith(DrawnObject other) => CanStandFor(other) || Definition!.MergesWith(other) || other.IsSoulEgg && other.CanStandFor(this);

    /// <summary>Neither a building site nor what was woken with gems merges.</summary>
    internal bool IsWhole => !WasUnlockedWithGems && !Unbuilt;

    /// <summary>On the cells that it is heading for.</summary>
    public void CheckForMatchPartners(bool needTip)
    {
        if ((m_targetMetaCell ?? m_metaCell) is not { } place) return;

        var group = MergeGroup.At(place, this);
        awaitsLike = group.IsOneComing;
        Claim(group);
        if (MatchPartners != null && needTip && !UI_TutorManager.Instance.IsTutoring()) SetMergeTip(MatchPartners.Count + 1);
        if (MatchPartners == null && MasterObjectMover.Dragged == this) LetCornersLean(place);
    }

    /// <summary>Off the grid, where it is now.</summary>
    public void CheckForMatchPartners_OffGrid(bool byPlayer = false) => Claim(MergeGroup.Around(this, byPlayer));

    /// <summary>Partners that stay keep their look. Too few are none.</summary>
    void Claim(MergeGroup group)
    {
        if (!group.EnoughMatchPartners)
        {
            ClearMatchPartners();
            SayWhyNot(group);
            return;
        }

        if (MatchPartners == null && RequiresCellPlacement) ObjectAnim.PlayPotentialMatch_OnOwner(this);
        var partners = MatchPartners ??= [];
        for (int i = partners.Count - 1; i >= 0; i--)
            if (Array.IndexOf(group.Others, partners[i]) < 0)
            {
                partners[i].ReleaseMatchReservation();
                partners.RemoveAt(i);
            }
        foreach (var one in group.Others)
            if (!partners.Contains(one) && one.TryClaimForMatch(this))
            {
                partners.Add(one);
                one.AddVisualsAsAMatchPartner(this);
            }
        mergesAs = group.Kind;
    }

    /// <summary>Merges it with others that are called to it from anywhere. When one of them can't come, nobody stays claimed.</summary>
    internal bool TryMergeWith(List<DrawnObject> others)
    {
        ClearMatchPartners();
        MatchPartners = others.FindAll(one => one.TryClaimForMatch(this));
        mergesAs = Definition;
        if (MatchPartners.Count == others.Count && TryActivateMatch()) return true;

        ClearMatchPartners();
        return false;
    }

    public void ClearMatchPartners()
    {
        if (MatchPartners is not { } partners) return;

        MatchPartners = null;
        ObjectAnim.StopPotentialMatch_OnOwner(this);
        foreach (var one in partners) one.ReleaseMatchReservation();
        DestroyMergeTipNumObj();
    }

    /// <summary>What has as good as landed counts as landed.</summary>
    internal virtual bool MayBeClaimedBy(DrawnObject? requester) =>
        !ReferenceEquals(this, requester) && IsWhole
        && (Idle || IsLanding || MatchState == MatchStateID.ReservedForMatch && requester is { MatchPartners: { } claimed } && claimed.Contains(this));

    bool IsLanding => MatchState == MatchStateID.SwoopingToCell && !Selected && m_metaCell is not null && m_metaCell == m_targetMetaCell && SwoopToCell_IsCloseEnoughToForceComplete();

    public bool TryClaimForMatch(DrawnObject requester)
    {
        if (!MayBeClaimedBy(requester)) return false;

        if (IsLanding) SetRootPosition(m_metaCell!.Center);
        ClearMatchPartners();
        SetMatchState(MatchStateID.ReservedForMatch);
        return true;
    }

    public void ReleaseMatchReservation()
    {
        if (MatchState != MatchStateID.ReservedForMatch) return;

        RemoveHighlight();
        ObjectAnim.StopPotentialMatch(this);
        SetMatchState(MatchStateID.Idle);
    }

    /// <summary>What the player sees at least three of, and can bring together.</summary>
    internal static IEnumerable<DrawnObject> SeenToMerge() => DrawnObjectLists.Where(static alike => alike.Key.Matchable && alike.Value.Count > EnoughPartners)
        .Select(static alike => alike.Value.FindAll(static one => one is { m_metaCell: not null, Dead: false, InFog: false, Definition.Draggable: true, IsInView: true }))
        .Where(static seen => seen.Count > EnoughPartners).SelectMany(static seen => seen);
}
