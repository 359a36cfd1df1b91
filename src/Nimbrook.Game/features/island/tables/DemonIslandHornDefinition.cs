namespace Nimbrook;

/// <summary>How likely a merge at home brings a horn: less with each one of the day.</summary>
public static class DemonIslandHornDefinition
{
    static readonly List<(int TimesLimit, float DropChance)> DemonIslandHorn = [];

    public static void LoadDemonIslandHornConfig() => Load(new ExcelTextDatabase().InitByResources("DemonIslandHorn").Rows);

    internal static void Load(List<ExcelRow> rows)
    {
        DemonIslandHorn.Clear();
        foreach (var row in rows)
        {
            int limit = row.Int("Item Num", -1);
            if (DemonIslandHorn.Exists(known => known.TimesLimit == limit)) Log.Error($"two rows of horns go up to {limit}");
            else DemonIslandHorn.Add((limit, row.Cell("Item Chance").Float));
        }
    }

    /// <summary>The first row that reaches beyond the horns of today; one below zero has no end.</summary>
    public static float GetDropChance(int dropTimesBefore) => DemonIslandHorn.Find(row => row.TimesLimit < 0 || row.TimesLimit > dropTimesBefore).DropChance;
}
