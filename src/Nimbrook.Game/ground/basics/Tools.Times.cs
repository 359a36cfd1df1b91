namespace XUtils;

// Times as texts, and back. All are wall-clock times of the game.
public static partial class Tools
{
    const int SecondsPerDay = 86400;

    static string Clock(TimeSpan time) => $"{(int)time.TotalHours:00}:{time.Minutes:00}:{time.Seconds:00}";

    public static long ConvertDateTimeToSecond0(DateTime dateTime) => (long)TimeC.Cn.GetTimeStamp(dateTime);

    public static int GetCurrentDayRemainSeconds() => SecondsPerDay - (int)TimeC.Cn.Now.TimeOfDay.TotalSeconds;
    public static TimeSpan GetCurrentDayRemainTimeSpan() => TimeC.Helper.CountDownToTomorrow();
}
