/*
 * Builds JSON in one growing byte buffer, from a whole tree through Of, or piece by piece through
 * Open, Name, Add and Close. Commas depend on one flag: names, values and opening brackets call
 * Separate, which writes a comma unless first is set. Open and Name set the flag, values and Close
 * clear it, so {"1":5,"2":6} gets its comma just before the second name. Nothing checks that
 * brackets match or that a value follows a name; that is up to the caller.
 */
using System.Collections;
using System.Globalization;
using System.Text;

namespace Nimbrook;

/// <summary>JSON as saves have it: no blanks, plain ASCII, each float as short as it reads back.</summary>
sealed class JsonText
{
    byte[] text = new byte[1024];
    int length;
    bool first = true;   // nothing stands before the next value in its node

    public static string Of(object value)
    {
        var text = new JsonText();
        text.AddValue(value);
        return text.ToString();
    }

    public override string ToString() => Encoding.ASCII.GetString(text, 0, length);

    /// <summary>Valid until something else is added.</summary>
    public ReadOnlyMemory<byte> Bytes => text.AsMemory(0, length);

    public void Clear() => (length, first) = (0, true);

    public void Open(char bracket) { Separate(); Put(bracket); first = true; }
    public void Close(char bracket) { Put(bracket); first = false; }

    public void Name(string name)
    {
        Separate();
        Quote(name);
        Put(':');
        // The value belongs right behind the colon, so the next Separate must not write a comma.
        first = true;
    }

    public void Add(int value) { Separate(); Put(value, default); }
    public void Add(bool value) { Separate(); Put(value ? "true" : "false"); }
    public void Add(string? value)
    {
        Separate();
        if (value == null) Put("null");
        else Quote(value);
    }

    public void Add(float value)
    {
        Separate();
        if (!float.IsFinite(value)) value = 0;   // JSON has no word for it, and the whole text would be lost

        // Seven digits are tried and read back: 0.1 stays 0.1. One third gives 0.3333333, which
        // reads back as a different float, so the text is cut back to start and written as
        // 0.333333343; nine digits are enough for every float. A whole one such as 2 has no point,
        // and JsonReader makes it an int.
        int start = length;
        Put(value, "G7");
        if (float.Parse(text.AsSpan(start, length - start), NumberStyles.Float, CultureInfo.InvariantCulture) == value) return;
        length = start;
        Put(value, "G9");
    }

    void AddValue(object? value)
    {
        switch (value)
        {
            case null or string: Add((string?)value); break;
            case bool flag: Add(flag); break;
            case int or short or ushort or byte or sbyte: Add(Convert.ToInt32(value)); break;
            // A double too large for a float turns into infinity here, and Add then writes 0.
            case float or double or decimal: Add(Convert.ToSingle(value)); break;
            case long or uint or ulong:
                // The digits are still written in full, but JsonReader knows only 32-bit ints and
                // would read 3000000000 as 0.
                Log.Error("Json unsupported value type: " + value.GetType().FullName);
                Separate();
                Put(Convert.ToString(value, CultureInfo.InvariantCulture)!);
                break;
            case Dictionary<string, object?> node:
                Open('{');
                foreach (var (name, inner) in node) { Name(name); AddValue(inner); }
                Close('}');
                break;
            case IList list:
                Open('[');
                foreach (object? inner in list) AddValue(inner);
                Close(']');
                break;
            default: Add(Convert.ToString(value, CultureInfo.InvariantCulture)); break;
        }
    }

    void Separate()
    {
        if (!first) Put(',');
        first = false;
    }

    void Quote(string value)
    {
        Put('"');
        foreach (char c in value)
        {
            if (c is '"' or '\\') { Put('\\'); Put(c); }
            else if (c is >= ' ' and <= '~') Put(c);
            else if ("\b\t\n\f\r".IndexOf(c) is >= 0 and int known) { Put('\\'); Put("btnfr"[known]); }
            else { Put("\\u"); Put((int)c, "x4"); }
        }
        Put('"');
    }

    void Put(char c)
    {
        if (length == text.Length) Array.Resize(ref text, length * 2);
        text[length++] = (byte)c;
    }

    void Put(string word)
    {
        while (length + word.Length > text.Length) Array.Resize(ref text, text.Length * 2);
        length += Encoding.ASCII.GetBytes(word, text.AsSpan(length));
    }

    void Put<T>(T number, ReadOnlySpan<char> format) where T : IUtf8SpanFormattable
    {
        // TryFormat writes straight into the buffer and returns false when the rest of it is too
        // short, so the buffer doubles until the number fits.
        int written;
        while (!number.TryFormat(text.AsSpan(length), out written, format, CultureInfo.InvariantCulture)) Array.Resize(ref text, text.Length * 2);
        length += written;
    }
}
