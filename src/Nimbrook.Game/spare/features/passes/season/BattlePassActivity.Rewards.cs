namespace CorvaneGames.Nimbrook.Activity;

public partial class BattlePassActivity
{
    /// <summary>What the badge promises, level by level.</summary>
    public RewardItem[] GetRewardPaysByLevel(int badge) => [.. Enumerable.Range(1, BattlePassData.LEVEL_MAX).Select(level => BattlePassData.GetData(level)?.PayReward(badge, monthlyIndex)).OfType<RewardItem>()];
}
