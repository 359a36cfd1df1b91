namespace Nimbrook;

/// <summary>What panels share.</summary>
public static partial class UIGlobal
{
    /// <summary>A time in at most two units, the largest first: "1d 4h", "3m 20s".</summary>
    public static string GetFormatTime(int secondsLeft)
    {
        var left = TimeSpan.FromSeconds(Math.Max(0, secondsLeft));
        ReadOnlySpan<(int Count, string Unit)> units = [(left.Days, "Day"), (left.Hours, "Hour"), (left.Minutes, "Minute"), (left.Days > 0 ? 0 : left.Seconds, "Second")];
        string text = "";
        int written = 0;
        foreach (var (count, unit) in units)
        {
            if (count == 0 || written == 2) continue;

            text += (written++ > 0 ? " " : "") + count + Mark(unit);
        }
        return written > 0 ? text : 0 + Mark("Second");

        static string Mark(string unit) => LanguageManager.GetText("UI/Time/Short" + unit);
    }

    public static string GetFormatTime(TimeSpan timeSpan) => GetFormatTime((int)timeSpan.TotalSeconds);
    public static string GetFormatTime(TimeStamp? endTimeStamp) => endTimeStamp is null ? "" : GetFormatTime((int)endTimeStamp.SecondsLeft);

    /// <summary>Hours, minutes and seconds with two digits each; more than a day counts as hours.</summary>
    public static string GetFormatCountDownTime(TimeSpan timeSpan) => $"{(int)timeSpan.TotalHours:00}:{timeSpan.Minutes:00}:{timeSpan.Seconds:00}";
    public static string GetFormatCountDownTime(int secondsLeft) => GetFormatCountDownTime(TimeSpan.FromSeconds(secondsLeft));
}
