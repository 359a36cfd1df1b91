namespace Nimbrook;

public partial class Cell
{
    /// <summary>For templates that begin hidden.</summary>
    public void ShowRenderer()
    {
        Node.Get<Drawing>().Alive()?.IsOn = true;
        foreach (var child in Node.Children) child.IsOn = true;
    }
}
