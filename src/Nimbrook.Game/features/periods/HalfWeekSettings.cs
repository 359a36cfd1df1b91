using System.Globalization;
using System.Text.Json.Nodes;

namespace Nimbrook;

/// <summary>What the operator says about a pass that lasts half a week. Without it there is none.</summary>
/// <param name="State">0 off, 1 on, 2 on until the running half is over.</param>
/// <param name="UnlockPower">The glow at which its button comes.</param>
/// <param name="OpenPower">The glow at which it can begin.</param>
/// <param name="StartTime">A Sunday.</param>
/// <param name="Plus">There is one in the first half of the week, too.</param>
/// <param name="Groups">What the weeks are about, by turns; from 1.</param>
public sealed record HalfWeekSettings(int State, int UnlockPower, int OpenPower, DateTime StartTime, bool Plus, int[] Groups)
{
    const int UsualUnlockPower = 50, UsualOpenPower = 110;
    static readonly DateTime usualStart = new(2021, 9, 12);

    /// <summary>A value that cannot be read is the usual one.</summary>
    internal static HalfWeekSettings Read(JsonObject? text)
    {
        var start = DateTime.TryParseExact($"{text?["start_time"]}", Consts.TimeFormat_Day, CultureInfo.InvariantCulture, DateTimeStyles.None, out var day) ? day : usualStart;
        return new(
            Number("state", 0) is (1 or 2) and var state ? state : 0, Number("unlock_power", UsualUnlockPower), Number("open_power", UsualOpenPower),
            TimeC.Helper.GetLastTargetWeekDay(start, DayOfWeek.Sunday), Number("plus", 0) > 0,
            [.. $"{text?["type"]}".Split(',').Select(static number => int.TryParse(number, CultureInfo.InvariantCulture, out int group) ? Math.Max(1, group) : 1)]);

        int Number(string name, int usual) => int.TryParse($"{text?[name]}", CultureInfo.InvariantCulture, out int number) ? number : usual;
    }
}

/// <summary>Those of one pass, as they are now.</summary>
public sealed class HalfWeekConfig(string key)
{
    readonly PackConfig<JsonObject> config = new(key);
    JsonObject? read;
    HalfWeekSettings now = HalfWeekSettings.Read(null);

    public HalfWeekSettings Now
    {
        get
        {
            if (config.Value != read) now = HalfWeekSettings.Read(read = config.Value);
            return now;
        }
    }

    public HalfWeek Half => HalfWeek.At(TimeC.Cn.Now, Now.StartTime, Now.Plus);

    /// <summary>From 1.</summary>
    public int GroupOf(int week) => Now.Groups[week % Now.Groups.Length];

    /// <summary>What a week is about. The first one when there is none of that number.</summary>
    public T ChooseFrom<T>(IReadOnlyList<T> groups, int week)
    {
        if (groups.ElementAtOrDefault(GroupOf(week) - 1) is { } group) return group;

        Log.Error($"{key} has no group {GroupOf(week)}");
        return groups[0];
    }
}
