namespace Nimbrook;

public static partial class ObjectArrayExtensions
{
    /// <summary>Those of the kind, without the others.</summary>
    public static T[] As<T>(this object?[] myArr) => [.. myArr.OfType<T>()];
}

public static class QmRandomExtensions
{
    /// <summary>Of a list that is not empty.</summary>
    public static T Random<T>(this IReadOnlyList<T> list) => list[Globals.RandomInt(0, list.Count - 1)];
}
