namespace Nimbrook;

/// <summary>The number of things that a drop would merge.</summary>
public sealed class WorldUI_MergeTipNum : Component
{
    public Label label = null!;                         // from the template

    public void SetInfo(int count) => label.Text = count.ToString();
}
