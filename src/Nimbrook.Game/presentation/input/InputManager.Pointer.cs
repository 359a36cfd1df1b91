namespace Nimbrook;

// Where the pointer is and what lies under it: the first finger, else the mouse.
public sealed partial class InputManager
{
    static DrawnObject? objectUnderCursor;
    static int lookedUpInFrame = -1;

    /// <summary>In pixels from the lower left corner.</summary>
    public static Vector2 MouseFingerPosition => Input.Pointer;
    public static Vector2 MouseFingerPositionWorldSpace => WorldPointAt(MouseFingerPosition);
    public static int FingerCount => Input.Touches.Length;

    /// <summary>One finger or the mouse button is held. In the frame in which it is let go it is up already.</summary>
    public static bool MainActionDown => Input.Touches is [{ Phase: not (TouchPhase.Ended or TouchPhase.Cancelled) }];

    /// <summary>The finger went down on a widget, or the mouse is over one.</summary>
    public static bool Vexa_HasPriority => FingerCount > 0 ? Ui.Pressed(Input.Touches[0].Finger) != null : Input.IsMouse && Ui.Hovered != null;

    /// <summary>Looked up once a frame.</summary>
    public static DrawnObject? ObjectUnderCursor
    {
        get
        {
            if (lookedUpInFrame == Time.Frame) return objectUnderCursor.Alive();

            lookedUpInFrame = Time.Frame;
            var at = MouseFingerPosition;
            return objectUnderCursor = Globals.GetObjectUnderScreenPoint((int)at.X, (int)at.Y);
        }
    }

    public static Cell? CellUnderCursor
    {
        get
        {
            var at = MouseFingerPositionWorldSpace;
            return Board.Instance.GetCell(at.X, at.Y);
        }
    }

    public static Vector2 WorldPointAt(Vector2 screen) => Camera.Main.Alive()?.ToWorld(screen) is { } at ? new(at.X, at.Y) : default;
}
