using System.Text.Json.Nodes;

namespace Nimbrook.Local;

/// <summary>Each day is a celebration of another kind, from one in the morning to midnight.</summary>
static class Celebrations
{
    const int Kinds = 3, DaysBefore = 3, DaysAfter = 4;

    static readonly DateTime first = new(2026, 1, 1);

    public static JsonObject On(DateTime day)
    {
        var start = day.AddDays(-DaysBefore);
        var kinds = Enumerable.Range((start - first).Days, DaysBefore + DaysAfter).Select(static day => 1 + (day % Kinds + Kinds) % Kinds);
        return new()
        {
            ["buff_event"] = new JsonObject
            {
                ["start_time"] = start.ToString("yyyyMMdd"), ["end_time"] = start.AddDays(DaysBefore + DaysAfter).ToString("yyyyMMdd"), ["buff_type"] = string.Join(',', kinds),
                ["buff_notice"] = 0, ["notice_time"] = 3600, ["buff_open"] = 82800,
            },
        };
    }
}
