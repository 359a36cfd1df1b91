namespace Nimbrook;

public static partial class UExt
{
    public static Vector3 SetX(this Vector3 vector, float value) => vector with { X = value };
    public static Vector3 SetY(this Vector3 vector, float value) => vector with { Y = value };
    public static Vector3 SetZ(this Vector3 vector, float value) => vector with { Z = value };

    public static float[] Color2float4(this Color color) => [color.R, color.G, color.B, color.A];
    public static Color float42Color(this float[]? fcolor) => fcolor == null ? Color.White : new(fcolor[0], fcolor[1], fcolor[2], fcolor[3]);

    /// <summary>From straight up, clockwise.</summary>
    public static float ToAngleDeg(this Vector2 vector) => float.RadiansToDegrees(MathF.Atan2(vector.X, vector.Y));
    /// <summary>From straight right, counterclockwise.</summary>
    public static Vector2 DegToVector(this float angle) => new(MathF.Cos(float.DegreesToRadians(angle)), MathF.Sin(float.DegreesToRadians(angle)));

    public static bool isPowerOfTwo(this int x) => BitOperations.PopCount((uint)x) == 1;

    /// <summary>Looks from above: only x and z count.</summary>
    public static bool IsInPolygon(this Vector3 position, IReadOnlyList<Vector3> polygon)
    {
        bool inside = false;
        for (int i = 0; i < polygon.Count; i++)
        {
            var (from, to) = (polygon[i], polygon[(i + 1) % polygon.Count]);
            if (position.Z >= from.Z == position.Z >= to.Z) continue;
            if (position.X < from.X + (position.Z - from.Z) / (to.Z - from.Z) * (to.X - from.X)) inside = !inside;
        }
        return inside;
    }
}
