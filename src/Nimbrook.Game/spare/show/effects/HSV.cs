/*
 * Adds a fixed blackout value and a blend by time.
 */
namespace Nimbrook;

public partial record struct HSV
{
    public static readonly HSV Blackout = new(0, 0, V_BLACKOUT);

    /// <summary>
    /// Elapsed over total becomes the fraction for the other overload: 0.5 of 2 seconds gives 0.25.
    /// </summary>
    public static HSV GetLerpSnapshot(HSV start, HSV end, float lerpTimeElapsed, float totalLerpTime) => GetLerpSnapshot(start, end, lerpTimeElapsed / totalLerpTime);
}
