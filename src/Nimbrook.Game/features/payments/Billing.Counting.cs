/*
 * Keeps the player's spending figures and passes purchases on to the analytics and cloud services.
 * Count updates the local metrics and the stored history, Report tells the others, and both read
 * the price through TryReadPrice. A price that cannot be read stops only what needs an amount.
 */
using System.Globalization;

namespace Nimbrook;

// What is remembered of each purchase, in yuan.
public sealed partial class Billing
{
    public const string TotalHistoryPayKey = "TotalHistoryPayKey";
    const int FenPerYuan = 100;

    /// <summary>Prices by the second in which they were paid.</summary>
    public static Dictionary<long, float> GetTotalHistoryPay() => LocalSaveManager.GetString(TotalHistoryPayKey, "") is { Length: > 0 } text ? QmJson.Deserialize<Dictionary<long, float>>(text) ?? [] : [];
    /// <summary>
    /// Replaces the whole stored history, so a caller has to read it, add to it and write it back,
    /// as Count does.
    /// </summary>
    public static void SetTotalHistoryPay(Dictionary<long, float> dict) => LocalSaveManager.SetString(TotalHistoryPayKey, QmJson.Serialize(dict));

    /// <summary>A purchase counts also when nobody can read its price.</summary>
    static void Count(Purchase purchase)
    {
        // Must be asked before MostRecentSpend is overwritten below, or each purchase would seem
        // to be in the month of the last. With no earlier purchase it is true.
        bool isSameMonth = InnerMetrics.MostRecentSpend is not { } last || IsThisMonth(last);
        InnerMetrics.NumPurchasesMade++;
        AdjustEvents.OnPurchase();
        InnerMetrics.MostRecentSpend = TimeStamp.Current;
        if (!TryReadPrice(purchase, out float price)) return;

        InnerMetrics.TotalPurchasePrice += price;
        // After 68 in the same month, 30 gives 98; as the first of a new month it gives 30.
        InnerMetrics.PurchaseInCurrentMonth = price + (isSameMonth ? InnerMetrics.PurchaseInCurrentMonth : 0);
        InnerMetrics.HighestPurchaseAmount = Math.Max(InnerMetrics.HighestPurchaseAmount, price);
        LocalDB.UpdateTotalPayUsdInOneDay(price, TimeC.Cn.Now);
        LocalDB.Update10DayPayDataToday(price);
        var history = GetTotalHistoryPay();
        history[TimeC.Cn.GetEpochTimestampFromNow()] = price;
        SetTotalHistoryPay(history);
    }

    /// <summary>
    /// The invariant culture reads "6.5" alike on devices that write a decimal comma.
    /// </summary>
    static bool TryReadPrice(Purchase purchase, out float price) => float.TryParse(purchase.Price, CultureInfo.InvariantCulture, out price);

    /// <summary>Others count it too.</summary>
    static void Report(Purchase purchase)
    {
        if (purchase.IsFirst) QmAnalyticsHelper.TrackBrevinEventPlayerFirstPurchase();
        // The first purchase is reported above even if it is not counted; all below is only for
        // counted ones.
        if (!purchase.IsCounted) return;

        // Sent in fen: 6.5 yuan become 650. Without a readable price this is left out, but the
        // billing id is still tracked.
        if (TryReadPrice(purchase, out float price)) CloudFuncC.RecordPayFee((int)(price * FenPerYuan));
        QmAnalyticsHelper.TrackBrevinEventAfterPurchase(purchase.BillingId.ToString(CultureInfo.InvariantCulture));
    }
}
