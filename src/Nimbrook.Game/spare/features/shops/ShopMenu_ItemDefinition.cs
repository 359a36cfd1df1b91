/*
 * Tells an island item by its tag.
 */
namespace Nimbrook;

public partial class ShopMenu_ItemDefinition
{
    public bool IsIsland => Tags.Contains(IslandTag);
}
