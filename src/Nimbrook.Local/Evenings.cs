using System.Globalization;
using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>What the shop takes in place of money: each day on which somebody plays gives one evening. His camp remembers the account, too, and brings it along to another computer.</summary>
sealed class Evenings(ISettingsStore store)
{
    const string Days = "days of play", Spent = "evenings spent";
    const int MostFromBefore = 30;                          // for a camp that is older than the account
    const char AfterSpent = ':';

    static DateTime Today => Time.Utc.AddHours(Calendar.HoursAheadOfUtc).Date;

    public int Left
    {
        get
        {
            Count([Today]);
            return Math.Max(0, Counted.Count - store.GetInt(Spent, 0));
        }
    }

    DaysOnce Counted => new(store.GetText(Days, ""));

    void Count(IEnumerable<DateTime> days)
    {
        var counted = Counted;
        if (days.Count(counted.Add) > 0) store.Set(Days, counted.ToString());
    }

    public void Spend(int evenings) => store.Set(Spent, store.GetInt(Spent, 0) + evenings);

    /// <summary>Takes what a camp remembers of the account, and gives what it shall remember now. Nothing counts twice, however old the camp is.</summary>
    /// <param name="daysLived">By a camp that remembers nothing yet.</param>
    public string Share(string remembered, int daysLived)
    {
        Count([Today]);
        if (remembered.Split(AfterSpent) is [var spent, var days])
            store.Transaction(() =>
            {
                Count(new DaysOnce(days).All);
                if (int.TryParse(spent, NumberStyles.None, CultureInfo.InvariantCulture, out int known) && known > store.GetInt(Spent, 0)) store.Set(Spent, known);
            });
        else Count(DaysBefore(Math.Min(daysLived, MostFromBefore) - Counted.Count));
        return $"{store.GetInt(Spent, 0)}{AfterSpent}{store.GetText(Days, "")}";
    }

    /// <summary>The last ones that have not counted.</summary>
    IEnumerable<DateTime> DaysBefore(int count)
    {
        var counted = Counted;
        return Enumerable.Range(1, MostFromBefore).Select(static ago => Today.AddDays(-ago)).Where(day => counted.PlaceOf(day) < 0).Take(count).Reverse();
    }
}
