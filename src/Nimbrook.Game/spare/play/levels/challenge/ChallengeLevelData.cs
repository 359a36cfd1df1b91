/*
 * Gives the gem cost for a round counted from 0, or 0 when there is no such round.
 */
namespace Nimbrook;

public partial class LevelData
{
    public int GetChallengeRewardDupeCost(int round) => ChallengeData.ElementAtOrDefault(round)?.RewardDupeCostGems ?? 0;
}
