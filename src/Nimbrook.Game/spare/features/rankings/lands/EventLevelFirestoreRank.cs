/*
 * Hands out the rank rewards for reading, without copying the list.
 */
namespace Nimbrook;

public partial class EventLevelFirestoreRank
{
    public IReadOnlyList<RankRewardData> GetRankRewardConfigList() => rankRewardDataList;
}
