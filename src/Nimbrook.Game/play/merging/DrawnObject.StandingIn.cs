namespace Nimbrook;

// A gem of the craftsmen is whatever it is laid on: two of a kind are enough with it.
public partial class DrawnObject
{
    void TakeKindAt(MetaCell place)
    {
        if (OriginalDefinition is not { IsBoostCR: true } gem || MatchState == MatchStateID.Matching) return;

        Definition = place.Anchor.Occupant is { OriginalDefinition: { MatchRecipe: not null } kind } && kind.m_locKey_Chain != gem.m_locKey_Chain ? kind : gem;
    }

    /// <summary>Nothing has come of it.</summary>
    void BeItselfAgain()
    {
        if (OriginalDefinition is { IsBoostCR: true } gem) Definition = gem;
    }
}
