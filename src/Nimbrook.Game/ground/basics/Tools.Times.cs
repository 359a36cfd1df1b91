using System.Globalization;

namespace XUtils;

// Times as texts, and back. All are wall-clock times of the game.
public static partial class Tools
{
    const int SecondsPerDay = 86400;

    static string Clock(TimeSpan time) => $"{(int)time.TotalHours:00}:{time.Minutes:00}:{time.Seconds:00}";
    static TimeSpan Milliseconds(long milliTime) => TimeSpan.FromMilliseconds(Math.Max(0, milliTime));

    /// <summary>Minutes, seconds and hundredths.</summary>
    public static string ConvertToMinuteTimeWithMilliSec(long milliTime) => $"{ConvertToMinuteTimeNoMilliSec(milliTime)}:{Milliseconds(milliTime).Milliseconds / 10:00}";
    public static string ConvertToMinuteTimeNoMilliSec(long milliTime) => $"{(int)Milliseconds(milliTime).TotalMinutes:00}:{Milliseconds(milliTime).Seconds:00}";
    public static string ConvertToHourTime(long milliTime) => Clock(Milliseconds(milliTime));
    public static string ConvertToHourTimeBySeconds(long secondTime) => Clock(TimeSpan.FromSeconds(secondTime));
    public static string ConvertSecondToDHMTime(long second) => $"{second / SecondsPerDay} {second / 3600 % 24:00}:{second / 60 % 60:00}";
    public static string ConvertSecondToMSTime(long second) => $"{second / 60 % 60}m {second % 60}s";
    public static string ConvertDateTimeToDHM(DateTime datetime) => $"{datetime.Day}d {datetime.Hour}:{datetime.Minute}";

    public static long ConvertDateTimeToSecond0(DateTime dateTime) => (long)TimeC.Cn.GetTimeStamp(dateTime);
    public static long ConvertDateTimeToSecond4(DateTime dateTime) => ConvertDateTimeToSecond0(dateTime);
    public static long ConvertLocalDateTimeToSecond(DateTime dateTime) => ConvertDateTimeToSecond0(dateTime);

    /// <summary>From "2020-1-31-8-30-0"; what is missing at the end is the beginning. 0 without a text or such a date.</summary>
    public static long ConvertDateTimeToSecond1(string? dateStr) => TryRead(dateStr, out var time) ? ConvertDateTimeToSecond0(time) : 0;
    /// <summary>The same as a date, or now.</summary>
    public static DateTime ConvertDateTimeToDateTime(string? dateStr) => TryRead(dateStr, out var time) ? time : TimeC.Cn.Now;

    static bool TryRead(string? dateStr, out DateTime time)
    {
        time = default;
        if (string.IsNullOrEmpty(dateStr)) return false;

        int[] parts = [1970, 1, 1, 0, 0, 0];
        string[] given = dateStr.Split('-');
        for (int i = 0; i < parts.Length && i < given.Length; i++) parts[i] = given[i].Int32();
        try { time = new(parts[0], parts[1], parts[2], parts[3], parts[4], parts[5]); }
        catch (ArgumentOutOfRangeException)
        {
            Log.Error("There is no date " + dateStr);
            return false;
        }
        return true;
    }

    /// <summary>From "20200131". 0 without a text, now for one of another form.</summary>
    public static long ConvertDateTimeToSecond2(string? dateStr) => ReadExactly(dateStr, Consts.TimeFormat_Day);
    public static long ConvertDateTimeToSecond3(string? dateStr) => ReadExactly(dateStr, Consts.TimeFormat_second);

    static long ReadExactly(string? dateStr, string format)
    {
        if (string.IsNullOrEmpty(dateStr)) return 0;
        if (DateTime.TryParseExact(dateStr, format, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time)) return ConvertDateTimeToSecond0(time);

        Log.Error("Parse date str failed:::" + dateStr);
        return ConvertCurDateTimeToSecond();
    }

    public static long ConvertCurDateTimeToSecond() => ConvertDateTimeToSecond0(TimeC.Cn.Now);
    public static DateTime ConvertTimeStampToLocalDateTime(long timeStamp) => TimeC.Cn.FromUnixTime(timeStamp);
    public static DateTime ConvertTimeStampToUniversalDateTime(long timeStamp) => TimeC.Cn.FromUnixTime(timeStamp);

    public static int GetCurrentDayRemainSeconds() => SecondsPerDay - (int)TimeC.Cn.Now.TimeOfDay.TotalSeconds;
    public static TimeSpan GetCurrentDayRemainTimeSpan() => TimeC.Helper.CountDownToTomorrow();

    /// <summary>Until Sunday begins.</summary>
    public static int GetCurrentWeekRemainSeconds() => GetCurrentDayRemainSeconds() + (6 - (int)TimeC.Cn.Now.DayOfWeek) * SecondsPerDay;
}
