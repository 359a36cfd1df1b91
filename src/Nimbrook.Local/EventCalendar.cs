using System.Globalization;
using System.Text.Json.Nodes;

namespace Nimbrook.Local;

/// <summary>
/// Which driftlands pass by: an event from each Monday to the next Sunday, a festival from each Friday to the next Tuesday, so that one of them
/// is always there. Their names stand in <c>content/platform/events.tsv</c>, festivals with their months, and events with the Monday from which
/// they take part: whoever puts one in names a Monday to come, or the land that is just there changes under the player's feet.
/// </summary>
public static class EventCalendar
{
    const int WeeksAhead = 3;                           // the game asks once, and may run for days
    const int DaysOfAnEvent = 6, Hour = 10;             // at which they come and go
    const long LastMoment = 250_000_000;                // thousands of seconds; there are no later dates

    static readonly DateTime first = new(2026, 1, 5);   // the Monday of the first row

    static readonly (string Kind, string Name, string When)[] lands = [.. Table.Rows("events").Select(static row => (row[0], row[1], row[2]))];

    public static JsonObject On(DateTime day)
    {
        int week = (int)Math.Floor((day - first).Days / 7.0);
        var weeks = Enumerable.Range(week - 1, WeeksAhead + 2).Select(static number => (Number: number, Monday: first.AddDays(7 * number))).ToList();
        return new()
        {
            ["event_config"] = new JsonObject { ["events"] = new JsonArray([.. weeks.Select(static week => Event(week.Number, week.Monday))]) },
            ["festival_config"] = new JsonObject { ["events"] = new JsonArray([.. weeks.Select(static week => Festival(week.Monday.AddDays(4)))]) },
        };
    }

    /// <summary>The names of the event and of the festival that begin in a week.</summary>
    internal static (string Event, string Festival) LandsOf(DateTime monday) =>
        ((string)Event((int)Math.Floor((monday - first).Days / 7.0), monday)["event_id"]!, (string)Festival(monday.AddDays(4))["event_id"]!);

    /// <summary>When the event of that week comes and goes.</summary>
    internal static (DateTime Start, DateTime End) EventOf(DateTime day)
    {
        var monday = day.AddDays(-((int)day.DayOfWeek + 6) % 7);
        return (monday.AddHours(Hour), monday.AddDays(DaysOfAnEvent).AddHours(Hour));
    }

    /// <summary>From when to when points counted on a land that went about then. Null when there was none.</summary>
    /// <param name="thousands">Unix time in thousands of seconds.</param>
    internal static (DateTime From, DateTime Until)? RankingOf(string name, long thousands, bool isFestival)
    {
        if (thousands is < 0 or > LastMoment) return null;

        var day = Calendar.Day(thousands * 1_000_000);
        foreach (var land in On(day)[isFestival ? "festival_config" : "event_config"]!["events"]!.AsArray())
        {
            var dates = land!["dates"]![0]!;
            DateTime Date(string which) => DateTime.Parse((string)dates[which]!, CultureInfo.InvariantCulture);
            long end = new DateTimeOffset(Date("end").AddHours(-Calendar.HoursAheadOfUtc), TimeSpan.Zero).ToUnixTimeSeconds();
            if ((string?)land["event_id"] == name && end / 1000 == thousands) return (Date("start"), Date("rank_end"));
        }
        return null;
    }

    static JsonObject Event(int week, DateTime monday)
    {
        var names = lands.Where(land => land.Kind == "event" && (land.When == "" || Since(land.When) <= monday)).ToList();
        int number = week - (names.Max(static land => Since(land.When)) - first).Days / 7;
        var entry = Entry(names[(number % names.Count + names.Count) % names.Count].Name, monday.AddHours(8), monday.AddHours(Hour), monday.AddDays(DaysOfAnEvent));
        entry["festival"] = false;
        return entry;
    }

    static DateTime Since(string when) => when == "" ? first : DateTime.Parse(when, CultureInfo.InvariantCulture);

    static JsonObject Festival(DateTime friday) => Entry(lands.First(land => land.When.Split(',').Contains($"{friday.Month}")).Name, friday.AddHours(Hour - 24), friday.AddHours(Hour), friday.AddDays(4));

    /// <param name="lastDay">It ends there at the usual hour, and its ranking two hours earlier.</param>
    static JsonObject Entry(string name, DateTime notice, DateTime start, DateTime lastDay) => new()
    {
        ["event_id"] = name, ["open_version_code"] = 0,
        ["dates"] = new JsonArray(new JsonObject { ["notice"] = Text(notice), ["start"] = Text(start), ["rank_end"] = Text(lastDay.AddHours(8)), ["end"] = Text(lastDay.AddHours(Hour)) }),
    };

    internal static string Text(DateTime time) => time.ToString("yyyy-MM-dd HH:mm:ss");
}
