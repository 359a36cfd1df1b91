namespace Nimbrook;

/// <summary>What the wheel holds, from the sheet. The first entry is the great prize.</summary>
public sealed record LuckyWheelDataItem(string RewardType, string RewardPrefabName, int PrefabCount, int Probability)
{
    public string ThingOn(EventArea area) => RewardType != "" ? area.ObjectOf(RewardType) : RewardPrefabName;
}

public static class LuckyWheelData
{
    public static IReadOnlyList<LuckyWheelDataItem> Items { get; private set; } = [];

    public static void Load()
    {
        var rows = new ExcelTextDatabase().InitByResources(nameof(LuckyWheelData)).Rows.OrderBy(static row => row.Cell("Reward Index").Int32);
        Items = [.. rows.Select(static row => new LuckyWheelDataItem(row.Cell("Reward Type").String, row.Cell("Reward Prefab Name").String, row.Cell("Prefab Count").Int32, row.Cell("Probability").Int32))];
        if (Items.Count is not (0 or LuckyWheel.Fields)) throw new InvalidOperationException($"the lucky wheel has {Items.Count} fields, not {LuckyWheel.Fields}");
    }
}
