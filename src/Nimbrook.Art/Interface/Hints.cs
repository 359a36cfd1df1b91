using SkiaSharp;

namespace Nimbrook.Art;

/// <summary>Small signs that a lesson lays over the camp: the dots of a path, and a knock from inside.</summary>
static class Hints
{
    public static IEnumerable<Plate> Plates => [new("path_dot", 32, 32, null, Dot), new("knock", 48, 72, null, Knock), new("dusk", 480, 270, null, Dusk)];

    /// <summary>Laid over the whole screen behind a discovery: evening at the rim, a glow in the middle.</summary>
    static void Dusk(SKCanvas canvas)
    {
        using var light = Brush.Glow(new(240, 108), 290, ((Tint)0x7A3F8E).Sk(0.97f), ((Tint)0x573A98).Sk(0.94f), ((Tint)0x33307C).Sk(0.82f), ((Tint)0x1F2258).Sk(0.68f));
        canvas.DrawRect(0, 0, 480, 270, light);
    }

    static void Dot(SKCanvas canvas)
    {
        using var glow = Brush.Glow(new(16, 16), 16, Palette.Sun.Sk(0.9f), Palette.Sun.Sk(0.5f), Palette.Sun.Sk(0));
        canvas.DrawCircle(16, 16, 16, glow);
        var dot = Brush.Rounded(7, 7, 25, 25, 9);
        canvas.Fill(dot, Palette.White, 0xFFF0C0);
        canvas.Edge(dot, 0xB8741C, 2);
    }

    /// <summary>Three short strokes that spread to the right; the pivot's side is where it knocks.</summary>
    static void Knock(SKCanvas canvas)
    {
        foreach (var (colour, width) in new (Tint, float)[] { (0x8A4A12, 11), (Palette.White, 6) })
        {
            using var stroke = new SKPaint { Color = colour.Sk(), IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round };
            canvas.DrawLine(12, 20, 24, 10, stroke);
            canvas.DrawLine(18, 36, 38, 36, stroke);
            canvas.DrawLine(12, 52, 24, 62, stroke);
        }
    }
}
