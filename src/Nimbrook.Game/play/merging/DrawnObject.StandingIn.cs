namespace Nimbrook;

// A gem of the craftsmen is whatever it is laid on: two of a kind are enough with it.
public partial class DrawnObject
{
    /// <summary>It merges as something else.</summary>
    internal bool IsJoker => IsSoulEgg || OriginalDefinition is { IsBoostCR: true };

    void TakeKindAt(MetaCell place)
    {
        if (OriginalDefinition is not { IsBoostCR: true } gem || MatchState == MatchStateID.Matching) return;

        Definition = place.Anchor.Occupant is { } below && MayTakeKindOf(below) ? below.OriginalDefinition : gem;
    }

    bool MayTakeKindOf(DrawnObject other) => OriginalDefinition is { IsBoostCR: true } gem && other.OriginalDefinition is { MatchRecipe: not null } kind && kind.m_locKey_Chain != gem.m_locKey_Chain;

    /// <summary>As whatever it would be there. Claims those that it would merge with.</summary>
    internal bool WouldMergeOn(MetaCell place)
    {
        TakeKindAt(place);
        if (CheckForEnoughMatchPartnersWithRespectToCell(place)) return true;

        if (m_targetMetaCell is { } target) TakeKindAt(target);
        return false;
    }

    /// <summary>Nothing has come of it.</summary>
    void BeItselfAgain()
    {
        if (OriginalDefinition is { IsBoostCR: true } gem) Definition = gem;
    }
}
