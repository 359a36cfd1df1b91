/*
 * Small helpers for numbers and texts, without shared state; decimals are cut here, not rounded.
 */
namespace Nimbrook;

public partial class Globals
{
    const float k_FloatPrecision = 1e-8f;

    public static bool IsKindOf<T>(object? obj) where T : class => obj is T;

    /// <summary>Cuts the decimals, or adds zeros, until there are as many.</summary>
    public static string TruncateFloatString(string f, int truncateToNumDecimals)
    {
        if (!f.Contains('.')) f += ".0";
        // "3.14159" with 2 gives 1 + 1 + 2 = 4, so "3.14"; "5" has become "5.0" and is filled up
        // to "5.00".
        int end = f.LastIndexOf('.') + 1 + truncateToNumDecimals;
        return f.Length > end ? f[..end] : f.PadRight(end, '0');
    }

    public static float GetRemainder(float f) => Math.Abs(f) - MathF.Floor(Math.Abs(f));
    public static bool IsFloatNearZero(float f) => f is > -k_FloatPrecision and < k_FloatPrecision;
    public static bool IsEven(int num) => (num & 1) == 0;
    /// <summary>False for all numbers below zero.</summary>
    public static bool IsOdd(int num) => num % 2 == 1;

    /// <summary>
    /// A negative count would throw, so it becomes 0.
    /// </summary>
    public static string GetRepeatedCharacterString(char c, int timesToRepeat) => new(c, Math.Max(0, timesToRepeat));
    public static string BetterEscapeURL(string url) => Uri.EscapeDataString(url);
    public static string GetStackTrace() => Environment.StackTrace;
    public static DateTime GetLocalTimeNow() => TimeC.Cn.Now;

    public static float Truncate(float f, int decimalPlaces)
    {
        int scale = (int)Math.Pow(10, decimalPlaces);
        // Cuts towards zero: 1.239 with 2 places becomes 123.9, then 123, then 1.23; -1.27 with 1
        // place gives -1.2.
        return MathF.Truncate(f * scale) / scale;
    }
}
