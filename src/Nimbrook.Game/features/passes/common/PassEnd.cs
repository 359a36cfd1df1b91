namespace Nimbrook;

/// <summary>What a pass tells of its running period, so that it can be ended.</summary>
public interface IPassPeriod
{
    /// <summary>Its time is over, and the next has not begun.</summary>
    bool IsOver { get; }

    /// <summary>Of the paid row.</summary>
    int[] BillingIds { get; }

    /// <summary>What was reached and never taken, of both rows where the second is paid for.</summary>
    List<RewardItemSystem.RewardID> Leftovers();

    /// <summary>What the mail with them says, and how long it can be read.</summary>
    string MailTerm { get; }
    int MailDays { get; }

    /// <summary>Forgets everything of the period and begins the one that runs now. It waits for nothing and shows nothing.</summary>
    void StartNext();
}

/// <summary>The only way out of a period.</summary>
public static class PassEnd
{
    static readonly TimeSpan patience = TimeSpan.FromDays(3);

    /// <summary>
    /// Sends what was left by mail and begins the next period, in one step that is stored whole or not at all. False when there is nothing to
    /// end, while the game may not save, and while somebody may still have paid for this period: whoever shows the pass asks again.
    /// </summary>
    public static bool TrySettle(IPassPeriod period)
    {
        if (!period.IsOver || IsBeingPaid(period)) return false;

        return OfferClaim.Run(() =>
        {
            Letter.Send(period.Leftovers().ConvertAll(static gift => gift.ToGoods()), period.MailTerm, period.MailDays);
            period.StartNext();
        });
    }

    static bool IsBeingPaid(IPassPeriod period)
    {
        long oldest = TimeC.Cn.GetEpochTimestampFromNow() - (long)patience.TotalSeconds;
        return OrderBook.Mine.Exists(order => order.time > oldest && period.BillingIds.Contains(order.billId));
    }
}
