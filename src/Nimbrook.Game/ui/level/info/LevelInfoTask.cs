namespace Nimbrook;

/// <summary>One task of the islet, and whether its star was earned.</summary>
public sealed class LevelInfoTask : Component
{
    public ThingIcon icon = null!;
    public Label labelText = null!;
    public Node star = null!;

    public void Show(Goal goal, bool isDone)
    {
        icon.Thing = goal.HasIcon ? goal.IconPrefabName : goal.PrefabName;
        labelText.Text = goal.Text;
        star.IsOn = isDone;
    }
}
