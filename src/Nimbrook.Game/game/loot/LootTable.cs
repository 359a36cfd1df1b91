namespace Nimbrook;

/// <summary>Something is rolled from it: the first entry whose own chance hits, else the default.</summary>
public sealed partial class LootTable
{
    const string LevelLootPrefix = "#LevelLoot_";       // the rest of the name follows the present level's own prefix
    const int MostEntries = 6;

    public const string k_LOOT_FOR_HOME_EGG_PROXY_BELOW_MIN_DP = "Loot_HomeEggProxyBelowMinDP";

    static readonly Dictionary<string, LootTable> tables = [], singles = [];

    readonly string name;
    readonly LootItemChancePair defaultDrop;
    readonly List<LootItemChancePair> entries = [];

    /// <summary>Reads the loot sheets. Of two tables of the same name the first counts.</summary>
    public static void LoadLootTables() => Load(new ExcelTextDatabase().InitByResources("LootTables", "LootTables_Event", "LootForest").Rows);

    internal static void Load(List<ExcelRow> rows)
    {
        foreach (var row in rows)
        {
            string name = row.Cell("Loot Table Name").String;
            if (name == "") continue;

            var table = new LootTable(name, new(row.Cell("Default Item").String, 1));
            for (int i = 1; i <= MostEntries && row.Cell("Item " + i) is { HasValue: true } item; i++) table.entries.Add(new(item.String, row.Cell("Chance " + i).Float));
            if (!tables.TryAdd(name, table)) GuiManager.ErrorMessage($"Found two Loot Tables with the same Name! --> [{name}]");
        }
    }

    LootTable(string name, LootItemChancePair defaultDrop) => (this.name, this.defaultDrop) = (name, defaultDrop);

    /// <summary>The table of that name. Any other name counts as a table that always gives just this.</summary>
    public static LootTable? TryGetLoot(string? lootOrPrefabName)
    {
        if (string.IsNullOrEmpty(lootOrPrefabName)) return null;
        if (TryGetTable(lootOrPrefabName, out var table)) return table;
        if (singles.TryGetValue(lootOrPrefabName, out table)) return table;

        return singles[lootOrPrefabName] = new(lootOrPrefabName, new(lootOrPrefabName, 1));
    }

    /// <summary>True for the name of a table; the table is null when the present level has none of that kind.</summary>
    internal static bool TryGetTable(string name, out LootTable? table)
    {
        if (tables.TryGetValue(name, out table)) return true;
        if (!name.StartsWith(LevelLootPrefix)) return false;

        string inLevel = DrawnObject.CurrentLevel?.Data?.LevelLootPrefix + name[LevelLootPrefix.Length..];
        if (!tables.TryGetValue(inLevel, out table)) GuiManager.ErrorMessage("Could not find level loot table with ID: " + inLevel);
        return true;
    }

    /// <summary>The template name that one roll gives; null only when the sheet is broken.</summary>
    public string? DropPrefab()
    {
        foreach (var entry in entries)
            if (entry.TryDrop()) return entry.GetPrefabName();
        return defaultDrop.GetPrefabName();
    }

    /// <summary>Everything it may give, the default first; of each table inside it one roll.</summary>
    public List<string> GetAllLoots() => [.. entries.Prepend(defaultDrop).Select(static entry => entry.GetPrefabName()).OfType<string>()];

    public override string ToString() => $"[Loot: {name}]";
}
