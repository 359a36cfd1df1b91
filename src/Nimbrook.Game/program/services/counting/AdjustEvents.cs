namespace CorvaneGames.Nimbrook;

/// <summary>Milestones of the player, noted once each with his counts.</summary>
public static class AdjustEvents
{
    const float DaysOfChests = 3;

    static double DaysSinceFirstSession => (TimeStamp.Current.GetTime() - (double)InnerMetrics.FirstSession.GetTime()) / TimeSpan.SecondsPerDay;

    /// <summary>Only on the very day.</summary>
    public static void OnLaunch()
    {
        var counts = InnerMetrics.Counts;
        counts.eventSentDay7 |= DaysSinceFirstSession is >= 7 and < 8;
        counts.eventSentDay30 |= DaysSinceFirstSession is >= 30 and < 31;
    }

    public static void OnPurchase() => InnerMetrics.Counts.eventSentFirstPurchase |= InnerMetrics.NumPurchasesMade == 1;

    /// <summary>Later ones count, but are no milestone any more.</summary>
    public static void OnChestOpenedWithGem()
    {
        var counts = InnerMetrics.Counts;
        counts.chestOpenWithGem++;
        if (DaysSinceFirstSession > DaysOfChests) return;

        counts.eventSent5PlusChestsOpenedWithGem |= counts.chestOpenWithGem >= 5;
        counts.eventSent7PlusChestsOpenedWithGem |= counts.chestOpenWithGem >= 7;
    }
}
