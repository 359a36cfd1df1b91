using System.Runtime.InteropServices;
using HarfBuzzSharp;
using SkiaSharp;

namespace Nimbrook.Engine;

/// <summary>One font file: HarfBuzz shapes with it, Skia paints its glyphs.</summary>
sealed class FontFace
{
    public const int UnitsPerEm = 1 << 16;      // HarfBuzz counts in whole numbers
    public const int PathSize = 256;            // size in which outlines are handed out
    const int Light = 300;                      // as fonts call their weight

    public string Name { get; }
    readonly SKTypeface typeface;
    readonly SKFont outlines;
    Font? shaper;

    FontFace(string name, SKTypeface typeface)
    {
        Name = name;
        this.typeface = typeface;
        outlines = new SKFont(typeface, PathSize) { Subpixel = true, Hinting = SKFontHinting.None };
    }

    /// <summary>Before the first font is opened, all of the system are looked through. That takes longer than anything else at the start.</summary>
    public static void ReadAhead() => _ = Tasks.RunBeside(static () => SKFontManager.Default);

    public static FontFace? Open(string file) => SKTypeface.FromFile(file) is { } typeface ? new(Path.GetFileNameWithoutExtension(file), typeface) : null;

    /// <summary>What the system itself would write this character with.</summary>
    public static FontFace? OfSystem(int character) => SKFontManager.Default.MatchCharacter(character) is { } typeface ? new(typeface.FamilyName, typeface) : null;

    /// <summary>Also what HarfBuzz puts together of a letter and a mark, as "ğ".</summary>
    public bool Has(int character) => outlines.GetGlyph(character) != 0
        || UnicodeFunctions.Default.TryDecompose(character, out int letter, out int mark) && mark != 0 && outlines.GetGlyph(letter) != 0 && outlines.GetGlyph(mark) != 0;

    /// <summary>Light fonts are written with a round pen, so that they look as firm and friendly as ours. In font sizes.</summary>
    public float Pen => typeface.FontWeight <= Light ? 0.065f : 0;

    public SKPath? Outline(ushort glyph) => outlines.GetGlyphPath(glyph);

    /// <summary>Of a glyph's outline, from where it begins. In font sizes.</summary>
    public float Middle(ushort glyph)
    {
        using var outline = Outline(glyph);
        return outline?.Bounds.MidX / PathSize ?? 0;
    }

    /// <summary>Some characters are there and have no outline: small pictures, and what is never seen.</summary>
    public bool Draws(int character)
    {
        ushort glyph = outlines.GetGlyph(character);
        if (glyph == 0) return Has(character);

        using var outline = Outline(glyph);
        return outline is { IsEmpty: false };
    }

    public Font Shaper => shaper ??= CreateShaper();

    /// <summary>HarfBuzz reads the font's tables through Skia, which opens every kind of file.</summary>
    Font CreateShaper()
    {
        var face = new Face((_, tag) =>
        {
            if (!typeface.TryGetTableData(tag, out var data)) return Blob.Empty;
            nint copy = Marshal.AllocHGlobal(data.Length);
            Marshal.Copy(data, 0, copy, data.Length);
            return new Blob(copy, data.Length, MemoryMode.ReadOnly, () => Marshal.FreeHGlobal(copy));
        }) { UnitsPerEm = typeface.UnitsPerEm };
        var created = new Font(face);
        created.SetScale(UnitsPerEm, UnitsPerEm);
        created.SetFunctionsOpenType();
        return created;
    }
}
