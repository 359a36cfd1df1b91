namespace Nimbrook;

/// <summary>An entry of a loot table: a template or another table, and how likely it is.</summary>
sealed class LootItemChancePair(string templateOrTable, float dropChance)
{
    public bool TryDrop() => Globals.Chance(dropChance * (IsLockedChest ? NimbrookAppConfig.LOCKED_CHEST_FREQUENCY_MULTIPLIER : 1));

    /// <summary>Null, and reported, for an entry that the sheet left empty.</summary>
    public string? GetPrefabName()
    {
        if (LootTable.IsTable(templateOrTable)) return LootTable.GetLoot_CreateIfNecessary(templateOrTable).DropPrefab();
        if (templateOrTable != "") return templateOrTable;

        GuiManager.ErrorMessage("An entry of a loot table names nothing.");
        return null;
    }

    bool IsLockedChest => MatchObjectDefinition.TryGetValue(templateOrTable, out var kind) && kind.HasCategory(CategoryID.DropTest);
}
