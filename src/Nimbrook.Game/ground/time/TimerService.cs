/*
 * Keeps countdowns by their id and writes them as JSON to the local save whenever one is added,
 * started or removed. What is stored is the start and the length, so time runs on while the
 * program is closed. GetTimer works out the seconds left from these and the current time. On
 * loading, timers that ran out meanwhile are dropped.
 */
namespace Nimbrook;

/// <summary>Named countdowns that outlive the program.</summary>
public sealed partial class TimerService : SingletonClass<TimerService>
{
    public const string StoreKey = "ov__timermanager";

    readonly Dictionary<string, TimerData> timers = [];

    public TimerService() => readFromDisk();

    public void readFromDisk()
    {
        timers.Clear();
        string text = LocalSaveManager.GetString(StoreKey, "");
        if (text == "") return;

        foreach (var timer in QmJson.Deserialize<List<TimerData>>(text) ?? [])
        {
            // Such a timer begins now and runs its full length.
            if (timer.ActivationTime > TimeC.Cn.Now) timer.ActivationTime = TimeC.Cn.Now;       // the clock was ahead
            // Of two stored timers with one id the first is kept.
            if (!timer.NeedKill()) timers.TryAdd(timer.ID, timer);
        }
        // Written back at once, so that dropped timers and corrected starts are settled in the
        // store, too.
        persistToDisk();
    }

    /// <summary>
    /// No timers are stored as an empty text, which readFromDisk takes for nothing to load. Expired
    /// ones stay in memory but are not written.
    /// </summary>
    public void persistToDisk() =>
        LocalSaveManager.SetString(StoreKey, timers.Count == 0 ? "" : QmJson.Serialize(timers.Values.Where(timer => timer.Status != EnumTimerStatus.EXPIRED)));

    public void Reset()
    {
        // Ends the ticking, but the listeners stay in their list.
        StopTimeTracking();
        readFromDisk();
    }

    public void AddTimer(TimerData? i_timerData, bool i_start)
    {
        // An id that is taken keeps its present timer; the new one is ignored.
        if (i_timerData == null || string.IsNullOrEmpty(i_timerData.ID) || !timers.TryAdd(i_timerData.ID, i_timerData)) return;

        if (i_start) StartTimer(i_timerData.ID);
        else persistToDisk();
    }

    /// <summary>From its full length, whatever it did before.</summary>
    public void StartTimer(string i_timerID)
    {
        if (!timers.TryGetValue(i_timerID, out var timer)) return;

        timer.ActivationTime = TimeC.Cn.Now;
        timer.Status = EnumTimerStatus.STARTED;
        persistToDisk();
    }

    public TimerData? GetTimer(string i_timerID)
    {
        if (!timers.TryGetValue(i_timerID, out var timer)) return null;

        updateRemaining(timer);
        return timer;
    }

    public void updateRemaining(TimerData i_timerData)
    {
        if (i_timerData.RemoteSyncFlag) return;

        var end = i_timerData.ActivationTime.AddSeconds(Math.Truncate(i_timerData.Duration));
        // With a length of 90 and a start 30.4 seconds ago, 59.6 are left and 59 are shown. A
        // start in the future gives no more than the length, and the inner Max keeps Clamp from
        // throwing on a negative one.
        i_timerData.RemainingTime = Math.Clamp(Math.Truncate((end - TimeC.Cn.Now).TotalSeconds), 0, Math.Max(0, i_timerData.Duration));
        if (i_timerData.RemainingTime > 0 || i_timerData.Status == EnumTimerStatus.EXPIRED) return;

        i_timerData.Status = EnumTimerStatus.EXPIRED;
        Log.Info("timer expired");
    }

    public void RemoveTimer(string i_timerID)
    {
        if (!timers.Remove(i_timerID)) return;

        Log.Info("Timer removed: " + i_timerID);
        persistToDisk();
    }

    public void StopTimer(string i_timerID)
    {
        RemoveListener(i_timerID);
        RemoveTimer(i_timerID);
    }
}
