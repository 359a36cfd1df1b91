namespace Nimbrook;

// Taps, holds and hovers on outlines that listen.
public sealed partial class InputManager
{
    const float TapSeconds = 0.6f;                      // the longest tap, and the longest time between the two of a double tap
    const float InchesToDrag = 0.1f;

    static readonly Timer tap = new(TapSeconds);
    static Node? pressedObject, tappedObject;           // a second tap on the latter is a double tap
    static Vector2 clickPoint;

    /// <summary>It is too far from where it went down for a tap.</summary>
    public static bool MouseFingerMovementIsDrag => ScreenToInches(Vector2.Distance(MouseFingerPosition, clickPoint)) > InchesToDrag;

    static void UpdateGameObjectTaps()
    {
        tap.Update(Time.Delta);
        if (InputJustPressed()) clickPoint = MouseFingerPosition;

        if (Vexa_HasPriority || AreFingersForView) Forget();
        else if (MainActionDown && GameObjectUnderCursor is { } under) Hold(under);
        else if (InputJustReleased() && pressedObject) Release(pressedObject);
        else
        {
            Listener(GameObjectUnderCursor)?.On_GameObject_Hovered();
            Forget();
        }
    }

    static void Hold(Node under)
    {
        if (InputJustPressed())
        {
            tap.Reset();
            pressedObject = under;
        }
        else if (under == pressedObject) Listener(under)?.On_GameObject_Held();
        else Forget();
    }

    static void Release(Node pressed)
    {
        pressedObject = null;
        Listener(pressed)?.On_GameObject_Released();
        if (tap.Done || MouseFingerMovementIsDrag || Input.Touches[0].Phase == TouchPhase.Cancelled) return;

        bool isDouble = tappedObject == pressed;
        tappedObject = isDouble ? null : pressed;
        tap.Reset();
        if (isDouble) Listener(pressed)?.On_GameObject_DoubleTapped();
        else Listener(pressed)?.On_GameObject_Tapped();
    }

    static void Forget()
    {
        pressedObject = null;
        if (tap.Done) tappedObject = null;
    }

    static IGameObjectInputListener? Listener(Node? node) => node ? node.Get<IGameObjectInputListener>() : null;
}
