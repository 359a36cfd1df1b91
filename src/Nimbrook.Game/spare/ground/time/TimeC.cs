/*
 * Finds weekdays around a date; Sunday is Monday plus six days, so it closes the week.
 */
namespace Nimbrook;

public static partial class TimeC
{
    public static DateTime GetSundayDateSameWeek(DateTime time) => GetMondayDateSameWeek(time).AddDays(6);

    public static partial class Helper
    {
        public static DateTime GetLastTargetWeekDayFromNow(DayOfWeek dayOfWeek) => GetLastTargetWeekDay(Cn.Now, dayOfWeek);
    }
}
