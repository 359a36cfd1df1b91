namespace Nimbrook;

public partial class DrawnObject
{
    /// <summary>The same for things that lie off the grid.</summary>
    public void CheckForMatchPartners_OffGrid() => NotBuilt.Yet("merging");

    /// <summary>One frame of a merge in which it takes part.</summary>
    void Update_Matching() => NotBuilt.Yet("merging");

    /// <summary>In its first idle frame. What a merge gave may merge on by itself.</summary>
    void TryChainReactionMatch() => NotBuilt.Yet("merging");
}
