namespace Nimbrook;

public static partial class Menu_ItemsDiscovered
{
    static partial void LookIntoIslandBook(MatchObjectDefinition first, ref bool isThere) => isThere = first.IslandDiscoveryItemType != IslandDiscoveryItemType.None;
}
