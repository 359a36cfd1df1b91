namespace Nimbrook;

// How the fingers move the view: one drags it, two also stretch it, the wheel zooms in steps.
public sealed partial class InputManager
{
    const float ZoomOfFingers = 2.5f;                   // units for a stretch as long as the screen is wide and high on average

    public static bool IsZoomDisabled;

    static int fingersBefore, firstFingerBefore;
    static float apart;                                 // the two, in pixels

    /// <summary>A second finger has come: the fingers are for the view, and for nothing else until all are lifted.</summary>
    public static bool AreFingersForView { get; private set; }

    /// <summary>Of the pointer, or of the middle between two fingers, since the last frame, in pixels. None when a finger has come or gone.</summary>
    public static Vector2 MouseFingerFrameDisplacement { get; private set; }

    /// <summary>The same in the world, however it is zoomed.</summary>
    public static Vector2 MouseFingerFrameDisplacementWorldSpace => MouseFingerFrameDisplacement * CameraManager.Instance.ScreenLengthToWorldLength(1);

    /// <summary>Two fingers are down since the last frame or longer.</summary>
    public static bool ZoomTouch_IsZooming { get; private set; }

    /// <summary>How far they spread (positive) or close, in pixels.</summary>
    public static float TouchZoomChange { get; private set; }

    /// <summary>The same in units of zoom. While a thing is dragged the other fingers do nothing.</summary>
    public static float Pinch => IsZoomDisabled || MasterObjectMover.IsDraggingObject ? 0 : TouchZoomChange / ((Screen.Width + Screen.Height) / 2f) * ZoomOfFingers;

    /// <summary>Notches of the wheel over the world, 0.1 each.</summary>
    public static float Wheel => IsZoomDisabled || Vexa_HasPriority ? 0 : Input.Wheel;

    /// <summary>The pixel under which the land stays while it is zoomed.</summary>
    public static Vector2 ZoomTouchCenter { get; private set; }

    static void UpdateTouches()
    {
        var touches = Input.Touches;
        int down = 0;
        foreach (var touch in touches)
            if (!IsOver(touch.Phase)) down++;
        AreFingersForView = down > 1 || AreFingersForView && down > 0;

        int first = touches.Length > 0 ? touches[0].Finger : -1;
        var center = touches.Length == 2 ? (touches[0].Position + touches[1].Position) / 2 : Input.Pointer;
        float separation = touches.Length == 2 ? Vector2.Distance(touches[0].Position, touches[1].Position) : 0;

        bool areTheSame = touches.Length == fingersBefore && first == firstFingerBefore;
        MouseFingerFrameDisplacement = areTheSame ? center - ZoomTouchCenter : default;
        ZoomTouch_IsZooming = areTheSame && touches.Length == 2;
        TouchZoomChange = ZoomTouch_IsZooming ? separation - apart : 0;
        (fingersBefore, firstFingerBefore, ZoomTouchCenter, apart) = (touches.Length, first, center, separation);
    }
}
