namespace Nimbrook;

public static partial class EventDispatcher
{
    public static void RemoveEventListener(string eventType, string listenerRef) => RemoveFirst(eventType, listener => listener.Id == listenerRef);
    public static void RemoveEventListener(string eventType, EventDispatchAction callback) => RemoveFirst(eventType, listener => listener.Callback == callback);

    static void RemoveFirst(string eventType, Predicate<Listener> isMeant)
    {
        if (!string.IsNullOrEmpty(eventType) && listeners.TryGetValue(eventType, out var all) && all.FindIndex(isMeant) is >= 0 and var index) all.RemoveAt(index);
    }

    public static int EventListenerCountByType(string eventType) => !string.IsNullOrEmpty(eventType) && listeners.TryGetValue(eventType, out var all) ? all.Count : 0;
}
