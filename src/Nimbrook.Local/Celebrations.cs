using System.Text.Json.Nodes;

namespace Nimbrook.Local;

/// <summary>Each day is a celebration of another kind, from one in the morning to midnight.</summary>
static class Celebrations
{
    const int Kinds = 3, DaysBefore = 3, DaysAfter = 4, HoursOfGame = 8;   // the game's clock is ahead of UTC

    static readonly DateTime first = new(2026, 1, 1);

    /// <param name="time">Unix milliseconds.</param>
    public static JsonObject At(long time)
    {
        var start = DateTimeOffset.FromUnixTimeMilliseconds(time).UtcDateTime.AddHours(HoursOfGame).Date.AddDays(-DaysBefore);
        var kinds = Enumerable.Range((start - first).Days, DaysBefore + DaysAfter).Select(static day => 1 + (day % Kinds + Kinds) % Kinds);
        return new()
        {
            ["start_time"] = start.ToString("yyyyMMdd"), ["end_time"] = start.AddDays(DaysBefore + DaysAfter).ToString("yyyyMMdd"), ["buff_type"] = string.Join(',', kinds),
            ["buff_notice"] = 0, ["notice_time"] = 3600, ["buff_open"] = 82800,
        };
    }
}
