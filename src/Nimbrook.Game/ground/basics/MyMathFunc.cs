namespace Nimbrook;

/// <summary>Curves on which things and icons fly.</summary>
public static partial class MyMathFunc
{
    /// <summary>An arc that rises by the height above the middle of the straight way. Beyond its ends it only goes on downwards.</summary>
    public static Vector3 Parabola(Vector3 start, Vector3 end, float height, float t) =>
        Vector3.Lerp(start, end, Math.Clamp(t, 0, 1)) + new Vector3(0, 4 * height * (t - t * t), 0);
}
