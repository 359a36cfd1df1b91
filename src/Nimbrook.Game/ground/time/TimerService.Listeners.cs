namespace Nimbrook;

// Tells the listeners each second, as long as there are any.
public sealed partial class TimerService
{
    const float SecondsPerTick = 1;

    readonly List<TimerListener> listeners = [];
    Routine? ticking;

    /// <summary>False for a timer that does not run.</summary>
    public bool AddListener(string i_timerID, Action<string, double, double, EnumTimerStatus>? i_listenerFunction)
    {
        if (i_listenerFunction == null || !timers.TryGetValue(i_timerID, out var timer) || timer.Status != EnumTimerStatus.STARTED) return false;

        listeners.Add(new(i_timerID, i_listenerFunction));
        timer.RemainingTime = timer.Duration - timer.TimeSinceUnlockStarted().TotalSeconds;
        StartTimeTracking();
        return true;
    }

    public bool HasListener(string i_timerID) => listeners.Exists(listener => listener.TimerID == i_timerID);
    public void RemoveListener(string i_timerID) => listeners.RemoveAll(listener => listener.TimerID == i_timerID);
    public void RemoveAllListeners() => listeners.Clear();
    public void StartTimeTracking() => ticking ??= DelayInvoke.Start(UnscaledUpdateLoop());

    void StopTimeTracking()
    {
        ticking?.Stop();
        ticking = null;
    }

    IEnumerator<Wait> UnscaledUpdateLoop()
    {
        for (float passed = 0; ; passed += Time.RealDelta)
        {
            if (passed > SecondsPerTick)
            {
                passed -= SecondsPerTick;
                Tick();
                if (listeners.Count == 0) break;
            }
            yield return Wait.Frame;
        }
        ticking = null;
    }

    /// <summary>Each timer loses one second, however many listen to it. Listeners may change everything while they are told.</summary>
    internal void Tick()
    {
        foreach (string id in listeners.Select(listener => listener.TimerID).Distinct().ToArray())
        {
            if (!timers.TryGetValue(id, out var timer)) RemoveListener(id);
            else if (timer.RemainingTime >= SecondsPerTick) timer.RemainingTime -= SecondsPerTick;
            else Expire(timer);
        }

        foreach (var listener in listeners.ToArray())
            if (listeners.Contains(listener) && timers.TryGetValue(listener.TimerID, out var timer)) Tell(listener, timer);
    }

    void Expire(TimerData timer)
    {
        timer.RemainingTime = 0;
        timer.Status = EnumTimerStatus.EXPIRED;
        persistToDisk();

        var told = listeners.FindAll(listener => listener.TimerID == timer.ID);
        RemoveListener(timer.ID);
        foreach (var listener in told) Tell(listener, timer);
    }

    static void Tell(TimerListener listener, TimerData timer) => listener.Callback(timer.ID, timer.Duration, timer.RemainingTime, timer.Status);
}
