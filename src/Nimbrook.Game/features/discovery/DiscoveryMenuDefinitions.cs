namespace Nimbrook;

/// <summary>The book of this place. It opens at the chain of a kind, else where a gift waits.</summary>
public sealed class DiscoveryMenuNewDefinition(MatchObjectDefinition? definition = null) : ModalDialogDefinition(Game.InAnEventArea ? Consts.UIPanel_Discovery_Event_new : Consts.UIPanel_Discovery_new)
{
    public readonly MatchObjectDefinition? Definition = definition;
}

/// <summary>One kind, large.</summary>
public sealed class DiscoveryMenuDefinition(MatchObjectDefinition definition, bool isNew) : ModalDialogDefinition(Consts.UIPanel_Discovery)
{
    public readonly MatchObjectDefinition Definition = definition;
    public readonly bool IsNew = isNew;                 // its gift was taken just now
}
