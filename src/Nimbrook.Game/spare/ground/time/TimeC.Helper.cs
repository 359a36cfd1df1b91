/*
 * Finds the last given weekday, counting back from Cn.Now.
 */
namespace Nimbrook;

public static partial class TimeC
{
    public static partial class Helper
    {
        public static DateTime GetLastTargetWeekDayFromNow(DayOfWeek dayOfWeek) => GetLastTargetWeekDay(Cn.Now, dayOfWeek);
    }
}
