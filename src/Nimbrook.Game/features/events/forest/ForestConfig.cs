namespace Nimbrook;

/// <summary>The way through the wood, from the sheet.</summary>
public static class ForestConfig
{
    public const int LastLevel = 50;
    const string k_DataResourceFileName = "Forest_IndexTable";

    public static readonly Dictionary<int, ForestLevelData> ForestDataDic = [];

    public static void LoadForestConfig()
    {
        ForestDataDic.Clear();
        foreach (var row in new ExcelTextDatabase().InitByResources(k_DataResourceFileName).Rows)
        {
            var level = new ForestLevelData(row);
            ForestDataDic[level.index] = level;
        }
    }

    public static ForestLevelData? GetForestDataByIndex(int index) => ForestDataDic.GetValueOrDefault(index);
}
