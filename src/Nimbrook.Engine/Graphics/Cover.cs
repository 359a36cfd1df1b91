/*
 * Bounds a quad by the least and greatest of its corners, so that four comparisons answer whether
 * two areas overlap, edges counted in.
 */
using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>The part of the world that a drawing covers.</summary>
readonly record struct Cover(Vector2 Lower, Vector2 Upper)
{
    public static Cover Around(ReadOnlySpan<Vertex> quad) => new(
        Vector2.Min(Vector2.Min(quad[0].Position, quad[1].Position), Vector2.Min(quad[2].Position, quad[3].Position)),
        Vector2.Max(Vector2.Max(quad[0].Position, quad[1].Position), Vector2.Max(quad[2].Position, quad[3].Position)));

    /// <summary>
    /// The infinities stand inverted, so Meets fails for any finite rectangle, while IsWithin holds
    /// for it.
    /// </summary>
    public static Cover Nothing => new(new(float.PositiveInfinity), new(float.NegativeInfinity));

    public bool Meets(Vector2 lower, Vector2 upper) => Lower.X <= upper.X && Upper.X >= lower.X && Lower.Y <= upper.Y && Upper.Y >= lower.Y;
    public bool IsWithin(Vector2 lower, Vector2 upper) => Lower.X >= lower.X && Upper.X <= upper.X && Lower.Y >= lower.Y && Upper.Y <= upper.Y;
}
