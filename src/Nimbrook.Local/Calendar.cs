using System.Globalization;
using Nimbrook.Engine;

namespace Nimbrook.Local;

/// <summary>The days of the game, which begin everywhere at the same moment.</summary>
public static class Calendar
{
    public const int HoursAheadOfUtc = 8;
    const string First = "first day", Form = "yyyyMMdd";

    /// <param name="time">Unix milliseconds.</param>
    internal static DateTime Day(long time) => Moment(time).Date;

    /// <param name="time">Unix milliseconds.</param>
    internal static DateTime Moment(long time) => DateTimeOffset.FromUnixTimeMilliseconds(time).UtcDateTime.AddHours(HoursAheadOfUtc);

    /// <summary>On which the player came to the valley.</summary>
    internal static DateTime FirstDay(ISettingsStore store, DateTime today)
    {
        if (!store.Has(First)) store.Set(First, today.ToString(Form, CultureInfo.InvariantCulture));
        return DateTime.ParseExact(store.GetText(First, ""), Form, CultureInfo.InvariantCulture);
    }
}
