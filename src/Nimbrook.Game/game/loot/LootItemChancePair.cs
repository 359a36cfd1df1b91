namespace Nimbrook;

/// <summary>An entry of a loot table: a template or another table, and how likely it is.</summary>
sealed class LootItemChancePair(string templateOrTable, float dropChance)
{
    public bool TryDrop() => Globals.Chance(dropChance);
    public string? GetPrefabName() => LootTable.TryGetTable(templateOrTable, out var table) ? table?.DropPrefab() : templateOrTable;
}
