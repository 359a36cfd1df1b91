namespace Nimbrook;

// What the main panel shows on a driftland.
public sealed partial class UIPanel_MainPanel
{
    public EventLevelScoreRewardPanel eventLevelScoreRewardPanel = null!;
    public UIEventLevelGoalRewardInfo goalRewardInfo = null!;
    public UI_DriftlandRules driftlandRules = null!;
}
