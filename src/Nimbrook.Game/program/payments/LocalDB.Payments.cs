using System.Globalization;

namespace Nimbrook;

// What the player paid. Amounts are in dollars.
public static partial class LocalDB
{
    const int DaysKept = 10;
    const string DayTotal = "TtPayUsd1Day", StarterPack = "StarterPack1PayState", NoAds = "AdRemoved", BlackFriday = "BlackFridayPop";
    const string Purchases = "TotalHistoryPayKey";      // {"seconds since 1970": amount, …}
    const string History = "Lst10PayData";              // day+payments+amount|day+payments+amount …, oldest first

    /// <summary>Adds a payment to today. 0 only notes that the day was played.</summary>
    public static void Update10DayPayDataToday(float addPayUsdNum)
    {
        if (!isNewDay && !isSameDay) return;

        var now = TimeC.Cn.Now;
        var days = PaidDays();
        var today = days.FindLast(day => day.Date.Date == now.Date);
        days.Remove(today);
        days.Add((now, today.Times + (addPayUsdNum > 0 ? 1 : 0), today.Amount + addPayUsdNum));
        LocalSaveManager.SetString(History, string.Join('|', days.TakeLast(DaysKept).Select(static day => string.Create(plain, $"{day.Date}+{day.Times}+{day.Amount:N2}"))));
    }

    internal static void ForgetPaidDays() => LocalSaveManager.SetString(History, "");

    /// <summary>Sums up the days before today. Nothing counts until the player has played for that long.</summary>
    public static void GetPayDataBeforeToday(int beforeDayCount, out int payDayCount, out int payTimes, out float payUsdNum, float minPayUsdNum = 0)
    {
        (payDayCount, payTimes, payUsdNum) = (0, 0, 0);
        bool reachesBack = false;
        foreach (var (date, times, amount) in PaidDays())
        {
            int ago = (TimeC.Cn.Now.Date - date.Date).Days;
            reachesBack |= ago >= beforeDayCount;
            if (!reachesBack || ago < 1 || ago > beforeDayCount) continue;

            payTimes += times;
            payUsdNum += amount;
            if (amount > minPayUsdNum) payDayCount++;
        }
    }

    /// <summary>The largest single payment of the last days, today's too.</summary>
    public static float GetHighestPayBeforeDays(int beforeDayCount)
    {
        if (LocalSaveManager.GetString(Purchases, "") is not { Length: > 0 } text) return 0;

        var from = TimeC.Cn.Now.AddDays(-beforeDayCount);
        return (QmJson.Deserialize<Dictionary<long, float>>(text) ?? []).Where(paid => TimeC.Cn.FromUnixTime(paid.Key) >= from).Select(static paid => paid.Value).DefaultIfEmpty().Max();
    }

    /// <summary>Adds to the sum of the payment's day; another day begins anew.</summary>
    public static void UpdateTotalPayUsdInOneDay(float usdNum, DateTime payDate)
    {
        float before = TryGetDate(LocalSaveManager.GetString(DayTotal, "").Split(',')[0], out var day) && day.Date == payDate.Date ? GetTotalPayUsdInOneDay() : 0;
        LocalSaveManager.SetString(DayTotal, string.Create(plain, $"{payDate},{Math.Clamp(before + usdNum, 0, maxIntNum)}"));
    }

    /// <summary>Of the last day with a payment, whichever that is.</summary>
    public static float GetTotalPayUsdInOneDay() =>
        LocalSaveManager.GetString(DayTotal, "").Split(',') is [_, var total] && float.TryParse(total, NumberStyles.Float, plain, out float sum) ? sum : 0;

    public static bool adRemoved => IsOn(NoAds);
    public static void UpdateAdRemovedState(bool state) => Set(NoAds, state);
    public static bool GetStarterPackPaidState() => IsOn(StarterPack);
    public static void BuyStarterPack() => Set(StarterPack, true);

    static List<(DateTime Date, int Times, float Amount)> PaidDays()
    {
        var days = new List<(DateTime, int, float)>();
        foreach (string entry in LocalSaveManager.GetString(History, "").Split('|'))
        {
            string[] parts = entry.Split('+');
            if (parts.Length < 3 || !TryGetDate(parts[0], out var date)) continue;

            int.TryParse(parts[1], NumberStyles.Integer, plain, out int times);
            float.TryParse(parts[2], NumberStyles.Number, plain, out float amount);
            days.Add((date, times, amount));
        }
        return days;
    }
}
