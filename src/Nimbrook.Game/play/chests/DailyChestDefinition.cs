namespace Nimbrook;

/// <summary>The chest of one day. After the last one the first comes again.</summary>
public sealed record DailyChestDefinition(int Step, string ChestId)
{
    public const string k_DataResourceFileName = "DailyChests";

    public static readonly List<DailyChestDefinition> Definitions = [];

    public static void LoadDailyChestDefinitions()
    {
        Definitions.Clear();
        foreach (var row in new ExcelTextDatabase().InitByResources(k_DataResourceFileName).Rows)
            if (row.Cell("Step").HasValue) Definitions.Add(new(row.Cell("Step").Int32, row.Cell("Chest ID").String));
    }

    /// <summary>Null when the sheet is empty.</summary>
    public static DailyChestDefinition? GetChestDefinitionAfterDays(int index) => Definitions.Count == 0 ? null : Definitions[index % Definitions.Count];
}
