/*
 * Computes points on curves for t from 0 to 1; Bezier_3 blends two curves of Bezier_2.
 */
namespace Nimbrook;

public static partial class MyMathFunc
{
    public static Vector3 Bezier_2(Vector3 p0, Vector3 p1, Vector3 p2, float t) =>
        Vector3.Lerp(Vector3.Lerp(p0, p1, t), Vector3.Lerp(p1, p2, t), t);

    public static Vector3 Bezier_3(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float t) =>
        Vector3.Lerp(Bezier_2(p0, p1, p2, t), Bezier_2(p1, p2, p3, t), t);

    /// <summary>
    /// The arc adds nothing at both ends, three quarters of the height at 0.25 and all of it at
    /// 0.5.
    /// </summary>
    public static Vector2 Parabola(Vector2 start, Vector2 end, float height, float t) =>
        Vector2.Lerp(start, end, Math.Clamp(t, 0, 1)) + new Vector2(0, 4 * height * (t - t * t));
}
