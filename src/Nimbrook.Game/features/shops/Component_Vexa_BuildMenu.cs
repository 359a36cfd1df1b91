namespace Nimbrook;

/// <summary>The menu of things to build.</summary>
public sealed partial class Component_Vexa_BuildMenu : Component
{
    public static readonly List<BuildMenu_ItemDefinition> MenuItemDefinitions = [];                     // in the order of the sheet
    public static readonly Dictionary<string, List<BuildMenu_ItemDefinition>> ConflictGroupTags = [];   // of these only one can be built on the island
}
