/*
 * Offers coroutines, frame updates and pause news to code that is no component itself, through a
 * single component on a node that survives scene changes. The static methods fetch it with
 * GetInstance, which makes it on first use. OnFrame and OnPaused then call the listeners through
 * Tell.
 */
namespace Nimbrook;

/// <summary>Runs what outlives a change of the scene.</summary>
public sealed class SceneAttachment : Component
{
    static SceneAttachment? instance;

    readonly List<Action<bool>> pauseListeners = [];
    readonly List<Action> updateListeners = [];

    public static SceneAttachment GetInstance()
    {
        if (instance) return instance;

        return instance = new Node("_SceneAttachment") { OutlivesScenes = true }.Add<SceneAttachment>();
    }

    public static Routine AttachCoroutine(IEnumerator<Wait> steps) => GetInstance().Run(steps);
    public static void KillCoroutine(Routine? routine) => routine?.Stop();

    public static void AddPauseListener(Action<bool> listener) => Add(GetInstance().pauseListeners, listener);
    public static void RemovePauseListener(Action<bool> listener) => GetInstance().pauseListeners.Remove(listener);
    public static void AddUpdateListener(Action listener) => Add(GetInstance().updateListeners, listener);
    public static void RemoveUpdateListener(Action listener) => GetInstance().updateListeners.Remove(listener);

    /// <summary>
    /// A listener is held once, so a single removal is enough.
    /// </summary>
    static void Add<T>(List<T> listeners, T listener) { if (!listeners.Contains(listener)) listeners.Add(listener); }

    protected override void OnFrame()
    {
        // The index moves on only if the same listener still stands there. With A, B, C, when A
        // removes itself B slides to 0 and runs next, so none is skipped. One added meanwhile runs
        // in the same frame.
        for (int i = 0; i < updateListeners.Count;)
        {
            var listener = updateListeners[i];
            Tell(listener);
            if (i < updateListeners.Count && updateListeners[i] == listener) i++;   // else it has removed itself
        }
    }

    protected override void OnPaused(bool paused)
    {
        // Goes through a copy, so listeners may add or remove during the call; one removed
        // meanwhile still hears this change.
        foreach (var listener in pauseListeners.ToArray()) Tell(() => listener(paused));
    }

    static void Tell(Action listener)
    {
        // A listener that throws is logged and stays in its list, and the rest still run.
        try { listener(); }
        catch (Exception error) { Log.Error(error); }
    }
}
