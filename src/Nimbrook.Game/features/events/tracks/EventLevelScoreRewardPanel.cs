namespace Nimbrook;

/// <summary>The way to the next gift, on a driftland.</summary>
public sealed class EventLevelScoreRewardPanel : Component
{
    /// <summary>Points have come, or a gift was taken.</summary>
    public static void Refresh() { }
}
