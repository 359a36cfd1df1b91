/*
 * Turns the seconds left in the current week into text.
 */
namespace XUtils;

public static partial class Tools
{
    public static string GetCurrentWeekRemainString() => UIGlobal.GetFormatTime(GetCurrentWeekRemainSeconds());
}
