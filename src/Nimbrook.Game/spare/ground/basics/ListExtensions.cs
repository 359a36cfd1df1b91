/*
 * Converts objects singly or by kind, and shuffles lists.
 */
namespace Nimbrook;

public static partial class ObjectArrayExtensions
{
    /// <summary>
    /// Null throws here; a wrong type throws in the cast.
    /// </summary>
    public static T ConvertTo<T>(this object? obj) => (T)(obj ?? throw new NullReferenceException("Can't convert!"));

    /// <summary>Those of the kind, without the others.</summary>
    public static T[] As<T>(this object?[] myArr) => [.. myArr.OfType<T>()];
}

public static class RandomExtensions
{
    public static void Shuffle<T>(this System.Random rng, IList<T> array)
    {
        for (int left = array.Count; left > 1;)
        {
            // With five left it draws 0 to 4, then swaps with place 4, which is final from then
            // on.
            int drawn = rng.Next(left--);
            (array[left], array[drawn]) = (array[drawn], array[left]);
        }
    }
}
