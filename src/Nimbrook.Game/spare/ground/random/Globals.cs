/*
 * Makes repeatable noise from a seed, with the easing curves and blends for it, and picks random
 * list elements. CoherentNoise blends the IntegerNoise of two neighbouring whole numbers, weighted
 * by SCurve_Quintic.
 */
namespace Nimbrook;

// Noise and easing.
public partial class Globals
{
    /// <summary>From -1 to 1, always the same for a seed.</summary>
    public static float IntegerNoise(int seed)
    {
        int n = seed ^ seed >> 13;
        // The products rely on int wrapping round. The mask, applied last, clears the sign, so
        // dividing by 2^30 gives 0 to 2. Seed 0 gives about -0.28.
        int mixed = n * (n * n * 60493 + 19990303) + 1376312589 & int.MaxValue;
        return 1 - mixed / (float)(1 << 30);
    }

    /// <summary>The noise of the whole numbers around the seed, gliding from one to the next.</summary>
    public static float CoherentNoise(float seed)
    {
        // Floor, not a plain cast: -0.25 must lie between -1 and 0, with weight 0.75.
        int below = (int)MathF.Floor(seed);
        return Lerp(IntegerNoise(below), IntegerNoise(below + 1), SCurve_Quintic(seed - below));
    }

    public static float SCurve_Cubic(float x) => x * x * (3 - 2 * x);
    public static float SCurve_Quintic(float x) => x * x * x * (x * (6 * x - 15) + 10);
    public static double LerpDouble(double a, double b, double weight) => b * weight + (1 - weight) * a;

    public static float RandomDEBUG(float min, float max, float originalMin, float originalMax) => Random(min, max);

    public static T? RandomElementNoRepeat<T>(IReadOnlyList<T>? list, int lastIndex) => RandomElementNoRepeat(list, lastIndex, out _);

    public static T? RandomElementNoRepeat<T>(IReadOnlyList<T>? list, int lastIndex, out int index)
    {
        index = list is { Count: > 0 } ? RandomIntNoRepeat(0, list.Count - 1, lastIndex) : -1;
        return index < 0 ? default : list![index];
    }

    public static float Lerp(float a, float b, float weight) => b * weight + (1 - weight) * a;
}
