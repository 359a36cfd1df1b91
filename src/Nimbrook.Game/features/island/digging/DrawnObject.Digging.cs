namespace Nimbrook;

// What lies in a thing of the island, shown above it until a tap lets it out.
public partial class DrawnObject
{
    public bool HasShowLoot => HasCustomLoot;

    /// <summary>After its loot has changed, and when the ship is opened or closed.</summary>
    public Task<bool> UpdateShowLoot() => Task.FromResult(NotBuilt.Yet("what lies in a thing of the island", true));

    /// <summary>Empties it onto the land, each thing beside it. Eggs, creatures and nests go home. False when there was no room for all.</summary>
    public Task<bool> DropChestCustomLoot_NotInOrbs() => Task.FromResult(NotBuilt.Yet("taking what lies in a thing of the island", false));
}
