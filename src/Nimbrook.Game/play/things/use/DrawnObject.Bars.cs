namespace Nimbrook;

public partial class DrawnObject
{
    /// <summary>The one bar above it. A new one takes the place of the old one.</summary>
    public Component_ProgressMeter? AttachProgressBar(string barPrefabName, float verticalOffset = 0) => NotBuilt.Yet<Component_ProgressMeter?>("bars over things", null);
    public void DetachProgressBar() => NotBuilt.Yet("bars over things");
}
