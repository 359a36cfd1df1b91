namespace Nimbrook;

/// <summary>How every job of the island begins: a craftsman, the price and the end in one step, or nothing of it.</summary>
public static class IslandJob
{
    /// <param name="begin">Sets the end; nothing can fail any more.</param>
    public static bool TryStart(DrawnObject at, PrefabItem? price, int seconds, Action begin) => NotBuilt.Yet("jobs of craftsmen", false);
}
