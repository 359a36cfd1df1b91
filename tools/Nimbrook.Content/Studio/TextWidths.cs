using SkiaSharp;

namespace Nimbrook.Content;

static class TextWidths
{
    public static float Width(this SKTypeface face, string text, float size)
    {
        using var font = new SKFont(face, size) { Subpixel = true };
        return font.MeasureText(text);
    }
}
