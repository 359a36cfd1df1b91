namespace Nimbrook.Engine;

/// <summary>A running sequence of steps. It ends with its node: hidden or destroyed.</summary>
public sealed class Routine : IEnding
{
    readonly Stack<IEnumerator<Wait>> steps = [];       // the innermost on top
    Action? goOn;
    Wait waited;                                        // what the last step had to wait for
    bool isStepping;

    internal Routine(IEnumerator<Wait> steps) => this.steps.Push(steps);

    public bool IsDone { get; private set; }
    bool IEnding.IsOver => IsDone;

    public void Stop()
    {
        IsDone = true;
        if (!isStepping) Close();
    }

    /// <summary>Takes steps until one has to wait.</summary>
    internal void Advance()
    {
        if (IsDone) return;

        isStepping = true;
        try
        {
            waited.PassFailure();
            while (!IsDone && TakeStep(out var wait))
            {
                if (IsDone) break;

                waited = wait;
                if (wait.Steps is { } inner) steps.Push(inner);
                else if (!wait.IsOver)
                {
                    Waiting.Add(wait, goOn ??= Advance);
                    return;
                }
                else wait.PassFailure();
            }
            IsDone = true;
        }
        catch (Exception error)
        {
            IsDone = true;
            Log.Failure(error, null, steps.TryPeek(out var failed) ? failed.GetType().ToString() : "a routine");
        }
        finally
        {
            isStepping = false;
            if (IsDone) Close();
        }
    }

    bool TakeStep(out Wait wait)
    {
        while (steps.TryPeek(out var current))
        {
            if (current.MoveNext())
            {
                wait = current.Current;
                return true;
            }
            if (IsDone) break;
            steps.Pop().Dispose();
        }
        wait = default;
        return false;
    }

    /// <summary>Lets the steps run their finally blocks.</summary>
    void Close()
    {
        while (steps.TryPop(out var left)) left.Dispose();
    }
}
