namespace Nimbrook;

/// <summary>One task of the islet, and whether its star was earned.</summary>
public sealed class LevelInfoTask : Component
{
    public Component_Vexa_DrawnObjectIcon icon = null!;
    public Label labelText = null!;
    public Node star = null!;

    Goal goal = null!;

    public void Show(Goal goal, bool isDone)
    {
        this.goal = goal;
        icon.Show(goal.HasIcon ? goal.IconPrefabName : goal.PrefabName);
        labelText.Text = goal.Text;
        star.IsOn = isDone;
    }

    /// <summary>How it is done.</summary>
    public void Event_Tapped() => UIManager.ShowUIFloatingText(goal.HelpText, UILayer.Tip);
}
