namespace Nimbrook;

/// <summary>What holds eggs like a given one: a small thing, and a great one.</summary>
public static class EggNestChestMap
{
    static readonly Dictionary<string, (string Chest, string Vault)> map = [];

    public static void Load() => Read(new ExcelTextDatabase().InitByResources(nameof(EggNestChestMap)).Rows);

    internal static void Read(List<ExcelRow> rows)
    {
        map.Clear();
        foreach (var row in rows)
            if (row.Cell("Egg").String is { Length: > 0 } egg && !map.TryAdd(egg, (row.Cell("Chest").String, row.Cell("Vault").String)))
                Log.Error($"{nameof(EggNestChestMap)} has two rows for {egg}; the first counts");
    }

    public static MatchObjectDefinition? TryGetChestDefinition(string egg) => MatchObjectDefinition.GetDefinition(map.GetValueOrDefault(egg).Chest ?? "");
    public static MatchObjectDefinition? TryGetVaultDefinition(string egg) => MatchObjectDefinition.GetDefinition(map.GetValueOrDefault(egg).Vault ?? "");
}
