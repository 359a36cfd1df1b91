namespace Nimbrook;

// Things on dead land sleep until the land comes back to life.
public partial class DrawnObject
{
    public static event Action<DrawnObject>? OnBecomeAlive;

    public Component_FilledWithDeath? DeathComponent;

    public bool Dead => DeathComponent;

    public void TryAddDeathComponents() => NotBuilt.Yet("dead land");
    public void TryRemoveDeathComponents() => NotBuilt.Yet("dead land");
    public void NeighborCellJustRevived(Cell neighborNowLiving) => NotBuilt.Yet("dead land");
}
