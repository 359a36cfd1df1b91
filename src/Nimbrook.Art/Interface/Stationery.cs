using SkiaSharp;

namespace Nimbrook.Art;

/// <summary>Letters, their stamps, and the golden card that marks what is the player's own.</summary>
static class Stationery
{
    public static IEnumerable<Plate> Plates =>
    [
        new("panel_gold", 96, 96, Slice.All(30), Gold),
        new("letter_page", 176, 176, Slice.All(76), Page),
        new("letter_stamp", 120, 136, null, Stamp),
    ];

    static void Gold(SKCanvas canvas)
    {
        var card = Brush.Rounded(3, 2, 93, 90, 18);
        canvas.Shade(card, 3, 3, 0.35f);
        canvas.Fill(card, 0xFFF2A8, 0xFFC94F);
        canvas.Edge(card, 0xA8651C, 3);
        canvas.Edge(card.Inset(3.5f), Palette.White, 2.5f, 0.85f);
    }

    /// <summary>Paper whose corners wear the stripes of a letter that has travelled far; they keep their size when it is stretched.</summary>
    static void Page(SKCanvas canvas)
    {
        var page = Brush.Rounded(5, 3, 171, 168, 16);
        canvas.Shade(page, 4, 3, 0.35f);
        canvas.Fill(page, Palette.White, Palette.White);
        canvas.Save();
        canvas.ClipRoundRect(page, antialias: true);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(72, 0), (0, 72)]) canvas.ClipRect(new(x, y, x == 0 ? 176 : 104, y == 0 ? 176 : 104), SKClipOperation.Difference);
        using var stripe = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 8 };
        for (var i = 0; i < 24; i++)
        {
            stripe.Color = ((Tint)(i % 2 == 0 ? 0xFF7C88 : 0x6FBDEB)).Sk();
            canvas.DrawLine(-176 + i * 16, 176, i * 16, 0, stripe);
        }
        canvas.Restore();
        var sheet = page.Inset(9);
        canvas.Fill(sheet, 0xFFFDF4, 0xFFF6E2);
        canvas.Edge(page, 0x8F5B36, 3);
    }

    static void Stamp(SKCanvas canvas)
    {
        using var teeth = new SKPathBuilder();
        teeth.AddRect(new SKRect(10, 10, 110, 124));
        using var paper = teeth.Detach();
        using var edge = new SKPaint { Color = Palette.White.Sk(), IsAntialias = true };
        using var shade = new SKPaint { Color = Palette.Ink.Sk(0.3f), IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 2.5f) };
        canvas.DrawRect(10, 13, 100, 114, shade);
        canvas.DrawPath(paper, edge);
        for (var i = 0; i < 10; i++)
            foreach (var y in (ReadOnlySpan<float>)[10, 124]) canvas.DrawCircle(15 + i * 10, y, 4.4f, edge);
        for (var i = 0; i < 11; i++)
            foreach (var x in (ReadOnlySpan<float>)[10, 110]) canvas.DrawCircle(x, 17 + i * 10, 4.4f, edge);
        var picture = Brush.Rounded(19, 19, 101, 115, 4);
        canvas.Fill(picture, 0x6CC8F2, 0xFFE9B8);
        canvas.Save();
        canvas.ClipRoundRect(picture, antialias: true);
        canvas.DrawSolid(Places.Pictures.First(p => p.Name == "ship").Scene(), 60, 96, 48, View.Board, new(1.2f, 0.5f));
        canvas.Restore();
        canvas.Edge(picture, 0x2E6E9E, 2);
    }
}
