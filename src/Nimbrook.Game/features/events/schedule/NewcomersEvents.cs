namespace Nimbrook;

/// <summary>
/// The first three driftlands of a player come for him alone, one after the other: each begins when he is at home after the one before has
/// gone. Only then does the calendar hold for him.
/// </summary>
public static class NewcomersEvents
{
    const string Step = "NewComer_Has_Run";
    const int NotBegun = 0, First = 10, Second = 11, Last = 1;          // as they are stored
    const int SecondsBefore = 600;                                      // it counts as begun a little earlier, so that it is there at once
    const int HourOfEnd = 1, DaysOfLast = 4;

    static int Present => LocalSaveManager.GetInt(Step, NotBegun);

    /// <summary>Some are still to come, or one is there.</summary>
    public static bool AreGoingOn => Present != Last || Running != null;

    /// <summary>Festivals come from the second one on.</summary>
    public static bool HasSecondBegun => Present is Second or Last;

    public static EventLevelInfo? Running
    {
        get
        {
            var (start, end) = LocalDB.NewPlayerEvent;
            var id = Present switch { First => EventLevelID.Tropic, Second => EventLevelID.SummerBeach, Last => EventLevelID.Undead, _ => EventLevelID.NONE };
            if (id == EventLevelID.NONE || LocalDB.GetServerSecTimeNow() is var now && (now < start || now > end)) return null;

            return new() { eventId = id, noticeSecTime = start, startSecTime = start, rankEndSecTime = end, endSecTime = end };
        }
    }

    /// <summary>Comes as soon as the present one has gone and the player is at home; the first one now.</summary>
    public static EventLevelInfo? Next => Present switch
    {
        NotBegun => new() { eventId = EventLevelID.Tropic, startSecTime = LocalDB.GetServerSecTimeNow() },
        First => new() { eventId = EventLevelID.SummerBeach, startSecTime = LocalDB.NewPlayerEvent.End },
        Second => new() { eventId = EventLevelID.Undead, startSecTime = LocalDB.NewPlayerEvent.End },
        _ => null,
    };

    /// <summary>At home, when the one before has been settled.</summary>
    public static void BeginNext()
    {
        if (Running != null || Present == Last) return;

        var now = TimeC.Cn.Now;
        var (next, end) = Present switch
        {
            NotBegun => (First, now.AddDays(1)),
            First => (Second, now.AddDays(2)),
            _ => (Last, now.Date.AddDays(DaysOfLast).AddHours(HourOfEnd)),
        };
        var window = (Start: LocalDB.GetServerSecTimeNow() - SecondsBefore, End: (long)TimeC.Cn.GetTimeStamp(end));
        Endings.Run(() =>
        {
            LocalSaveManager.SetInt(Step, next);
            LocalDB.NewPlayerEvent = window;
            if (next == Last) LocalDB.UpdateNewComerUndeadTimeSec(window.Start, window.End, isOver: false);
        });
    }

    /// <summary>For the developer page: it is over now.</summary>
    public static void EndRunning() => LocalDB.NewPlayerEvent = (LocalDB.NewPlayerEvent.Start, LocalDB.GetServerSecTimeNow() - 1);
}
