using System.Numerics;

namespace Nimbrook.Engine;

public sealed partial class Label
{
    const float SmallestShrink = 0.3f, ShrinkStep = 0.95f;
    const float InkHeight = 0.85f;                          // of one line without the air around it, in font sizes
    const float MiddleOfCapitals = 0.35f;                   // above the base line
    const float PixelsInWorld = 160;                        // a world unit on a screen of 1080 lines, nearly as close as the camera comes

    ShapedText? shaped;
    TextLines lines = new();
    float fittedSize;
    bool isLaid;

    /// <summary>What was set, or the size of the text where it grows.</summary>
    public override Vector2 Size
    {
        get
        {
            if (overflow is not (Overflow.GrowDown or Overflow.GrowBoth)) return base.Size;
            var grown = TextSize;
            return overflow == Overflow.GrowDown && base.Size.X > 0 ? new(base.Size.X, grown.Y) : grown;
        }
        set { if (base.Size != value) { base.Size = value; Relay(); } }
    }

    internal override Rect Area
    {
        get
        {
            var size = Size;
            if (size.X <= 0 || size.Y <= 0) size = new(size.X > 0 ? size.X : TextSize.X, size.Y > 0 ? size.Y : TextSize.Y);
            return Rect.Around(default, size, Pivot);
        }
    }

    internal override Color Tint => Color.White;            // the colour is for the face of the letters, not for their contour

    internal override void Entered()
    {
        base.Entered();
        if (term != "" && language != languages) Reshape();
    }

    internal override void Build(QuadList quads)
    {
        Lay();
        if (shaped == null) return;
        ushort pixels = Glyphs.PixelsFor(fittedSize * PixelsPerUnit);
        if (selected.From < selected.To) BuildSelection(quads);
        if (shadow.A > 0) Build(quads, GlyphLayer.Shadow, pixels);
        if (outline.A > 0) Build(quads, GlyphLayer.Outline, pixels);
        Build(quads, GlyphLayer.Face, pixels);
    }

    void Build(QuadList quads, GlyphLayer layer, ushort pixels)
    {
        float unitsPerPixel = fittedSize / pixels;
        for (int i = 0; i < lines.Lines.Count; i++)
        {
            var line = lines.Lines[i];
            var pen = LineStart(i);
            for (int g = line.First; g < line.End; g++)
            {
                var glyph = shaped!.Glyphs[g];
                float advance = glyph.Advance * fittedSize;
                if (glyph.Character >= letters)
                {
                    pen.X += advance;
                    continue;
                }

                var look = shaped.Markup.At(glyph.Character);
                var ink = layer switch { GlyphLayer.Face => look.Tint ?? color, GlyphLayer.Outline => Contour, _ => shadow };
                if (layer == GlyphLayer.Face && look.Tint != null) ink = ink with { A = ink.A * color.A };

                var picture = Glyphs.Get(new(glyph.Face, glyph.Id, pixels, layer, look.Bold, look.Italic));
                if (picture.Width > 0)
                {
                    float left = pen.X + glyph.X * fittedSize + picture.Left * unitsPerPixel, top = pen.Y + glyph.Y * fittedSize - picture.Top * unitsPerPixel;
                    float right = left + picture.Width * unitsPerPixel;
                    var (u0, u1) = (picture.U0, picture.U1);
                    if (overflow != Overflow.Scroll || TryCut(ref left, ref right, ref u0, ref u1))
                        quads.Add(picture.Texture, left, top - picture.Height * unitsPerPixel, right, top, u0, picture.V0, u1, picture.V1, ink);
                }
                if (layer == GlyphLayer.Face && look.Underlined) Strike(quads, pen, advance, -0.16f, ink);
                if (layer == GlyphLayer.Face && look.Struck) Strike(quads, pen, advance, 0.24f, ink);
                pen.X += advance;
            }
        }
    }

    void Strike(QuadList quads, Vector2 pen, float width, float height, Color ink)
    {
        float bottom = pen.Y + height * fittedSize;
        Fill(quads, pen.X, bottom, pen.X + width, bottom + 0.07f * fittedSize, ink);
    }

