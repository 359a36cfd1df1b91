namespace Nimbrook;

public partial class DrawnObject
{
    public bool Selected { get; private set; }

    public void RemoveHighlight() => NotBuilt.Yet("selecting");
    public virtual void Select() => NotBuilt.Yet("selecting");
    public virtual void Deselect() => NotBuilt.Yet("selecting");
    public virtual string GetDescriptionForInfoBar() => Definition?.DescriptionShort_Base ?? "";
}
