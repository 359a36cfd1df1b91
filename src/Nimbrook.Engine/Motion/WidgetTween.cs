/*
 * Moves a share between 0 and 1 in either direction and lets each subclass turn it into a
 * position, scale, angle, alpha or color. Entered registers the component with Motion, and Move
 * then waits out the delay, advances the share and calls Show with its eased value. At an end,
 * Repeat decides whether it jumps back, turns round or switches itself off and calls Finished.
 * Play, Reset and Finish change the same share, direction and waiting time from outside.
 */
using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>A tween as a component, set up in a template and played forwards or backwards by code. While it is on, it plays.</summary>
public abstract class WidgetTween : Component, IMoving
{
    float share;                                        // of the way from its start to its end
    int direction = 1;
    float waited;
    bool isMoving;

    public float Seconds { get; set; } = 1;
    public float Delay { get; set; }
    public Ease Ease { get; set; } = Ease.Linear;
    public Repeat Repeat { get; set; }
    public bool RealTime { get; set; }
    public Action? Finished { get; set; }

    /// <summary>From where it stands.</summary>
    public void Play(bool forward = true)
    {
        // The share is left alone: played forwards again at its end, it is over on the next move
        // unless Reset comes first.
        direction = forward ? 1 : -1;
        waited = 0;
        IsOn = true;
    }

    /// <summary>To its start, or to its end after a backward play.</summary>
    public void Reset()
    {
        share = direction > 0 ? 0 : 1;
        waited = 0;
        Show(Ease.At(share));
    }

    /// <summary>Jumps to its end and stops.</summary>
    public void Finish()
    {
        // Finished is not invoked from here; that happens when Move reaches the end.
        share = direction > 0 ? 1 : 0;
        Show(Ease.At(share));
        IsOn = false;
    }

    private protected abstract void Show(float share);

    internal override void Entered()
    {
        if (isMoving) return;

        isMoving = true;
        Motion.Add(this);
    }

    bool IMoving.Move()
    {
        isMoving = IsAwake;
        if (!IsAwake) return false;

        float delta = RealTime ? Time.RealDelta : Time.Delta;
        // Keeps growing after the delay, so later rounds of a repeat do not wait again.
        waited += delta;
        if (waited < Delay) return true;

        // With Seconds at 0 or below, one move covers the whole way.
        share += direction * (Seconds > 0 ? delta / Seconds : 1);
        // The direction counts too: a forward play still at 0 has not ended.
        bool isOver = share is <= 0 or >= 1 && (direction > 0 ? share >= 1 : share <= 0);
        // Keeps what went beyond the end, so a loop stays in time: 1.03 becomes 0.03, and
        // backwards -0.03 becomes 0.97.
        if (isOver && Repeat == Repeat.Loop) share -= direction;
        else if (isOver && Repeat == Repeat.PingPong) (share, direction) = (Math.Clamp(share, 0, 1), -direction);
        share = Math.Clamp(share, 0, 1);
        Show(Ease.At(share));
        if (!isOver || Repeat != Repeat.Once) return true;

        // Cleared before Finished runs, so that a Play from there can register the component anew.
        isMoving = false;
        IsOn = false;
        try { Finished?.Invoke(); }
        catch (Exception error) { Log.Failure(error, this, nameof(Finished)); }
        return false;
    }
}

public sealed class MoveTween : WidgetTween
{
    public Vector3 From { get; set; }
    public Vector3 To { get; set; }
    private protected override void Show(float share) => Node.Position = From + (To - From) * share;
}

public sealed class ScaleTween : WidgetTween
{
    public Vector3 From { get; set; }
    public Vector3 To { get; set; }
    private protected override void Show(float share) => Node.Scale = From + (To - From) * share;
}

public sealed class TurnTween : WidgetTween
{
    public float From { get; set; }
    public float To { get; set; }
    /// <summary>
    /// Unlike Tween.Turn it takes the numbers as they are: from 350 to 10 it turns back by 340
    /// degrees.
    /// </summary>
    private protected override void Show(float share) => Node.Turn = From + (To - From) * share;
}

public sealed class AlphaTween : WidgetTween
{
    public float From { get; set; }
    public float To { get; set; }

    private protected override void Show(float share)
    {
        float alpha = From + (To - From) * share;
        // A widget has an alpha of its own; for another drawing it is put into the color, whose
        // other channels stay. Without a drawing nothing happens.
        if (Node.Get<Drawing>() is Widget widget) widget.Alpha = alpha;
        else if (Node.Get<Drawing>() is { } drawing) drawing.Color = drawing.Color with { A = alpha };
    }
}

public sealed class ColorTween : WidgetTween
{
    public Color From { get; set; }
    public Color To { get; set; }

    private protected override void Show(float share)
    {
        float Mix(float from, float to) => from + (to - from) * share;
        if (Node.Get<Drawing>() is { } drawing) drawing.Color = new(Mix(From.R, To.R), Mix(From.G, To.G), Mix(From.B, To.B), Mix(From.A, To.A));
    }
}
