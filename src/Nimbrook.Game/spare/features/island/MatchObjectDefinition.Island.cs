/*
 * Knows the boosting item by its exact prefab name.
 */
namespace Nimbrook;

public partial class MatchObjectDefinition
{
    public bool IsBoostWR => PrefabName == "DI_Item_MagicCraftsman";
}
