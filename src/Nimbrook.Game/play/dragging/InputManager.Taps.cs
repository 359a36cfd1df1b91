/*
 * Sends hovers to the listener under the pointer, and holds, releases and taps to the one on which
 * the press began, which pressedObject remembers between frames.
 */
namespace Nimbrook;

// Taps, holds and hovers on outlines that listen.
public sealed partial class InputManager
{
    static readonly TapPair taps = new();
    static Node? pressedObject;

    static void UpdateGameObjectTaps()
    {
        if (Vexa_HasPriority || AreFingersForView) pressedObject = null;
        else if (MainActionDown && GameObjectUnderCursor is { } under) Hold(under);
        else if (InputJustReleased() && pressedObject) Release(pressedObject);
        else
        {
            Listener(GameObjectUnderCursor)?.On_GameObject_Hovered();
            pressedObject = null;
        }
    }

    static void Hold(Node under)
    {
        // A finger that slides off forgets its node, so coming back to it brings neither holds nor
        // a release until a new press.
        if (InputJustPressed()) pressedObject = under;
        else if (under == pressedObject) Listener(under)?.On_GameObject_Held();
        else pressedObject = null;
    }

    static void Release(Node pressed)
    {
        pressedObject = null;
        Listener(pressed)?.On_GameObject_Released();
        // What was no tap ends with Released alone.
        if (!IsTap) return;

        if (taps.IsSecond(pressed)) Listener(pressed)?.On_GameObject_DoubleTapped();
        else Listener(pressed)?.On_GameObject_Tapped();
    }

    static IGameObjectInputListener? Listener(Node? node) => node ? node.Get<IGameObjectInputListener>() : null;
}
