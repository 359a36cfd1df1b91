namespace Nimbrook;

/// <summary>The three places for chests that were won in levels.</summary>
public static partial class VictoryChestManager
{
    public static bool IsThereFreeSpace() => NotBuilt.Yet("chests of levels", false);

    /// <summary>0 to 2, by how much land the camp has healed.</summary>
    public static int GetCurrentTierIndex() => NotBuilt.Yet("chests of levels", 0);

    /// <summary>Into the first free place, at once. False when the room is full.</summary>
    public static bool AddNewChestToInventory(string prefabName) => NotBuilt.Yet("chests of levels", false);
}
