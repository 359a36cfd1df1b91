/*
 * Picks a random list element, handing lastIndex to RandomIntNoRepeat so as not to repeat it. A
 * null or empty list gives index -1 and the default value.
 */
namespace Nimbrook;

public partial class Globals
{
    public static float RandomDEBUG(float min, float max, float originalMin, float originalMax) => Random(min, max);

    public static T? RandomElementNoRepeat<T>(IReadOnlyList<T>? list, int lastIndex) => RandomElementNoRepeat(list, lastIndex, out _);

    public static T? RandomElementNoRepeat<T>(IReadOnlyList<T>? list, int lastIndex, out int index)
    {
        index = list is { Count: > 0 } ? RandomIntNoRepeat(0, list.Count - 1, lastIndex) : -1;
        return index < 0 ? default : list![index];
    }
}
