namespace Nimbrook;

// Each frame of a drag, and its end. What lies under the finger is what is meant, wherever the thing was taken.
public sealed partial class MasterObjectMover
{
    const float SecondsUntilUnderFinger = 0.1f;         // for what glides to no cell

    MetaCell? cameFrom;                                 // what a running lesson still needs there
    Vector2 grab;                                       // in the world, from the finger to the middle of the thing
    double dragBegan, restsSince;
    Vector2 restsAt;                                    // on the screen

    /// <summary>The finger has been down in one place for longer than a tap.</summary>
    public static bool HasFingerRested => SecondsOfRest > Gesture.TapSeconds;
    internal static double SecondsOfRest => InputManager.MainActionDown ? Time.Now - Instance.restsSince : 0;

    void WatchFinger()
    {
        if (InputManager.MainActionDown && !InputManager.InputJustPressed() && Vector2.Distance(restsAt, InputManager.MouseFingerPosition) <= Gesture.DragInches * Screen.Dpi) return;

        (restsAt, restsSince) = (InputManager.MouseFingerPosition, Time.Now);
    }

    void Drag()
    {
        if (!VerifyActiveObject()) return;
        var deck = IDeck.Open;
        if (!InputManager.MainActionDown)
        {
            if (InputManager.IsLifted) Drop(activeObject!, deck);
            else activeObject!.DragInterrupted();
            DeselectActiveObject();
            return;
        }

        var point = InputManager.MouseFingerPositionWorldSpace + Offset(activeObject!);
        if (deck != null && deck.Follow(activeObject!)) activeObject!.HoverOverDeck(point, deck.CameFrom);
        else activeObject!.FollowFinger(cameFrom is null && TutorialTouch.Running is { } lesson ? lesson.Nearest(activeObject, point) : Aim(activeObject, point));
    }

    void Drop(DrawnObject thing, IDeck? deck)
    {
        if (deck != null && deck.TryTake(thing)) return;

        if (TutorialTouch.Running?.IsAstray(thing) == true) thing.DragInterrupted();
        else if (cameFrom is not null && thing.MatchPartners == null) thing.UpdateDragOrClickTargetCell(cameFrom);
        else thing.PlayerDroppedFromDrag();
        TutorialTouch.StandAgain(thing);
    }

    /// <summary>Of a large thing the cell that was taken stays under the finger. What was taken by its head stands there with its foot.</summary>
    void Grab()
    {
        var (thing, finger) = (activeObject!, InputManager.MouseFingerPositionWorldSpace);
        grab = !thing.RequiresCellPlacement ? thing.Position2D - finger
            : thing.m_metaCell is { } place ? place.Center - place.Cells.MinBy(cell => Vector2.DistanceSquared(cell.Center, finger))!.Center : default;
    }

    Vector2 Offset(DrawnObject thing) => thing.RequiresCellPlacement ? grab : grab * Math.Max(0, 1 - (float)(Time.Now - dragBegan + Time.Delta) / SecondsUntilUnderFinger);
}
