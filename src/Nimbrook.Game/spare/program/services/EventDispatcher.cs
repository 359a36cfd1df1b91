namespace Nimbrook;

/// <summary>Named news for whoever listens, without the parts of the game knowing each other. Who came last hears first.</summary>
public static class EventDispatcher
{
    public delegate void EventDispatchAction(string eventType, Dictionary<string, object?>? payload);

    sealed record Listener(string Id, EventDispatchAction Callback, bool DispatchOnce);

    static readonly Dictionary<string, List<Listener>> listeners = [];

    /// <summary>Returns the id by which the listener can be removed.</summary>
    public static string? AddEventListener(string eventType, EventDispatchAction? callback, bool dispatchOnce = false)
    {
        if (callback == null || string.IsNullOrEmpty(eventType)) return null;

        var listener = new Listener(Guid.NewGuid().ToString(), callback, dispatchOnce);
        if (!listeners.TryGetValue(eventType, out var all)) listeners[eventType] = all = [];
        all.Add(listener);
        return listener.Id;
    }

    /// <summary>Calls them at once. One that fails is logged, and the others still hear.</summary>
    public static void DispatchEvent(string eventType, Dictionary<string, object?>? payload = null)
    {
        if (string.IsNullOrEmpty(eventType) || !listeners.TryGetValue(eventType, out var all)) return;

        foreach (var listener in all.ToArray().Reverse())
        {
            if (!all.Contains(listener)) continue;      // removed by one that heard before

            if (listener.DispatchOnce) all.Remove(listener);
            try { listener.Callback(eventType, payload); }
            catch (Exception error) { Log.Error(error, $"event {eventType}:"); }
        }
    }

    public static void RemoveEventListener(string eventType, string listenerRef) => RemoveFirst(eventType, listener => listener.Id == listenerRef);
    public static void RemoveEventListener(string eventType, EventDispatchAction callback) => RemoveFirst(eventType, listener => listener.Callback == callback);

    static void RemoveFirst(string eventType, Predicate<Listener> isMeant)
    {
        if (!string.IsNullOrEmpty(eventType) && listeners.TryGetValue(eventType, out var all) && all.FindIndex(isMeant) is >= 0 and var index) all.RemoveAt(index);
    }

    public static int EventListenerCountByType(string eventType) => !string.IsNullOrEmpty(eventType) && listeners.TryGetValue(eventType, out var all) ? all.Count : 0;
}
