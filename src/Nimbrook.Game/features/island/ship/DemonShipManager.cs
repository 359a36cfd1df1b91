namespace Nimbrook;

/// <summary>The boat between the camp and the island: its cargo, and where it is.</summary>
public sealed partial class DemonShipManager : SingletonClass<DemonShipManager>
{
    public readonly List<string> ToHomeRewardIds = [], ToIslandRewardIds = [];  // templates, in the order in which they came aboard

    /// <summary>The panel in which it is loaded is open: only what may board can be touched, and creatures stand still.</summary>
    public bool DemonShipShowing;

    public void LoadData(bool forceLoad) => NotBuilt.Yet("the boat");

    public bool CanMoveToDemonShip(MatchObjectDefinition? kind, bool inDemonIsland) => kind?.HasCategory(CategoryID.ShipCoins) == true;
    public bool IsShipFull(bool inDemonIsland) => NotBuilt.Yet("the boat", true);

    /// <summary>What lies in an idle boat goes back to the land.</summary>
    public void RemoveAllItemFromShip() => NotBuilt.Yet("the boat");
}
