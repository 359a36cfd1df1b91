namespace Nimbrook;

/// <summary>Videos that pay a reward.</summary>
public static class AdManager
{
    /// <summary>False hides their buttons.</summary>
    public static bool CanShowAD() => NotBuilt.Yet("videos", false);
}
