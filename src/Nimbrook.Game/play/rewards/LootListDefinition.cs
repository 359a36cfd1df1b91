namespace Nimbrook;

/// <summary>A fixed list of things that are given together.</summary>
public sealed class LootListDefinition
{
    const int MostItems = 5;

    public static readonly Dictionary<string, LootListDefinition> Definitions = [];

    public readonly List<ItemAmountPair> Items = [];

    /// <summary>Reads the sheets of lists. Of two lists of the same name the later counts.</summary>
    public static void LoadPredefinedBundles()
    {
        foreach (var row in new ExcelTextDatabase().InitByResources("LootLists", "LootLists_Event").Rows)
        {
            if (row.Cell("List ID") is not { HasValue: true } id) continue;

            var list = Definitions[id.String] = new();
            for (int i = 1; i <= MostItems && row.Cell("Item " + i) is { HasValue: true } item; i++) list.Items.Add(new(item.String, row.Int("Count " + i, 1)));
        }
    }
}
