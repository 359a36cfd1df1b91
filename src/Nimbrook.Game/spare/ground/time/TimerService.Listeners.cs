/*
 * Keeps listeners for running timers and ticks for as long as there are any. Adding a listener
 * starts the loop, and the loop ends itself.
 */
namespace Nimbrook;

public partial class TimerService
{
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
    /// <summary>
    /// While a loop is running, ticking is set and no second one starts.
    /// </summary>
    public void StartTimeTracking() => ticking ??= DelayInvoke.Start(UnscaledUpdateLoop());

    IEnumerator<Wait> UnscaledUpdateLoop()
    {
        for (float passed = 0; ; passed += Time.RealDelta)
        {
            if (passed > SecondsPerTick)
            {
                // Carries the rest over to the next tick, so that frame lengths don't add up to a
                // drift.
                passed -= SecondsPerTick;
                Tick();
                if (listeners.Count == 0) break;
            }
            yield return Wait.Frame;
        }
        // Without this, StartTimeTracking would take the loop as still running and never start
        // another.
        ticking = null;
    }
}
