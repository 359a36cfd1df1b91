namespace Nimbrook;

public static partial class TimeC
{
    public static class Cn
    {
        /// <summary>Unix time 0. A date that could not be read is this one, too.</summary>
        public static readonly DateTime Epoch = new(1970, 1, 1, 8, 0, 0);
        /// <summary>Stored dates before it were never set.</summary>
        public static readonly DateTime DefaultStart = new(2020, 1, 1, 8, 0, 0);
        /// <summary>The year 2099.</summary>
        public const long longTimeAfter_s = 4070880000, longTimeAfter_ms = longTimeAfter_s * 1000;

        public static DateTime Now => Server.Now();

        /// <summary>From seconds, or else from milliseconds.</summary>
        public static DateTime FromUnixTime(long unixTimeInSeconds, bool second = true) =>
            Epoch.AddTicks(unixTimeInSeconds * (second ? TimeSpan.TicksPerSecond : TimeSpan.TicksPerMillisecond));
        public static DateTime FromUnixTime(ulong unixTimeInSeconds, bool second = true) => FromUnixTime((long)unixTimeInSeconds, second);

        /// <summary>Whole seconds or milliseconds, rounded down.</summary>
        public static ulong GetTimeStamp(DateTime dt, bool second = true) =>
            (ulong)(long)Math.Floor((decimal)(dt - Epoch).Ticks / (second ? TimeSpan.TicksPerSecond : TimeSpan.TicksPerMillisecond));
        public static long GetEpochTimestampFromNow(bool second = true) => (long)GetTimeStamp(Now, second);
    }
}
