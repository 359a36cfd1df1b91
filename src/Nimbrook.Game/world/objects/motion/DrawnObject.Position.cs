namespace Nimbrook;

public partial class DrawnObject
{
    bool _requiresCellPlacement = true;                 // only asked without a definition

    public float X => m_root ? m_root.WorldPosition.X : 0;
    public float Y => m_root ? m_root.WorldPosition.Y : 0;
    public float Z => m_root ? m_root.WorldPosition.Z : 0;
    public Vector2 Position2D => new(X, Y);
    public Vector3 Position3D => new(X, Y, Z);
    public bool RequiresCellPlacement => OriginalDefinition?.RequiresCellPlacement ?? _requiresCellPlacement;

    /// <summary>Its depth stays.</summary>
    public void SetRootPosition(Vector2 pos) => NotBuilt.Yet("places of objects");
    public void SetRootPosition(float x, float y, float z) => NotBuilt.Yet("places of objects");
    public void UpdateZ(bool forceUpdate = false) => NotBuilt.Yet("places of objects");
    public float GetProperZDepth() => NotBuilt.Yet("places of objects", 0f);
}
