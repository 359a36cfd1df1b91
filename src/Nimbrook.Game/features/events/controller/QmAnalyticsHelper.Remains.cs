using Nimbrook;

namespace CorvaneGames.Nimbrook;

public static partial class QmAnalyticsHelper
{
    /// <summary>What the player does with a driftland.</summary>
    public static void TrackRemains(EventArea area, string action, int value) => TrackRemains(area, area.Current, action, value);

    public static void TrackRemains(EventArea area, EventLevelID land, string action, int value) =>
        TrackEvent("Remains", $"levelname,{area.LevelOf(land)},{action},{value},{premiumUser}{(InnerMetrics.NumPurchasesMade > 0 ? 1 : 0)}");
}
