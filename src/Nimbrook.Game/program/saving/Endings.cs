namespace Nimbrook;

/// <summary>
/// The rule for everything that ends or begins anew with the calendar. It does so at once, but can come back until a week of starts agrees, and so
/// can what has begun with it: each start finds things as the last day has left them that belongs to its clock. No wrong clock, ahead or behind,
/// takes anything for longer than it is wrong.
/// </summary>
public static partial class Endings
{
    static DateTime runSince;                           // default: not started
    static Ending? open;                                // while something ends
    static bool owesAny;
    static DateTime latest;                             // of the days on which most was played, whatever the clock says
    static List<DateTime> came = [];                    // the days since the last sure one

    /// <summary>For who moves the clock to see what happens: everything is sure at once.</summary>
    public static bool TrustsClock { get; set; }

    static bool HasDoubts => runSince != default && !TrustsClock;

    /// <summary>
    /// Ends something or begins it anew, in one transaction. What can come back are the small values that this changes, and the records that are
    /// named; whatever else there is waits until it is <see cref="Sure"/>.
    /// </summary>
    public static void Run(Action end, params IEnumerable<string> records)
    {
        if (!HasDoubts || open != null) { App.Settings.Transaction(end); return; }

        var book = Read();
        open = new();
        try
        {
            App.Settings.Transaction(() =>
            {
                foreach (string record in records) open.Keep(record);
                LocalSaveManager.Watch(open.Keep, end);
                Today(book).Note(open);
                Write(book);
            });
        }
        finally { open = null; }
    }

    /// <summary>True when the letter tells of something that ends just now: it is sent when another day agrees.</summary>
    internal static bool Holds(Letter letter, IReadOnlyList<GoodsData> goods)
    {
        open?.Letters.Add(new(letter.Title, letter.Text, letter.Until, letter.Picture, goods));
        return open != null;
    }

    /// <summary>Up to here no clock can have been wrong. What can't come back ends then.</summary>
    public static DateTime Sure { get => HasDoubts ? field : TimeC.Cn.Now; private set; }

    /// <summary>Since that day, as far as it is known: those on which the player did not come.</summary>
    public static int MissedDays(DateTime since) => Math.Max(0, TimeC.Helper.DaysAgo(since) - came.Count(day => day > since.Date));

    /// <summary>A start on an earlier day has seen, too, that this was over.</summary>
    public static bool WasSeen(DateTime end) => end <= SeenBefore;

    /// <summary>When the player came last, on an earlier day than today.</summary>
    static DateTime SeenBefore { get => HasDoubts ? field : TimeC.Cn.Now; set; }

    /// <summary>When something begins that is bought for some days and can't be taken back. With a clock that is behind it would be over as soon as that is right.</summary>
    public static DateTime BeginOfPurchase => HasDoubts && latest > TimeC.Cn.Now ? latest : TimeC.Cn.Now;

    /// <summary>It began while the clock was ahead.</summary>
    public static bool BeganAhead(DateTime begin) => HasDoubts && begin.Date > BeginOfPurchase.Date;

    /// <summary>Something that lasts was paid for, and will be stored below these keys. If it goes because the clock was wrong, it is owed.</summary>
    public static void NoteBought(int billingId, params ReadOnlySpan<string> keys)
    {
        if (!HasDoubts) return;

        var bought = new Ending { Bought = [billingId] };
        foreach (string key in keys) bought.Keep(key);
        var book = Read();
        Today(book).Note(bought);
        Write(book);
    }

    /// <summary>What was paid for and went because the clock was wrong begins anew as soon as it can: a row in this period, or in the next one.</summary>
    internal static void GiveOwed()
    {
        if (owesAny) Features.Run(static feature => () => Array.ForEach(feature.Lasting, Give));
    }

    static void Give(LastingPurchase purchase)
    {
        if (purchase.CanBegin() && Owes(purchase.BillingIds)) OfferClaim.Run(() =>
        {
            Owes(purchase.BillingIds, handOut: true);
            purchase.Begin();
        });
    }

    /// <summary>One of them is owed. Whoever hands it out says so in the same transaction.</summary>
    public static bool Owes(int[] billingIds, bool handOut = false)
    {
        if (!owesAny) return false;

        var book = Read();
        owesAny = book.Owed.Count > 0;
        int owed = book.Owed.FindIndex(billingIds.Contains);
        if (owed >= 0 && handOut)
        {
            book.Owed.RemoveAt(owed);
            Write(book);
        }
        return owed >= 0;
    }
}
