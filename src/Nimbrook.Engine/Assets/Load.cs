using System.Runtime.CompilerServices;

namespace Nimbrook.Engine;

public enum LoadStatus { None, Succeeded, Failed }

/// <summary>Something on its way. What ships with the game is done when the call returns; awaiting it then does not wait.</summary>
public sealed class Load<T>
{
    readonly TaskCompletionSource<T?> arrived = new();
    Action<Load<T>>? done;

    /// <summary>Stays on its way until Finish is called.</summary>
    public Load() { }
    public Load(T? result, string? error = null) => Finish(result, error);

    public bool IsDone => Status != LoadStatus.None;
    public LoadStatus Status { get; private set; }
    public T? Result { get; private set; }
    public float Progress => IsDone ? 1 : 0;
    public string? Error { get; private set; }

    /// <summary>Called at once when it is already done.</summary>
    public event Action<Load<T>>? Done
    {
        add { if (IsDone) value?.Invoke(this); else done += value; }
        remove => done -= value;
    }

    /// <summary>A failed one gives null.</summary>
    public TaskAwaiter<T?> GetAwaiter() => arrived.Task.GetAwaiter();

    public void Finish(T? result, string? error = null)
    {
        (Result, Error, Status) = (result, error, error == null ? LoadStatus.Succeeded : LoadStatus.Failed);
        arrived.SetResult(result);
        done?.Invoke(this);
        done = null;
    }
}
