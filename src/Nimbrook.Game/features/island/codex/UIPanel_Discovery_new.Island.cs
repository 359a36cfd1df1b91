namespace Nimbrook;

public partial class UIPanel_Discovery_new
{
    static partial void ChooseBook(MatchObjectDefinition? kind, ref DiscoveryMenuNewDefinition book)
    {
        if (Game.InDemonIsland) book = new DiscoveryMenuNewIslandDefinition(kind);
    }
}
