using System.Text;

namespace Nimbrook;

public static class FilledText
{
    /// <summary>
    /// The text with these values at its places {0}, {1} … One about a number, "Merge once | Merge {#} times", is said as the language says it with the first number given.
    /// What a player has written may look like such a place, and stays as it is.
    /// </summary>
    public static string With(this string text, params ReadOnlySpan<object?> values)
    {
        int? number = null;
        foreach (object? value in values) number ??= value as int?;
        text = LanguageManager.FormFor(number, text);

        var filled = new StringBuilder();
        for (int i = 0; i < text.Length; i++)
            if (text[i] == '{' && i + 2 < text.Length && text[i + 2] == '}' && ValueAt(text[i + 1], values, number) is (true, var value))
            {
                filled.Append(value is int whole ? $"{whole:n0}" : value);
                i += 2;
            }
            else filled.Append(text[i]);
        return filled.ToString();
    }

    static (bool IsGiven, object? Value) ValueAt(char sign, ReadOnlySpan<object?> values, int? number)
    {
        if (sign == '#') return (number != null, number);

        return sign - '0' is >= 0 and var place && place < values.Length ? (true, values[place]) : default;
    }
}
