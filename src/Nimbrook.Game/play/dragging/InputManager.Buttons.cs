namespace Nimbrook;

public enum KeyInputID { MainAction, Spacebar }

// What is held, pressed and let go. The main action is the first finger or the mouse button.
public sealed partial class InputManager
{
    /// <summary>In the frame in which it is let go it is up already.</summary>
    public static bool IsDown(KeyInputID key) => key == KeyInputID.Spacebar ? Input.IsDown(Key.Space) : Phase is { } phase && !IsOver(phase);

    public static bool InputJustPressed(KeyInputID key = KeyInputID.MainAction) => key == KeyInputID.Spacebar ? Input.WentDown(Key.Space) : Phase == TouchPhase.Began;

    public static bool InputJustReleased(KeyInputID key = KeyInputID.MainAction) => key == KeyInputID.Spacebar ? Input.WentUp(Key.Space) : Phase is { } phase && IsOver(phase);

    /// <summary>The window lost the finger. It was not lifted, so nothing was meant by it.</summary>
    public static bool IsPressCancelled => Phase == TouchPhase.Cancelled;

    /// <summary>The player has let go in this frame, and meant it.</summary>
    public static bool IsLifted => Phase == TouchPhase.Ended;

    /// <summary>It is too far from where it went down for a tap.</summary>
    public static bool MouseFingerMovementIsDrag => FingerCount > 0 && Input.Touches[0].IsDrag;

    /// <summary>The finger has just been lifted, and it was a tap.</summary>
    public static bool IsTap => FingerCount > 0 && Input.Touches[0].IsTap;

    public static bool MainActionDown => IsDown(KeyInputID.MainAction);

    /// <summary>Of the first finger; null when none touches.</summary>
    static TouchPhase? Phase => FingerCount > 0 ? Input.Touches[0].Phase : null;

    static bool IsOver(TouchPhase phase) => phase is TouchPhase.Ended or TouchPhase.Cancelled;
}
