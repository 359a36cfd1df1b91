namespace Nimbrook;

// Where its root is, and how deep in the picture. Depth follows from the height: what stands lower is in front.
public partial class DrawnObject
{
    const float JumpingInFront = 1;                     // of what lies at its height

    bool _requiresCellPlacement = true;                 // only asked without a definition
    Vector2 lastPosition = new(float.NaN);              // when its depth was last reckoned

    public float X => Position3D.X;
    public float Y => Position3D.Y;
    public float Z => Position3D.Z;
    public Vector2 Position2D { get { var at = Position3D; return new(at.X, at.Y); } }
    public Vector3 Position3D => m_root.Alive()?.WorldPosition ?? default;
    public bool RequiresCellPlacement => OriginalDefinition?.RequiresCellPlacement ?? _requiresCellPlacement;

    /// <summary>Its depth stays.</summary>
    public void SetRootPosition(Vector2 pos) => SetRootPosition(pos.X, pos.Y, Z);

    public void SetRootPosition(float x, float y, float z)
    {
        if (m_root) m_root.WorldPosition = Globals.InfinityAndNaNCheck(new Vector3(x, y, z));
    }

    public void MoveRootPosition(Vector2 movementVector) => SetRootPosition(Position2D + movementVector);

    /// <summary>Puts what is seen of it at a point, whatever its animation adds.</summary>
    public void SetDrawnPosition(Vector3 pos) => SetRootPosition(new Vector2(pos.X, pos.Y) - AnimationOffset);

    /// <summary>Without force only when it has moved.</summary>
    public void UpdateZ(bool forceUpdate = false)
    {
        if (!m_root || !forceUpdate && Position2D == lastPosition) return;

        lastPosition = Position2D;
        SetRootPosition(X, Y, GetProperZDepth());
    }

    public float GetProperZDepth()
    {
        float depth = MatchState == MatchStateID.BeingCarried ? CarrierHeight : Y + (Definition?.ZPush ?? 0);
        return MatchState == MatchStateID.JumpToCell || isDragging ? depth - JumpingInFront : depth;
    }

    float CarrierHeight
    {
        get
        {
            if (!m_root || m_root.Parent is not { } top) return 0;

            while (top.Parent is { } above) top = above;
            return top.WorldPosition.Y;
        }
    }
}
