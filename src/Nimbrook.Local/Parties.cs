using System.Text.Json.Nodes;

namespace Nimbrook.Local;

/// <summary>Lantern Night begins each month, and the Harvest Feast is in its middle. Told is the one that goes on, or else the next one.</summary>
static class Parties
{
    public static JsonObject On(DateTime day) => new() { ["Halloween2024"] = Days(day, 1, 8), ["Thanksgiving2024"] = Days(day, 15, 22) };

    /// <param name="until">The first day without.</param>
    static JsonObject Days(DateTime day, int first, int until)
    {
        var month = new DateTime(day.Year, day.Month, 1).AddMonths(day.Day < until ? 0 : 1);
        return new() { ["openTime"] = $"{month:yyyyMM}{first:00}00", ["endTime"] = $"{month:yyyyMM}{until:00}00" };
    }
}
