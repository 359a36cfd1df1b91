namespace XUtils;

// Times that are left, as panels show them.
public static partial class Tools
{
    public static string GetCurrentDayRemainString() => UIGlobal.GetFormatTime(GetCurrentDayRemainTimeSpan());
}
