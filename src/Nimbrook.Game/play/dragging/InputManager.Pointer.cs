namespace Nimbrook;

// Where the pointer is and what lies under it: the first finger, else the mouse.
public sealed partial class InputManager
{
    static DrawnObject? objectUnderCursor;
    static Node? gameObjectUnderCursor;
    static int objectLookedUpIn = -1, gameObjectLookedUpIn = -1;        // frames

    /// <summary>In pixels from the lower left corner.</summary>
    public static Vector2 MouseFingerPosition => Input.Pointer;
    public static Vector2 MouseFingerPositionWorldSpace => WorldPointAt(MouseFingerPosition);

    /// <summary>In the frame before.</summary>
    public static Vector2 LastMouseFingerPosition { get; private set; }
    public static Vector2 LastMousePositionWorldSpace { get; private set; }

    /// <summary>As shares of the screen.</summary>
    public static Vector2 MouseFingerPercent => MouseFingerPosition / new Vector2(Screen.Width, Screen.Height);
    public static int FingerCount => Input.Touches.Length;

    public static Node? Vexa_MouseHoveredObject => Ui.Hovered;

    /// <summary>The finger went down on a widget or in the dark around a lesson, or the mouse is over a widget.</summary>
    public static bool Vexa_HasPriority => FingerCount > 0 ? Ui.HasTaken(Input.Touches[0].Finger) || Component_FingelGuide.HasTakenPress : Input.IsMouse && Vexa_MouseHoveredObject != null;

    /// <summary>Looked up once a frame.</summary>
    public static DrawnObject? ObjectUnderCursor
    {
        get
        {
            if (Game.GameState == GameStateID.InFriendCamp) return null;
            if (objectLookedUpIn == Time.Frame) return objectUnderCursor.Alive();

            objectLookedUpIn = Time.Frame;
            var at = MouseFingerPosition;
            return objectUnderCursor = Component_FingelGuide.MeantAt(MouseFingerPositionWorldSpace).Alive() ?? Globals.GetObjectUnderScreenPoint((int)at.X, (int)at.Y);
        }
    }

    /// <summary>Whatever has an outline there. Looked up once a frame.</summary>
    public static Node? GameObjectUnderCursor
    {
        get
        {
            if (Game.GameState == GameStateID.InFriendCamp) return null;
            if (gameObjectLookedUpIn == Time.Frame) return gameObjectUnderCursor.Alive();

            gameObjectLookedUpIn = Time.Frame;
            var at = MouseFingerPosition;
            return gameObjectUnderCursor = Globals.GetGameObjectUnderScreenPoint((int)at.X, (int)at.Y);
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

    static void FinalUpdate() => (LastMouseFingerPosition, LastMousePositionWorldSpace) = (MouseFingerPosition, MouseFingerPositionWorldSpace);
}
