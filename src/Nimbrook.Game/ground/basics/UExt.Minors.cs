/*
 * Hands questions about birth dates, holidays and play time on to TimeC.Helper, keeping no rules
 * or state here.
 */
namespace Nimbrook;

// The rules for minors as they were in 2024. For today's ask TimeC.Helper.
public static partial class UExt
{
    public static long ConverIDNumToDate(string? idNum) => TimeC.Helper.ConverIDNumToDate(idNum);
    public static bool CheckIfBirthdateAdult(DateTime time, long birthDateTick) => TimeC.Helper.CheckIfBirthdateAdult(time, birthDateTick);
    public static bool CheckIfBirthdateSatisfyAge(DateTime time, int age, long birthDateTick) => TimeC.Helper.CheckIfBirthdateSatisfyAge(time, age, birthDateTick);
    public static bool CheckIfTimeBetweenTwoDate(DateTime dt, DateTime dt1, DateTime dt2) => TimeC.Helper.CheckIfTimeBetweenTwoDate(dt, dt1, dt2);
    public static bool IsLegalHoliday(DateTime time) => TimeC.Helper.IsHolidayOf2024(time);
    /// <summary>
    /// The holiday answer comes from IsLegalHoliday, so play time follows the 2024 list; a date in
    /// another year is still asked of that list.
    /// </summary>
    public static bool IsInPlayTime(DateTime time) => TimeC.Helper.IsInPlayTime(time, IsLegalHoliday(time));
}
