using System.Globalization;

namespace Nimbrook;

// What is remembered of each purchase, in yuan.
public sealed partial class Billing
{
    public const string TotalHistoryPayKey = "TotalHistoryPayKey";
    const int FenPerYuan = 100;

    /// <summary>Prices by the second in which they were paid.</summary>
    public static Dictionary<long, float> GetTotalHistoryPay() => LocalSaveManager.GetString(TotalHistoryPayKey, "") is { Length: > 0 } text ? QmJson.Deserialize<Dictionary<long, float>>(text) ?? [] : [];
    public static void SetTotalHistoryPay(Dictionary<long, float> dict) => LocalSaveManager.SetString(TotalHistoryPayKey, QmJson.Serialize(dict));

    /// <summary>A purchase counts also when nobody can read its price.</summary>
    static void Count(Purchase purchase)
    {
        CountPaid(TryReadPrice(purchase, out float price) ? price : null);
        AdjustEvents.OnPurchase();
    }

    internal static void CountPaid(float? amount)
    {
        bool isSameMonth = InnerMetrics.MostRecentSpend is not { } last || IsThisMonth(last);
        InnerMetrics.NumPurchasesMade++;
        InnerMetrics.MostRecentSpend = TimeStamp.Current;
        if (amount is not { } price) return;

        InnerMetrics.TotalPurchasePrice += price;
        InnerMetrics.PurchaseInCurrentMonth = price + (isSameMonth ? InnerMetrics.PurchaseInCurrentMonth : 0);
        InnerMetrics.HighestPurchaseAmount = Math.Max(InnerMetrics.HighestPurchaseAmount, price);
        LocalDB.UpdateTotalPayUsdInOneDay(price, TimeC.Cn.Now);
        LocalDB.Update10DayPayDataToday(price);
        var history = GetTotalHistoryPay();
        history[TimeC.Cn.GetEpochTimestampFromNow()] = price;
        SetTotalHistoryPay(history);
    }

    /// <summary>For testers: as if nothing had ever been bought.</summary>
    internal static void ForgetPaid()
    {
        (InnerMetrics.NumPurchasesMade, InnerMetrics.TotalPurchasePrice, InnerMetrics.PurchaseInCurrentMonth, InnerMetrics.HighestPurchaseAmount, InnerMetrics.MostRecentSpend) = (0, 0, 0, 0, null);
        SetTotalHistoryPay([]);
        LocalDB.ForgetPaidDays();
    }

    static bool TryReadPrice(Purchase purchase, out float price) => float.TryParse(purchase.Price, CultureInfo.InvariantCulture, out price);

    /// <summary>Others count it too.</summary>
    static void Report(Purchase purchase)
    {
        if (purchase.IsFirst) QmAnalyticsHelper.TrackBrevinEventPlayerFirstPurchase();
        if (!purchase.IsCounted) return;

        if (TryReadPrice(purchase, out float price)) CloudFuncC.RecordPayFee((int)(price * FenPerYuan));
        QmAnalyticsHelper.TrackBrevinEventAfterPurchase(purchase.BillingId.ToString(CultureInfo.InvariantCulture));
    }
}
