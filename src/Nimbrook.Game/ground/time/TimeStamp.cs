namespace Nimbrook;

/// <summary>A point in time, in Unix seconds of the game's clock.</summary>
public sealed partial class TimeStamp
{
    public static readonly DateTime K_UNIX_EPOCH = TimeC.Cn.Epoch;
    /// <summary>The last second that a date can hold.</summary>
    public static readonly double DATE_MAX_VALUE = (DateTime.MaxValue - K_UNIX_EPOCH).TotalSeconds;
    public static readonly TimeStamp TimeZero = new(0ul);

    const int SecondsPerHour = 3600;

    ulong m_timestamp;

    public TimeStamp() => SetToNow();
    public TimeStamp(int secondsFromNow) => ResetTo(secondsFromNow);
    public TimeStamp(TimeStamp stamp) : this(stamp.m_timestamp) { }
    public TimeStamp(DateTime time) : this(TimeC.Cn.GetTimeStamp(time)) { }

    /// <param name="longest">In seconds. A stored end is never further away: the clock was ahead when that began.</param>
    public TimeStamp(ulong stored, long longest) : this(stored)
    {
        if (SecondsLeft > longest) ResetTo((int)longest);
    }
    public TimeStamp(ulong timestamp) => m_timestamp = timestamp > DATE_MAX_VALUE ? 0 : timestamp;

    public static TimeStamp Current => new();
    public static implicit operator ulong(TimeStamp stamp) => stamp.m_timestamp;

    static ulong Now => TimeC.Cn.GetTimeStamp(TimeC.Cn.Now);

    public ulong GetTime() => m_timestamp;
    public void SetToNow() => m_timestamp = Now;
    public void ResetTo(int secondsFromNow)
    {
        SetToNow();
        AddSeconds(secondsFromNow);
    }
    public void AddSeconds(int secondsFromTime) => m_timestamp = unchecked(m_timestamp + (ulong)secondsFromTime);

    /// <summary>Below zero once it has passed.</summary>
    public long SecondsLeft => (long)(m_timestamp - Now);
    public bool Going => SecondsLeft > 0;
    public bool Done => SecondsLeft < 1;

    public DateTime ConvertUtcTime() => TimeC.Cn.FromUnixTime(m_timestamp);
    public bool IsToday() => TimeC.IsToday(ConvertUtcTime());
    public int DaysToNow() => (TimeC.Cn.Now - ConvertUtcTime()).Days;
    public static int GetElapsedSecondsSince(TimeStamp initialTimeStamp) => (int)-initialTimeStamp.SecondsLeft;

    public TimeStamp(SaveData_TimeStamp data) : this(data.m_timestamp) { }
    public SaveData_TimeStamp GetSaveDataObject() => new(m_timestamp);
}
