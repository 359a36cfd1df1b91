namespace Nimbrook.Engine;

/// <summary>Tweens, pauses and calls on one time line. It begins by itself in the next frame.</summary>
public sealed class Sequence : IMoving, IEnding
{
    sealed record Item(double Start, double Length, Tween? Tween, Action? Call)
    {
        public bool IsOver { get; set; }                // in this pass
    }

    readonly List<Item> items = [];                     // by their start
    readonly int born = Time.Frame;
    double last, end, elapsed;                          // start of the last item; end of all
    int times = 1, pass;                                // times -1: endless
    Repeat repeat;

    public Sequence() => Motion.Add(this);

    public bool IsRunning { get; private set; } = true;
    bool IEnding.IsOver => !IsRunning;

    /// <summary>After all that is there.</summary>
    public Sequence Add(Tween tween) => Put(end, tween);
    /// <summary>Together with the last.</summary>
    public Sequence With(Tween tween) => Put(last, tween);
    public Sequence At(float seconds, Tween tween) => Put(seconds, tween);

    public Sequence Pause(float seconds)
    {
        last = end;
        end += seconds;
        return this;
    }

    public Sequence Call(Action action)
    {
        last = end;
        Put(new Item(end, 0, null, action));
        return this;
    }

    /// <summary>How often it runs, -1 for ever; there and back are two times. On the way back nothing is called.</summary>
    public Sequence Repeat(int times, Repeat repeat = Engine.Repeat.Loop)
    {
        (this.times, this.repeat) = (times, repeat);
        return this;
    }

    /// <summary>Leaves things as they are now or, when told so, as the tweens end. What is still to come is not called.</summary>
    public void Stop(bool finish = false)
    {
        if (!IsRunning) return;

        IsRunning = false;
        foreach (var item in items) item.Tween?.Stop(finish);
    }

    public Wait.Awaiter GetAwaiter() => Wait.For(this).GetAwaiter();

    Sequence Put(double start, Tween tween)
    {
        double length = tween.Drive();
        Put(new Item(start, length, tween, null));
        last = start;
        end = Math.Max(end, start + length);
        return this;
    }

    void Put(Item item)
    {
        int at = items.Count;
        while (at > 0 && items[at - 1].Start > item.Start) at--;
        items.Insert(at, item);
    }

    bool IMoving.Move()
    {
        if (!IsRunning) return false;
        if (born == Time.Frame) return true;

        elapsed += Time.Delta;
        while (IsRunning && elapsed >= end - Time.Tolerance)
        {
            ShowAt(end);
            if (++pass == times || end <= 0 || times < 0 && !items.Exists(static item => item.Tween is { IsRunning: true })) Finish();
            elapsed -= end;
            foreach (var item in items) item.IsOver = false;
        }
        if (IsRunning && elapsed > 0) ShowAt(elapsed);
        return IsRunning;
    }

    void Finish()
    {
        IsRunning = false;
        foreach (var item in items) item.Tween?.Stop();
    }

    void ShowAt(double time)
    {
        if (repeat == Engine.Repeat.PingPong && pass % 2 == 1) ShowBackwards(end - time);
        else ShowForwards(time);
    }

    void ShowForwards(double time)
    {
        for (int i = 0; i < items.Count && IsRunning && items[i].Start <= time + Time.Tolerance; i++)
        {
            var item = items[i];
            if (item.IsOver) continue;

            item.IsOver = time >= item.Start + item.Length - Time.Tolerance;
            if (item.Tween != null) item.Tween.ShowDriven(item.IsOver ? item.Length : time - item.Start, item.IsOver);
            else Do(item.Call!);
        }
    }

    void ShowBackwards(double time)
    {
        for (int i = items.Count - 1; i >= 0; i--)
        {
            var item = items[i];
            if (item.IsOver || time > item.Start + item.Length) continue;

            item.IsOver = time <= item.Start + Time.Tolerance;
            item.Tween?.ShowDriven(item.IsOver ? 0 : time - item.Start, isOver: false);
        }
    }

    static void Do(Action action)
    {
        try { action(); }
        catch (Exception error) { Log.Failure(error, null, "a call in a sequence"); }
    }
}
