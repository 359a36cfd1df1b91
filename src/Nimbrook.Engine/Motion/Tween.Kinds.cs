/*
 * Creates tweens, finds and stops those of a node, and computes what each kind shows at a share of
 * its time. The constructor enters a tween in its node's list and in Motion. The first Show calls
 * Begin, which stores the starting value in from; every Show then eases the time and writes the
 * result to the node, the drawing or the callback. Vectors, angles and colors share the same four
 * numbers, so kind decides how from and to are read.
 */
using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>What a tween changes. Tweens are counted and stopped by the beginnings of these names.</summary>
enum TweenKind { MoveTo, MoveBy, ScaleTo, ScaleBy, RotateTo, RotateBy, PunchScale, PunchPosition, ShakePosition, FadeTo, ColorTo, ValueTo }

partial class Tween
{
    /// <summary>
    /// Positions and scales use X, Y and Z, angles and alpha use X, and colors use all four.
    /// </summary>
    Vector4 from, to;                                   // to: the target, or the amount of the kinds that are relative
    /// <summary>
    /// While hasBegun is false, from holds nothing useful: the start is read at the first Show, not
    /// when the tween is made.
    /// </summary>
    bool hasBegun, inWorld;
    Vector3[]? path;
    Drawing? drawing;
    Action<float>? set;

    Tween(Node? node, TweenKind kind, Vector4 to, float seconds)
    {
        (this.node, this.kind, this.to, this.seconds) = (node, kind, to, seconds);
        // The cast compares the bare reference, so no operator of Node takes part. A tween of a
        // plain value has no node and is listed in Motion alone.
        if ((object?)node != null) (node.Tweens ??= []).Add(this);
        Motion.Add(this);
    }

    Tween(Node node, TweenKind kind, Vector3 to, float seconds) : this(node, kind, new Vector4(to, 0), seconds) { }

    /// <summary>
    /// inWorld, like path, drawing and set below, is filled in after the constructor has registered
    /// the tween, so it must be there before the first Show.
    /// </summary>
    public static Tween Move(Node node, Vector3 to, float seconds, bool world = false) => new(node, TweenKind.MoveTo, to, seconds) { inWorld = world };
    public static Tween MoveBy(Node node, Vector3 by, float seconds) => new(node, TweenKind.MoveBy, by, seconds);
    public static Tween Scale(Node node, Vector3 to, float seconds) => new(node, TweenKind.ScaleTo, to, seconds);
    /// <summary>
    /// The factor is kept in to until Begin multiplies it by the scale found then.
    /// </summary>
    public static Tween ScaleBy(Node node, Vector3 factor, float seconds) => new(node, TweenKind.ScaleBy, factor, seconds);
    /// <summary>To an angle, the shorter way.</summary>
    public static Tween Turn(Node node, float degrees, float seconds) => new(node, TweenKind.RotateTo, new Vector3(degrees), seconds);
    public static Tween TurnBy(Node node, float degrees, float seconds) => new(node, TweenKind.RotateBy, new Vector3(degrees), seconds);
    /// <summary>Swings around its scale, less and less.</summary>
    public static Tween PunchScale(Node node, Vector3 amount, float seconds) => new(node, TweenKind.PunchScale, amount, seconds);
    public static Tween PunchMove(Node node, Vector3 amount, float seconds) => new(node, TweenKind.PunchPosition, amount, seconds);
    public static Tween Shake(Node node, Vector3 amount, float seconds) => new(node, TweenKind.ShakePosition, amount, seconds);
    /// <summary>Along a Bézier curve within the parent; the first point is its start, the last its end, those between pull it.</summary>
    public static Tween Along(Node node, ReadOnlySpan<Vector3> bezier, float seconds) => new(node, TweenKind.MoveTo, bezier[^1], seconds) { path = bezier.ToArray() };
    public static Tween Fade(Widget widget, float alpha, float seconds) => new(widget.Node, TweenKind.FadeTo, new Vector3(alpha), seconds) { drawing = widget };
    public static Tween Tint(Drawing drawing, Color to, float seconds) => new(drawing.Node, TweenKind.ColorTo, Numbers(to), seconds) { drawing = drawing };
    /// <summary>
    /// hasBegun is set here because from is given; Begin would look for a drawing, and there is
    /// none.
    /// </summary>
    public static Tween Value(float from, float to, float seconds, Action<float> set) => new(null, TweenKind.ValueTo, new Vector4(to), seconds) { set = set, from = new(from), hasBegun = true };

