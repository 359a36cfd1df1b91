namespace Nimbrook;

/// <summary>An entry of a loot table: a template or another table, and how likely it is.</summary>
sealed class LootItemChancePair(string templateOrTable, float dropChance)
{
    public string Name => templateOrTable == Globals.k_LEVEL_EGG ? DrawnObject.KindFor(templateOrTable, isIcon: true)?.PrefabName ?? "" : templateOrTable;
    public LootTable? Table => LootTable.IsTable(templateOrTable) ? LootTable.GetLoot_CreateIfNecessary(templateOrTable) : null;
    public float DropChance => dropChance * (IsLockedChest ? NimbrookAppConfig.LOCKED_CHEST_FREQUENCY_MULTIPLIER : 1);

    public bool TryDrop() => Globals.Chance(DropChance);

    /// <summary>Null, and reported, for an entry that the sheet left empty.</summary>
    public string? GetPrefabName()
    {
        if (Table is { } table) return table.DropPrefab();
        if (templateOrTable == Globals.k_LEVEL_EGG) return DrawnObject.KindFor(templateOrTable, isIcon: false)?.PrefabName;
        if (templateOrTable != "") return templateOrTable;

        GuiManager.ErrorMessage("An entry of a loot table names nothing.");
        return null;
    }

    bool IsLockedChest => MatchObjectDefinition.TryGetValue(templateOrTable, out var kind) && kind.HasCategory(CategoryID.DropTest);
}
