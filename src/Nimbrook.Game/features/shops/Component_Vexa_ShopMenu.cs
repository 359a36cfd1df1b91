namespace Nimbrook;

/// <summary>The menu of things to buy.</summary>
public sealed partial class Component_Vexa_ShopMenu : Component
{
    public static readonly Dictionary<string, List<ShopMenu_ItemDefinition>> MenuItemDefinitionsPerTag = [];    // in the order of the sheet
}
