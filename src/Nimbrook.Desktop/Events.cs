/*
 * Turns SDL's events into the engine's InputEvents. Poll hands them out one by one from a queue;
 * when that is empty, Collect drains SDL, and Take translates each event into calls of Say, which
 * fill the queue again. Focus and visibility are only noted on the way and compared with what was
 * last told once SDL has nothing more. Some events never reach the queue: they go straight to the
 * window or to SoundDeviceCame. Mouse and finger places both pass through FromTop.
 */
using System.Numerics;
using Nimbrook.Engine;
using SDL;
using static SDL.SDL3;
using Key = Nimbrook.Engine.Key;

namespace Nimbrook.Desktop;

/// <summary>What happens to the window, in the engine's words: the held mouse button is finger 0, places count from the picture's lower left corner.</summary>
sealed unsafe class Events(Window window)
{
    /// <summary>
    /// SDL counts about 1 for a notch, so the engine gets 0.1 for it.
    /// </summary>
    const float WheelNotch = 0.1f;

    readonly Queue<InputEvent> waiting = [];
    /// <summary>
    /// A null marks a free number. Entries are not removed, since that would shift the numbers of
    /// fingers still down.
    /// </summary>
    readonly List<SDL_FingerID?> fingers = [];         // their place is their number
    /// <summary>
    /// The first two are how things stand, the other two what the engine was last told. An event is
    /// due where they differ.
    /// </summary>
    bool focused = true, visible = true, toldFocused = true, toldVisible = true;

    /// <summary>
    /// Called in the middle of Collect, before the events around it are handed out.
    /// </summary>
    public required Action SoundDeviceCame { private get; init; }

    /// <summary>
    /// A batch is handed out to its end before SDL is asked again. False means that SDL had nothing
    /// to tell either.
    /// </summary>
    public bool Poll(out InputEvent happened)
    {
        if (waiting.Count == 0) Collect();
        return waiting.TryDequeue(out happened);
    }

