namespace Nimbrook;

/// <summary>What all goals of a driftland together bring, from the sheet.</summary>
public static class EventLevelGoalRewardConfigData
{
    const string Common = "Common", CommonAnew = "CommonVer2";

    static Dictionary<string, List<GoodsData>> lists = [];

    public static void Load() => lists = new ExcelTextDatabase().InitByResources(nameof(EventLevelGoalRewardConfigData)).Rows
        .ToDictionary(static row => row.Cell("List").String, static row => GoodsData.GetGoodsData(row.Cell("Gifts").String));

    public static List<GoodsData> For(EventArea area) =>
        (lists.GetValueOrDefault(area.IsFestival ? nameof(EventArea.Festival) : area.Current.ToString())
            ?? lists.GetValueOrDefault(GameCfgC.GetUseNewEventSetting() ? CommonAnew : Common) ?? [])
            .ConvertAll(gift => gift with { goodsName = area.ObjectOf(gift.goodsName) });
}
