namespace Nimbrook;

// What it shows, in the units of the world.
public sealed partial class CameraManager
{
    /// <summary>Without the shaking.</summary>
    public Vector2 Position2D
    {
        get => Globals.Vec2(Node.WorldPosition) - shaken;
        set => Node.WorldPosition = new(value + shaken, Z);
    }

    public Vector3 Position
    {
        get => new(Position2D, Z);
        set => Node.WorldPosition = value + new Vector3(shaken, 0);
    }

    public void DisplaceCamera(Vector2 move) => Position2D += move;

    public float X => Position2D.X;
    public float Y => Position2D.Y;
    public float Z => Node.WorldPosition.Z;

    /// <summary>The point of the world in the middle of the screen.</summary>
    public static Vector3 ScreenCenterWorldCoords => Instance ? new(Instance.Position2D, 0) : default;

    public Vector2 ScreenSizeInWorldCoords => new Vector2((float)Screen.Width / Screen.Height, 1) * (2 * Zoom);

    /// <summary>Whether a point of the world lies on the screen, perhaps behind the interface.</summary>
    public bool IsInPicture(Vector2 point) => Vector2.Abs(point - Position2D) is var away && away.X < ScreenSizeInWorldCoords.X / 2 && away.Y < ScreenSizeInWorldCoords.Y / 2;

    public float ScreenLengthToWorldLength(float pixels) => pixels * 2 * Zoom / Screen.Height;

    /// <summary>Half the height that it showed at first.</summary>
    public float StartingZoom { get; private set; }

    /// <summary>Makes things as large on the screen as they were at first.</summary>
    public float ZoomCounteractionScale => Zoom / StartingZoom;

    /// <summary>Whether widgets that stand in the world can be touched.</summary>
    public void SetVexaCameraState(bool on) => lens.TakesTouches = on;
}
