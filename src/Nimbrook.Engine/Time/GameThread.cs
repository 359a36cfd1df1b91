namespace Nimbrook.Engine;

/// <summary>Brings awaiting code back to the thread of the game, where alone the tree may be touched.</summary>
sealed class GameThread : SynchronizationContext
{
    static readonly GameThread instance = new();
    static List<(SendOrPostCallback Call, object? State)> posted = [], taken = [];
    static readonly Lock gate = new();

    static SynchronizationContext? before;

    /// <summary>Makes the calling thread that of the game.</summary>
    public static void Enter()
    {
        before = Current;
        SetSynchronizationContext(instance);
    }

    public static void Leave() => SetSynchronizationContext(before);

    public override void Post(SendOrPostCallback call, object? state)
    {
        lock (gate) posted.Add((call, state));
    }

    public override SynchronizationContext CreateCopy() => this;

    public static void RunPosted()
    {
        lock (gate) (posted, taken) = (taken, posted);
        foreach (var (call, state) in taken)
            try { call(state); }
            catch (Exception error) { Log.Failure(error, null, "code after a wait"); }
        taken.Clear();
    }
}
