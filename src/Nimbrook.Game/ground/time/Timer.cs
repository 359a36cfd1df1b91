/*
 * Holds the seconds left and the full length of one countdown, and changes them only when its
 * owner calls. Update takes time off, Done and Going compare what is left with zero, and Reset
 * starts over. A timer made with a range draws its length anew at each Reset; others repeat the
 * last length that was set. The save data carries all three fields, so a loaded timer goes on
 * where it stood.
 */
namespace Nimbrook;

/// <summary>Counts down seconds of game time. Whoever owns it moves it on.</summary>
public sealed partial class Timer
{
    const float k_defaultTimerTime = 1;

    float m_timeLeft, m_originalTime;
    RangeF? m_timeRange;   // a reset draws the new length from it

    public Timer(float seconds = k_defaultTimerTime) => Set(seconds);
    public Timer(float hours, float minutes, float seconds) : this(GetSeconds(hours, minutes, seconds)) { }
    public Timer(float min, float max) : this(new RangeF(min, max)) { }
    public Timer(RangeF lifeRange)
    {
        m_timeRange = lifeRange;
        Reset();
    }
    public Timer(SaveData_Timer data) => InitFromSaveData(data);

    public float OriginalTime => m_originalTime;
    public float Time => m_timeLeft;
    public float TimeLeft => m_timeLeft;
    public bool Done => m_timeLeft <= 0;
    public bool Going => m_timeLeft > 0;
    /// <summary>Percents are fractions here.</summary>
    public float PercentLeft => m_timeLeft / m_originalTime;
    public float PercentElapsed => (m_originalTime - m_timeLeft) / m_originalTime;

    /// <summary>
    /// Leaves m_timeRange alone: a timer that has a range draws from it again at the next Reset,
    /// whatever was set here.
    /// </summary>
    public void Set(float newLifetime) => m_timeLeft = m_originalTime = newLifetime;
    /// <summary>Draws once; a later reset gives the same length again.</summary>
    public void Set(RangeF newLifetimeRange) => Set(newLifetimeRange.Random());

    /// <summary>
    /// Without a clamp the time left falls below zero, and a negative delta can lift it above the
    /// full length.
    /// </summary>
    public void Update(float deltaTime) => m_timeLeft -= deltaTime;

    public void Update(float deltaTime, bool clamp)
    {
        Update(deltaTime);
        if (!clamp) return;
        // Only the end that the step moves towards is limited: forward stops at zero, backward at
        // the full length.
        if (deltaTime > 0) m_timeLeft = Math.Max(m_timeLeft, 0);
        if (deltaTime < 0) m_timeLeft = Math.Min(m_timeLeft, m_originalTime);
    }

    public bool IsUpdateDone(float deltaTime)
    {
        Update(deltaTime);
        return Done;
    }

    public void Reset() => Set(m_timeRange?.Random() ?? m_originalTime);
    /// <summary>
    /// Changes only the time left; the length stays, so the percentages follow the jump.
    /// </summary>
    public void TimeTravelTo(float updatedTime) => m_timeLeft = updatedTime;

    public void InitFromSaveData(SaveData_Timer data)
    {
        m_timeLeft = data.m_timeLeft;
        m_originalTime = data.m_originalTime;
        // Without a range in the data the timer keeps the one it has.
        if (data.m_timeRange != null) m_timeRange = new(data.m_timeRange);
    }

    public SaveData_Timer GetSaveDataObject() => new()
    {
        m_timeLeft = m_timeLeft,
        m_originalTime = m_originalTime,
        m_timeRange = m_timeRange?.GetSaveDataObject(),
    };

    public override string ToString() => $"Timer: {m_timeLeft}";
}
