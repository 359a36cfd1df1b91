/*
 * Turns a frame's touches and wheel into calls on touchable nodes and scroll views, and passes its
 * strokes to the listening text field. Deliver drives it: each finger has a slot in presses, which
 * Begin, Continue and End carry from the first touch to the lift. Begin finds the node and the
 * camera that saw it, Move chooses between dip, drag and scroll, and End settles drop or tap.
 * Slots outlast the frame, so what they hold may have gone since, and Deliver looks at it again
 * before going on.
 */
using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Hands touches to the topmost touchable node. It keeps the finger until that leaves the screen.</summary>
static class UiInput
{
    /// <summary>What one finger holds.</summary>
    sealed class Press
    {
        public Touchable? On;
        /// <summary>
        /// The one that saw the node at the first touch; the whole press is measured through it.
        /// </summary>
        public Camera? Camera;
        public ScrollView? Scrolls;
        public Vector2 From, Last;              // on the screen
        /// <summary>
        /// IsOver is also true on a node that refuses the press. IsDrag, once set, rules out a tap
        /// until the next Begin.
        /// </summary>
        public bool IsOver, IsDrag;
        public bool IsDipped;                   // it was told of the press, and has to hear of its end
        public bool IsLetGo;                    // no tap comes of it any more
        public bool IsTaken;                    // also when what took it has gone meanwhile
    }

    const float ClearDrags = 3;                 // so much farther than a tap may tremble

    static readonly Press[] presses = [.. Enumerable.Range(0, 10).Select(_ => new Press())];
    static readonly TapPair taps = new();
    static Touchable? hovered;

    /// <summary>
    /// Before the first tap the time since it comes out infinite, not as something recent.
    /// </summary>
    public static double LastTap { get; private set; } = double.NegativeInfinity;
    public static Node? Hovered => hovered.Alive()?.Node;
    public static Node? Pressed(int finger) => finger >= 0 && finger < presses.Length ? presses[finger].On.Alive()?.Node : null;

    public static bool HasTaken(int finger) => finger >= 0 && finger < presses.Length && presses[finger].IsTaken;

    /// <summary>Whether a finger went down on a node or on something below it.</summary>
    public static bool Holds(Node node)
    {
        foreach (var press in presses)
            if (IsHeld(press, node)) return true;
        return false;
    }

    static bool IsHeld(Press press, Node node)
    {
        for (var at = press.On.Alive()?.Node; at != null; at = at.Parent.Alive())
            if (at == node) return true;
        return false;
    }

    /// <summary>Fingers that are down on a node, or on something below it, tap nothing when they are lifted.</summary>
    public static void LetGo(Node node)
    {
        foreach (var press in presses) press.IsLetGo |= IsHeld(press, node);
    }

    /// <summary>
    /// True only while the finger is down, as End clears what IsHeld looks for. Needs a finger from
    /// 0 to 9.
    /// </summary>
    public static bool HasLeft(Node node, int finger) =>
        presses[finger] is { IsDrag: false } press && (!press.IsOver || Vector2.Distance(press.From, press.Last) > ClearDrags * Gesture.DragInches * Screen.Dpi) && IsHeld(press, node);

    public static void HandOver(int finger)
    {
        var press = presses[finger];
        if (press.IsOver) Dip(press, false);
        (press.On, press.IsTaken) = (null, false);
    }

    public static void Deliver()
    {
        Touchable.Shown.Close();
        foreach (var touch in Input.Touches)
        {
            if (touch.Finger < 0 || touch.Finger >= presses.Length) continue;

            var press = presses[touch.Finger];
            if (press.On is not { Node.IsShown: true } && press.Scrolls.Alive() is { Node.IsShown: true } list) press.On = list.Node.On();   // the finger has the list, also without the item
            // If the node was destroyed and no list took over, the finger does nothing until it
            // begins again. If it is only hidden, the press is ended without a tap.
            if (touch.Phase == TouchPhase.Began) Begin(press, touch.Position);
            else if (!press.On) press.On = null;
            else if (press.On.Node.IsShown) Continue(press, touch);
            else End(press, touch.Position, isTap: false);
        }
        // After the touches, so that a field that gets the keys from one of them has this frame's
        // strokes too.
        TextField.Listening.Alive()?.Take(Input.Strokes);
        Hover();
        if (Input.Wheel != 0 && UiHits.Touchable(Input.Pointer) is { } under) ScrollAbove(under.Node, default).Alive()?.Roll(Input.Wheel);
    }

    static void Begin(Press press, Vector2 screen)
    {
        if (press.On) End(press, screen, isTap: false);

        press.On = UiHits.Touchable(screen, out press.Camera);
        press.IsTaken = press.On;
        press.From = press.Last = screen;
        press.IsDrag = press.IsOver = press.IsLetGo = false;
        press.Scrolls = null;
        if (!press.On) return;

        var coasting = press.On!.Node.Above<ScrollView>().Alive();
        // A touch that catches a list belongs to the list: the item gets no dip, and the lift is
        // no tap.
        if (coasting != null && coasting.Catch())
        {
            (press.Scrolls, press.IsDrag) = (coasting, true);
            return;
        }
        Dip(press, true);
        if (press.On.Follows == null) return;
        // Set at once, so that Move looks for no scroll view and the lift is no tap.
        press.IsDrag = true;
        Call(press.On, press.On.Follows, ToWorld(press, screen));
    }

