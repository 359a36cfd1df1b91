using System.Globalization;

namespace Nimbrook;

public static partial class TimeC
{
    /// <summary>Reckoning with days and weeks.</summary>
    public static partial class Helper
    {
        public static bool IsToday(DateTime dateTime) => TimeC.IsToday(dateTime);

        /// <summary>On which the player has come.</summary>
        public static DaysOnce Lived { get; set; } = new();

        /// <summary>A new day since the one that was noted. Whatever the clock does, none comes twice.</summary>
        public static bool IsLaterDay(DateTime noted)
        {
            var today = Cn.Now.Date;
            int known = Lived.PlaceOf(noted), place = Lived.PlaceOf(today);
            if (known < 0) return (today - noted.Date).Days is > 0 or < -1;     // from before days were counted; no clock was right that shows one further ahead

            return noted.Date != today && (place < 0 || known < place);
        }

        static readonly TimeSpan correction = TimeSpan.FromHours(1);        // a clock that was put right by less was not wrong

        /// <summary>For all that ends at a time that was noted. What would go on for longer than it takes began while the clock was ahead: it is over, too, and begins anew.</summary>
        public static bool IsOver(DateTime end, TimeSpan length) => end <= Cn.Now || end - length > Cn.Now + correction;

        public static int DaysAgo(DateTime dateInPast) => DaysAgo(dateInPast, Cn.Now);
        public static int DaysAgo(DateTime dateInPast, DateTime nowDate) => Math.Max(0, (nowDate.Date - dateInPast.Date).Days);
        public static bool IsSameWeek(DateTime dt1, DateTime dt2) => GetMondayDateSameWeek(dt1) == GetMondayDateSameWeek(dt2);

        public static TimeSpan CountDownToTomorrow()
        {
            var now = Cn.Now;
            return now.Date.AddDays(1) - now;
        }

        /// <summary>The first belongs to it, the second does not.</summary>
        public static bool CheckIfTimeBetweenTwoDate(DateTime dt, DateTime dt1, DateTime dt2) => dt1 <= dt && dt < dt2;

        /// <summary>The day itself counts.</summary>
        public static DateTime GetNextTargetWeekDay(DateTime startTime, DayOfWeek dayOfWeek) => startTime.Date.AddDays((dayOfWeek - startTime.DayOfWeek + 7) % 7);
        public static DateTime GetLastTargetWeekDay(DateTime startTime, DayOfWeek dayOfWeek) => startTime.Date.AddDays(-((startTime.DayOfWeek - dayOfWeek + 7) % 7));
        public static DateTime GetNextTargetWeekDayFromNow(DayOfWeek dayOfWeek) => GetNextTargetWeekDay(Cn.Now, dayOfWeek);

        /// <summary>Week 1 holds the 1st of January.</summary>
        public static int GetWeekOfYear(DateTime dt) => CultureInfo.InvariantCulture.Calendar.GetWeekOfYear(dt, CalendarWeekRule.FirstDay, DayOfWeek.Monday);

        /// <summary>The epoch when the text has another form.</summary>
        public static DateTime ParseTime(string? timeStr, string format = Consts.TimeFormat_second) =>
            DateTime.TryParseExact(timeStr, format, CultureInfo.InvariantCulture, DateTimeStyles.None, out var time) ? time : Cn.Epoch;
    }
}
