using System.Diagnostics.CodeAnalysis;

namespace Nimbrook;

public static partial class UExt
{
    public static bool IsNull([NotNullWhen(false)] this object? obj) => obj is null;

    public static void SetKeyValue<TKey, TValue>(this IDictionary<TKey, TValue>? dict, TKey key, TValue value)
    {
        if (dict != null) dict[key] = value;
    }

    public static void TryAddWithoutNullObject<T>(this ICollection<T>? list, T? item)
    {
        if (item != null) list?.Add(item);
    }

    public static void TryAddWithoutRepeat<T>(this ICollection<T>? list, T? item)
    {
        if (item != null && list?.Contains(item) == false) list.Add(item);
    }
}
