namespace Nimbrook;

/// <summary>The book of the Far Shore. What was never met stands there as a shadow: one sees what the harbour will be.</summary>
public sealed class UIPanel_Discovery_Island : UIPanel_Discovery_new
{
    protected override IEnumerable<DiscoveryPage> Pages => Enum.GetValues<IslandDiscoveryItemType>()
        .Where(static type => type != IslandDiscoveryItemType.None)
        .Select(static type => new DiscoveryPage($"{type}", () => ChainsOf(type)));
    protected override int FirstPage => 1;

    static List<DiscoveryChain> ChainsOf(IslandDiscoveryItemType type) => [.. DiscoveryChain.DiscoveryChains.Values.Where(chain => chain.Chain[0] is { } first && first.IslandDiscoveryItemType == type)];
}

/// <summary>That book, at the chain of a kind if one is asked for.</summary>
public sealed class DiscoveryMenuNewIslandDefinition(MatchObjectDefinition? definition = null) : DiscoveryMenuNewDefinition(definition, Consts.UIPanel_Discovery_Island);
