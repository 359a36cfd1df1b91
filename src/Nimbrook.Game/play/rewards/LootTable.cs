namespace Nimbrook;

/// <summary>Something is rolled from it: the first entry whose own chance hits, else the default.</summary>
public sealed partial class LootTable
{
    const string k_LEVEL_LOOT_PREFIX = "#LevelLoot_";   // the rest of the name follows the present level's own prefix
    const string OnDriftlands = "@Driftlands";
    const int MostEntries = 6;
    const int DeepestNesting = 20;                      // of tables in tables: one that leads back to itself gives nothing

    public const string k_LOOT_FOR_HOME_EGG_PROXY_BELOW_MIN_DP = "Loot_HomeEggProxyBelowMinDP";

    /// <summary>Those of the sheets, and what was asked for since.</summary>
    static readonly Dictionary<string, LootTable> tables = [], others = [];

    static int nesting;

    readonly string name;
    readonly LootItemChancePair defaultDrop;
    readonly List<LootItemChancePair> entries = [];

    string? levelIDOfTable;                             // where it was last looked up
    LootTable? tableOfLevel;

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
            foreach (string own in NamesOf(name))
                if (!tables.TryAdd(own, table)) GuiManager.ErrorMessage($"Found two Loot Tables with the same Name! --> [{own}]");
        }
    }

    /// <summary>"bush@A,B" counts on both levels.</summary>
    static IEnumerable<string> NamesOf(string name) => name.Split('@') is [var table, var levels] ? levels.Split(',').Select(level => $"{table}@{level}") : [name];

    LootTable(string name, LootItemChancePair defaultDrop) => (this.name, this.defaultDrop) = (name, defaultDrop);

    /// <summary>The table of that name. Any other name counts as a table that always gives just this.</summary>
    public static LootTable GetLoot_CreateIfNecessary(string lootOrPrefabName)
    {
        if (tables.TryGetValue(lootOrPrefabName, out var table) || others.TryGetValue(lootOrPrefabName, out table)) return table;

        return others[lootOrPrefabName] = new(lootOrPrefabName, new(lootOrPrefabName, 1));
    }

    internal static bool IsTable(string name) => tables.ContainsKey(name) || IsOfLevel(name);

    static bool IsOfLevel(string name) => name.StartsWith(k_LEVEL_LOOT_PREFIX);

    /// <summary>
    /// Itself, or what the present level has in its place: the row with "@" and the level's id, on driftlands also the one for all of them.
    /// Null, and reported once, when each level has to have its own and this one has none.
    /// </summary>
    LootTable? TableHere
    {
        get
        {
            if (DrawnObject.CurrentLevel is not { } level) return IsOfLevel(name) ? tableOfLevel : this;
            if (level.ID == levelIDOfTable) return tableOfLevel;

            levelIDOfTable = level.ID;
            if (!IsOfLevel(name)) return tableOfLevel = tables.GetValueOrDefault($"{name}@{level.ID}") ?? (Game.InAnEventArea ? tables.GetValueOrDefault(name + OnDriftlands) : null) ?? this;

            string here = level.Data?.LevelLootPrefix + name[k_LEVEL_LOOT_PREFIX.Length..];
            if (!tables.TryGetValue(here, out tableOfLevel)) GuiManager.ErrorMessage("Could not find level loot table with ID: " + here);
            return tableOfLevel;
        }
    }

    /// <summary>The template name that one roll gives; null only when the sheet is broken.</summary>
    public string? DropPrefab()
    {
        if (TableHere is not { } table) return null;
        if (nesting >= DeepestNesting)
        {
            GuiManager.ErrorMessage($"The loot table {name} leads back to itself.");
            return null;
        }

        nesting++;
        try { return (table.entries.Find(static entry => entry.TryDrop()) ?? table.defaultDrop).GetPrefabName(); }
        finally { nesting--; }
    }

    /// <summary>One thing on a free place near the object that gives it. Null when there is none.</summary>
    public async Task<DrawnObject?> TryDropWithinRadius(DrawnObject originator, int cellRadius, bool useSwoop)
    {
        var from = originator.Position2D;
        if (!MatchObjectDefinition.TryGetValue(DropPrefab(), out var kind) || Board.Instance.BoardTooFullFor(kind)) return null;

        if (kind.RequiresCellPlacement)
        {
            var free = Board.Instance.GetMetaCellNear(from, originator.Definition!.WidthInTiles, originator.Definition.HeightInTiles,
                new(kind) { Radius = cellRadius, MayCoverInner = cellRadius < 1, Adjacency = CellAdjacencySearchTypeID.AllowAll });
            if (free is null) return null;
            return await (useSwoop ? kind.CreateInMetaCell_SwoopFrom(free, from) : kind.CreateInMetaCell(free));
        }

        if (await kind.CreateInstance() is not { } made) return null;

        made.SetRootPosition(from);
        _ = useSwoop ? Globals.SwoopDropToFreeMetaCell(made) : Globals.JumpDropToFreeMetaCell(made);
        return made;
    }

    /// <summary>What it gives when no chance hits, in tables inside it too.</summary>
    public string? GetDefaultLootPrefab()
    {
        var table = TableHere;
        for (int depth = 0; table != null && depth < DeepestNesting; depth++)
        {
            if (table.defaultDrop.Table is not { } inside) return table.defaultDrop.Name;

            table = inside.TableHere;
        }
        return null;
    }

    /// <summary>Everything it may give, the default first; of each table inside it one roll.</summary>
    public List<string> GetAllLoots() => TableHere is { } table ? [.. table.entries.Prepend(table.defaultDrop).Select(static entry => entry.GetPrefabName()).OfType<string>()] : [];

    /// <summary>All that one roll may give and how likely it is, in the order in which it is tried, tables inside it included.</summary>
    internal List<(string Prefab, float Chance)> Outcomes(float chance = 1)
    {
        var outcomes = new List<(string, float)>();
        if (nesting >= DeepestNesting || TableHere is not { } table) return outcomes;

        nesting++;
        try
        {
            float left = 1;
            foreach (var entry in table.entries.Append(table.defaultDrop))
            {
                float share = left * entry.DropChance * chance;
                left *= 1 - entry.DropChance;
                if (share <= 0) continue;
                if (entry.Table is { } inside) outcomes.AddRange(inside.Outcomes(share));
                else if (entry.Name != "") outcomes.Add((entry.Name, share));
            }
        }
        finally { nesting--; }
        return outcomes;
    }

    public override string ToString() => $"[Loot: {name}]";
}
