namespace Nimbrook;

/// <summary>The phases of a scheduled land, by the clock and by the version of the game.</summary>
public enum EventState { ComingSoon, Notice, Run, RankSettle, End, OpenInNewVersion, OutOfDate }

/// <summary>One visit of a driftland, as the schedule has it. Times are whole seconds of Unix time.</summary>
public sealed class EventLevelInfo
{
    public EventLevelID eventId;
    public bool isFestival;
    public int openVerionCode, maxOpenVerionCoder = int.MaxValue;
    public long noticeSecTime, startSecTime, rankEndSecTime, endSecTime;

    public long NoticeSecTime => Math.Min(noticeSecTime, startSecTime);
    public long RankEndSecTime => Math.Min(rankEndSecTime, endSecTime);
    public int TotalSeconds => (int)(endSecTime - startSecTime);

    /// <summary>The name of its ranking.</summary>
    public string RankKey => KeyOf(eventId, endSecTime);

    public static string KeyOf(EventLevelID land, long end) => $"{land}{end / 1000}";

    public EventState GetEventState(bool checkVersion = true) => GetEventState(LocalDB.GetServerSecTimeNow(), checkVersion ? LocalDB.GetCurrentVersionCode() : null);

    internal EventState GetEventState(long now, int? version)
    {
        if (version < openVerionCode) return EventState.OpenInNewVersion;
        if (version > maxOpenVerionCoder) return EventState.OutOfDate;
        if (endSecTime < now) return EventState.End;
        if (now < NoticeSecTime) return EventState.ComingSoon;
        if (now < startSecTime) return EventState.Notice;
        return now >= RankEndSecTime ? EventState.RankSettle : EventState.Run;
    }

    /// <summary>It is announced, or can be played.</summary>
    internal static bool IsActive(EventState state) => state is EventState.Notice or EventState.Run or EventState.RankSettle;
}
