using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>The part of the world that a drawing covers.</summary>
readonly record struct Cover(Vector2 Lower, Vector2 Upper)
{
    public static Cover Nothing => new(new(float.PositiveInfinity), new(float.NegativeInfinity));

    public bool Meets(Vector2 lower, Vector2 upper) => Lower.X <= upper.X && Upper.X >= lower.X && Lower.Y <= upper.Y && Upper.Y >= lower.Y;
    public bool IsWithin(Vector2 lower, Vector2 upper) => Lower.X >= lower.X && Upper.X <= upper.X && Lower.Y >= lower.Y && Upper.Y <= upper.Y;
}