    /// <summary>
    /// Tweens of a node, by name or by the beginning of their kind in any case; null matches all. The kinds are MoveTo, MoveBy,
    /// ScaleTo, ScaleBy, RotateTo, RotateBy, PunchScale, PunchPosition, ShakePosition, FadeTo, ColorTo.
    /// </summary>
    public static int Count(Node node, string? name = null, string? kind = null)
    {
        int count = 0;
        if (node.Tweens != null)
            foreach (var tween in node.Tweens)
                if (tween.Is(name, kind)) count++;
        return count;
    }

    public static void Stop(Node node, string? name = null, string? kind = null, bool finish = false)
    {
        if (node.Tweens == null) return;

        // Walks over a copy, because stopping a tween may change the node's list.
        foreach (var tween in node.Tweens.ToArray())
            if (tween.Is(name, kind)) tween.Stop(finish);
    }

    /// <summary>
    /// The name must match exactly, the kind by its beginning: "scale" finds ScaleTo and ScaleBy,
    /// "punch" both punches.
    /// </summary>
    bool Is(string? name, string? kind) => (name == null || name == this.name) && (kind == null || this.kind.ToString().StartsWith(kind, StringComparison.OrdinalIgnoreCase));

    /// <summary>Shows it at a share of its time.</summary>
    void Show(float time)
    {
        // Setters and the callback may throw; the failure is logged and this tween stopped, so it
        // does not fail again every frame.
        try
        {
            if (!hasBegun) Begin();
            // Punches follow their own curve, whatever ease was chosen.
            float share = kind is TweenKind.PunchScale or TweenKind.PunchPosition ? Ease.Punch.At(time) : ease.At(time);
            switch (kind)
            {
                case TweenKind.MoveTo when inWorld: node!.WorldPosition = Between(share, node.WorldPosition); break;
                case TweenKind.MoveTo: node!.Position = path != null ? OnPath(share) : Between(share, node.Position); break;
                case TweenKind.ScaleTo: node!.Scale = Between(share, node.Scale); break;
                case TweenKind.MoveBy or TweenKind.PunchPosition: node!.Position = Beyond(share, node.Position); break;
                case TweenKind.PunchScale: node!.Scale = Beyond(share, node.Scale); break;
                // Begin has already made to the final scale, so this runs between two values like
                // ScaleTo.
                case TweenKind.ScaleBy: node!.Scale = Between(share, node.Scale); break;
                // from may lie a whole turn away from the node's real angle; at the end the angle
                // asked for is set exactly.
                case TweenKind.RotateTo: node!.Turn = share == 1 ? to.X : from.X + (to.X - from.X) * share; break;
                case TweenKind.RotateBy: node!.Turn = from.X + to.X * share; break;
                // Takes the plain time, since Shaken fades by itself; ease has no effect on it.
                case TweenKind.ShakePosition: node!.Position = Shaken(time, node.Position); break;
                case TweenKind.FadeTo: ((Widget)drawing!).Alpha = from.X + (to.X - from.X) * share; break;
                case TweenKind.ColorTo: drawing!.Color = Color(from + (to - from) * share); break;
                case TweenKind.ValueTo: set!(from.X + (to.X - from.X) * share); break;
            }
        }
        catch (Exception error)
        {
            Log.Failure(error, null, $"a tween {name}");
            Stop();
        }
    }

