namespace Nimbrook;

/// <summary>A row of the sheet "BuffList": how a kind of buff is given and what it is called.</summary>
public sealed record BuffData(BuffImproveID id, bool percentage, string key_name)
{
    static readonly Dictionary<BuffImproveID, BuffData> buffDataDict = [];

    public static BuffData? GetBuffDataByID(BuffImproveID id) => buffDataDict.GetValueOrDefault(id);

    public static void LoadBuffData()
    {
        buffDataDict.Clear();
        foreach (var row in new ExcelTextDatabase().InitByResources("BuffList").Rows)
            if (row["id"] is { HasValue: true } id) buffDataDict[id.Enum<BuffImproveID>()] = new(id.Enum<BuffImproveID>(), row["percentage"].Bool, row["key-name"].String);
    }
}
