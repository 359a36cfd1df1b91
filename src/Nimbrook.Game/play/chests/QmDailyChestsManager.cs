namespace Nimbrook;

/// <summary>A chest each day, on its plinth in the camp.</summary>
public static partial class QmDailyChestsManager
{
    public static bool IsDailyChestUnlocked() => NotBuilt.Yet("daily chests", false);

    /// <summary>Each time the camp has been entered.</summary>
    public static void OnEnterCamp(bool hasChest) => NotBuilt.Yet("daily chests");
}
