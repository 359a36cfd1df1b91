namespace Nimbrook;

public sealed partial class CommonUISystem
{
    public const int k_NO_ACTIVE_GOAL_PANEL = -1;

    public int m_activeGoalInfoPanel = k_NO_ACTIVE_GOAL_PANEL;  // the place of the goal whose panel is open
}
