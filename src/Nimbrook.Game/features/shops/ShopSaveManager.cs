namespace Nimbrook;

/// <summary>What the player unlocked and bought in the shops.</summary>
public static partial class ShopSaveManager
{
    public static bool DidPlayerActivateUnlock(string saveID) => NotBuilt.Yet("unlocked goods", false);
}
