using System.Globalization;

namespace Nimbrook;

public static partial class TimeC
{
    // The rules for players who are minors.
    public static partial class Helper
    {
        static readonly (DateTime First, DateTime End)[] holidays =
        [
            Days(2025, 1, 1, 1), Days(2025, 1, 28, 7), Days(2025, 4, 4, 2), Days(2025, 5, 1, 4), Days(2025, 6, 2, 1), Days(2025, 10, 1, 7),
        ];
        static readonly (DateTime First, DateTime End)[] holidaysOf2024 =
        [
            Days(2024, 1, 1, 1), Days(2024, 2, 10, 7), Days(2024, 4, 4, 2), Days(2024, 5, 1, 4), Days(2024, 6, 10, 1), Days(2024, 9, 15, 2), Days(2024, 10, 1, 6),
        ];

        static (DateTime, DateTime) Days(int year, int month, int day, int count) => (new(year, month, day), new DateTime(year, month, day).AddDays(count));

        /// <summary>The date of birth within an identity number, in ticks. Without such a number a date that is never old enough.</summary>
        public static long ConverIDNumToDate(string? idNum) =>
            idNum is not { Length: 18 } ? long.MaxValue : DateTime.ParseExact(idNum.AsSpan(6, 8), Consts.TimeFormat_Day, CultureInfo.InvariantCulture).Ticks;

        /// <summary>False when the number has the right length, but no day within.</summary>
        public static bool TryReadBirthday(string idNum, out long ticks)
        {
            ticks = long.MaxValue;
            try { ticks = ConverIDNumToDate(idNum); }
            catch (FormatException) { return false; }
            return true;
        }

        public static bool CheckIfBirthdateAdult(DateTime time, long birthDateTick) => CheckIfBirthdateSatisfyAge(time, 18, birthDateTick);
        public static bool CheckIfBirthdateSatisfyAge(DateTime time, int age, long birthDateTick) => time.AddYears(-age).Ticks >= birthDateTick;

        public static bool IsLegalHoliday(DateTime time) => IsAmong(holidays, time);
        internal static bool IsHolidayOf2024(DateTime time) => IsAmong(holidaysOf2024, time);
        static bool IsAmong((DateTime First, DateTime End)[] holidays, DateTime time) => holidays.Any(days => CheckIfTimeBetweenTwoDate(time, days.First, days.End));

        /// <summary>Minors play from 20 to 21 o'clock, from Friday to Sunday and on holidays.</summary>
        public static bool IsInPlayTime(DateTime time) => IsInPlayTime(time, IsLegalHoliday(time));
        internal static bool IsInPlayTime(DateTime time, bool isHoliday) =>
            time.Hour == 20 && (time.DayOfWeek is DayOfWeek.Friday or DayOfWeek.Saturday or DayOfWeek.Sunday || isHoliday);
    }
}
