using System.Text.Json.Nodes;

namespace Nimbrook.Local;

/// <summary>A wood comes twice a month, in its second week and from the 22nd on, and each time it is another one: the same is back after three months. It is announced a day before.</summary>
public static class ForestCalendar
{
    const int WoodsAhead = 3;                           // the game asks once, and may run for weeks

    /// <summary>Two a month, beginning with December.</summary>
    static readonly string[] names = ["ForestSakura", "ForestGlamourQueen", "ForestAladdin", "ForestAtlantis", "ForestCarnival", "ForestAvalon"];

    public static JsonObject On(DateTime day)
    {
        var months = Enumerable.Range(0, WoodsAhead).Select(ahead => new DateTime(day.Year, day.Month, 1).AddMonths(ahead));
        var woods = months.SelectMany(static month => new[]
        {
            (Name: names[month.Month * 2 % names.Length], Start: month.AddDays(7), End: month.AddDays(14)),
            (Name: names[month.Month * 2 % names.Length + 1], Start: month.AddDays(21), End: month.AddMonths(1)),
        });
        return new() { ["forest_config"] = new JsonObject { ["events"] = new JsonArray([.. woods.Where(wood => wood.End > day).Take(WoodsAhead).Select(static wood => Entry(wood.Name, wood.Start, wood.End))]) } };
    }

    static JsonObject Entry(string name, DateTime start, DateTime end) => new()
    {
        ["event_id"] = name, ["dates"] = new JsonArray(new JsonObject { ["notice"] = EventCalendar.Text(start.AddDays(-1)), ["start"] = EventCalendar.Text(start), ["end"] = EventCalendar.Text(end) }),
    };
}
