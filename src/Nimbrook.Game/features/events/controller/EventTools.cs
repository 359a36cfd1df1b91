namespace Nimbrook;

/// <summary>For developers: to be on any driftland, to have points there, and to see it drift on.</summary>
static class EventTools
{
    const int DaysOfVisit = 3, ManyPoints = 500, ManyPieces = 50, SecondsToEnd = 60, SecondsSinceItCame = 5;

    public static readonly DeveloperTool[] All =
    [
        new("driftlands …", static () => DeveloperPage.List("Driftlands", [.. Lands.Select(static land => new DeveloperTool($"{land.Area.NameOf(land.Id)}", () => Visit(land.Area, land.Id)))])),
        new("driftlands: times", static () => DeveloperPage.List("Driftlands", [.. Times().Select(static line => new DeveloperTool(line, static () => { }))])),
        new($"+{ManyPoints} points here", static () => Game.Instance.CurrentLevel?.UpdateEventLevelScore(ManyPoints, autoSave: true)),
        new("driftland goes in a minute", static () =>
        {
            foreach (var area in new[] { EventArea.Event, EventArea.Festival })
                if (area.IsRunning) EndSoon(area);
        }),
        new("wonder …", static () => DeveloperPage.List(
            "Wonders",
            [.. MatchObjectDefinition.Definitions.Values
                .Where(EventMiracleC.IsWonder)
                .OrderBy(static wonder => wonder.PrefabName, StringComparer.Ordinal)
                .Select(static wonder => new DeveloperTool(wonder.Name, () => Rewards.Give([new(wonder.PrefabName, 1)], RewardFromType.Mail)))])),
        new($"+{ManyPieces} pieces of each wonder", static () =>
        {
            foreach (var id in Enum.GetValues<EventLevelID>().Where(static id => MatchObjectDefinition.ContainsKey($"EventWonder_{id}_1"))) EventMiracleC.Instance.GainFragmentCount(id, ManyPieces);
        }),
        new("next land of newcomers", static () =>
        {
            NewcomersEvents.EndRunning();
            foreach (var area in new[] { EventArea.Event, EventArea.Festival })
                if (area.IsRunning) area.TotalSeconds = (int)(LocalDB.GetServerSecTimeNow() - 1 - area.Start);
            CommonMythicDungeon.Instance.CheckEvent();
        }),
    ];

    static IEnumerable<(EventArea Area, EventLevelID Id)> Lands =>
        Enum.GetValues<EventLevelID>()
            .Where(EventArea.IsReal)
            .Where(static id => LevelDataManager.LevelData.ContainsKey(EventArea.LevelPrefix + id))
            .Select(static id => (EventArea.Of(LevelDataManager.LevelData[EventArea.LevelPrefix + id]!.IsFestivalLevel), id));

    public static void Visit(EventArea area, EventLevelID id)
    {
        TakeUp(area, id);
        EventVisit.Enter(area);
    }

    /// <summary>As if it had come by a moment ago.</summary>
    public static void TakeUp(EventArea area, EventLevelID id)
    {
        long now = LocalDB.GetServerSecTimeNow() - SecondsSinceItCame;
        CommonMythicDungeon.TakeUp(area, new() { eventId = id, isFestival = area.IsFestival, noticeSecTime = now, startSecTime = now, rankEndSecTime = now, endSecTime = now + DaysOfVisit * 86400 });
    }

    static void EndSoon(EventArea area)
    {
        area.TotalSeconds = (int)(LocalDB.GetServerSecTimeNow() + SecondsToEnd - area.Start);
        if (area.HasVisited || area.Last == area.Current) area.LastEnd = area.End;
    }

    static IEnumerable<string> Times()
    {
        foreach (var area in new[] { EventArea.Event, EventArea.Festival })
        {
            yield return EventArea.IsReal(area.Current) ? $"{area.Current} here until {TimeC.Cn.FromUnixTime(area.End):ddd HH:mm}" : "none here";
            yield return area.Schedule.Current is { } entry ? $"{entry.GetEventState()} {entry.eventId}" : "none announced";
            yield return area.Schedule.Next is { } next ? $"next {next.eventId} {TimeC.Cn.FromUnixTime(next.startSecTime):ddd dd.MM. HH:mm}" : "nothing next";
        }
    }
}
