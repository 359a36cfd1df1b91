/*
 * Helpers that take null collections without failing.
 */
namespace Nimbrook;

public static partial class UExt
{
    /// <summary>Adds to the list under the key.</summary>
    public static void SetKeyValueToList<TKey, TValue>(this IDictionary<TKey, List<TValue>>? dict, TKey key, TValue value)
    {
        if (dict == null) return;
        // A key that holds null gets a new list, too, as a missing one does.
        if (!dict.TryGetValue(key, out var list) || list == null) dict[key] = list = [];
        list.Add(value);
    }

    /// <summary>
    /// Null and empty arrays both give null.
    /// </summary>
    public static T[]? Copy<T>(this T[]? source) => source is { Length: > 0 } ? [.. source] : null;
}
