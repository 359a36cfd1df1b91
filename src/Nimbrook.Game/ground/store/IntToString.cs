using System.Globalization;

namespace Nimbrook;

/// <summary>Texts of the numbers that records use as keys, made once.</summary>
public static partial class IntToString
{
    static readonly string[] keys = From(0), largeNumKeys1 = From(10000), largeNumKeys2 = From(20000);

    public static string Get(int n) => (uint)n < 100 ? keys[n] : n.ToString(CultureInfo.InvariantCulture);

    static string[] From(int first) => [.. Enumerable.Range(first, 100).Select(n => n.ToString(CultureInfo.InvariantCulture))];
}
