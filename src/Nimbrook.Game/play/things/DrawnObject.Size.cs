namespace Nimbrook;

// What is seen of it: its own picture, where animations have moved it. Shadows and marks do not count.
public partial class DrawnObject
{
    Drawing? ownPicture;

    public Drawing? Renderer => ownPicture ? ownPicture : ownPicture = Node.Get<Drawing>().Alive() ?? Node.Below<Drawing>();

    public float DrawnY => DrawnObjectPosition2D.Y;
    public Vector3 DrawnObjectPosition => new(DrawnObjectPosition2D, Z);
    public Vector2 DrawnObjectPosition2D => Position2D + AnimationOffset;
    public Vector3 PositionTopCenter => new(DrawnObjectPosition2D + new Vector2(0, Height / 2), Z);
    public Vector3 PositionBottomCenter => new(DrawnObjectPosition2D - new Vector2(0, Height / 2), Z);
    public Vector3 DrawnCenter => Picture.Center;
    public float Width => Picture.Size.X;
    public float Height => Picture.Size.Y;
    public float HalfWidth => Width / 2;
    public float HalfHeight => Height / 2;

    /// <summary>How far its picture rises above the place on which it stands. Asked for once: it changes while the thing trembles.</summary>
    internal float TopAboveRoot => DrawnCenter.Y + HalfHeight - Y;

    /// <summary>A sign hangs so far over it, and wants to be touched. 0 for none.</summary>
    public virtual float HeightOfSign => 0;

    Box Picture => Renderer.Alive()?.Bounds ?? new(DrawnObjectPosition, default);
    Vector2 AnimationOffset => m_localPositionAnimTarget.Alive() is { } moved ? new(moved.Position.X, moved.Position.Y) : default;
}
