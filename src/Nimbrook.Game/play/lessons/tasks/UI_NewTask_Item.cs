namespace Nimbrook;

/// <summary>A line of the panel that tells of new tasks.</summary>
public sealed class UI_NewTask_Item : Component
{
    public Component_Vexa_DrawnObjectIcon taskIcon = null!;
    public Label taskDesc = null!, taskHelp = null!;
    public UI_TaskReward reward = null!;

    public Goal? Goal { get; private set; }

    public void Show(Goal? goal)
    {
        Goal = goal;
        Node.IsOn = goal != null;
        if (goal == null) return;

        taskIcon.Show(goal.IconPrefabName);
        taskDesc.Text = goal.Text;
        taskHelp.Text = goal.HelpText;
        reward.Show(goal);
    }
}