    void Begin()
    {
        // Must come before hasBegun is set, or this tween would find and stop itself, and before
        // from is read, so that it starts from the place of rest.
        if (kind is TweenKind.PunchScale or TweenKind.PunchPosition or TweenKind.ShakePosition) EndOthersOfItsKind();
        hasBegun = true;
        // For RotateTo the start is shifted by whole turns to within 180 degrees of the target.
        // From 350 to 10, the remainder of -340 is 20, so from becomes -10 and the node turns 20
        // degrees onwards instead of 340 back.
        from = kind switch
        {
            TweenKind.MoveTo when inWorld => new(node!.WorldPosition, 0),
            TweenKind.MoveTo or TweenKind.MoveBy or TweenKind.PunchPosition or TweenKind.ShakePosition => new(node!.Position, 0),
            TweenKind.ScaleTo or TweenKind.ScaleBy or TweenKind.PunchScale => new(node!.Scale, 0),
            TweenKind.RotateTo => new(to.X - MathF.IEEERemainder(to.X - node!.Turn, 360)),
            TweenKind.RotateBy => new(node!.Turn),
            TweenKind.FadeTo => new(((Widget)drawing!).Alpha),
            _ => Numbers(drawing!.Color),
        };
        // A scale of 2 with a factor of 3 gets the target 6, and shows 4 at half the way.
        if (kind == TweenKind.ScaleBy) to *= from;
    }

    /// <summary>They swing around where the node is at rest, so one that follows another must not begin in the middle of its swing.</summary>
    void EndOthersOfItsKind()
    {
        // Backwards, so that an entry taken out by Stop does not shift those still to be visited.
        for (int i = node!.Tweens!.Count - 1; i >= 0; i--)
            if (node.Tweens[i] is { hasBegun: true } other && other.kind == kind) other.Stop(finish: true);
    }

    /// <summary>
    /// At share 1 the target itself is used, so no rounding error stays behind.
    /// </summary>
    Vector3 Between(float share, Vector3 now) => Keep(share == 1 ? to : from + (to - from) * share, now);
    /// <summary>
    /// Here to is an amount added to the start, not a target.
    /// </summary>
    Vector3 Beyond(float share, Vector3 now) => Keep(from + to * share, now);

    /// <summary>Trembles quickly, less and less, the same way each time.</summary>
    Vector3 Shaken(float time, Vector3 now)
    {
        // Multiplying by seconds keeps the trembling equally quick for any duration: half a second
        // runs from 0 to 30, two seconds to 120.
        float at = time * seconds * 60;
        // Two sines halved keep X and Y within -1 and 1; Z has one sine and so reaches half the
        // amount at most.
        var way = new Vector4(MathF.Sin(at * 1.7f) + MathF.Sin(at * 2.9f), MathF.Sin(at * 2.1f + 1) + MathF.Sin(at * 1.3f), MathF.Sin(at * 2.5f), 0) / 2;
        // The swing shrinks with the time left, and the end puts the node back at from.
        return Keep(time >= 1 ? from : from + to * way * (1 - time), now);
    }

    /// <summary>An axis that is no number keeps its value.</summary>
    static Vector3 Keep(Vector4 wanted, Vector3 now) =>
        new(float.IsNaN(wanted.X) ? now.X : wanted.X, float.IsNaN(wanted.Y) ? now.Y : wanted.Y, float.IsNaN(wanted.Z) ? now.Z : wanted.Z);

    /// <summary>
    /// Blends neighbouring points until one is left. For X values 0, 10, 20 at share 0.5 the first
    /// round gives 5 and 15, the second 10. It works on a copy, because path is needed unchanged
    /// for the next frame.
    /// </summary>
    Vector3 OnPath(float share)
    {
        Span<Vector3> points = stackalloc Vector3[path!.Length];
        path.CopyTo(points);
        for (int left = points.Length - 1; left > 0; left--)
            for (int i = 0; i < left; i++) points[i] = Vector3.Lerp(points[i], points[i + 1], share);
        return points[0];
    }

    static Vector4 Numbers(Color color) => new(color.R, color.G, color.B, color.A);
    static Color Color(Vector4 numbers) => new(numbers.X, numbers.Y, numbers.Z, numbers.W);
}
