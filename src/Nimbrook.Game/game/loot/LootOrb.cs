namespace Nimbrook;

/// <summary>Keeps things for which the board had no room, and gives them out when it is tapped. Lies off the grid, so it always finds a place.</summary>
public sealed partial class LootOrb : Component
{
    /// <summary>
    /// An orb with these contents. It stands nowhere yet. The contents are in it from the moment it exists; until then they stay
    /// with the caller, also when this gives null.
    /// </summary>
    public static Task<DrawnObject?> Create(LootBundle lootBundle) => NotBuilt.Yet("loot orbs", Task.FromResult<DrawnObject?>(null));

    /// <summary>An orb in the object's place, with the object's record in it. The object leaves the board in the same step.</summary>
    public static Task<DrawnObject?> CreateFromInstance(DrawnObject existingObject) => NotBuilt.Yet("loot orbs", Task.FromResult<DrawnObject?>(null));
}
