using System.Collections;
using System.Text;

namespace Nimbrook;

/// <summary>A text that grows, and equals whatever reads the same.</summary>
public sealed class UString(object? value = null)
{
    readonly StringBuilder text = Join(new(), value);

    public int Length => text.Length;
    public char this[int index] => text[index];

    /// <summary>The elements of a list one after the other.</summary>
    public StringBuilder Append(object? b) => Join(text, b);
    public StringBuilder AppendLine() => text.AppendLine();

    static StringBuilder Join(StringBuilder text, object? value)
    {
        if (value is not IList list) return text.Append(value);
        foreach (var element in list) text.Append(element);
        return text;
    }

    public string[] Split(char[] separator, StringSplitOptions options = StringSplitOptions.None) => ToString().Split(separator, options);
    public override string ToString() => text.ToString();
    public override bool Equals(object? obj) => obj != null && obj.ToString() == ToString();
    /// <summary>That of the object, for the text changes.</summary>
    public override int GetHashCode() => base.GetHashCode();

    public static bool isNullOrEmpty(UString? text) => text is null or { Length: 0 };

    public static bool operator ==(UString? a, UString? b) => Equals(a, b);
    public static bool operator !=(UString? a, UString? b) => !Equals(a, b);

    /// <summary>Changes the first one.</summary>
    public static UString? operator +(UString? a, object? b)
    {
        a?.Append(b);
        return a;
    }
}
