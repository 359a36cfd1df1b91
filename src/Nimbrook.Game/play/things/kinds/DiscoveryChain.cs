namespace Nimbrook;

/// <summary>Kinds of objects that merge from one into the next.</summary>
public sealed partial class DiscoveryChain
{
    public const int k_MAX_CHAIN_PLANNED_FOR = 18;

    /// <summary>By the English name of the chain.</summary>
    public static readonly Dictionary<string, DiscoveryChain> DiscoveryChains = [];

    public readonly MatchObjectDefinition?[] Chain = new MatchObjectDefinition?[k_MAX_CHAIN_PLANNED_FOR];   // gaps are null

    public int ChainSize => Chain.Count(static member => member != null);

    /// <summary>Enters a kind into its chain, which its first member opens. Null, and reported, when there is no place for it.</summary>
    public static DiscoveryChain? AddToChain(MatchObjectDefinition def)
    {
        int index = def.ChainPosition - 1;
        if (index is < 0 or >= k_MAX_CHAIN_PLANNED_FOR) return Refuse(def, $"has the position {def.ChainPosition}");

        if (!DiscoveryChains.TryGetValue(def.EnglishChainName, out var chain))
        {
            if (index > 0) return Refuse(def, "stands before the first member");
            DiscoveryChains[def.EnglishChainName] = chain = new();
        }
        if (chain.Chain[index] is { } other) return Refuse(def, $"wants the place of {other}");

        chain.Chain[index] = def;
        return chain;
    }

    static DiscoveryChain? Refuse(MatchObjectDefinition def, string why)
    {
        GuiManager.ErrorMessage($"{def} is not in the chain \"{def.EnglishChainName}\": it {why}.");
        return null;
    }

    public MatchObjectDefinition? GetNextAfter(MatchObjectDefinition def) => def.ChainPosition < k_MAX_CHAIN_PLANNED_FOR ? Chain[def.ChainPosition] : null;

    /// <summary>The nearest member before it, over gaps.</summary>
    public MatchObjectDefinition? GetPreNotNullBegin(MatchObjectDefinition def)
    {
        int index = def.ChainPosition - 2;
        while (index > 0 && Chain[index] == null) index--;
        return index < 0 ? null : Chain[index];
    }

    /// <summary>All members in their order; null when there is no such chain.</summary>
    public static List<MatchObjectDefinition>? GetChainsListByChainName(string englishChainName) =>
        DiscoveryChains.TryGetValue(englishChainName, out var chain) ? [.. chain.Chain.OfType<MatchObjectDefinition>()] : null;

    /// <summary>The same by the key of the chain's name.</summary>
    public static List<MatchObjectDefinition>? GetChainListByKeyChain(string chainNameKey) => GetChainsListByChainName(LanguageManager.GetEnglish(chainNameKey));

    /// <summary>Whether the player has met any of these creatures. To have seen their egg is not enough, but one that was just found is.</summary>
    public static bool IsDiscoveredBreed(string chainNameKey) =>
        DiscoveryChains.TryGetValue(LanguageManager.GetEnglish(chainNameKey), out var chain)
        && chain.Chain.TakeWhile(static member => member != null).Any(static member =>
            member is { m_discoveryState: DiscoveryItemStateID.JustDiscoveredAndUnlockable } or { m_discoveryState: DiscoveryItemStateID.Discovered, IsEgg: false });
}
