namespace Nimbrook;

// How the fingers move the view: one drags it, two also stretch it, the wheel zooms in steps.
public sealed partial class InputManager
{
    const float ZoomOfFingers = 2.5f;                   // units for a stretch as long as the screen is wide and high on average

    public static bool IsZoomDisabled;

    static int fingersBefore, firstFingerBefore;
    static float apart;
    static Vector2 middle;

    /// <summary>Of the pointer, or of the middle between two fingers, since the last frame, in pixels. None when a finger has come or gone.</summary>
    public static Vector2 FrameMovement { get; private set; }

    /// <summary>How far two fingers spread (positive) or close, in units of zoom.</summary>
    public static float Pinch { get; private set; }

    /// <summary>Notches of the wheel over the world, 0.1 each.</summary>
    public static float Wheel => IsZoomDisabled || Vexa_HasPriority ? 0 : Input.Wheel;

    /// <summary>The pixel under which the land stays while it is zoomed.</summary>
    public static Vector2 ZoomCenter => middle;

    static void FollowFingers()
    {
        var touches = Input.Touches;
        int first = touches.Length > 0 ? touches[0].Finger : -1;
        var center = touches.Length == 2 ? (touches[0].Position + touches[1].Position) / 2 : Input.Pointer;
        float separation = touches.Length == 2 ? Vector2.Distance(touches[0].Position, touches[1].Position) : 0;

        bool areTheSame = touches.Length == fingersBefore && first == firstFingerBefore;
        FrameMovement = areTheSame ? center - middle : default;
        Pinch = areTheSame && touches.Length == 2 && !IsZoomDisabled ? (separation - apart) / ((Screen.Width + Screen.Height) / 2f) * ZoomOfFingers : 0;
        (fingersBefore, firstFingerBefore, middle, apart) = (touches.Length, first, center, separation);
    }
}
