using System.Globalization;
using System.Text.Json.Nodes;

namespace Nimbrook.Local;

/// <summary>What everybody reads on the start screen for some days: a row each in <c>content/platform/notices.tsv</c>, in plain words or by the name of a text.</summary>
static class Announcements
{
    static readonly string[] formats = ["yyyy-MM-dd", "yyyy-MM-dd HH:mm"];

    static readonly string[][] written = Table.Rows("notices");

    /// <summary>All of them: the game knows what time it is.</summary>
    public static JsonArray All => new([.. written.Select(static row => new JsonObject
    {
        ["start_time"] = Seconds(row[0]), ["end_time"] = Seconds(row[1]), ["message"] = new JsonObject { ["all"] = new JsonObject { ["title"] = row[2], ["msg"] = row[3] } },
    })]);

    static long Seconds(string time) =>
        new DateTimeOffset(DateTime.ParseExact(time, formats, CultureInfo.InvariantCulture, DateTimeStyles.None), TimeSpan.FromHours(Calendar.HoursAheadOfUtc)).ToUnixTimeSeconds();
}
