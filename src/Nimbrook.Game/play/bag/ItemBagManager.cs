namespace Nimbrook;

/// <summary>Keeps the loot balls for which the camp has no room.</summary>
public sealed partial class ItemBagManager
{
    public static readonly ItemBagManager Instance = new();

    /// <summary>After new balls have come. The surplus goes into the bag.</summary>
    public Task TrySendLootBallIntoBag() => NotBuilt.Yet("the bag", Task.CompletedTask);
}
