using System.Globalization;

namespace Nimbrook;

/// <summary>Texts of the numbers that records use as keys, made once.</summary>
public static class IntToString
{
    static readonly string[] keys = From(0), largeNumKeys1 = From(10000), largeNumKeys2 = From(20000);

    public static string Get(int n) => (uint)n < 100 ? keys[n] : n.ToString(CultureInfo.InvariantCulture);
    public static string GetLargeNum1(int n) => n is >= 10000 and < 10100 ? largeNumKeys1[n - 10000] : Get(n);
    public static string GetLargeNum2(int n) => n is >= 20000 and < 20100 ? largeNumKeys2[n - 20000] : Get(n);

    static string[] From(int first) => [.. Enumerable.Range(first, 100).Select(n => n.ToString(CultureInfo.InvariantCulture))];
}
