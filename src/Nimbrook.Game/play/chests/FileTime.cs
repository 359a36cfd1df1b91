namespace Nimbrook;

/// <summary>Moments of the game's clock as saves hold them: in ticks since the year 1601, just as the clock read.</summary>
static class FileTime
{
    public static readonly DateTime First = DateTime.FromFileTimeUtc(0);

    public static long Of(DateTime moment) => moment.ToFileTimeUtc();

    /// <summary>What no clock can have shown is the first or the last moment.</summary>
    public static DateTime Read(long saved) => DateTime.FromFileTimeUtc(Math.Clamp(saved, 0, (DateTime.MaxValue - First).Ticks));
}
