namespace Nimbrook;

// Rewards for winning a level again and again: three in turn, each round harder than the one before.
public sealed partial class LevelData
{
    public string GetProgressRewardPrefabName() => !HasProgressRewards ? "" : Turn switch { 0 => LevelProgressReward1, 1 => k_levelProgressReward2, _ => k_levelProgressReward3 };

    public int GetTotalWinsNeededForThisProgressReward() => !HasProgressRewards ? int.MaxValue :
        NumProgressRewardsCollected / 3 * k_winRequirementIncrement + Turn switch { 0 => k_baseWinsToReward1, 1 => k_baseWinsToReward2, _ => k_baseWinsToReward3 };

    public int GetWinsNeededForNextReward() => GetTotalWinsNeededForThisProgressReward() - TimesWonSinceLastReward;

    int Turn => NumProgressRewardsCollected % 3;

    /// <summary>The name of the reward that this win has earned, if any.</summary>
    internal string? CountWinForProgressReward()
    {
        if (!HasProgressRewards) return null;
        if (GetWinsNeededForNextReward() != 1)
        {
            TimesWonSinceLastReward++;
            return null;
        }
        RewardPrefabNameEarned = GetProgressRewardPrefabName();
        (TimesWonSinceLastReward, NumProgressRewardsCollected) = (0, NumProgressRewardsCollected + 1);
        return RewardPrefabNameEarned;
    }
}
