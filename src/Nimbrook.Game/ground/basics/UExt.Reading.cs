using System.Globalization;

namespace Nimbrook;

/// <summary>Short ways around what may be missing: texts that are no numbers, nodes that are gone, keys that are new.</summary>
public static partial class UExt
{
    /// <summary>-1 for nothing, 0 for what is no number. Halves go to the even number.</summary>
    public static int Int32(this object? obj)
    {
        if (obj == null) return -1;
        try { return Convert.ToInt32(obj, CultureInfo.InvariantCulture); }
        catch (Exception error) when (error is FormatException or OverflowException or InvalidCastException)
        {
            Log.Error(error, $"Error in UExt::Int32(). Trying to convert:\n\n   {obj}");
            return 0;
        }
    }

    public static float Float(this object? obj)
    {
        if (obj == null) return 0;
        try { return Convert.ToSingle(obj, CultureInfo.InvariantCulture); }
        catch (Exception error) when (error is FormatException or OverflowException or InvalidCastException)
        {
            Log.Error(error, $"Error in UExt::Float(). Trying to convert:\n\n   {obj}");
            return 0;
        }
    }
    public static bool Bool(this object? obj) => obj?.ToString()?.ToLowerInvariant() is "x" or "true" or "t" or "1";

    public static string ToThousandthString(this int value) => $"{value:N0}";

    public static string GetDayString() => TimeC.Cn.Now.ToString(Consts.TimeFormat_Day, CultureInfo.InvariantCulture);
}
