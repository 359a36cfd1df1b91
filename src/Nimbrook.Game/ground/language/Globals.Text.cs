namespace Nimbrook;

// Numbers and texts.
public sealed partial class Globals
{
    const float k_FloatPrecision = 1e-8f;

    /// <summary>A name of the enum, exactly; a number; or names with commas between them. The first value for any other text, which is logged.</summary>
    public static T GetEnumValue<T>(string enumValue) where T : struct, Enum
    {
        if (Enum.TryParse(enumValue, out T value)) return value;

        Log.Error($"Error when trying to parse enum value from string [{enumValue}] with enum type [{typeof(T).FullName}]");
        return default;
    }

    public static bool IsKindOf<T>(object? obj) where T : class => obj is T;

    public static string FormatWithCommas(int number) => number.ToThousandthString();

    /// <summary>Cuts the decimals, or adds zeros, until there are as many.</summary>
    public static string TruncateFloatString(string f, int truncateToNumDecimals)
    {
        if (!f.Contains('.')) f += ".0";
        int end = f.LastIndexOf('.') + 1 + truncateToNumDecimals;
        return f.Length > end ? f[..end] : f.PadRight(end, '0');
    }

    public static float Truncate(float f, int decimalPlaces)
    {
        int scale = (int)Math.Pow(10, decimalPlaces);
        return MathF.Truncate(f * scale) / scale;
    }

    public static float GetRemainder(float f) => Math.Abs(f) - MathF.Floor(Math.Abs(f));
    public static bool IsFloatNearZero(float f) => f is > -k_FloatPrecision and < k_FloatPrecision;
    public static bool IsEven(int num) => (num & 1) == 0;
    /// <summary>False for all numbers below zero.</summary>
    public static bool IsOdd(int num) => num % 2 == 1;

    public static string GetRepeatedCharacterString(char c, int timesToRepeat) => new(c, Math.Max(0, timesToRepeat));
    public static string StripPathToFilename(string filepath) => filepath.EndsWith('/') ? filepath : filepath[(filepath.LastIndexOf('/') + 1)..];
    public static string StripExtensionFromFilename(string filename) => filename.Contains('.') ? filename[..filename.LastIndexOf('.')] : filename;
    public static string StripPathAndFileExtension(string filepath) => StripExtensionFromFilename(StripPathToFilename(filepath));
    public static string BetterEscapeURL(string url) => Uri.EscapeDataString(url);
    public static string GetStackTrace() => Environment.StackTrace;
    public static DateTime GetLocalTimeNow() => TimeC.Cn.Now;
}
