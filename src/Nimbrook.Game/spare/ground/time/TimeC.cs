namespace Nimbrook;

public static partial class TimeC
{
    public static DateTime GetSundayDateSameWeek(DateTime time) => GetMondayDateSameWeek(time).AddDays(6);
}
