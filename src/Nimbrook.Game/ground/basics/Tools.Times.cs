using System.Globalization;

namespace XUtils;

// Times as texts, and back. All are wall-clock times of the game.
public static partial class Tools
{
    const int SecondsPerDay = 86400;

    static string Clock(TimeSpan time) => $"{(int)time.TotalHours:00}:{time.Minutes:00}:{time.Seconds:00}";
    static TimeSpan Milliseconds(long milliTime) => TimeSpan.FromMilliseconds(Math.Max(0, milliTime));

    public static long ConvertDateTimeToSecond0(DateTime dateTime) => (long)TimeC.Cn.GetTimeStamp(dateTime);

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

    static long ReadExactly(string? dateStr, string format)
    {
        if (string.IsNullOrEmpty(dateStr)) return 0;
        if (DateTime.TryParseExact(dateStr, format, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time)) return ConvertDateTimeToSecond0(time);

        Log.Error("Parse date str failed:::" + dateStr);
        return ConvertCurDateTimeToSecond();
    }

    public static long ConvertCurDateTimeToSecond() => ConvertDateTimeToSecond0(TimeC.Cn.Now);

    public static int GetCurrentDayRemainSeconds() => SecondsPerDay - (int)TimeC.Cn.Now.TimeOfDay.TotalSeconds;
    public static TimeSpan GetCurrentDayRemainTimeSpan() => TimeC.Helper.CountDownToTomorrow();
}
