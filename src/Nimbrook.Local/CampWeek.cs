using System.Text.Json.Nodes;

namespace Nimbrook.Local;

/// <summary>
/// For a week each month the camps sing. What it brings stands in <c>content/platform/settings/campweek.json</c>; here are its days, who can be
/// bought to join in, and what counts. Told is the week that goes on, or else the next one.
/// </summary>
public static class CampWeek
{
    const int FirstDay = 8, Days = 7, Hour = 10, HoursOfNotice = 24;
    const int Match5Plus = 3;                               // the game's number for a merge of five and more

    static readonly string[] singers = ["Dragon_River_1_Root", "Dragon_Sharp_1_Root", "Dragon_Spotted_1_Root", "Dragon_Wood_1_Root"];

    /// <summary>Things of these levels count so many times: the greater, the louder.</summary>
    static readonly (int Level, int Times)[] louder = [(4, 2), (5, 3), (6, 4), (7, 5), (8, 6)];

    public static JsonObject On(DateTime day)
    {
        var first = new DateTime(day.Year, day.Month, FirstDay, Hour, 0, 0);
        if (day >= first.AddDays(Days)) first = first.AddMonths(1);
        return new()
        {
            ["live_event"] = new JsonObject
            {
                ["ID"] = $"Song_{first:yyyy_MM}", ["TeaserStartDateTimestamp"] = Seconds(first.AddHours(-HoursOfNotice)), ["StartDateTimestamp"] = Seconds(first), ["EndDateTimestamp"] = Seconds(first.AddDays(Days)),
                ["CustomData"] = new JsonObject
                {
                    ["level_name"] = "Level_Home_Ex", ["event_icon_sprite_name"] = "tune_2",
                    ["event_dragon_id"] = singers[first.Month % singers.Length], ["event_currency"] = 100, ["soft_currency"] = 0, ["soft_currency_rewards"] = new JsonArray("Life_Orb_5_Root", "Mystery_Egg_2"),
                    ["action_reward"] = new JsonObject
                    {
                        ["Action"] = Match5Plus,
                        ["Multipliers"] = new JsonArray([new JsonObject { ["CurrencyMultiplier"] = 5 }, .. louder.Select(static one => new JsonObject { ["Level"] = one.Level, ["CurrencyMultiplier"] = one.Times })]),
                    },
                }.ToJsonString(),
            },
        };
    }

    static long Seconds(DateTime time) => new DateTimeOffset(time.AddHours(-Calendar.HoursAheadOfUtc), TimeSpan.Zero).ToUnixTimeSeconds();
}
