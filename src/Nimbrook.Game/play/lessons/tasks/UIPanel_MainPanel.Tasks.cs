namespace Nimbrook;

public sealed partial class UIPanel_MainPanel
{
    public UI_GoalContainer_Tutor GoalContainer_Tutor = null!;
}
