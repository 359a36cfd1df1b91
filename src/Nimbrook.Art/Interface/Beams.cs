using SkiaSharp;

namespace Nimbrook.Art;

/// <summary>Light that rises out of something open, white, to be tinted and added. It starts 36 above the middle of its lower side.</summary>
static class Beams
{
    public static Plate Plate => new("light_rise", 480, 420, null, Rise);

    static void Rise(SKCanvas canvas)
    {
        canvas.Translate(240, 384);
        using var source = Brush.Glow(new(0, 0), 36, SKColors.White, SKColors.White.WithAlpha(150), SKColors.White.WithAlpha(0));
        canvas.Save();
        canvas.Scale(2.6f, 1);
        canvas.DrawCircle(0, 0, 36, source);
        canvas.Restore();
        foreach (var (lean, half, length, strength, blur) in (ReadOnlySpan<(float, float, float, float, float)>)
            [(0, 190, 384, 0.42f, 12), (0, 110, 370, 0.4f, 8), (-30, 26, 350, 0.3f, 5), (-12, 20, 380, 0.34f, 4), (7, 26, 360, 0.3f, 5), (26, 18, 370, 0.34f, 4)])
        {
            using var shape = Brush.Polygon(new(-18, 0), new(18, 0), new(half, -length), new(-half, -length));
            using var light = Brush.Glow(new(0, 0), length, SKColors.White.WithAlpha((byte)(strength * 255)), SKColors.White.WithAlpha((byte)(strength * 140)), SKColors.White.WithAlpha(0));
            light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
            canvas.Save();
            canvas.RotateDegrees(lean);
            canvas.DrawPath(shape, light);
            canvas.Restore();
        }
    }
}
