namespace Nimbrook;

public partial class DrawnObject
{
    // While a soul egg is dropped on other eggs: the kind that it stands in for.
    public static MatchObjectDefinition? soulMasterMatchFirstDef;
    public static bool soulOverlapOccupy, soulMatching;

    public List<DrawnObject>? MatchPartners;            // claimed for it, never itself
    public int ChainReactionDepth;                      // 0 when the player placed it

    public void CheckForMatchPartners(bool needTip) => NotBuilt.Yet("merging");
    public bool EnoughMatchPartners(bool needTip) => NotBuilt.Yet("merging", false);
    public void ClearMatchPartners(bool clearSoulMatch = false) => NotBuilt.Yet("merging");
    public virtual bool TryClaimForMatch(DrawnObject requester) => NotBuilt.Yet("merging", false);
    public void ReleaseMatchReservation() => NotBuilt.Yet("merging");

    /// <summary>Whether an object of another kind may merge with it.</summary>
    public bool IsValidInputCategoryMatch(DrawnObject other) => NotBuilt.Yet("merging", false);
    public void ResetSoulMasterMatchFirstDef() => NotBuilt.Yet("merging");
}