    void Collect()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e)) Take(e);
        // Looked up after the draining, so a focus lost and regained within one batch is not told
        // at all.
        visible = window.IsSeen;

        // Going: first the focus, then the pause. Coming back: first the focus, then the end of the pause.
        if (toldFocused && !(focused && visible)) Say(InputKind.FocusLost, toldFocused = false);
        // A window that is hidden while it keeps the focus still gives FocusLost first, because
        // focus counts only together with being seen.
        if (toldVisible && !visible) Say(InputKind.Paused, toldVisible = false);
        // A window that is seen again without the focus gives Resumed alone; FocusGained follows
        // once the focus is back.
        if (!toldFocused && focused && visible) Say(InputKind.FocusGained, toldFocused = true);
        if (!toldVisible && visible) Say(InputKind.Resumed, toldVisible = true);
    }

    /// <summary>
    /// The bool is ignored. It lets the assignment of the told flag stand in the call, so that
    /// telling and remembering cannot drift apart.
    /// </summary>
    void Say(InputKind kind, bool _) => Say(kind);
    void Say(InputKind kind, int finger = 0, Vector2 position = default, Key key = default, string? text = null) => waiting.Enqueue(new(kind, finger, position, key, text));

    void Take(in SDL_Event e)
    {
        switch (e.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT: Say(InputKind.Quit); break;
            // Places are counted in pixels, so the change of the pixel size is what the engine
            // hears about. Moving and resizing in window units only make the window remember its
            // place.
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED: Say(InputKind.Resized); break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED: focused = true; break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST: focused = false; break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOVED or SDL_EventType.SDL_EVENT_WINDOW_RESIZED: window.RememberPlace(); break;
            case SDL_EventType.SDL_EVENT_AUDIO_DEVICE_ADDED: SoundDeviceCame(); break;

            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when e.button.Button == SDLButton.SDL_BUTTON_LEFT: Say(InputKind.TouchDown, 0, Mouse(e.button.x, e.button.y)); break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when e.button.Button == SDLButton.SDL_BUTTON_LEFT: Say(InputKind.TouchUp, 0, Mouse(e.button.x, e.button.y)); break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                bool held = (e.motion.state & SDL_MouseButtonFlags.SDL_BUTTON_LMASK) != 0;
                // Dragging with the middle or right button pans, but the left one wins if it is
                // held too. The distance needs the pixel density and a turned Y, yet no offset:
                // with density 2, 5 down becomes -10. The Hover below is sent as well.
                if (!held && (e.motion.state & (SDL_MouseButtonFlags.SDL_BUTTON_MMASK | SDL_MouseButtonFlags.SDL_BUTTON_RMASK)) != 0)
                    Say(InputKind.Pan, 0, new Vector2(e.motion.xrel, -e.motion.yrel) * window.PixelDensity);
                Say(held ? InputKind.TouchMove : InputKind.Hover, 0, Mouse(e.motion.x, e.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL: Say(InputKind.Wheel, 0, new(e.wheel.x * WheelNotch, e.wheel.y * WheelNotch)); break;

            case SDL_EventType.SDL_EVENT_FINGER_DOWN: Say(InputKind.TouchDown, Number(e.tfinger.fingerID, true), Finger(e.tfinger)); break;
            // A finger that moves without having been seen before gets a number here.
            case SDL_EventType.SDL_EVENT_FINGER_MOTION: Say(InputKind.TouchMove, Number(e.tfinger.fingerID, true), Finger(e.tfinger)); break;
            case SDL_EventType.SDL_EVENT_FINGER_UP: Say(InputKind.TouchUp, Number(e.tfinger.fingerID, false), Finger(e.tfinger)); break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED: Say(InputKind.TouchLost, Number(e.tfinger.fingerID, false)); break;

            // Has to stand before the next case, where Alt+Enter would become a plain Enter.
            // Repeats end here too, so holding the keys switches once.
            case SDL_EventType.SDL_EVENT_KEY_DOWN when IsForFullScreen(e.key): if (!e.key.repeat) window.IsFullScreen = !window.IsFullScreen; break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when KeyOf(e.key) is { } key: Say(InputKind.KeyDown, key: key); break;
            case SDL_EventType.SDL_EVENT_KEY_UP when KeyOf(e.key) is { } key: Say(InputKind.KeyUp, key: key); break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT: Say(InputKind.Text, text: e.text.GetText()); break;
        }
    }

    Vector2 Mouse(float x, float y) => FromTop(new Vector2(x, y) * window.PixelDensity);

    Vector2 Finger(in SDL_TouchFingerEvent finger)
    {
        // SDL gives a finger's place as a share of the window, from 0 to 1, so it needs the size
        // and not the density.
        var (width, height) = window.Size;
        return FromTop(new(finger.x * width, finger.y * height));
    }

    /// <summary>Pixels of the window, from its upper left corner, to pixels of the picture.</summary>
    Vector2 FromTop(Vector2 at)
    {
        var (width, height) = window.Size;
        var picture = Screen.Inside(width, height);
        // The picture may be smaller than the window, and its Y counts from below. With a height
        // of 800 and a picture that begins at 100, a place 200 from the top becomes 800 - 200 -
        // 100 = 500. Places beside the picture can be negative.
        return new(at.X - picture.X, height - at.Y - picture.Y);
    }

    /// <summary>The lowest free number for a new finger, and its own for a known one.</summary>
    int Number(SDL_FingerID finger, bool stays)
    {
        // With A as 0 and B as 1, lifting A frees 0. The next finger becomes 0, and B stays 1.
        int number = fingers.IndexOf(finger);
        if (number < 0) number = fingers.IndexOf(null);
        if (number < 0) { number = fingers.Count; fingers.Add(null); }
        // A lifted finger still returns its number, so TouchUp and TouchLost name the finger that
        // went down.
        fingers[number] = stays ? finger : null;
        return number;
    }

    /// <summary>Letters count only as commands. With Alt they are signs of some languages. The console's key is the one left of the 1, whatever is printed on it.</summary>
    static Key? KeyOf(in SDL_KeyboardEvent press) => press.scancode == SDL_Scancode.SDL_SCANCODE_GRAVE ? Key.Console : press.key switch
    {
        SDL_Keycode.SDLK_ESCAPE => Key.Escape,
        SDL_Keycode.SDLK_SPACE => Key.Space,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_LSHIFT or SDL_Keycode.SDLK_RSHIFT => Key.Shift,
        SDL_Keycode.SDLK_LCTRL or SDL_Keycode.SDLK_RCTRL when !OperatingSystem.IsMacOS() => Key.Control,
        SDL_Keycode.SDLK_LGUI or SDL_Keycode.SDLK_RGUI when OperatingSystem.IsMacOS() => Key.Control,
        SDL_Keycode.SDLK_A when IsCommand(press) => Key.A,
        SDL_Keycode.SDLK_C when IsCommand(press) => Key.C,
        SDL_Keycode.SDLK_V when IsCommand(press) => Key.V,
        SDL_Keycode.SDLK_X when IsCommand(press) => Key.X,
        SDL_Keycode.SDLK_F2 => Key.Desk,
        SDL_Keycode.SDLK_TAB => Key.Tab,
        _ => null,
    };

    /// <summary>
    /// F11 counts with any modifier, Enter only with Alt.
    /// </summary>
    static bool IsForFullScreen(in SDL_KeyboardEvent press) => press.key == SDL_Keycode.SDLK_F11 || press.key == SDL_Keycode.SDLK_RETURN && (press.mod & SDL_Keymod.SDL_KMOD_ALT) != 0;

    /// <summary>
    /// A release passes without a modifier. Whoever lets go of Ctrl before C would otherwise leave
    /// C pressed for the engine.
    /// </summary>
    static bool IsCommand(in SDL_KeyboardEvent press) => !press.down || (press.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0 && (press.mod & SDL_Keymod.SDL_KMOD_ALT) == 0;
}
