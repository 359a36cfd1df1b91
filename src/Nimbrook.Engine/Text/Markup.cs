using System.Globalization;
using System.Text;

namespace Nimbrook.Engine;

/// <summary>How a stretch of a text looks. Without a tint it has the label's colour.</summary>
sealed record Look(Color? Tint = null, bool Bold = false, bool Italic = false, bool Underlined = false, bool Struck = false, string? Link = null);

/// <summary>A text without its tags, and from which character on each look holds.</summary>
sealed class Markup
{
    public string Text { get; private init; } = "";
    readonly List<(int From, Look Look)> looks = [(0, new Look())];

    public Look At(int character)
    {
        int found = 0;
        while (found + 1 < looks.Count && looks[found + 1].From <= character) found++;
        return looks[found].Look;
    }

    public static Markup Plain(string text) => new() { Text = text };

    /// <summary>What is no tag stays as it is written: "[5]" is a number in brackets.</summary>
    public static Markup Read(string text)
    {
        if (!text.Contains('[')) return Plain(text);

        var plain = new StringBuilder();
        var looks = new List<(int, Look)>();
        var tints = new Stack<Color?>();
        var look = new Look();
        for (int i = 0; i < text.Length;)
        {
            int end = text[i] == '[' ? text.IndexOf(']', i) : -1;
            if (end > 0 && Follow(text.AsSpan(i + 1, end - i - 1), look, tints) is { } next)
            {
                looks.Add((plain.Length, look = next));
                i = end + 1;
            }
            else plain.Append(text[i++]);
        }
        var read = new Markup { Text = plain.ToString() };
        read.looks.AddRange(looks);
        return read;
    }

    static Look? Follow(ReadOnlySpan<char> tag, Look look, Stack<Color?> tints)
    {
        switch (tag)
        {
            case "-": return look with { Tint = tints.TryPop(out var before) ? before : null };
            case "b" or "/b": return look with { Bold = tag.Length == 1 };
            case "i" or "/i": return look with { Italic = tag.Length == 1 };
            case "u" or "/u": return look with { Underlined = tag.Length == 1 };
            case "s" or "/s": return look with { Struck = tag.Length == 1 };
            case "/url": return look with { Link = null };
        }
        if (tag.StartsWith("url=")) return look with { Link = tag[4..].ToString() };
        if (tag.Length is not (6 or 8) || !uint.TryParse(tag, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint hex)) return null;

        tints.Push(look.Tint);
        if (tag.Length == 6) hex = hex << 8 | 0xFF;
        return look with { Tint = new((hex >> 24) / 255f, (hex >> 16 & 0xFF) / 255f, (hex >> 8 & 0xFF) / 255f, (hex & 0xFF) / 255f) };
    }
}
