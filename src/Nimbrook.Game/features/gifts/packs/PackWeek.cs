namespace Nimbrook;

/// <summary>When an offer comes: once in the player's first week, and from his eighth day on in each week.</summary>
/// <param name="First">Its first day in the first week; the day on which the player first came is day 0.</param>
/// <param name="Until">The first day without it.</param>
/// <param name="Begin">Its first weekday afterwards, …</param>
/// <param name="End">… and the first one without it.</param>
public sealed record PackWeek(int First, int Until, DayOfWeek Begin, DayOfWeek End)
{
    const int DaysOfNewcomers = 7;

    static bool IsNewcomer => BasePackManager.DaysSinceFirstLogin < DaysOfNewcomers;

    public bool IsNow
    {
        get
        {
            var now = TimeC.Cn.Now;
            return IsNewcomer
                ? TimeC.Helper.CheckIfTimeBetweenTwoDate(now, GameUtil.GetFirstLoginTime().AddDays(First), GameUtil.GetFirstLoginTime().AddDays(Until))
                : (now.DayOfWeek - Begin + 7) % 7 < (End - Begin + 7) % 7;
        }
    }

    /// <summary>Of the present period, or of the next one between two periods.</summary>
    public DateTime Ends => IsNewcomer ? GameUtil.GetFirstLoginTime().AddDays(Until) : TimeC.Helper.GetNextTargetWeekDay(TimeC.Cn.Now.Date.AddDays(1), End);
}
