using System.Text.Json.Nodes;

namespace Nimbrook.Local;

/// <summary>The last three evenings of each month: one for the harvest, one for sleep, and the last for merging. While three give one more, 17 seeds grow into a wonder that else needs 2,187.</summary>
public static class Celebrations
{
    const int Days = 3, AnnouncedAt = 12, SecondsUntilOpen = 6 * 3600, SecondsOpen = 6 * 3600;

    public static JsonObject On(DateTime day)
    {
        var end = new DateTime(day.Year, day.Month, 1).AddMonths(1);
        return new()
        {
            ["buff_event"] = new JsonObject
            {
                ["start_time"] = end.AddDays(-Days).ToString("yyyyMMdd"), ["end_time"] = end.ToString("yyyyMMdd"), ["buff_type"] = "2,3,1",
                ["buff_notice"] = AnnouncedAt, ["notice_time"] = SecondsUntilOpen, ["buff_open"] = SecondsOpen,
            },
        };
    }
}
