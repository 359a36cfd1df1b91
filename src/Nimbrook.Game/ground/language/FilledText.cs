using System.Text;

namespace Nimbrook;

public static class FilledText
{
    /// <summary>The text with these values at its places {0}, {1} … What a player has written may look like such a place, and stays as it is.</summary>
    public static string With(this string text, params ReadOnlySpan<object?> values)
    {
        var filled = new StringBuilder();
        for (int i = 0; i < text.Length; i++)
            if (text[i] == '{' && i + 2 < text.Length && text[i + 2] == '}' && text[i + 1] - '0' is >= 0 and var place && place < values.Length)
            {
                filled.Append(values[place]);
                i += 2;
            }
            else filled.Append(text[i]);
        return filled.ToString();
    }
}
