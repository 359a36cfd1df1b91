using System.Diagnostics.CodeAnalysis;

namespace Nimbrook;

public static partial class UExt
{
    public static bool IsNullOrEmpty([NotNullWhen(false)] this string? text) => string.IsNullOrEmpty(text);
    public static bool IsNullOrEmpty<T>([NotNullWhen(false)] this IReadOnlyCollection<T>? list) => list is not { Count: > 0 };

    /// <summary>Adds to the list under the key.</summary>
    public static void SetKeyValueToList<TKey, TValue>(this IDictionary<TKey, List<TValue>>? dict, TKey key, TValue value)
    {
        if (dict == null) return;
        if (!dict.TryGetValue(key, out var list) || list == null) dict[key] = list = [];
        list.Add(value);
    }

    public static void TryRemove<T>(this ICollection<T>? list, T item) => list?.Remove(item);
    public static T? GetDataByIndex<T>(this LinkedList<T> list, int index) => index < 0 ? default : list.ElementAtOrDefault(index);
    /// <summary>Null for an empty array, so it is no extension: other lists are never null.</summary>
    public static List<string>? ToList(string[]? texts) => texts is { Length: > 0 } ? [.. texts] : null;
    public static T[]? Copy<T>(this T[]? source) => source is { Length: > 0 } ? [.. source] : null;
}