    static void Fill(QuadList quads, float left, float bottom, float right, float top, Color ink)
    {
        var dot = Glyphs.Dot;
        ushort u = (ushort)((dot.U0 + dot.U1) / 2), v = (ushort)((dot.V0 + dot.V1) / 2);
        quads.Add(dot.Texture, left, bottom, right, top, u, v, u, v, ink);
    }

    Color Contour
    {
        get
        {
            float gray = (outline.R + outline.G + outline.B) / 3;
            return Color.Lerp(new(gray, gray, gray, outline.A), outline, Math.Min(1, SharedMaterial.Saturation));
        }
    }

    /// <summary>Where the first letter of a line stands. Capitals are in the middle of their line, so that buttons look balanced.</summary>
    Vector2 LineStart(int line)
    {
        var area = Rect.Around(default, base.Size.X > 0 || base.Size.Y > 0 ? Size : default, Pivot);
        float height = lines.Size(fittedSize).Y, width = lines.Lines[line].Width * fittedSize;
        var share = new Vector2(overflow == Overflow.Scroll && width > area.Width ? 0 : AlignShare, Pivot.Share().Y);
        float top = area.Bottom + area.Height * share.Y + height * (1 - share.Y);
        return new(area.Left + (area.Width - width) * share.X - scrolled,
            top - line * (TextLines.Height * fittedSize) - (TextLines.Height / 2 + MiddleOfCapitals) * fittedSize);
    }

    float AlignShare => align switch { Align.Left => 0, Align.Center => 0.5f, Align.Right => 1, _ => Pivot.Share().X };

    string? LinkAtOwn(Vector2 point)
    {
        Lay();
        for (int i = 0; shaped != null && i < lines.Lines.Count; i++)
        {
            var pen = LineStart(i);
            if (point.Y < pen.Y - 0.3f * fittedSize || point.Y > pen.Y + 0.9f * fittedSize) continue;
            for (int g = lines.Lines[i].First; g < lines.Lines[i].End; g++)
            {
                float advance = shaped.Glyphs[g].Advance * fittedSize;
                if (point.X >= pen.X && point.X < pen.X + advance) return shaped.Markup.At(shaped.Glyphs[g].Character).Link;
                pen.X += advance;
            }
        }
        return null;
    }

    /// <summary>How large it is, of what was set.</summary>
    internal float Shrunk { get { Lay(); return shaped == null ? 1 : fittedSize / fontSize; } }

    Vector2 TextSize { get { Lay(); return lines.Size(fittedSize); } }

    void Reshape() { shaped = null; Relay(); }
    void Relay() { isLaid = false; Redraw(); }

    ShapedText Shape(string text, FontFace face) => new(Read(text), face, outline.A > 0 ? Glyphs.Contour / 2 : 0);

    void Lay()
    {
        if (isLaid) return;
        isLaid = true;
        string text = Text;
        shaped ??= Fonts.Named(font) is { } face ? Shape(text, face) : null;
        if (shaped != null) fittedSize = Fit(shaped, lines).Size;
    }

    /// <summary>Cuts the text into lines for the rectangle and, when it has to shrink, finds the largest size that fits.</summary>
    (TextLines Lines, float Size) Fit(ShapedText text, TextLines into)
    {
        float size = fontSize;
        float width = overflow is Overflow.GrowBoth or Overflow.Scroll || base.Size.X <= 0 ? float.PositiveInfinity : base.Size.X;
        float height = overflow is Overflow.Shrink or Overflow.Clip && base.Size.Y > 0 ? base.Size.Y : float.PositiveInfinity;
        into.Cut(text, width / size);
        if (overflow == Overflow.Shrink)
            while (size > fontSize * SmallestShrink && (into.SplitWord || Ink(size) > height))
                into.Cut(text, width / (size *= ShrinkStep));
        else if (overflow == Overflow.Clip)
            while (into.Lines.Count > 1 && Ink(size) > height) into.DropLast();
        if (overflow != Overflow.Clip && AlignShare == 0.5f && !into.SplitWord) into.Balance(text, width / size);
        return (into, size);

        float Ink(float size) => into.Size(size).Y - (TextLines.Height - InkHeight) * size;
    }

    float PixelsPerUnit => Node.Above<UiRoot>() is { } root ? 1 / root.UnitsPerPixel : fontSize < 5 ? PixelsInWorld : 1;
}
