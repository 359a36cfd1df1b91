namespace Nimbrook;

public static class ObjectArrayExtensions
{
    /// <summary>Those of the kind, without the others.</summary>
    public static T[] As<T>(this object?[] myArr) => [.. myArr.OfType<T>()];
    public static T ConvertTo<T>(this object? obj) => (T)(obj ?? throw new NullReferenceException("Can't convert!"));
}

public static class RandomExtensions
{
    public static void Shuffle<T>(this System.Random rng, IList<T> array)
    {
        for (int left = array.Count; left > 1;)
        {
            int drawn = rng.Next(left--);
            (array[left], array[drawn]) = (array[drawn], array[left]);
        }
    }
}

public static class QmRandomExtensions
{
    /// <summary>Of a list that is not empty.</summary>
    public static T Random<T>(this IReadOnlyList<T> list) => list[Globals.RandomInt(0, list.Count - 1)];
}
