namespace Nimbrook;

/// <summary>One of the camp's tasks, to be looked at closer.</summary>
public sealed class UI_GoalChoice : Component
{
    public Component_Vexa_DrawnObjectIcon icon = null!;
    public Node chosen = null!;

    UIPanelGoalInfo panel = null!;
    object goal = null!;                                // of a star, or a task

    public void Show(UIPanelGoalInfo panel, object? shown, object? inFront)
    {
        Node.IsOn = shown != null;
        if (shown == null) return;

        (this.panel, goal) = (panel, shown);
        icon.Show(shown is ChainGoal task ? task.IconPrefab : ((Goal)shown).Icon);
        chosen.IsOn = shown == inFront;
    }

    public void Event_Tapped() => panel.Choose(goal);
}
