namespace Nimbrook;

// A time that comes again and again, in cycles of equal length.
public sealed partial class TimeStamp
{
    /// <summary>How often the time has come, the first included. When told so, it moves on to the next one.</summary>
    public int Appointment_GetElapsedCycles(int cycleLengthSeconds, bool makeTimerCurrent)
    {
        int elapsed = GetElapsedSecondsSince(this);
        if (cycleLengthSeconds == 0 || elapsed < 0) return 0;

        if (makeTimerCurrent) Appointment_MakeCurrent(cycleLengthSeconds);
        return elapsed / cycleLengthSeconds + 1;
    }

    /// <summary>Moves on to the next time that is still to come.</summary>
    public void Appointment_MakeCurrent(int cycleLengthSeconds)
    {
        int elapsed = GetElapsedSecondsSince(this);
        if (cycleLengthSeconds != 0 && elapsed >= 0) ResetTo(cycleLengthSeconds - elapsed % cycleLengthSeconds);
    }
}
