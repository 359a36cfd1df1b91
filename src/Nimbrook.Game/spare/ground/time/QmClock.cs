/*
 * Measures a span between two tick times against TimeC's clock, and can restart it from now or
 * move it on by whole cycles. The current time is read anew on each call.
 */
namespace Nimbrook;

/// <summary>From one time to another, perhaps again and again.</summary>
public sealed class QmClock
{
    public long timeStart, timeEnd;   // ticks

    public QmClock() { }
    public QmClock(float inSeconds)
    {
        timeStart = now;
        timeEnd = timeStart + (long)(inSeconds * TimeSpan.TicksPerSecond);
    }
    public QmClock(long timeStart, long timeEnd) => (this.timeStart, this.timeEnd) = (timeStart, timeEnd);

    public static long now => TimeC.Cn.Now.Ticks;
    public long duration => timeEnd - timeStart;

    /// <summary>Seconds, rounded up.</summary>
    public int GetElapsed() => (int)MathF.Ceiling((float)(now - timeStart) / TimeSpan.TicksPerSecond);
    /// <summary>
    /// Negative once the end has passed by a second or more.
    /// </summary>
    public int GetRemaining() => (int)MathF.Ceiling((float)(timeEnd - now) / TimeSpan.TicksPerSecond);
    /// <summary>
    /// With a duration of 10 seconds, 25 seconds after the start give 2.
    /// </summary>
    public int GetCyclesElapsed() => (int)MathF.Floor((now - timeStart) / (float)duration);
    public bool IsDue() => now >= timeEnd;

    /// <summary>Begins anew, as long as before.</summary>
    public void Reset() => (timeStart, timeEnd) = (now, now + duration);

    /// <summary>Moves on by whole cycles.</summary>
    public void ResetCycleSensitive()
    {
        long length = duration, late = now - timeEnd;
        // Not late yet, or no length to divide by: the times stay as they are.
        if (length <= 0 || late <= 0) return;

        // Rounds the delay up to whole cycles. With length 10, end 100 and now 125, late is 25 and
        // the end moves by 30 to 130, the start to 120.
        timeEnd += (late + length - 1) / length * length;
        timeStart = timeEnd - length;
    }

    public QmClock Clone() => new(timeStart, timeEnd);
}
