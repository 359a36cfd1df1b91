/*
 * Converts between plain values and the texts and dictionaries exchanged with a server. Reading is
 * lenient: text that cannot be parsed gives a neutral value instead of an exception. Numbers and
 * dates use the invariant culture, so the player's language does not change the result.
 */
using System.Globalization;

namespace Nimbrook;

public static partial class ServerUtils
{
    /// <summary>
    /// A 0 can mean a real zero or text that was no number.
    /// </summary>
    public static ulong GetUlong(IReadOnlyDictionary<string, object?>? dict, string key) => ToULong(GetString(dict, key));

    /// <summary>Neutral values are not sent.</summary>
    public static void SendInt(IDictionary<string, object?> dict, string key, int value) => Send(dict, key, value, value != 0);
    /// <summary>
    /// Only true is written; the receiver must take a missing key as false.
    /// </summary>
    public static void SendBool(IDictionary<string, object?> dict, string key, bool value) => Send(dict, key, value, value);
    public static void SendString(IDictionary<string, object?> dict, string key, string? value) => Send(dict, key, value, !string.IsNullOrEmpty(value));
    /// <summary>
    /// "-1" and numbers beyond 64 bits do not fit and give 0.
    /// </summary>
    public static ulong ToULong(string? value) => ulong.TryParse(value, NumberStyles.Integer, CultureInfo.InvariantCulture, out ulong number) ? number : 0;
    /// <summary>
    /// Unreadable text gives the first day of year 1.
    /// </summary>
    public static DateTime ToDate(string? value) => DateTime.TryParse(value, CultureInfo.InvariantCulture, out var date) ? date : default;

    /// <summary>A time without a zone is taken as UTC.</summary>
    public static DateTime ToServerUTCTime(string? value)
    {
        // Empty text gives the epoch, but unreadable text gives year 1, so a check for "no time"
        // must know both.
        if (string.IsNullOrEmpty(value)) return TimeC.Cn.Epoch;
        // An offset is converted: 12:00+02:00 becomes 10:00 UTC.
        return DateTime.TryParse(value, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var date) ? date : DateTime.SpecifyKind(default, DateTimeKind.Utc);
    }

    /// <summary>
    /// Null gives an empty list.
    /// </summary>
    public static List<string> ToStringList(IEnumerable<ulong>? list) => [.. (list ?? []).Select(static number => number.ToString(CultureInfo.InvariantCulture))];

    /// <summary>A negative number is written as the unsigned one with the same 64 bits.</summary>
    public static List<string> ToStringList(IEnumerable<int>? list) => ToStringList(list?.Select(static number => unchecked((ulong)number)));

    /// <summary>A place as texts with two decimals.</summary>
    public static Dictionary<string, object?> ToDict(float x, float y) => new() { ["x"] = Place(x), ["y"] = Place(y) };
    public static Dictionary<string, object?> ToDict(float x, float y, float z) => new() { ["x"] = Place(x), ["y"] = Place(y), ["z"] = Place(z) };

    public static Vector2 ToVector2(string posStr)
    {
        // Reads z as well and drops it, so both kinds of place share one parser.
        var place = ToVector3(posStr);
        return new(place.X, place.Y);
    }

    public static Vector3 ToVector3(string posStr)
    {
        // Anything but an object becomes null here, and GetFloat accepts a null dictionary.
        var place = QuenbyJson.Deserialize(posStr) as Dictionary<string, object?>;
        return new(GetFloat(place, "x"), GetFloat(place, "y"), GetFloat(place, "z"));
    }

    public static float GetFloat(IReadOnlyDictionary<string, object?>? dict, string key) => ToFloat(GetString(dict, key));
}
