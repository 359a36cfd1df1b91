using System.Globalization;
using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>What the shop takes in place of money: each day on which somebody plays gives one evening. His camp remembers the account, too, and brings it along to another computer.</summary>
sealed class Evenings(ISettingsStore store)
{
    const string Days = "days of play", Spent = "evenings spent";
    const int MostFromBefore = 30;                          // for a camp that is older than the account
    const char AfterSpent = ':';

    static int Today => (int)(Time.Utc.AddHours(Calendar.HoursAheadOfUtc) - DateTime.UnixEpoch).TotalDays;

    public int Left
    {
        get
        {
            Count([Today]);
            return Math.Max(0, Counted.Count - store.GetInt(Spent, 0));
        }
    }

    HashSet<int> Counted => [.. Numbers(store.GetText(Days, ""))];

    /// <summary>Each day counts once, whatever the clock does and whoever names it.</summary>
    void Count(IEnumerable<int> days)
    {
        var counted = Counted;
        int before = counted.Count;
        counted.UnionWith(days);
        if (counted.Count > before) store.Set(Days, string.Join(' ', counted));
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
                Count(Numbers(days));
                store.Set(Spent, Math.Max(store.GetInt(Spent, 0), Numbers(spent).FirstOrDefault()));
            });
        else Count(Enumerable.Range(1, MostFromBefore).Select(static ago => Today - ago).Except(Counted).Take(Math.Min(daysLived, MostFromBefore) - Counted.Count));
        return $"{store.GetInt(Spent, 0)}{AfterSpent}{store.GetText(Days, "")}";
    }

    static IEnumerable<int> Numbers(string text) =>
        text.Split(' ').Select(static number => int.TryParse(number, NumberStyles.None, CultureInfo.InvariantCulture, out int read) ? read : -1).Where(static number => number >= 0);
}
