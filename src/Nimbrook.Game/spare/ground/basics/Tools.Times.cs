namespace XUtils;

public static partial class Tools
{
    /// <summary>Minutes, seconds and hundredths.</summary>
    public static string ConvertToMinuteTimeWithMilliSec(long milliTime) => $"{ConvertToMinuteTimeNoMilliSec(milliTime)}:{Milliseconds(milliTime).Milliseconds / 10:00}";
    public static string ConvertToMinuteTimeNoMilliSec(long milliTime) => $"{(int)Milliseconds(milliTime).TotalMinutes:00}:{Milliseconds(milliTime).Seconds:00}";
    public static string ConvertToHourTime(long milliTime) => Clock(Milliseconds(milliTime));
    public static string ConvertToHourTimeBySeconds(long secondTime) => Clock(TimeSpan.FromSeconds(secondTime));
    public static string ConvertSecondToDHMTime(long second) => $"{second / SecondsPerDay} {second / 3600 % 24:00}:{second / 60 % 60:00}";
    public static string ConvertSecondToMSTime(long second) => $"{second / 60 % 60}m {second % 60}s";
    public static string ConvertDateTimeToDHM(DateTime datetime) => $"{datetime.Day}d {datetime.Hour}:{datetime.Minute}";
    public static long ConvertDateTimeToSecond4(DateTime dateTime) => ConvertDateTimeToSecond0(dateTime);
    public static long ConvertLocalDateTimeToSecond(DateTime dateTime) => ConvertDateTimeToSecond0(dateTime);

    /// <summary>From "2020-1-31-8-30-0"; what is missing at the end is the beginning. 0 without a text or such a date.</summary>
    public static long ConvertDateTimeToSecond1(string? dateStr) => TryRead(dateStr, out var time) ? ConvertDateTimeToSecond0(time) : 0;
    /// <summary>The same as a date, or now.</summary>
    public static DateTime ConvertDateTimeToDateTime(string? dateStr) => TryRead(dateStr, out var time) ? time : TimeC.Cn.Now;

    /// <summary>From "20200131". 0 without a text, now for one of another form.</summary>
    public static long ConvertDateTimeToSecond2(string? dateStr) => ReadExactly(dateStr, Consts.TimeFormat_Day);
    public static long ConvertDateTimeToSecond3(string? dateStr) => ReadExactly(dateStr, Consts.TimeFormat_second);
    public static DateTime ConvertTimeStampToLocalDateTime(long timeStamp) => TimeC.Cn.FromUnixTime(timeStamp);
    public static DateTime ConvertTimeStampToUniversalDateTime(long timeStamp) => TimeC.Cn.FromUnixTime(timeStamp);

    /// <summary>Until Sunday begins.</summary>
    public static int GetCurrentWeekRemainSeconds() => GetCurrentDayRemainSeconds() + (6 - (int)TimeC.Cn.Now.DayOfWeek) * SecondsPerDay;
}
