using Nimbrook.Engine;
using Nimbrook.Local;
using Xunit;

namespace Nimbrook.Tests;

public class ScheduleTests
{
    static readonly DateTimeOffset now = new(2026, 1, 7, 12, 0, 0, TimeSpan.FromHours(8));

    // What the backend says, and who is there.
    static readonly (string Text, string Expected)[] cases =
    [
        ("", "Failed"), ("""{"events":[]}""", "Failed"), ("{", "Failed"),
        (Events("Baking 05 11"), "Run Baking"), (Events("Baking 01 03", "Tulip 05 11"), "Run Tulip"), (Events("Tulip 05 11", "Baking 06 12"), "Run Tulip"),
        (Events("Baking 08 14"), "Notice Baking"), (Events("Baking 05 05"), "none"), (Events("Nonsense 05 11", "Baking 05 11"), "Run Baking"), (Events("Baking 05 xx"), "none"),
        ("""{"events":[{"event_id":"14","dates":[{"start":"2026-01-05 10:00:00","end":"2026-01-06 10:00:00"},{"end":"2026-01-09 10:00:00"}]}]}""", "RankSettle Tropic"),
        (Events("Baking 05 11").Replace("\"dates\"", "\"open_version_code\":999999999,\"dates\"", StringComparison.Ordinal), "OpenInNewVersion Baking"),
    ];

    static string Events(params string[] entries) => $$"""{"events":[{{string.Join(',', entries.Select(static entry => entry.Split(' ')).Select(static part =>
        $$"""{"event_id":"{{part[0]}}","dates":[{"notice":"2026-01-01 08:00:00","start":"2026-01-{{part[1]}} 10:00:00","rank_end":"2026-01-{{part[2]}} 08:00:00","end":"2026-01-{{part[2]}} 10:00:00"}]}"""))}}]}""";

    [Fact]
    public void The_calendar_says_who_is_there() => Fresh.Start(static () =>
    {
        foreach (var (text, expected) in cases)
        {
            App.Settings = new MemoryStore();
            LocalSaveManager.SetInt("VerCode.", 500);
            TimeC.Server.GetServerTimeSuccess(now.ToUnixTimeMilliseconds());
            var schedule = new FestivalLevelFirestoreConfig();
            schedule.Read(text);
            string found = schedule.RequestState == EventRequestState.Failed ? "Failed" : schedule.Current is { } entry ? $"{entry.GetEventState()} {entry.eventId}" : "none";
            Assert.Equal((text, expected), (text, found));
        }
    });

    [Fact]
    public void Some_land_passes_by_at_every_hour_of_two_years() => Fresh.Start(static () =>
    {
        App.Settings = new MemoryStore();
        LocalSaveManager.SetInt("VerCode.", 500);
        var first = new DateTimeOffset(2026, 1, 1, 0, 0, 0, TimeSpan.FromHours(8));
        EventLevelFirestoreConfig events = new();
        FestivalLevelFirestoreConfig festivals = new();
        for (int hour = 0; hour < 2 * 365 * 24; hour++)
        {
            var time = first.AddHours(hour);
            TimeC.Server.GetServerTimeSuccess(time.ToUnixTimeMilliseconds());
            if (hour % (24 * 14) == 0)                                  // whoever plays for two weeks asks once
            {
                var said = EventCalendar.On(time.Date);
                events.Read(said["event_config"]!.ToJsonString());
                festivals.Read(said["festival_config"]!.ToJsonString());
            }
            var there = new[] { events.Current, festivals.Current }.Where(static entry => entry?.GetEventState() is EventState.Run or EventState.RankSettle).Select(static entry => entry!.eventId).ToList();
            Assert.True(there.Count > 0 && there.Distinct().Count() == there.Count, $"{time}: {string.Join(' ', there)}");
        }
    });
}
