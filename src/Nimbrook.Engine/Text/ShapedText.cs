using System.Text;
using Buffer = HarfBuzzSharp.Buffer;

namespace Nimbrook.Engine;

/// <summary>A glyph in its text. Advance and offsets are shares of the font size.</summary>
readonly record struct ShapedGlyph(FontFace Face, ushort Id, float Advance, float X, float Y, int Character);

/// <summary>The glyphs of a text, independent of its size and of where its lines end.</summary>
sealed class ShapedText
{
    public Markup Markup { get; }
    public List<ShapedGlyph> Glyphs { get; } = [];

    readonly float wider;

    /// <param name="wider">So much wider is a blank, of which a contour takes a part.</param>
    public ShapedText(Markup markup, FontFace face, float wider = 0)
    {
        (Markup, this.wider) = (markup, wider);
        string text = markup.Text;
        for (int start = 0; start < text.Length;)
        {
            if (text[start] == '\n')
            {
                Glyphs.Add(new(face, 0, 0, 0, 0, start++));
                continue;
            }
            var (used, end) = Stretch(face, text, start);
            Shape(used, text, start, end);
            start = end;
        }
    }

    /// <summary>The longest piece that one font can show. Blanks stay with what is before them.</summary>
    static (FontFace Face, int End) Stretch(FontFace wanted, string text, int start)
    {
        FontFace? used = null;
        int end = start;
        while (end < text.Length && text[end] != '\n')
        {
            Rune.DecodeFromUtf16(text.AsSpan(end), out var rune, out int length);
            if (!Rune.IsWhiteSpace(rune))
            {
                var face = Fonts.For(wanted, rune.Value);
                if (used != null && used != face) break;
                used = face;
            }
            end += length;
        }
        return (used ?? wanted, end);
    }

    void Shape(FontFace face, string text, int start, int end)
    {
        using var run = new Buffer();
        run.AddUtf16(text, start, end - start);
        run.GuessSegmentProperties();
        face.Shaper.Shape(run);
        var glyphs = run.GetGlyphInfoSpan();
        var places = run.GetGlyphPositionSpan();
        const float Em = FontFace.UnitsPerEm;
        for (int i = 0; i < glyphs.Length; i++)
        {
            ushort id = (ushort)glyphs[i].Codepoint;
            float x = places[i].XOffset / Em;
            bool isStray = i > 0 && glyphs[i].Cluster == glyphs[i - 1].Cluster && places[i] is { XAdvance: 0, XOffset: 0 };
            if (isStray) x = -places[i - 1].XAdvance / Em / 2 - face.Middle(id);    // the cedilla of "ş", where the font has no place for it
            float advance = places[i].XAdvance / Em + (char.IsWhiteSpace(Markup.Text[(int)glyphs[i].Cluster]) ? wider : 0);
            Glyphs.Add(new(face, id, advance, x, places[i].YOffset / Em, (int)glyphs[i].Cluster));
        }
    }
}
