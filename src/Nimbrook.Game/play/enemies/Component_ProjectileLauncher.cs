namespace Nimbrook;

/// <summary>Shoots at targets, one shot after the other. Whoever has none never fights.</summary>
public sealed class Component_ProjectileLauncher : Component
{
    public bool HasTargets => NotBuilt.Yet("shots", false);

    public void Init(DrawnObject drawnObject) => NotBuilt.Yet("shots");
    public void StartShootingAt(DrawnObject target) => NotBuilt.Yet("shots");
    public void StopShootingAt(DrawnObject target) => NotBuilt.Yet("shots");
    public void StopShooting() => NotBuilt.Yet("shots");
}
