namespace Nimbrook;

// Who merges with it. Partners are claimed: nobody else has a say in them until they are released.
public partial class DrawnObject
{
    internal const int EnoughPartners = 2;
    const int EnoughWhereFivesAreWanted = 4;

    public List<DrawnObject>? MatchPartners;            // never itself; null when there are none
    public int ChainReactionDepth;                      // 0 when the player placed it
    MatchObjectDefinition? standsFor;                   // the kind as which a soul egg merges, while it has partners

    FloatingText? onlyMerge5Tip;

    internal bool IsSoulEgg => Definition is { IsSoulEgg: true, MatchRecipe: null };

    /// <summary>Claims all that would merge with it on the cells that it is heading for, and lets them show it. Too few are released at once.</summary>
    public void CheckForMatchPartners(bool needTip)
    {
        if (Definition?.MatchRecipe == null && !IsSoulEgg || WasUnlockedWithGems || Unbuilt || IDeck.Open is { } deck && deck.Unloaded != this) return;

        ClearMatchPartners();
        awaitsLike = false;
        CheckForMatchPartners_CellBased();
        if (EnoughMatchPartners(needTip)) AddVisualsToPotentialMatchPartners();
        else
        {
            ClearMatchPartners();
            if (MasterObjectMover.Dragged == this && m_targetMetaCell is { } place) LetCornersLean(place);
        }
    }

    public bool EnoughMatchPartners(bool needTip)
    {
        if (MatchPartners is not { Count: > 0 } partners) return false;
        if (partners[0].IsSoulEgg)
        {
            if (partners.Count >= EnoughPartners) ShowTip("UI/SoulEggMergeTips", InfoTextColorID.Yellow);
            return false;
        }
        if (needTip && !UI_TutorManager.Instance.IsTutoring()) SetMergeTip(partners.Count + 1);
        int needed = PartnersNeededBy(partners[0]);
        if (partners.Count < needed && partners.Count >= EnoughPartners && !onlyMerge5Tip) onlyMerge5Tip = ShowTip("UI/MergeTips/OnlyMerge5", InfoTextColorID.Red);
        return partners.Count >= needed;
    }

    static int PartnersNeededBy(DrawnObject one) =>
        MergeRules.Here.PrefersFive && (one.HasCategory(CategoryID.Dragons) || one.HasCategory(CategoryID.Eggs)) ? EnoughWhereFivesAreWanted : EnoughPartners;

    FloatingText? ShowTip(string key, InfoTextColorID color) => FloatingText.CreateInfoText(LanguageManager.GetText(key), color, this);

    public void ClearMatchPartners()
    {
        standsFor = null;
        if (MatchPartners is { } partners)
        {
            MatchPartners = null;
            ObjectAnim.StopPotentialMatch_OnOwner(this);
            foreach (var one in partners) one.ReleaseMatchReservation();
            DestroyMergeTipNumObj();
        }
    }

    /// <summary>Claims it for another object that merges. What has as good as landed counts as landed.</summary>
    public virtual bool TryClaimForMatch(DrawnObject requester)
    {
        if (ReferenceEquals(this, requester) || WasUnlockedWithGems || Unbuilt) return false;

        bool isLanding = MatchState == MatchStateID.SwoopingToCell && !Selected && m_metaCell is not null && m_metaCell == m_targetMetaCell && SwoopToCell_IsCloseEnoughToForceComplete();
        if (isLanding) SetRootPosition(m_metaCell!.Center);
        else if (MatchState is not (MatchStateID.Idle or MatchStateID.ReservedForMatchRecheck)) return false;

        ClearMatchPartners();
        SetMatchState(MatchStateID.ReservedForMatch);
        return true;
    }

    public void ReleaseMatchReservation()
    {
        if (MatchState is not (MatchStateID.ReservedForMatch or MatchStateID.ReservedForMatchRecheck)) return;

        RemoveHighlight();
        ObjectAnim.StopPotentialMatch(this);
        SetMatchState(MatchStateID.Idle);
    }

    /// <summary>Whether an object of another kind may merge with it.</summary>
    public bool IsValidInputCategoryMatch(DrawnObject other) =>
        other && Definition?.MatchRecipe is { HasInputCategory: true } recipe && other.HasCategory(recipe.m_inputCategory);

    /// <summary>What the player sees at least three of, and can bring together.</summary>
    internal static IEnumerable<DrawnObject> SeenToMerge() => DrawnObjectLists.Where(static alike => alike.Key.Matchable && alike.Value.Count > EnoughPartners)
        .Select(static alike => alike.Value.FindAll(static one => one is { m_metaCell: not null, Dead: false, InFog: false, Definition.Draggable: true, IsInView: true }))
        .Where(static seen => seen.Count > EnoughPartners).SelectMany(static seen => seen);

    /// <summary>If enough others came to them.</summary>
    internal bool MayMergeWith(DrawnObject other) => CanStandFor(other) || MayTakeKindOf(other) || IsPartner(other);

    /// <summary>A soul egg is whatever egg it lies over.</summary>
    internal bool CanStandFor(DrawnObject egg) => IsSoulEgg && (ReferenceEquals(egg.Definition, Definition) || egg.HasCategory(CategoryID.Eggs));
}
