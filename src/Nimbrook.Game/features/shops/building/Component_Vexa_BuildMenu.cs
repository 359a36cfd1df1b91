namespace Nimbrook;

/// <summary>What can be built where the player is.</summary>
public static class Component_Vexa_BuildMenu
{
    public static readonly List<BuildMenu_ItemDefinition> MenuItemDefinitions = [];                     // in the order of the sheet
    public static readonly Dictionary<string, List<BuildMenu_ItemDefinition>> ConflictGroupTags = [];   // of these only one can be built on the island

    /// <summary>In the order in which it is shown. Nothing until the camp has slept once: before that, nobody needs a bed.</summary>
    public static IEnumerable<BuildMenu_ItemDefinition> GetOffered() => Game.InDemonIsland ? UberShopSystem.IslandItems :
        !Game.InAHomeArea || UI_TutorManager.Instance.GetTutorState(TutorStep.Tip_AllAsleep) ? [] : ShopWare.InOrder(MenuItemDefinitions.Where(static item => item is { ShowInHomeMenu: true, ObjectDef: not null }));

    public static BuildMenu_ItemDefinition? GetBuildItemDef(string saveID) => saveID == "" ? null : MenuItemDefinitions.Find(item => item.SaveID == saveID);
}
