using System.Text.Json.Nodes;

namespace Nimbrook.Local;

/// <summary>Lantern Night fills the last week of October, the Harvest Feast the one around the fourth Thursday of November. Told is the one that goes on, or else the next one.</summary>
static class Parties
{
    const int Days = 7;

    public static JsonObject On(DateTime day) => new() { ["Halloween2024"] = Times(day, static year => new(year, 10, 25)), ["Thanksgiving2024"] = Times(day, static year => FourthThursday(year, 11).AddDays(-3)) };

    static DateTime FourthThursday(int year, int month)
    {
        var first = new DateTime(year, month, 1);
        return first.AddDays(((int)DayOfWeek.Thursday - (int)first.DayOfWeek + 7) % 7 + 21);
    }

    static JsonObject Times(DateTime day, Func<int, DateTime> begins)
    {
        var first = begins(day.Year);
        if (day >= first.AddDays(Days)) first = begins(day.Year + 1);
        return new() { ["openTime"] = $"{first:yyyyMMdd}00", ["endTime"] = $"{first.AddDays(Days):yyyyMMdd}00" };
    }
}
