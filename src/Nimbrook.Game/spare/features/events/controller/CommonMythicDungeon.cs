/*
 * Fetches the goal rewards of an event area from their config.
 */
namespace Nimbrook;

public partial class CommonMythicDungeon
{
    public List<GoodsData> EventLevelGoalRewardConfig(EventArea area) => Nimbrook.EventLevelGoalRewardConfigData.For(area);
}
