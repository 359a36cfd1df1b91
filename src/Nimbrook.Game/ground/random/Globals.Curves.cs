/*
 * Blends linearly between two numbers: Lerp(2, 6, 0.25) is 3, and a weight outside 0 to 1 goes
 * beyond the ends.
 */
namespace Nimbrook;

// Noise and easing.
public sealed partial class Globals
{
    public static float Lerp(float a, float b, float weight) => b * weight + (1 - weight) * a;
}
