using System.Collections.Concurrent;

namespace Brevin.Utils;

/// <summary>Does work a little in each frame, in the order in which it was asked for, from any thread. What is left at the end is done before the program goes.</summary>
public sealed partial class OperatorDispatcher : TalunSingleton<OperatorDispatcher>
{
    const int MAX_INVOKE_COUNT = 50;
    const int MAX_INVOKE_TICK = 25;                         // milliseconds

    readonly ConcurrentQueue<Action> SaveQueue = [];

    public void AddActionToQueue(Action act) => SaveQueue.Enqueue(act);

    protected override void Init() { }

    protected override void OnUpdate()
    {
        long began = Environment.TickCount64;
        for (int done = 0; done < MAX_INVOKE_COUNT && Environment.TickCount64 - began <= MAX_INVOKE_TICK && TryDoNext(); done++) { }
    }

    protected override void OnQuit()
    {
        while (TryDoNext()) { }
    }

    bool TryDoNext()
    {
        if (!SaveQueue.TryDequeue(out var next)) return false;

        try { next(); }
        catch (Exception error) { Log.Error(error); }
        return true;
    }
}
