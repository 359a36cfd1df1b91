namespace Nimbrook;

public partial class DrawnObject
{
    public static event Action<DrawnObject>? OnMergeStart;

    /// <summary>Merges it with the partners that it has claimed.</summary>
    public bool TryActivateMatch() => NotBuilt.Yet("merging", false);
    public bool TryFindAndTriggerAnyMerges() => NotBuilt.Yet("merging", false);
}
