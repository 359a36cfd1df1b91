using System.Runtime.CompilerServices;

namespace Nimbrook.Engine;

/// <summary>What a routine yields and an async method awaits. A wait that is already over does not wait.</summary>
public readonly struct Wait
{
    enum Kind : byte { Frame, FrameEnd, Breath, Seconds, RealSeconds, Until, Ending, Task, Steps }

    readonly Kind kind;
    readonly double until;
    readonly object? what;

    Wait(Kind kind, double until = 0, object? what = null) => (this.kind, this.until, this.what) = (kind, until, what);

    public static Wait Frame => new(Kind.Frame, Time.Frame);         // the next frame, after OnFrame
    public static Wait FrameEnd => new(Kind.FrameEnd);               // this frame, after it has been drawn
    public static Wait Breath => new(Kind.Breath, Time.Frame);       // nothing while this frame has time left, else the next frame: for loading
    public static Wait Seconds(float seconds) => new(Kind.Seconds, Time.Now + seconds - Time.Tolerance);   // of game time
    public static Wait RealSeconds(float seconds) => new(Kind.RealSeconds, Time.RealNow + seconds - Time.Tolerance);
    public static Wait Until(Func<bool> condition) => new(Kind.Until, 0, condition);   // tested now and then once a frame
    public static Wait For(IEnumerator<Wait> steps) => new(Kind.Steps, 0, steps);      // steps inside steps
    public static Wait For(Routine routine) => new(Kind.Ending, 0, routine);
    public static Wait For(Task task) => new(Kind.Task, 0, task);
    internal static Wait For(IEnding ending) => new(Kind.Ending, 0, ending);

    internal bool IsForFrameEnd => kind == Kind.FrameEnd;

    /// <summary>Steps to take inside the ones that yielded this.</summary>
    internal IEnumerator<Wait>? Steps => kind == Kind.Steps ? (IEnumerator<Wait>)what! : null;

    internal bool IsOver => kind switch
    {
        Kind.Frame => Time.Frame > until,
        Kind.Breath => Time.Frame > until || App.Backend.Now - Time.FrameBegan < Time.ForLoading,
        Kind.Seconds => Time.Now >= until,
        Kind.RealSeconds => Time.RealNow >= until,
        Kind.Until => ((Func<bool>)what!)(),
        Kind.Ending => ((IEnding)what!).IsOver,
        Kind.Task => ((Task)what!).IsCompleted,
        _ => false,
    };

    /// <summary>A failed task fails whoever waits for it.</summary>
    internal void PassFailure()
    {
        if (kind == Kind.Task) ((Task)what!).GetAwaiter().GetResult();
    }

    public Awaiter GetAwaiter()
    {
        if (Steps is not { } steps) return new(this);

        var routine = new Routine(steps);
        routine.Advance();
        return new(For(routine));
    }

    public readonly struct Awaiter : INotifyCompletion
    {
        readonly Wait wait;

        internal Awaiter(Wait wait) => this.wait = wait;

        public bool IsCompleted => wait.IsOver;
        public void OnCompleted(Action next) => Waiting.Add(wait, next);
        public void GetResult() => wait.PassFailure();
    }
}

/// <summary>Something that can be waited for.</summary>
interface IEnding { bool IsOver { get; } }
