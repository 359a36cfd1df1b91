namespace Nimbrook;

public partial class DiscoveryChain
{
    /// <summary>Null in a gap. A position that no chain has is reported.</summary>
    public static MatchObjectDefinition? GetChainSiblingAtIndex(MatchObjectDefinition? def, int chainOrder1Based)
    {
        if (def == null || !DiscoveryChains.TryGetValue(def.EnglishChainName, out var chain)) return null;
        if (chainOrder1Based is >= 1 and <= k_MAX_CHAIN_PLANNED_FOR) return chain.Chain[chainOrder1Based - 1];

        GuiManager.ErrorMessage($"The chain {def.EnglishChainName} has no position {chainOrder1Based}.");
        return null;
    }
}
