namespace Nimbrook;

// The game sends the view to a point or lets it follow a thing. It goes as near as the limits of the map allow, and that is arriving. Below a finger the
// land holds still: whatever moves the view waits here until it is lifted.
public sealed partial class CameraManager
{
    const float UsualSpeed = 0.075f;                    // share of the way that is left, in 1/60 s
    const float Near = 0.01f;
    const float ShareBesideHud = 0.6f;                  // of the width and the height of the picture
    const float Widest = 12;                            // a third more than the wheel shows
    const float SecondsOfPlay = 6;                      // after a touch the land belongs to the hand

    DrawnObject? target;
    Vector2 focusPoint, centerOffset;
    float speed = UsualSpeed;
    Action? onArrival;
    float? offeredZoom;
    (Vector2 From, Timer Clock)? move;                  // in so many seconds, whatever the way

    /// <summary>In the next frame it is there.</summary>
    public void CenterAt(Vector2 world)
    {
        (focusPoint, centerOffset, onArrival) = (world, default, null);
        State = CameraStateID.JumpToPosition;
    }

    /// <summary>Glides there and then does what is asked. A new request takes the place of the old one.</summary>
    public void SwoopTo(Vector2 world, Action? onArrival = null, float speed = UsualSpeed)
    {
        (focusPoint, centerOffset, this.onArrival, this.speed, offeredZoom, move) = (world, default, onArrival, speed, null, null);
        State = CameraStateID.GlideToPosition;
    }

    /// <summary>Glides there and shows as much. Who zooms himself meanwhile sees as much as he wants.</summary>
    public void OfferView(Vector2 world, float zoom, float speed = UsualSpeed)
    {
        SwoopTo(world, speed: speed);
        offeredZoom = zoom;
    }

    /// <summary>Glides to where all of them are seen, no nearer than asked. If they lie too far apart for any view, the first is seen.</summary>
    public void OfferViewOf(IReadOnlyList<Vector2> places, float nearest)
    {
        Vector2 lower = places.Aggregate(Vector2.Min), upper = places.Aggregate(Vector2.Max);
        var shares = (upper - lower) / (ScreenSizeInWorldCoords * ShareBesideHud);
        float needed = Zoom * MathF.Max(shares.X, shares.Y);
        if (needed > Widest) OfferView(places[0], nearest);
        else OfferView((lower + upper) / 2, MathF.Max(needed, nearest));
    }

    /// <summary>The same, and shows it in the middle of what the interface leaves free: see SetCameraCenterOffset.</summary>
    public void SwoopTo(Vector2 world, int left, int right, int bottom, int top, Action? onArrival = null, float speed = UsualSpeed)
    {
        SwoopTo(world, onArrival, speed);
        SetCameraCenterOffset(left, right, bottom, top);
    }

    /// <summary>Until the player drags the view.</summary>
    public void SetFollowTarget(DrawnObject target, bool useGlide)
    {
        if (isLocked) return;

        (this.target, centerOffset) = (target, default);
        State = useGlide ? CameraStateID.GlideToFollowTarget : CameraStateID.Follow;
    }

    /// <summary>It has just come onto the land. The view only moves when it has to: somebody plays there.</summary>
    public void ShowNew(DrawnObject thing)
    {
        if (!Shows(Globals.Vec2(thing.DrawnCenter))) SetFollowTarget(thing, useGlide: true);
    }

    /// <summary>The same for a gift that nobody has asked for. Whoever is busy elsewhere finds it later.</summary>
    public void ShowGift(DrawnObject thing)
    {
        if (Lessons.HasRested(SecondsOfPlay)) ShowNew(thing);
    }

    public bool Shows(Vector2 world)
    {
        var place = lens.ToScreen(new(world, 0));
        return place.X >= 0 && place.Y >= 0 && place.X <= Screen.Width && place.Y <= Screen.Height;
    }

    public void ClearFollowTarget()
    {
        (target, centerOffset) = (null, default);
        if (State is CameraStateID.GlideToFollowTarget or CameraStateID.Follow) State = CameraStateID.Idle;
    }

    /// <summary>
    /// Shows what it looks at in the middle of the part of the screen that the interface leaves free. In pixels added to each edge: positive
    /// ones cut off strips at the left and bottom, negative ones at the right and top. Until the next request.
    /// </summary>
    public void SetCameraCenterOffset(int left, int right, int bottom, int top) => centerOffset = new Vector2(left + right, bottom + top) * ScreenLengthToWorldLength(-0.5f);

    /// <summary>With the usual easing.</summary>
    public void MoveTo(Vector2 world, float seconds)
    {
        SwoopTo(world);
        move = (Position2D, new(seconds));
    }

    /// <summary>Wherever it was going.</summary>
    public void HoldStill() => (State, onArrival, zooming) = (CameraStateID.Idle, null, null);

    /// <summary>When he moves the view himself, that counts. A place where something is to begin is reached all the same.</summary>
    void WaitForFinger()
    {
        if (State == CameraStateID.Follow) State = CameraStateID.GlideToFollowTarget;      // it may have gone on
        if (onArrival != null || !TryBeginDrag()) ScrollAtEdges();
    }

    void Jump()
    {
        if (State == CameraStateID.JumpToObject && target) focusPoint = Globals.Vec2(target.DrawnCenter);
        Position2D = focusPoint + centerOffset;
        Arrive();
    }

    void Glide()
    {
        if (Zoom != zoomGoal && offeredZoom != null) offeredZoom = zoomGoal;
        else if (offeredZoom is { } zoom) Zoom += (zoom - Zoom) * ShareOfWay(speed);
        bool isThere = move is var (from, clock) ? Ride(from, clock) : Approach(focusPoint + centerOffset, speed);
        if (isThere && MathF.Abs((offeredZoom ?? Zoom) - Zoom) < Near) Arrive();
    }

    bool Ride(Vector2 from, Timer clock)
    {
        Position2D = Vector2.Lerp(from, Reachable(focusPoint), Eased(clock));
        return clock.Done;
    }

    /// <summary>Moves the clock on, and answers which share of a change is done then.</summary>
    static float Eased(Timer clock) => clock.IsUpdateDone(Time.Delta) ? 1 : 1 - clock.PercentLeft * clock.PercentLeft;

    void FollowTarget()
    {
        if (!target)
        {
            ClearFollowTarget();
            return;
        }
        bool isThere = Approach(Globals.Vec2(target.DrawnCenter) + centerOffset, State == CameraStateID.Follow ? float.PositiveInfinity : UsualSpeed);
        if (isThere) State = CameraStateID.Follow;
    }

    /// <summary>True when it is there, or as near as it can get.</summary>
    bool Approach(Vector2 aim, float speed)
    {
        aim = Reachable(aim);
        Position2D += (aim - Position2D) * ShareOfWay(speed);
        if (Vector2.Distance(Position2D, aim) > Near) return false;

        Position2D = aim;
        return true;
    }

    /// <summary>That it makes in this frame.</summary>
    static float ShareOfWay(float speed) => MathF.Min(1, speed * 60 * MathF.Max(Time.Delta, 1e-6f));

    /// <summary>All is done before the action runs: it may ask for the next move.</summary>
    void Arrive()
    {
        var action = onArrival;
        (State, centerOffset, onArrival, speed) = (CameraStateID.Idle, default, null, UsualSpeed);
        action?.Invoke();
    }
}
