using System.Globalization;

namespace Nimbrook.Engine;

/// <summary>Days, each of which counts once, in the order in which they first came. A clock that is wrong and comes right again brings none of them twice.</summary>
public sealed class DaysOnce
{
    readonly List<(DateTime First, int Days)> runs = [];        // of days that came one after the other

    /// <param name="text">As <see cref="ToString"/> has written it. What cannot be read is left out.</param>
    public DaysOnce(string text = "")
    {
        foreach (string run in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            if (run.Split('+') is [var day, .. var more]
                && DateTime.TryParseExact(day, "yyyyMMdd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var first)
                && int.TryParse(more.FirstOrDefault("0"), NumberStyles.None, CultureInfo.InvariantCulture, out int others)) runs.Add((first, others + 1));
    }

    public int Count => runs.Sum(static run => run.Days);
    public IEnumerable<DateTime> All => runs.SelectMany(static run => Enumerable.Range(0, run.Days).Select(day => run.First.AddDays(day)));

    /// <summary>False when it has counted before.</summary>
    public bool Add(DateTime time)
    {
        if (PlaceOf(time) >= 0) return false;

        if (runs.Count > 0 && runs[^1] is var last && last.First.AddDays(last.Days) == time.Date) runs[^1] = last with { Days = last.Days + 1 };
        else runs.Add((time.Date, 1));
        return true;
    }

    /// <summary>From 0. Below that when it has not come yet.</summary>
    public int PlaceOf(DateTime time)
    {
        int before = 0;
        foreach (var (first, days) in runs)
        {
            int day = (time.Date - first).Days;
            if (day >= 0 && day < days) return before + day;
            before += days;
        }
        return -1;
    }

    public override string ToString() => string.Join(' ', runs.Select(static run => string.Create(CultureInfo.InvariantCulture, $"{run.First:yyyyMMdd}{(run.Days > 1 ? $"+{run.Days - 1}" : "")}")));
}
