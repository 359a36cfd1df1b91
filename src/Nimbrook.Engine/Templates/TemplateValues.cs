/*
 * Turns the text of a setting into an object of the type that a member asks for, with null meaning
 * that the text does not fit. Simple types, assets and lists are tried first; what remains is read
 * as numbers with commas between them, whose count decides whether they fit. Lists send each item
 * back through the same reading, so an item follows the rules of its own type. Numbers use the
 * invariant culture, so a point marks decimals whatever the system's language is.
 */
using System.Globalization;
using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>What a value of a template means for a member of a certain type.</summary>
static class TemplateValues
{
    /// <summary>False when it means nothing. Lists are written with commas, lists of places with a | between them.</summary>
    public static bool TryRead(string text, Type type, out object? value)
    {
        // A "float?" is read as a float. Since null stands for failure, no text can set such a
        // member to null.
        type = Nullable.GetUnderlyingType(type) ?? type;
        value = Read(text, type);
        return value != null;
    }

    static object? Read(string text, Type type)
    {
        if (type == typeof(string)) return text;
        // Case counts here, unlike with enums: "yes" is true, "Yes" means nothing.
        if (type == typeof(bool)) return text is "yes" or "true" or "on" or "1" ? true : text is "no" or "false" or "off" or "0" ? false : null;
        // Spaces are dropped, so "top left" finds TopLeft.
        if (type.IsEnum) return Enum.TryParse(type, text.Replace(" ", ""), ignoreCase: true, out object? member) ? member : null;
        if (type == typeof(Color)) return Colour(text);
        if (typeof(Asset).IsAssignableFrom(type)) return Asset(text, type);
        // Double and long are parsed on their own, because the shared numbers below are floats and
        // would lose digits.
        if (type == typeof(double)) return double.TryParse(text, CultureInfo.InvariantCulture, out double exact) ? exact : null;
        if (type == typeof(long)) return long.TryParse(text, CultureInfo.InvariantCulture, out long large) ? large : null;
        if (type.IsArray) return List(text, type.GetElementType()!);
        // The items are read into an array first, and the list is then built from it.
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>)) return List(text, type.GetGenericArguments()[0]) is { } items ? Activator.CreateInstance(type, items) : null;
        if (!TryNumbers(text, out var n)) return null;

        if (type == typeof(float)) return n.Length == 1 ? n[0] : null;
        // "2.0" is accepted as 2, while "2.5" and "1,2" are not.
        if (type == typeof(int)) return n.Length == 1 && n[0] == MathF.Floor(n[0]) ? (int)n[0] : null;
        if (type == typeof(Vector2)) return n.Length == 2 ? new Vector2(n[0], n[1]) : n.Length == 1 ? new Vector2(n[0]) : null;
        // One number fills all three axes, so "2" gives (2, 2, 2); two leave the depth at zero, so
        // "1,2" gives (1, 2, 0).
        if (type == typeof(Vector3)) return n.Length switch { 1 => new Vector3(n[0]), 2 => new Vector3(n[0], n[1], 0), 3 => new Vector3(n[0], n[1], n[2]), _ => null };
        if (type == typeof(Vector4)) return n.Length == 4 ? new Vector4(n[0], n[1], n[2], n[3]) : n.Length == 1 ? new Vector4(n[0]) : null;
        if (type == typeof(Box)) return n.Length == 4 ? new Box(new(n[0], n[1], 0), new(n[2], n[3], 0)) : null;
        return null;
    }

    /// <summary>
    /// Empty text gives one empty part, which is no number, so the answer is false. After a failure
    /// the array is only partly filled and must not be used.
    /// </summary>
    public static bool TryNumbers(string text, out float[] numbers)
    {
        var parts = text.Split(',');
        numbers = new float[parts.Length];
        for (int i = 0; i < parts.Length; i++)
            if (!float.TryParse(parts[i], CultureInfo.InvariantCulture, out numbers[i])) return false;
        return true;
    }

    /// <summary>"#5B3423", "#5B342380" with alpha, or shares from 0 to 1.</summary>
    public static Color? Colour(string text)
    {
        if (text.StartsWith('#') && text.Length is 7 or 9 && uint.TryParse(text.AsSpan(1), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out uint hex))
        {
            // Six digits get full alpha at the end, so both forms unpack alike: 5B3423 becomes
            // 5B3423FF, with red 0x5B = 91, or about 0.36.
            if (text.Length == 7) hex = hex << 8 | 0xFF;
            return new Color((hex >> 24) / 255f, (hex >> 16 & 0xFF) / 255f, (hex >> 8 & 0xFF) / 255f, (hex & 0xFF) / 255f);
        }
        if (!TryNumbers(text, out var n)) return null;
        return n.Length switch { 3 => new Color(n[0], n[1], n[2]), 4 => new Color(n[0], n[1], n[2], n[3]), _ => null };
    }

    static Asset? Asset(string address, Type type)
    {
        if (type == typeof(Picture)) return Assets.Get<Picture>(address);
        if (type == typeof(Template)) return Assets.Get<Template>(address);
        if (type == typeof(Sound)) return Assets.Get<Sound>(address);
        return null;
    }

    static Array? List(string text, Type of)
    {
        // Places use commas inside themselves, hence the other separator: "1,2|3,4" gives two of
        // them. Empty text is an empty list, not a list with one empty item.
        var parts = text == "" ? [] : text.Split(of == typeof(Vector2) || of == typeof(Vector3) ? '|' : ',');
        var list = Array.CreateInstance(of, parts.Length);
        for (int i = 0; i < parts.Length; i++)
        {
            // One bad item spoils the whole list, so no half-read list gets out.
            if (!TryRead(parts[i], of, out object? item)) return null;
            list.SetValue(item, i);
        }
        return list;
    }
}
