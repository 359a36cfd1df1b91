using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>Moves what lies below it behind the clip rectangle of its panel: by finger, by wheel and by springs.</summary>
/// <remarks>The node itself moves and the clip rectangle goes the other way, so the window stays where it is.</remarks>
public sealed class ScrollView : Component
{
    const float Friction = 3, Spring = 180, SlowestCoast = 12, WheelSpeed = 9000, FastestCatch = 60;
    static readonly float damping = 2 * MathF.Sqrt(Spring);        // comes back without swinging

    Panel panel = null!;
    Vector2 speed, dragged, glideFrom, glideTo;
    float glideSeconds, glided;
    Vector2? wanted;                                        // until the layout has put everything in its place
    (Node Of, Vector2 At)? wantedPlace;
    bool isHeld, isMoving;
    Rect content;
    int contentVersion = -1;
    static readonly List<Widget> below = [];

    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;
    public bool KeepInside { get; set; } = true;
    public bool Centred { get; set; }                       // when it is shorter than the window; else it stays at the upper left
    public Action? Stopped { get; set; }

    /// <summary>0 to 1 along each axis, from the upper left.</summary>
    public Vector2 Offset
    {
        get
        {
            if (wanted != null || !panel) return wanted ?? default;

            var (inner, view) = (ContentArea, panel.Area);
            return new(Share(view.Left - inner.Left, inner.Width - view.Width), Share(inner.Top - view.Top, inner.Height - view.Height));
        }
        set { (wanted, wantedPlace) = (value, null); UiLayout.Settle(this); }
    }

    /// <summary>The rectangle around everything below, in its own units.</summary>
    public Box Content => ContentArea is var area ? new(new(area.Center, 0), new(area.Size, 0)) : default;
    public void ContentChanged() => contentVersion = -1;
    public void ToStart() => Offset = Vector2.Zero;
    public void GlideTo(Vector2 offset, float seconds = 0.3f) => Glide(WayTo(offset), seconds);

    /// <summary>Brings an item to the middle, as far as there is content around it.</summary>
    public void GlideTo(Node item, float seconds = 0.3f) => GlideTo(item, default, seconds);

    /// <summary>The same with a point of a node. Without seconds it is there when the layout has put everything in its place.</summary>
    internal void GlideTo(Node of, Vector2 point, float seconds)
    {
        if (seconds > 0)
        {
            Glide(WayToMiddle(of, point), seconds);
            return;
        }
        (wanted, wantedPlace) = (null, (of, point));
        UiLayout.Settle(this);
    }

    /// <summary>Knows how long it is, though only some of its lines have nodes.</summary>
    internal WrapList? List { get; set { field = value; ContentChanged(); } }

    internal override void Entered()
    {
        var plain = Node.Get<Widget>().Alive();
        panel = Node.GetOrAdd<Panel>();
        if (plain != null && plain.GetType() == typeof(Widget)) // a mere rectangle becomes the window
        {
            (panel.Size, panel.Pivot, panel.HeldBy, panel.Held) = (plain.Size, plain.Pivot, plain.HeldBy, plain.Held);
            plain.DestroyNow();
        }
        panel.IsWindow = true;
        Node.On();      // so that the finger can take it between the items, too
        contentVersion = -1;
        if (Centred) ToStart();
    }

    internal override void Left() => Halt();

    /// <summary>Goes where it was told to, now that its content is laid out.</summary>
    internal bool Settle()
    {
        if (!panel || !Node.IsShown) return false;
        if (wanted == null && wantedPlace == null) return true;

        Halt();
        ContentChanged();
        if (wanted is { } offset) MoveBy(WayTo(offset));
        else if (wantedPlace is { } place && place.Of) MoveBy(WayToMiddle(place.Of, place.At));
        (wanted, wantedPlace) = (null, null);
        return true;
    }

    /// <summary>Stops it under the finger; true when it was on its way.</summary>
    internal bool Catch()
    {
        bool wasFast = isMoving && speed.Length() > FastestCatch;
        Halt();
        ContentChanged();
        isHeld = wasFast;
        return wasFast;
    }

    internal bool CanMove(Vector2 way)
    {
        bool sideways = MathF.Abs(way.X) > MathF.Abs(way.Y), anyway = way == default;
        var (inner, view) = (ContentArea, panel.Area);
        return Horizontal && (sideways || anyway) && (!KeepInside || inner.Width > view.Width + 1)
            || Vertical && (!sideways || anyway) && (!KeepInside || inner.Height > view.Height + 1);
    }

    internal void Drag(Vector2 byWorld)
    {
        isHeld = true;
        var scale = Node.Parent ? Node.Parent!.WorldScale : Vector3.One;
        var by = byWorld / new Vector2(scale.X, scale.Y) * Axes;
        var beyond = (KeepInside ? Vector2.Abs(Outside(default)) : default) / Vector2.Max(panel.Area.Size, Vector2.One);
        by *= Vector2.Max(Vector2.One - beyond * 2.5f, new(beyond.X > 0 ? 0.1f : 1, beyond.Y > 0 ? 0.1f : 1));
        dragged += by;
        MoveBy(by);
    }

