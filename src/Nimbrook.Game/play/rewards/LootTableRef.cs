namespace Nimbrook;

/// <summary>Names a loot table or a single template.</summary>
public sealed class LootTableRef(string prefabName)
{
    public LootTable? LootTable => Globals.TryGetLoot(prefabName);
}
