namespace Nimbrook;

/// <summary>A fixed list of things that are given together.</summary>
public sealed partial class LootListDefinition
{
    public static readonly Dictionary<string, LootListDefinition> Definitions = [];

    public readonly List<ItemAmountPair> Items = [];
}
