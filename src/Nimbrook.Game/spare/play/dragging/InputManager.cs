namespace Nimbrook;

public partial class InputManager
{
    /// <summary>The widget that the first finger went down on.</summary>
    public static Node? Vexa_TouchedObject => FingerCount > 0 ? Ui.Pressed(Input.Touches[0].Finger) : null;

    /// <summary>A mask has a bit for each layer.</summary>
    public static bool InCullingMask(int layer, int mask) => (mask & 1 << layer) != 0;

    /// <summary>Of fingers or of the wheel; positive ones bring the land nearer.</summary>
    public static float ZoomUnits => ZoomTouch_IsZooming ? Pinch : Wheel;

    public static bool SpacebarDown => IsDown(KeyInputID.Spacebar);

    /// <summary>A finger that moves counts too.</summary>
    public static bool InputJustPressedWithMoved(KeyInputID key = KeyInputID.MainAction) => InputJustPressed(key) || key == KeyInputID.MainAction && Phase == TouchPhase.Moved;

    public static float ScreenToInches(float pixels) => pixels / Screen.Dpi;
}
