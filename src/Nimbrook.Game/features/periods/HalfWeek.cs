namespace Nimbrook;

/// <summary>Where a moment lies in the calendar of the passes that last half a week.</summary>
/// <param name="Week">Since the first Sunday; 0 before it.</param>
/// <param name="Plus">The first half, which only some have.</param>
/// <param name="Scores">Points are counted.</param>
/// <param name="Notice">It begins soon.</param>
/// <param name="NextChange">When the next of these answers changes.</param>
/// <param name="End">When its rewards are settled. This moment belongs to the next half.</param>
public readonly record struct HalfWeek(int Week, bool Plus, bool Scores, bool Notice, DateTime NextChange, DateTime End)
{
    const double SundayNoon = 0.5, Wednesday = 3, WednesdayNoon = 3.5, Thursday = 4, NextSunday = 7;      // days since Sunday began
    const int DaysOfWeek = 7;

    readonly record struct Stage(double Until, double End, bool Plus = false, bool Scores = false, bool Notice = false);

    static readonly Stage[] bothHalves =
    [
        new(SundayNoon, WednesdayNoon, Plus: true, Notice: true), new(WednesdayNoon, WednesdayNoon, Plus: true, Scores: true),
        new(Thursday, NextSunday, Notice: true), new(NextSunday, NextSunday, Scores: true),
    ];

    static readonly Stage[] secondHalf = [new(Wednesday, NextSunday), new(Thursday, NextSunday, Notice: true), new(NextSunday, NextSunday, Scores: true)];

    /// <summary>The end that was stored below the key. Never for whoever plays none.</summary>
    public static DateTime StoredEnd(string key) => LocalSaveManager.GetTime(key) is var end && end != TimeC.Cn.Epoch && end.Year < DateTime.MaxValue.Year ? end : DateTime.MaxValue;

    /// <summary>Never for whoever plays none.</summary>
    public static bool IsOver(DateTime end) => end != DateTime.MaxValue && TimeC.Helper.IsOver(end, TimeSpan.FromDays(DaysOfWeek));

    public static HalfWeek At(DateTime now, DateTime firstSunday, bool plusOn)
    {
        var sunday = TimeC.Helper.GetLastTargetWeekDay(now, DayOfWeek.Sunday);
        var stage = Array.Find(plusOn ? bothHalves : secondHalf, stage => now < sunday.AddDays(stage.Until));
        return new(Math.Max(0, (now.Date - firstSunday.Date).Days) / DaysOfWeek, stage.Plus, stage.Scores, stage.Notice, sunday.AddDays(stage.Until), sunday.AddDays(stage.End));
    }
}
