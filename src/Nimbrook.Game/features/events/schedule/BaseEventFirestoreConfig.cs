using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Nimbrook;

public enum EventRequestState { None, InProgress, Success, Failed }

/// <summary>The calendar of the driftlands of one kind, as the backend tells it. Which one is there follows from the clock: a game may run for weeks.</summary>
public abstract partial class BaseEventFirestoreConfig(string setting, bool isFestival)
{
    const string DateFormat = "yyyy-MM-dd HH:mm:ss";
    const float SecondsToWait = 10;

    readonly List<EventLevelInfo> entries = [];

    public EventRequestState RequestState { get; private set; }

    /// <summary>Announced or there; else what a newer version of the game could show. Null when nothing is.</summary>
    public EventLevelInfo? Current => Standing ?? entries.Find(static entry => EventLevelInfo.IsActive(entry.GetEventState())) ??
        entries.Find(static entry => entry.GetEventState() == EventState.OpenInNewVersion && EventLevelInfo.IsActive(entry.GetEventState(checkVersion: false)));

    /// <summary>The next that will come, also before it is announced.</summary>
    public EventLevelInfo? Next => StandingNext ?? (LocalDB.GetServerSecTimeNow() is var now ? entries.Where(entry => entry.startSecTime > now).MinBy(static entry => entry.startSecTime) : null);

    /// <summary>Made on the device, in the place of what is scheduled.</summary>
    protected virtual EventLevelInfo? Standing => null;
    protected virtual EventLevelInfo? StandingNext => null;

    /// <summary>Reads what the backend has said, as soon as it has told the time.</summary>
    public void Request(bool force = false)
    {
        if (!force && RequestState == EventRequestState.Success && Current != null) return;

        if (TimeC.IsOnlineBefore)
        {
            RemoteCfgC.Instance.TryRequestCommonConfig(setting, (_, text) => Read(text));
            if (RequestState == EventRequestState.Success && Next == null) RemoteCfgC.Instance.GetAllConfigs();       // the game has run for longer than the calendar reaches
            return;
        }
        RequestState = EventRequestState.InProgress;
        TimeC.Server.RequestServerTime(() => { if (TimeC.IsOnlineBefore) Request(force: true); });
        DelayInvoke.DelayDo(() => { if (RequestState == EventRequestState.InProgress) RequestState = EventRequestState.Failed; }, SecondsToWait);
    }

    /// <summary>An unreadable answer changes nothing, and one bad entry spoils no other.</summary>
    internal void Read(string text)
    {
        RequestState = EventRequestState.Failed;
        if (!TryParse(text, out var list)) return;

        entries.Clear();
        foreach (var node in list)
            if (node is JsonObject entry && ReadEntry(entry) is { } read) entries.Add(read);
        RequestState = EventRequestState.Success;
    }

    static bool TryParse(string text, out JsonArray list)
    {
        list = [];
        try { list = (JsonNode.Parse(text == "" ? "{}" : text) as JsonObject)?["events"] as JsonArray ?? []; }
        catch (JsonException problem) { Log.Error(problem, "the schedule of events cannot be read:"); }
        return list.Count > 0;
    }

    EventLevelInfo? ReadEntry(JsonObject from)
    {
        var entry = new EventLevelInfo { isFestival = isFestival || Text(from, "festival") is { } flag && bool.TryParse(flag, out bool isOn) && isOn };
        if (Text(from, "event_id") is { } name && (!Enum.TryParse(name, ignoreCase: true, out entry.eventId) || !EventArea.IsReal(entry.eventId))) return null;
        if (Text(from, "open_version_code") is { } least) int.TryParse(least, CultureInfo.InvariantCulture, out entry.openVerionCode);
        if (Text(from, "max_open_version_code") is { } most) int.TryParse(most, CultureInfo.InvariantCulture, out entry.maxOpenVerionCoder);

        foreach (var dates in (from["dates"] as JsonArray ?? []).TakeWhile(static one => one != null).OfType<JsonObject>())
        {
            ReadDate($"{entry.eventId}", dates, "notice", ref entry.noticeSecTime);
            ReadDate($"{entry.eventId}", dates, "start", ref entry.startSecTime);
            ReadDate($"{entry.eventId}", dates, "rank_end", ref entry.rankEndSecTime);
            ReadDate($"{entry.eventId}", dates, "end", ref entry.endSecTime);
        }
        if (entry.noticeSecTime < entry.endSecTime && entry.startSecTime < entry.endSecTime) return entry;

        Log.Error($"{entry.eventId} would end at {entry.endSecTime}, before it begins at {entry.startSecTime}");
        return null;
    }

    /// <summary>By the game's own clock. What cannot be read leaves the time as it was.</summary>
    internal static void ReadDate(string whose, JsonObject dates, string name, ref long time)
    {
        if (Text(dates, name) is not { } text) return;

        if (DateTime.TryParseExact(text, DateFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)) time = (long)TimeC.Cn.GetTimeStamp(date);
        else Log.Error($"{whose} has no {name} \"{text}\"");
    }

    static string? Text(JsonObject from, string name) => from[name]?.ToString();
}

/// <summary>The events, one a week. Newcomers have some of their own first.</summary>
public sealed partial class EventLevelFirestoreConfig() : BaseEventFirestoreConfig("event_config", isFestival: false)
{
    public static EventLevelFirestoreConfig Instance { get; } = new();

    protected override EventLevelInfo? Standing => NewcomersEvents.Running;
    protected override EventLevelInfo? StandingNext => NewcomersEvents.Next;
}

public sealed partial class FestivalLevelFirestoreConfig() : BaseEventFirestoreConfig("festival_config", isFestival: true)
{
    public static FestivalLevelFirestoreConfig Instance { get; } = new();
}
