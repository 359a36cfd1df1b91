namespace Nimbrook;

/// <summary>Hands out rewards that are written in texts.</summary>
public static partial class RewardItemSystem
{
    /// <summary>One reward of such a text.</summary>
    public sealed record RewardID(string name, int count, string type = "Item");

    /// <summary>All of them to the player, wherever he is. The one end of every reward that is written in a text.</summary>
    public static void GiveReward(List<RewardID> groupData, RewardFromType rewardFromType, bool showTip = true, bool isEvent = false, bool isGoldenBall = false) => NotBuilt.Yet("rewards that are written in texts");

    /// <summary>Nobody tires for a while.</summary>
    public static void EnableUnlimitedWorkSystem(TimeSpan duration) => LocalDB.AddLimitlessWork(duration);
}
