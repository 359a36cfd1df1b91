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

    /// <summary>The name of what the mail with them says, and how long it can be read.</summary>
    string MailTerm { get; }
    int MailDays { get; }

    /// <summary>The step after the last that was reached. Null when there is none.</summary>
    MissedStep? Missed { get; }

    /// <summary>In which it is kept, besides small values. Null: where nothing can come back, so that it is over only when that is sure.</summary>
    string[]? Records => [];

    /// <summary>Forgets everything of the period and begins the one that runs now. It waits for nothing and shows nothing.</summary>
    void StartNext();
}

/// <summary>A step that was not reached in time.</summary>
/// <param name="Panel">That sells it.</param>
/// <param name="Level">How many were reached.</param>
/// <param name="Share">How near it was, from 0 to 1.</param>
/// <param name="Paid">What it gives besides to whoever has bought the second row.</param>
/// <param name="SpentOn">For the sums of the day.</param>
/// <param name="Reach">Goes there, for developers.</param>
public sealed record MissedStep(string Panel, int Level, float Share, GoodsData Free, GoodsData? Paid, GemSpendTo? SpentOn, Action Reach)
{
    /// <summary>Counts that it was shown, or bought for so much.</summary>
    public Action<string, int>? Tell { get; init; }

    /// <summary>The key of its name, where that changes.</summary>
    public string? Title { get; init; }

    const float ScorePerGem = 12;                       // of what costs gems on the way home from an islet
    const int LeastPrice = 3;

    /// <summary>Gems: what its free gift costs on the way home from an islet; what travels free costs what it is worth. Gems themselves are not sold.</summary>
    public int Price => MatchObjectDefinition.GetDefinition(Free.goodsName) is not { } kind || Free.goodsType != GoodsType.Item
        ? 0
        : Math.Max(LeastPrice, (kind.TakeHomeCost > 0 ? kind.TakeHomeCost : (int)MathF.Ceiling(kind.CreationScore / ScorePerGem)) * Free.goodsCount);
}

/// <summary>The only way out of a period.</summary>
public static class PassEnd
{
    static readonly TimeSpan patience = TimeSpan.FromDays(3);

    /// <summary>
    /// Sends what was left by mail and begins the next period, in one step that is stored whole or not at all. False when there is nothing to
    /// end, while the game may not save, and while the player may still have paid for this period: whoever shows the pass asks again.
    /// </summary>
    public static bool TrySettle(IPassPeriod period)
    {
        if (!period.IsOver || IsBeingPaid(period)) return false;

        var missed = period.Missed;
        if (!OfferClaim.Run(() =>
        {
            if (period.Records is { } records) Endings.Run(Settle, records);
            else Settle();
        })) return false;

        UIPanel_BPReclaimPanel.Offer(missed);
        return true;

        void Settle()
        {
            Letter.Send(period.Leftovers().ConvertAll(static gift => gift.ToGoods()), period.MailTerm, period.MailDays);
            period.StartNext();
        }
    }

    static bool IsBeingPaid(IPassPeriod period)
    {
        long oldest = TimeC.Cn.GetEpochTimestampFromNow() - (long)patience.TotalSeconds;
        return OrderBook.Mine.Exists(order => order.time > oldest && period.BillingIds.Contains(order.billId));
    }
}
