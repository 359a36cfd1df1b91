namespace Nimbrook.Engine;

public static class Tasks
{
    /// <summary>Set for runs that must be repeatable.</summary>
    internal static bool WorkInsideCalls { get; set; } = true;

    /// <summary>Works away from the tree, on another thread. Headless the work is done inside the call, so that a run can be repeated.</summary>
    public static Task<T> Run<T>(Func<T> work)
    {
        if (!WorkInsideCalls) return RunBeside(work);

        try { return Task.FromResult(work()); }
        catch (Exception error) { return Task.FromException<T>(error); }
    }

    /// <summary>On another thread in every run: for what is the same whenever it is done.</summary>
    internal static Task<T> RunBeside<T>(Func<T> work) => Task.Factory.StartNew(work, CancellationToken.None, TaskCreationOptions.DenyChildAttach, TaskScheduler.Default);

    /// <summary>Lets a task run on by itself and logs its failure.</summary>
    public static void Forget(this Task task)
    {
        if (!task.IsCompletedSuccessfully) Watch(task);
    }

    static async void Watch(Task task)
    {
        try { await task; }
        catch (Exception error) { Log.Error(error); }
    }
}