    static void Continue(Press press, Touch touch)
    {
        if (touch.Position != press.Last) Move(press, touch);
        // The movement above comes first, so that IsOver fits the place of the lift. It is read
        // here because the Dip in End clears it.
        if (touch.Phase is TouchPhase.Ended or TouchPhase.Cancelled) End(press, touch.Position, isTap: touch.Phase == TouchPhase.Ended && press.IsOver && !press.IsDrag && !press.IsLetGo);
    }

    static void Move(Press press, Touch touch)
    {
        var (on, screen) = (press.On!, touch.Position);
        // Tried at each move until something takes the drag, with the whole way so far: from (10,
        // 10) to (10, 40) it is (0, 30).
        if (!press.IsDrag && touch.IsDrag) BeginDrag(press, screen - touch.From);

        var moved = ToWorld(press, screen) - ToWorld(press, press.Last);
        press.Last = screen;
        // A scroll view goes before Follows, and that before Dragged. Without a drag, leaving the
        // node ends its dip and coming back renews it.
        if (press.Scrolls) press.Scrolls!.Drag(moved);
        else if (on.Follows != null) Call(on, on.Follows, ToWorld(press, screen));
        else if (press.IsDrag) Call(on, on.Dragged, moved);
        else if (on.IsAt(ToWorld(press, screen), out _) != press.IsOver) Dip(press, !press.IsOver);
    }

    /// <summary>A movement that nobody takes is no drag: taps may tremble.</summary>
    static void BeginDrag(Press press, Vector2 way)
    {
        // A view that can move this way wins over Dragged, and the node is released at once.
        press.Scrolls = ScrollAbove(press.On!.Node, way);
        press.IsDrag = press.Scrolls || press.On.Dragged != null;
        if (press.Scrolls && press.IsOver) Dip(press, false);
    }

    static void End(Press press, Vector2 screen, bool isTap)
    {
        var on = press.On!;
        if (press.IsOver) Dip(press, false);
        // The dragged node may lie under the finger itself, so the search for the one below leaves
        // it out.
        if (press.Scrolls) press.Scrolls!.Release();
        else if (press.IsDrag && on.Dragged != null && on.Node.IsShown && UiHits.Touchable(screen, except: on) is { } below) Call(below, below.DroppedOn, on.Node);

        // Tested again, because the handlers called above may have destroyed or hidden the node.
        if (isTap && on && on.Node.IsShown && on.Refuses?.Invoke() != true) Tap(on);
        (press.On, press.Scrolls) = (null, null);
    }

    static void Tap(Touchable on)
    {
        LastTap = Time.RealNow;
        // The first tap is not held back to wait for another: a second one calls Tapped again,
        // then TappedTwice.
        bool second = taps.IsSecond(on);
        Call(on, on.Taps);
        Call(on, on.Tapped);
        if (second) Call(on, on.TappedTwice);
    }

    static void Dip(Press press, bool down)
    {
        press.IsOver = down;
        var on = press.On!;
        // Refuses is asked only on the way down. A node that refused hears no release; one that
        // starts to refuse while pressed still does.
        if (down ? on.Refuses?.Invoke() == true : !press.IsDipped) return;

        press.IsDipped = down;
        Call(on, on.Dips, down);
        Call(on, on.Pressed, down);
    }

    static void Hover()
    {
        var now = Input.IsMouse && Input.Touches.Length == 0 ? UiHits.Touchable(Input.Pointer) : null;
        if (now == hovered) return;

        var before = hovered.Alive();
        // Stored before the calls, so that a handler that reads Hovered gets the new node.
        hovered = now;
        if (before != null) Call(before, before.Hovered, false);
        if (now != null) Call(now, now.Hovered, true);
    }

    /// <summary>The nearest view around a node that can move this way; without a way, that can move at all.</summary>
    static ScrollView? ScrollAbove(Node node, Vector2 way)
    {
        // Starts at the node itself. An inner view that cannot move this way is passed over, so an
        // outer one can take the drag.
        for (var at = node; at != null; at = at.Parent.Alive())
            if (at.Get<ScrollView>().Alive() is { IsOn: true } view && view.CanMove(way)) return view;
        return null;
    }

    static Vector2 ToWorld(Press press, Vector2 screen)
    {
        if (!press.Camera) return screen;
        var place = press.Camera!.ToWorld(screen);
        return new(place.X, place.Y);
    }

    // A handler that fails does not take the frame with it.
    static void Call(Touchable on, Action? handler) { try { handler?.Invoke(); } catch (Exception error) { Report(on, error); } }
    static void Call(Touchable on, Action<Node>? handler) { try { handler?.Invoke(on.Node); } catch (Exception error) { Report(on, error); } }
    /// <summary>
    /// A failure skips the handlers added later to the same delegate, but the caller goes on: if
    /// Taps fails, Tapped is still called.
    /// </summary>
    static void Call<T>(Touchable on, Action<T>? handler, T what) { try { handler?.Invoke(what); } catch (Exception error) { Report(on, error); } }
    static void Call<T>(Touchable on, Action<Node, T>? handler, T what) { try { handler?.Invoke(on.Node, what); } catch (Exception error) { Report(on, error); } }
    static void Report(Touchable on, Exception error) => Log.Error(error, $"in the touch of {on.Node.Name}");
}
