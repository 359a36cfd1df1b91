namespace Nimbrook;

/// <summary>One task of the islet, and whether its star was earned.</summary>
public sealed class LevelInfoTask : Component
{
    public Component_Vexa_DrawnObjectIcon icon = null!;
    public Label labelText = null!;
    public Node star = null!;

    public void Show(Goal goal, bool isDone)
    {
        icon.Show(goal.HasIcon ? goal.IconPrefabName : goal.PrefabName);
        labelText.Text = goal.Text;
        star.IsOn = isDone;
    }
}
