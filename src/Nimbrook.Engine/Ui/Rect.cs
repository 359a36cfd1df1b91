/*
 * Keeps four edges, with Y growing upwards, and derives size, middle and inner points from them.
 * The edges are not put in order: with Right below Left the width is negative and Contains finds
 * no point.
 */
using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>A rectangle in the units of its node.</summary>
readonly record struct Rect(float Left, float Bottom, float Right, float Top)
{
    public float Width => Right - Left;
    public float Height => Top - Bottom;
    public Vector2 Size => new(Width, Height);
    public Vector2 Center => new((Left + Right) / 2, (Bottom + Top) / 2);

    /// <summary>
    /// Shares of the size are taken off the pivot to find the lower left corner: BottomRight at
    /// 10,10 with size 4,2 spans 6 to 10 and 10 to 12.
    /// </summary>
    public static Rect Around(Vector2 pivot, Vector2 size, Pivot at)
    {
        var corner = pivot - size * at.Share();
        return new(corner.X, corner.Y, corner.X + size.X, corner.Y + size.Y);
    }

    public Vector2 At(Vector2 share) => new(Left + Width * share.X, Bottom + Height * share.Y);
    public bool Contains(Vector2 point) => point.X >= Left && point.X <= Right && point.Y >= Bottom && point.Y <= Top;
    public Rect With(Rect other) => new(MathF.Min(Left, other.Left), MathF.Min(Bottom, other.Bottom), MathF.Max(Right, other.Right), MathF.Max(Top, other.Top));

    /// <summary>The upright rectangle around this one, seen through a transform.</summary>
    public Rect Through(in Matrix4x4 matrix)
    {
        // All four corners are needed, for after a turn any of them may be the outermost.
        var a = Vector2.Transform(new Vector2(Left, Bottom), matrix);
        var b = Vector2.Transform(new Vector2(Left, Top), matrix);
        var c = Vector2.Transform(new Vector2(Right, Top), matrix);
        var d = Vector2.Transform(new Vector2(Right, Bottom), matrix);
        var min = Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d));
        var max = Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d));
        return new(min.X, min.Y, max.X, max.Y);
    }
}
