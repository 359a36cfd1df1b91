/*
 * Reads JSON into a dictionary; null, empty text and JSON's null give an empty one.
 */
namespace Nimbrook;

public static partial class UExt
{
    public static Dictionary<TKey, TValue> DeserializeStringToDictionary<TKey, TValue>(this string? jsonStr) where TKey : notnull =>
        string.IsNullOrEmpty(jsonStr) ? [] : QmJson.Deserialize<Dictionary<TKey, TValue>>(jsonStr) ?? [];
}
