/*
 * Reads loosely typed members of parsed JSON by turning them into text and parsing that, so a
 * number may arrive as 12 or as "12". The invariant culture is used throughout, so the device's
 * language cannot change a decimal point. Nothing here throws for a missing key or a null
 * dictionary.
 */
using System.Globalization;

namespace Nimbrook;

/// <summary>Typed values out of parsed answers and into requests. What is missing or unreadable gives a neutral value.</summary>
public static partial class ServerUtils
{
    public static string GetString(IReadOnlyDictionary<string, object?>? dict, string key) => Text(dict?.GetValueOrDefault(key));

    /// <summary>-1 for a null that stands there, 0 for what is missing.</summary>
    public static int GetInt(IReadOnlyDictionary<string, object?>? dict, string key)
    {
        if (dict == null || !dict.TryGetValue(key, out var value)) return 0;
        // Keeps a null "code" apart from 0, which CloudFuncC and Reply take as failed. GetLong
        // makes no such difference and gives 0.
        if (value == null) return -1;
        // Fractions and numbers beyond the range of int give 0 too: 12.5 and 3000000000 both do.
        return int.TryParse(Text(value), NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : 0;
    }

    public static long GetLong(IReadOnlyDictionary<string, object?>? dict, string key) => ToLong(GetString(dict, key));
    /// <summary>
    /// Only a real JSON true counts; the text "true" or a 1 gives false.
    /// </summary>
    public static bool GetBool(IReadOnlyDictionary<string, object?>? dict, string key) => dict?.GetValueOrDefault(key) is true;

    static void Send(IDictionary<string, object?> dict, string key, object? value, bool says)
    {
        // Otherwise the key is removed, so a value set earlier is not sent either.
        if (says) dict[key] = value;
        else dict.Remove(key);
    }

    public static long ToLong(string? value) => long.TryParse(value, NumberStyles.Integer, CultureInfo.InvariantCulture, out long number) ? number : 0;
    public static float ToFloat(string? value) => float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) ? number : 0;
    static string Place(float value) => value.ToString("f2", CultureInfo.InvariantCulture);

    static string Text(object? value) => Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
}
