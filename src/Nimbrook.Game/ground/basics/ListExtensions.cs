namespace Nimbrook;

public static class QmRandomExtensions
{
    /// <summary>Of a list that is not empty.</summary>
    public static T Random<T>(this IReadOnlyList<T> list) => list[Globals.RandomInt(0, list.Count - 1)];
}
