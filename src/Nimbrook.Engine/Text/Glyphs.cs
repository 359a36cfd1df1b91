using SkiaSharp;

namespace Nimbrook.Engine;

enum GlyphLayer : byte { Shadow, Outline, Face }

/// <summary>Which picture of a glyph: its size in pixels, whether it is bold or leans.</summary>
readonly record struct GlyphKey(FontFace Face, ushort Id, ushort Pixels, GlyphLayer Layer, bool Bold, bool Italic);

/// <summary>A white picture of a glyph in an atlas texture. Left and top are pixels from its origin on the base line, y down.</summary>
readonly record struct GlyphPicture(int Texture, ushort U0, ushort V0, ushort U1, ushort V1, int Left, int Top, int Width, int Height);

/// <summary>Paints each glyph once, white, so that a label can tint its shadow, its contour and its face.</summary>
static class Glyphs
{
    public const float Contour = 0.17f;         // pen of the contour, in font sizes; half of it is seen
    const float Thickness = 0.05f;              // how far the contour is drawn down, so that letters look like tiles
    const float ShadowDrop = 0.06f, ShadowBlur = 0.035f, BoldPen = 0.028f, Lean = 0.2f;

    static readonly Dictionary<GlyphKey, GlyphPicture> painted = [];
    static readonly GlyphAtlas atlas = new();

    public static GlyphPicture Get(in GlyphKey key)
    {
        if (!painted.TryGetValue(key, out var picture)) painted[key] = picture = Paint(key);
        return picture;
    }

    /// <summary>A white dot for lines under and through a text.</summary>
    public static GlyphPicture Dot => dot.Width > 0 ? dot : dot = atlas.Add(4, 4, 0, 0, canvas => canvas.Clear(SKColors.White));
    static GlyphPicture dot;

    /// <summary>Few different sizes, so that texts which differ a little share their glyphs.</summary>
    public static ushort PixelsFor(float size) => (ushort)Math.Clamp(size switch
    {
        <= 48 => MathF.Ceiling(size - 0.05f),
        <= 96 => MathF.Ceiling(size / 4) * 4,
        _ => MathF.Ceiling(size / 16) * 16,
    }, 8, 256);

    static GlyphPicture Paint(GlyphKey key)
    {
        using var outline = key.Face.Outline(key.Id);
        if (outline is null || outline.IsEmpty) return default;

        float size = key.Pixels, scale = size / FontFace.PathSize;
        using var path = new SKPath(outline);
        path.Transform(new SKMatrix(scale, key.Italic ? -Lean * scale : 0, 0, 0, scale, 0, 0, 0, 1));

        float pen = (key.Layer == GlyphLayer.Face ? 0 : Contour * size) + (key.Bold ? BoldPen * size : 0) + key.Face.Pen * size;
        float drop = key.Layer == GlyphLayer.Face ? 0 : Thickness * size, blur = key.Layer == GlyphLayer.Shadow ? ShadowBlur * size : 0;
        float edge = pen / 2 + blur * 3 + 1;
        var box = path.TightBounds;
        int left = (int)MathF.Floor(box.Left - edge), top = (int)MathF.Floor(box.Top - edge);
        int width = (int)MathF.Ceiling(box.Right + edge) - left, height = (int)MathF.Ceiling(box.Bottom + edge + drop + (blur > 0 ? ShadowDrop * size : 0)) - top;
        return atlas.Add(width, height, left, top, canvas =>
        {
            using var softening = blur > 0 ? SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) : null;
            using var paint = new SKPaint
            {
                IsAntialias = true, Color = SKColors.White, MaskFilter = softening,
                Style = pen > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill, StrokeWidth = pen, StrokeJoin = SKStrokeJoin.Round,
            };
            canvas.Translate(-left, -top);
            if (blur > 0) canvas.Translate(0, drop + ShadowDrop * size);
            canvas.DrawPath(path, paint);
            if (key.Layer != GlyphLayer.Outline) return;

            canvas.Translate(0, drop);
            canvas.DrawPath(path, paint);
        });
    }
}
