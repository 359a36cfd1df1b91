namespace Nimbrook;

/// <summary>What panels share.</summary>
public static partial class UIGlobal
{
    /// <summary>A time in at most two units.</summary>
    public static string GetFormatTime(int secondsLeft) => NotBuilt.Yet<string>("times on panels", $"{secondsLeft}");
    public static string GetFormatTime(TimeSpan timeSpan) => GetFormatTime((int)timeSpan.TotalSeconds);
}
