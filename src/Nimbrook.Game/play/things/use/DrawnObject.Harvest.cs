namespace Nimbrook;

public partial class DrawnObject
{
    /// <summary>
    /// Takes a charge and makes what it yields, within this call. The caller owns that and has to put it somewhere in the same step. Null when
    /// there was nothing.
    /// </summary>
    public DrawnObject? Harvest() => NotBuilt.Yet<DrawnObject?>("harvests", null);

    // On the beat of the one who works.
    public void ActivateHarvestVFX() => NotBuilt.Yet("harvests");
    public void ActivateBuildVFX() => NotBuilt.Yet("building");
}
