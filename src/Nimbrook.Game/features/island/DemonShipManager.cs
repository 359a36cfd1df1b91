namespace Nimbrook;

/// <summary>The ship between the camp and the island.</summary>
public static class DemonShipManager
{
    /// <summary>It is on the screen: the camp stands still.</summary>
    public static bool DemonShipShowing;
}
