using System.Globalization;

namespace Nimbrook;

/// <summary>What some places of a driftland's board bring.</summary>
/// <param name="From">The first and the last place, from 1.</param>
public sealed record RankRewardData(int From, int To, IReadOnlyList<GoodsData> GoodsList)
{
    static readonly (int From, int To)[] places = [(1, 1), (2, 2), (3, 3), (4, 10), (11, 20), (21, 100)];

    public bool Covers(int place) => From <= place && place <= To;

    /// <param name="text">Kinds of things and their numbers, "Event_Elf1_0,2;Dreamflower_5,1"; each driftland has its own things for a kind.</param>
    /// <param name="index">Of the group of places, the best first.</param>
    public static RankRewardData Of(EventArea area, EventLevelID land, string text, int index)
    {
        var (from, to) = index < places.Length ? places[index] : default;
        return new(
            from, to,
            [.. text.Split(';')
                .Select(static one => one.Split(','))
                .Where(static one => one.Length > 1)
                .Select(one => new GoodsData(
                    GoodsType.Item, area.ObjectOf(land, one[0]), int.TryParse(one[1], CultureInfo.InvariantCulture, out int count) ? count : 0))]);
    }
}
