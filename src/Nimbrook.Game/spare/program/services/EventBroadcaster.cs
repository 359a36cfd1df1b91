namespace Nimbrook;

/// <summary>The news of one object, by the kind of event. Who came first hears first.</summary>
public sealed class EventBroadcaster<T> where T : notnull
{
    readonly Dictionary<T, List<Action<T, object?>>> listeners = [];

    public void ResetListeners() => listeners.Clear();

    /// <summary>The same callback is added only once.</summary>
    public void AddListener(T eventType, Action<T, object?> callback)
    {
        if (!listeners.TryGetValue(eventType, out var all)) listeners[eventType] = all = [];
        if (!all.Contains(callback)) all.Add(callback);
    }

    public void RemoveListener(T eventType, Action<T, object?> callback) => listeners.GetValueOrDefault(eventType)?.Remove(callback);

    /// <summary>One that fails is logged, and the others still hear.</summary>
    public void FireListeners(T eventType, object? optionalData = null)
    {
        if (!listeners.TryGetValue(eventType, out var all)) return;

        foreach (var callback in all.ToArray())
            try { callback(eventType, optionalData); }
            catch (Exception error) { Log.Error(error, $"event {eventType}:"); }
    }
}

/// <summary>Has news to tell.</summary>
public interface IListenable<T> where T : notnull
{
    EventBroadcaster<T> Broadcaster { get; }
}

public static class ListenableExtensions
{
    extension<T>(IListenable<T> source) where T : notnull
    {
        public void ResetListeners() => source.Broadcaster.ResetListeners();
        public void AddListener(T eventType, Action<T, object?> callback) => source.Broadcaster.AddListener(eventType, callback);
        public void RemoveListener(T eventType, Action<T, object?> callback) => source.Broadcaster.RemoveListener(eventType, callback);
        public void FireListeners(T eventType, object? optionalData = null) => source.Broadcaster.FireListeners(eventType, optionalData);
    }
}