    internal void Release() => (isHeld, isMoving) = (false, true);

    internal void Roll(float wheel)
    {
        speed += (Vertical ? new Vector2(0, -wheel) : new(wheel, 0)) * WheelSpeed;
        isMoving = true;
    }

    protected override void OnFrame()
    {
        float seconds = Time.RealDelta;
        if (seconds <= 0) return;

        if (isHeld)
        {
            speed = Vector2.Lerp(speed, dragged / seconds, 0.4f);
            dragged = default;
        }
        else if (glideSeconds > 0) FollowGlide(seconds);
        else if (isMoving) Coast(seconds);
    }

    void Coast(float seconds)
    {
        // In small steps, for a stiff spring flies away in a long one.
        for (; seconds > 0; seconds -= 1 / 120f)
        {
            float step = MathF.Min(seconds, 1 / 120f);
            var back = KeepInside ? Outside(default) : default;
            speed = new(Pulled(speed.X, back.X, step), Pulled(speed.Y, back.Y, step));
            MoveBy(speed * Axes * step);
        }
        var rest = KeepInside ? Outside(default) : default;
        if (speed.Length() > SlowestCoast || rest.Length() > 0.5f) return;

        MoveBy(rest);
        Halt();
        Stopped?.Invoke();
    }

    static float Pulled(float speed, float back, float step) =>
        back == 0 ? speed * MathF.Exp(-Friction * step) : speed + (back * Spring - speed * damping) * step;

    void Glide(Vector2 way, float seconds)
    {
        Halt();
        if (seconds <= 0) { MoveBy(way); return; }
        (glideFrom, glideTo, glideSeconds, glided) = (default, way, seconds, 0);
    }

    void FollowGlide(float seconds)
    {
        glided = MathF.Min(glided + seconds, glideSeconds);
        float left = 1 - glided / glideSeconds;
        var place = glideTo * (1 - left * left * left);
        MoveBy(place - glideFrom);
        glideFrom = place;
        if (left > 0) return;

        Halt();
        Stopped?.Invoke();
    }

    void Halt() => (speed, dragged, glideSeconds, isMoving, isHeld) = (default, default, 0, false, false);

    void MoveBy(Vector2 by)
    {
        if (by == default) return;
        Node.Position += new Vector3(by, 0);
        panel.ClipOffset -= by / new Vector2(Node.Scale.X, Node.Scale.Y);
    }

    Vector2 Axes => new(Horizontal ? 1 : 0, Vertical ? 1 : 0);

    /// <summary>Where along the window something shorter lies, from the upper left.</summary>
    float Rest => Centred ? 0.5f : 0;

    /// <summary>How far the content must move to fill the window again, after it has moved by so much.</summary>
    Vector2 Outside(Vector2 after)
    {
        var (inner, view) = (ContentArea, panel.Area);
        return new Vector2(
            Missing(view.Left - inner.Left - after.X, view.Right - inner.Right - after.X, Rest),
            Missing(view.Bottom - inner.Bottom - after.Y, view.Top - inner.Top - after.Y, 1 - Rest)) * Axes;

        // What is smaller than the window has its place in it.
        static float Missing(float low, float high, float place) =>
            high - low > 0 ? low + (high - low) * place : low < 0 ? low : high > 0 ? high : 0;
    }

    Vector2 WayTo(Vector2 offset)
    {
        var (inner, view) = (ContentArea, panel.Area);
        var room = inner.Size - view.Size;
        offset = new(room.X < 0 ? Rest : offset.X, room.Y < 0 ? Rest : offset.Y);
        return new Vector2(view.Left - inner.Left - room.X * offset.X, view.Top - inner.Top + room.Y * offset.Y) * Axes;
    }

    Vector2 WayToMiddle(Node of, Vector2 point)
    {
        var place = Node.FromWorld(of.ToWorld(new(point, 0)));
        var way = panel.Area.Center - new Vector2(place.X, place.Y);
        if (KeepInside) way += Outside(way);
        return way * Axes;
    }

    static float Share(float done, float all) => all > 0.5f ? Math.Clamp(done / all, 0, 1) : 0;

    Rect ContentArea
    {
        get
        {
            if (contentVersion == Node.StructureVersion || !Matrix4x4.Invert(Node.WorldMatrix, out var toOwn)) return content;

            contentVersion = Node.StructureVersion;
            content = default;
            below.Clear();
            Node.AllBelow(below);
            bool any = false;
            foreach (var widget in below)
            {
                if (widget == panel || widget.Area is not { Width: > 0 } area) continue;
                area = area.Through(widget.Node.WorldMatrix * toOwn);
                content = any ? content.With(area) : area;
                any = true;
            }
            if (List.Alive() is { Whole: { } whole } list)
            {
                whole = whole.Through(list.Node.WorldMatrix * toOwn);
                content = any ? content.With(whole) : whole;
            }
            return content;
        }
    }
}
