using Nimbrook;

namespace CorvaneGames.Nimbrook;

public static partial class QmAnalyticsHelper
{
    static readonly string[] doors = ["副本一级入口界面", "副本二级入口界面_", "副本三级入口界面_"];

    /// <summary>How far somebody comes on the way to a driftland.</summary>
    /// <param name="door">1: the list; 2: a land's entry in it; 3: its own panel.</param>
    public static void TrackDoor(int door, ActionType action, EventArea? area = null) => TrackBillStatistics("Event", action, doors[door - 1] + area?.Current);

    /// <summary>What is for sale over there.</summary>
    public static void TrackPacks(EventArea area)
    {
        foreach (var pack in EventPacks.Of(area, "").Where(static pack => pack.BillingId > 0 && !pack.Mark.StartsWith(EventPacks.Choice, StringComparison.Ordinal)))
            TrackBillStatistics(area.IsFestival ? "FestivalEventPack" : "EventPack", ActionType.Show, Billing.GetBillingTitle($"{pack.BillingId}"), $"{pack.BillingId}");
    }

    /// <summary>What the player does with a driftland.</summary>
    public static void TrackRemains(EventArea area, string action, int value) => TrackRemains(area, area.Current, action, value);

    public static void TrackRemains(EventArea area, EventLevelID land, string action, int value) =>
        TrackEvent("Remains", $"levelname,{area.LevelOf(land)},{action},{value},{premiumUser}{(InnerMetrics.NumPurchasesMade > 0 ? 1 : 0)}");
}
