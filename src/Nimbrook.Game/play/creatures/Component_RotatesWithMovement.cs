namespace Nimbrook;

/// <summary>Turns a picture to where its object walks, or to what it looks at.</summary>
public sealed class Component_RotatesWithMovement : Component
{
    public void SetTarget(DrawnObject? target) => NotBuilt.Yet("beings");
    public void ClearTarget() => NotBuilt.Yet("beings");
}
