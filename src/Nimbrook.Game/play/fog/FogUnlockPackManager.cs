namespace Nimbrook;

/// <summary>Rewards of areas whose mist has lifted, until the player takes them.</summary>
public sealed partial class FogUnlockPackManager
{
    public static readonly FogUnlockPackManager Instance = new();

    /// <summary>Within the step that opens the area.</summary>
    public void AddFogUnlockRewards(FogGroupID groupID) => NotBuilt.Yet("rewards for land");
    public bool HasRewardsToReceive() => NotBuilt.Yet("rewards for land", false);
    public void TryShowBtn() => NotBuilt.Yet("rewards for land");
}
