namespace Nimbrook;

/// <summary>The book of this place. It opens at the chain of a kind, else where a gift waits.</summary>
public class DiscoveryMenuNewDefinition(MatchObjectDefinition? definition = null, string? template = null)
    : ModalDialogDefinition(template ?? (Game.InAnEventArea ? Consts.UIPanel_Discovery_Event_new : Consts.UIPanel_Discovery_new))
{
    public readonly MatchObjectDefinition? Definition = definition;
}

/// <summary>A tab of the book, and the chains on its page. What was found lies on top, so the list is made anew each time.</summary>
public sealed record DiscoveryPage(string Name, Func<List<DiscoveryChain>> Chains)
{
    public bool Shows(MatchObjectDefinition kind) => Chains().Contains(kind.ChainObj!);
}

/// <summary>One kind, large.</summary>
public sealed class DiscoveryMenuDefinition(MatchObjectDefinition definition, int gift) : ModalDialogDefinition(Consts.UIPanel_Discovery)
{
    public readonly MatchObjectDefinition Definition = definition;
    public readonly int Gift = gift;                    // what was taken with it just now
}
