namespace Nimbrook;

public partial class DrawnObject
{
    public Component_ObjectLabel? ObjectLabel;

    public bool HasLabel => ObjectLabel;

    /// <summary>Words over the object, by their key or as they are. They are saved with it. Empty ones take the label away.</summary>
    public void SetLabel(string newLabel)
    {
        if (newLabel == "") ObjectLabel.Alive()?.Destroy();
        else if (ObjectLabel) ObjectLabel.SetLabel(newLabel);
        else ObjectLabel = Component_ObjectLabel.Create(this, newLabel);
    }
}
