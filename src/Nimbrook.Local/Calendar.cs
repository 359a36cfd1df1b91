namespace Nimbrook.Local;

/// <summary>The days of the game, which begin everywhere at the same moment.</summary>
public static class Calendar
{
    public const int HoursAheadOfUtc = 8;

    /// <param name="time">Unix milliseconds.</param>
    internal static DateTime Day(long time) => DateTimeOffset.FromUnixTimeMilliseconds(time).UtcDateTime.AddHours(HoursAheadOfUtc).Date;
}
