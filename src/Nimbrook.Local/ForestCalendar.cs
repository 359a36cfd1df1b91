using System.Text.Json.Nodes;

namespace Nimbrook.Local;

/// <summary>A wood comes twice a month, in its second week and from the 22nd on, and each time it is another one, until all have been there. It is announced a day before.</summary>
public static class ForestCalendar
{
    const int WoodsAhead = 3;                           // the game asks once, and may run for weeks

    static readonly DateTime firstRound = new(2027, 1, 1);

    /// <summary>In the order in which they come, two a month.</summary>
    static readonly string[] names =
    [
        "ForestBaking",
        "ForestDiy",
        "ForestClassicalConcert",
        "ForestArena",
        "ForestUndead",
        "ForestHangingGarden",
        "ForestSummerBeach",
        "ForestPharaoh",
        "ForestPolarKingdom",
        "ForestTropic",
        "ForestAladdin",
        "ForestAtlantis",
        "ForestCarnival",
        "ForestAvalon",
        "ForestSakura",
        "ForestGlamourQueen",
    ];

    public static JsonObject On(DateTime day)
    {
        var months = Enumerable.Range(0, WoodsAhead).Select(ahead => new DateTime(day.Year, day.Month, 1).AddMonths(ahead));
        var woods = months.SelectMany(static month => new[]
        {
            (Name: NameOf(month, 0), Start: month.AddDays(7), End: month.AddDays(14)),
            (Name: NameOf(month, 1), Start: month.AddDays(21), End: month.AddMonths(1)),
        });
        return new() { ["forest_config"] = new JsonObject { ["events"] = new JsonArray([.. woods.Where(wood => wood.End > day).Take(WoodsAhead).Select(static wood => Entry(wood.Name, wood.Start, wood.End))]) } };
    }

    /// <param name="visit">0 or 1 in each month.</param>
    static string NameOf(DateTime month, int visit)
    {
        int visits = ((month.Year - firstRound.Year) * 12 + month.Month - firstRound.Month) * 2 + visit, count = names.Length;
        return names[(visits % count + count) % count];
    }

    static JsonObject Entry(string name, DateTime start, DateTime end) => new()
    {
        ["event_id"] = name, ["dates"] = new JsonArray(new JsonObject { ["notice"] = EventCalendar.Text(start.AddDays(-1)), ["start"] = EventCalendar.Text(start), ["end"] = EventCalendar.Text(end) }),
    };
}
