using System.Numerics;

namespace Nimbrook.Engine;

/// <summary>A line of a text: its glyphs and its width in font sizes, without the blanks at its end.</summary>
readonly record struct TextLine(int First, int End, float Width);

/// <summary>Cuts a shaped text into lines.</summary>
sealed class TextLines
{
    public const float Height = 1.2f;       // of a line, in font sizes

    // Where scripts that write without blanks end no line: before the one, and after the other.
    const string NeverFirst = "、。，．・·：；！？）」』】》〉〕］｝”’…‥ー～々ゝゞヽヾぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ％°—.,:;!?)]}%»";
    const string NeverLast = "（「『【《〈〔［｛“‘([{«¥$€";

    public List<TextLine> Lines { get; } = [];
    public float Width { get; private set; }
    public bool SplitWord { get; private set; }

    /// <summary>Lines no wider than the limit, in font sizes. A word that is wider still is split.</summary>
    public void Cut(ShapedText text, float limit)
    {
        Lines.Clear();
        Width = 0;
        SplitWord = false;
        var glyphs = text.Glyphs;
        string characters = text.Markup.Text;

        int first = 0, lastBreak = -1;
        float width = 0, inked = 0, inkedAtBreak = 0;
        for (int i = 0; i < glyphs.Count; i++)
        {
            char character = characters[glyphs[i].Character];
            if (character == '\n')
            {
                Add(first, i, inked);
                (first, lastBreak, width, inked) = (i + 1, -1, 0, 0);
                continue;
            }
            bool blank = char.IsWhiteSpace(character) && character is not ('\u00A0' or '\u202F');
            float advance = glyphs[i].Advance;
            if (!blank && width + advance > limit && i > first)
            {
                if (lastBreak > first) Add(first, lastBreak, inkedAtBreak);
                else { Add(first, lastBreak = i, inked); SplitWord = true; }
                i = first = lastBreak;
                (lastBreak, width, inked) = (-1, 0, 0);
                i--;
                continue;
            }
            width += advance;
            if (!blank) inked = width;
            if (blank || MayEndLine(character, characters.AsSpan(i + 1 < glyphs.Count ? glyphs[i + 1].Character : characters.Length))) (lastBreak, inkedAtBreak) = (i + 1, inked);
        }
        Add(first, glyphs.Count, inked);
    }

    /// <summary>Makes the lines about equally long without needing more of them, so that no word stands alone under a centred text.</summary>
    public void Balance(ShapedText text, float limit)
    {
        int lines = Lines.Count;
        if (lines < 2 || lines > 4) return;

        float fits = MathF.Min(limit, Width), tooNarrow = fits / 2;
        for (int i = 0; i < 6; i++)
        {
            float middle = (fits + tooNarrow) / 2;
            Cut(text, middle);
            if (Lines.Count > lines || SplitWord) tooNarrow = middle;
            else fits = middle;
        }
        Cut(text, fits);
    }

    public Vector2 Size(float fontSize) =>
        new(Width * fontSize, Lines.Count * Height * fontSize);

    public void DropLast() => Lines.RemoveAt(Lines.Count - 1);

    void Add(int first, int end, float width)
    {
        Lines.Add(new(first, end, width));
        Width = MathF.Max(Width, width);
    }

    /// <summary>After hyphens, and between the signs of scripts that write without blanks, but not within a word in katakana.</summary>
    static bool MayEndLine(char character, ReadOnlySpan<char> rest)
    {
        char next = rest is [var following, ..] ? following : ' ';
        if (IsKatakana(character) && IsKatakana(next)) return false;
        if (NeedsNoBlank(character) || NeedsNoBlank(next)) return !NeverFirst.Contains(next) && !NeverLast.Contains(character) && !char.IsAsciiDigit(character);

        const int LongEnough = 4;       // not within "dis-le", nor within a date
        return character == '-' ? !char.IsAsciiDigit(next) && rest.Length >= LongEnough && !rest[..LongEnough].ContainsAny(" .,:;!?") : character is '–' or '—' && next != character;
    }

    /// <summary>Foreign words and most names of things are written in it, and are read whole.</summary>
    static bool IsKatakana(char character) => character is >= '\u30A1' and <= '\u30FE' and not '・';

    /// <summary>Chinese and Japanese, not Korean.</summary>
    static bool NeedsNoBlank(char character) => character is (>= '\u2E80' and <= '\uA4CF' and not (>= '\u3130' and <= '\u318F')) or (>= '\uF900' and <= '\uFAFF') or (>= '\uFF00' and <= '\uFFEF');
}
