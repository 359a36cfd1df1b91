namespace Nimbrook;

public static partial class Features
{
    static Feature Rewards() => new()
    {
        Tables =
        [
            new("loot tables", LootTable.LoadLootTables, Reports: LoadScriptID.LootTables),
            new("loot lists", LootListDefinition.LoadPredefinedBundles),
        ],
    };
}
