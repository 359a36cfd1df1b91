namespace Nimbrook;

// Where its root is, and how deep in the picture. Depth follows from the height: what stands lower is in front.
public partial class DrawnObject
{
    const float NoWay = 1e-5f;
    const float BeforeCarrier = 0.02f;
    const float JumpingInFront = 1;                     // of what lies at its height
    const float BallsInFront = 1, BetweenBalls = 0.005f;   // balls with rewards hang before everything else

    public bool IsLoot;                                 // an orb, which is seen before all that stands on the land
    public bool ForceUpdateZ;                           // reckons its depth in every frame, also while it rests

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
    public void SetRootPosition(float x, float y) => SetRootPosition(x, y, Z);

    public void SetRootPosition(float x, float y, float z)
    {
        if (m_root) m_root.WorldPosition = Globals.InfinityAndNaNCheck(new Vector3(x, y, z));
    }

    public void MoveRootPosition(Vector2 movementVector) => SetRootPosition(Position2D + movementVector);

    public void MoveRootPositionAtSpeedInDirection(Vector2 movementVector, float speed)
    {
        if (movementVector.Length() > NoWay) MoveRootPosition(Vector2.Normalize(movementVector) * speed * Time.Delta);
    }

    /// <summary>It may pass the point in its last step.</summary>
    public void MoveRootTowardAtSpeed(Vector2 destination, float speed) => MoveRootPositionAtSpeedInDirection(destination - Position2D, speed);

    /// <summary>A share of the way in each frame, so it slows down as it comes near, but never more units a second than told.</summary>
    public void MoveRootToward_WithRubberBand(Vector2 destination, float ratioOfDistanceToCoverPerFrame, float maxSpeed)
    {
        var step = (destination - Position2D) * ratioOfDistanceToCoverPerFrame;
        float longest = maxSpeed * Time.Delta;
        MoveRootPosition(step.Length() > longest ? Vector2.Normalize(step) * longest : step);
    }

    /// <summary>What lies off the grid and beyond the land comes to any place within its bounds.</summary>
    public void MoveOffGridObjInBoundsIfNeeded()
    {
        var (min, max) = (Board.Instance.m_bounds.Min, Board.Instance.m_bounds.Max);
        if (!RequiresCellPlacement && !Board.Instance.m_bounds.Contains(Position3D)) SetRootPosition(Globals.Random(min.X, max.X), Globals.Random(min.Y, max.Y));
    }

    /// <summary>Without force only when it has moved.</summary>
    public void UpdateZ(bool forceUpdate = false)
    {
        if (!m_root || !forceUpdate && !ForceUpdateZ && Position2D == lastPosition) return;

        lastPosition = Position2D;
        SetRootPosition(X, Y, GetProperZDepth());
    }

    public float GetProperZDepth()
    {
        if (ShipData is { } ship) return -BallsInFront - BetweenBalls * ship.sortOrderIdx;
        if (IsLoot) return 0;

        float depth = MatchState == MatchStateID.BeingCarried ? CarrierHeight - BeforeCarrier : Y + (Definition?.ZPush ?? 0);
        return MatchState == MatchStateID.JumpToCell ? depth - JumpingInFront : depth;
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
