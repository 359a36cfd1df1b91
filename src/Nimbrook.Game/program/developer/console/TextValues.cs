/*
 * Converts between text and the few types that members reached by name can take. TryParse chooses
 * a reading by the exact type, Of writes a value out, and BestOf picks an overload by letting Fill
 * try the arguments on each. Numbers use the invariant culture, so the result doesn't depend on
 * the system's language.
 */
using System.Globalization;
using System.Numerics;
using System.Reflection;

namespace Nimbrook;

/// <summary>Reads written values as what a member wants, and writes what it has.</summary>
static class TextValues
{
    public static bool TryParse(Type type, string text, out object? value)
    {
        value = null;
        // The type must match exactly; an enum or a long falls through to null. A bool also takes
        // whole numbers: "0" is false, "2" is true. "1,2,3" suits a Vector3, but is null for a
        // Vector2.
        if (type == typeof(string)) value = text;
        else if (type == typeof(int)) value = int.TryParse(text, CultureInfo.InvariantCulture, out int whole) ? whole : null;
        else if (type == typeof(float)) value = float.TryParse(text, CultureInfo.InvariantCulture, out float number) ? number : null;
        else if (type == typeof(double)) value = double.TryParse(text, CultureInfo.InvariantCulture, out double exact) ? exact : null;
        else if (type == typeof(bool)) value = bool.TryParse(text, out bool isSo) ? isSo : int.TryParse(text, CultureInfo.InvariantCulture, out int count) ? count != 0 : null;
        else if (PartsOf(text) is { } parts)
            value = parts switch
            {
                [var x, var y] when type == typeof(Vector2) => new Vector2(x, y),
                [var x, var y, var z] when type == typeof(Vector3) => new Vector3(x, y, z),
                [var x, var y, var z, var w] when type == typeof(Quaternion) => new Quaternion(x, y, z, w),
                [var r, var g, var b, var a] when type == typeof(Color) => new Color(r, g, b, a),
                _ => null,
            };
        // Null means failure, so null itself can't be given as a value.
        return value != null;
    }

    /// <summary>
    /// One unreadable part voids the whole. Empty text splits into one empty part and so gives
    /// null.
    /// </summary>
    static float[]? PartsOf(string text)
    {
        string[] parts = text.Split(',');
        float[] numbers = new float[parts.Length];
        for (int i = 0; i < parts.Length; i++)
            if (!float.TryParse(parts[i], CultureInfo.InvariantCulture, out numbers[i])) return null;
        return numbers;
    }

    public static string Of(object? value) => value is IFormattable formattable ? formattable.ToString(null, CultureInfo.InvariantCulture) : value?.ToString() ?? "nothing";

    /// <summary>The method that takes the most of these values, with its own for those that are left out. Null when none can do without them.</summary>
    public static (MethodInfo Method, object?[] Values)? BestOf(IEnumerable<MethodInfo> methods, IReadOnlyList<string> arguments) => methods
        .Select(method => (Method: method, Values: Fill(method.GetParameters(), arguments, out int matches)!, Matches: matches))
        .Where(static call => call.Values != null)
        .OrderByDescending(static call => call.Matches).ThenBy(static call => call.Values.Length)
        .Select(static call => ((MethodInfo, object?[])?)(call.Method, call.Values)).FirstOrDefault();

    /// <summary>
    /// Fills parameters from the left until a text doesn't fit, then needs defaults for the rest.
    /// For (int a, int b = 5), "3" gives 3 and 5 with one match, while "x" gives null. Surplus
    /// arguments are ignored. BestOf prefers more matches, then fewer parameters.
    /// </summary>
    static object?[]? Fill(ParameterInfo[] wanted, IReadOnlyList<string> arguments, out int matches)
    {
        matches = 0;
        object?[] values = new object?[wanted.Length];
        while (matches < wanted.Length && matches < arguments.Count && TryParse(wanted[matches].ParameterType, arguments[matches], out values[matches])) matches++;
        // Starts at the parameter that failed, which overwrites the null TryParse left there.
        for (int i = matches; i < wanted.Length; i++)
        {
            if (!wanted[i].HasDefaultValue) return null;
            values[i] = wanted[i].DefaultValue;
        }
        return values;
    }
}
