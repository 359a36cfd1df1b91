namespace Nimbrook;

/// <summary>The gifts for points, from the sheet: one list of goals for the events of the calendar and for festivals, and one for each of a newcomer's own.</summary>
public static class EventLevelScoreRewardData
{
    const string Week = "Week";

    static readonly Dictionary<string, List<ScoreRewardData>> lists = [];

    public static void Load()
    {
        lists.Clear();
        var sheet = new ExcelTextDatabase().InitByResources(nameof(EventLevelScoreRewardData));
        foreach (string list in new[] { Week, nameof(EventLevelID.Tropic), nameof(EventLevelID.SummerBeach), nameof(EventLevelID.Undead) })
            lists[list] = [.. sheet.Rows.Where(row => row.Cell(list).Int32 > 0).Select(row => new ScoreRewardData(row.Cell("Reward ID").String, row.Cell(list).Int32, row.Cell("Gems").Int32,
                GoodsData.GetGoodsData(row.Cell("Gifts").String), GoodsData.GetGoodsData(row.Cell("Vip Gifts").String)))];
    }

    public static IReadOnlyList<ScoreRewardData> For(EventArea area) => EventArea.IsReal(area.Current) ? For(area.Current, area) : [];

    /// <summary>Festivals, and lands without a wonder of their own, have no second gifts.</summary>
    internal static IReadOnlyList<ScoreRewardData> For(EventLevelID id, EventArea area)
    {
        var list = lists.GetValueOrDefault(area.IsFestival ? Week : id.ToString()) ?? lists.GetValueOrDefault(Week) ?? [];
        return area.IsFestival || !MatchObjectDefinition.ContainsKey($"EventWonder_{id}_1") ? list.ConvertAll(static step => step with { Gifts = [step.Gifts[0]] }) : list;
    }
}
