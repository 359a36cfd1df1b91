/*
 * Counts down the timers that somebody listens to and calls the listeners back. Tick first takes a
 * second off each such timer or lets it expire, then tells the listeners that remain. Both passes
 * go over copies, because callbacks and Expire change the list.
 */
namespace Nimbrook;

// Tells the listeners each second, as long as there are any.
public sealed partial class TimerService
{
    const float SecondsPerTick = 1;

    readonly List<TimerListener> listeners = [];
    Routine? ticking;

    public void RemoveListener(string i_timerID) => listeners.RemoveAll(listener => listener.TimerID == i_timerID);
    public void RemoveAllListeners() => listeners.Clear();

    void StopTimeTracking()
    {
        ticking?.Stop();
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
        // Taken off before they are told, so that a callback can listen anew without being removed
        // afterwards.
        RemoveListener(timer.ID);
        foreach (var listener in told) Tell(listener, timer);
    }

    static void Tell(TimerListener listener, TimerData timer) => listener.Callback(timer.ID, timer.Duration, timer.RemainingTime, timer.Status);
}
