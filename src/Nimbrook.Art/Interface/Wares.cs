using SkiaSharp;
using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>Cards for goods and gifts: their windows, frames, tags and tabs, and the garland above them.</summary>
static class Wares
{
    static readonly Tint contour = 0x5B3423;

    static readonly (string Name, Tint High, Tint Low, Tint Hill, Tint Frame)[] windows =
    [
        ("sky", 0x8FD3F5, 0xE9F8F6, 0xA1D25B, 0x8F5B36), ("sun", 0xFFC94A, 0xFFF6CF, 0xB4DC5A, 0xB4701E), ("mist", 0xA79BCB, 0xDCD5F0, 0xB5B6C4, 0x6E5F8F),
    ];

    static readonly (string Name, Tint Colour)[] tags = [("red", 0xF25560), ("green", 0x5DBB3C), ("violet", 0xA274EA)];

    public static IEnumerable<Plate> Plates =>
    [
        .. windows.Select(w => new Plate("window_" + w.Name, 160, 120, new(60, 44, 60, 56), c => Window(c, w.High, w.Low, w.Hill, w.Frame))),
        .. tags.Select(t => new Plate("tag_" + t.Name, 120, 58, new(28, 0, 36, 0), c => Tag(c, t.Colour))),
        new("card_gold", 108, 108, Slice.All(38), GoldCard),
        new("tab_side_on", 130, 120, new(40, 40, 20, 40), c => SideTab(c, 0xFFF8E4, 0xF6E0B4, false)),
        new("tab_side_off", 130, 120, new(40, 40, 20, 40), c => SideTab(c, 0xDDA362, 0xB0733E, true)),
        new("text_field", 100, 76, Slice.All(30), Field),
    ];

    public static IEnumerable<Picture> Pictures =>
        [new("garland", Garland) { View = View.Icon, CastsShadow = false, IsInterface = true }];

    /// <summary>A look outside: sky over a low hill, on which the goods stand.</summary>
    static void Window(SKCanvas canvas, Tint high, Tint low, Tint hill, Tint frame)
    {
        var pane = Brush.Rounded(5, 4, 155, 114, 20);
        canvas.Save();
        canvas.ClipRoundRect(pane, antialias: true);
        canvas.Fill(pane, high, low);
        using var far = Brush.Down(new(0, 70, 0, 116), hill.Mix(low, 0.55f).Sk(), hill.Mix(low, 0.3f).Sk());
        using var near = Brush.Down(new(0, 84, 0, 116), hill.Lighter(0.12f).Sk(), hill.Darker(0.12f).Sk());
        using var back = Brush.Curves(new(0, 120), (new(0, 100), new(0, 86)), (new(40, 72), new(80, 80)), (new(120, 86), new(160, 76)), (new(160, 100), new(160, 120)));
        using var front = Brush.Curves(new(0, 120), (new(0, 110), new(0, 94)), (new(80, 80), new(160, 94)), (new(160, 110), new(160, 120)));
        canvas.DrawPath(back, far);
        canvas.DrawPath(front, near);
        canvas.Edge(pane.Inset(5), Palette.Ink, 10, 0.06f);
        canvas.Restore();
        canvas.Edge(pane, frame, 4);
        canvas.Edge(pane.Inset(-1), frame.Lighter(0.5f), 2);
        canvas.Edge(pane.Inset(3), Palette.White, 2, 0.55f);
    }

    /// <summary>A short ribbon that lies around the left edge of a card.</summary>
    static void Tag(SKCanvas canvas, Tint colour)
    {
        Tint dark = colour.Mix(0x40204A, 0.6f);
        using var fold = Brush.Polygon(new(4, 42), new(18, 42), new(18, 55));
        using var band = Brush.Polygon(new(4, 5), new(116, 5), new(102, 24), new(116, 43), new(4, 43));
        using var deep = new SKPaint { Color = dark.Sk(), IsAntialias = true };
        using var fill = Brush.Down(new(0, 5, 0, 43), colour.Mix(Palette.White, 0.25f).Sk(), colour.Sk());
        using var line = new SKPaint { Color = dark.Sk(), IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 3, StrokeJoin = SKStrokeJoin.Round };
        using var seam = new SKPaint { Color = Palette.White.Sk(0.6f), IsAntialias = true, StrokeWidth = 2 };
        canvas.DrawPath(fold, deep);
        canvas.DrawPath(fold, line);
        canvas.DrawPath(band, fill);
        canvas.DrawLine(7, 10, 107, 10, seam);
        canvas.DrawPath(band, line);
    }

    static void GoldCard(SKCanvas canvas)
    {
        var card = Brush.Rounded(8, 7, 100, 97, 20);
        canvas.Shade(card, 0, 5, 0.12f);
        using (var glow = new SKPaint { Color = Palette.Sun.Sk(0.9f), IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4) }) canvas.DrawRoundRect(card, glow);
        canvas.Fill(card, 0xFFE27A, 0xF2A51F);
        canvas.Edge(card, 0x9A5A12, 2.5f);
        canvas.Edge(card.Inset(2.5f), Palette.White, 2, 0.7f);
        var sheet = card.Inset(8);
        canvas.Fill(sheet, 0xFFFCEB, 0xFFEBB0);
        canvas.Edge(sheet, 0xB4701E, 1.5f, 0.8f);
    }

    static void SideTab(SKCanvas canvas, Tint top, Tint bottom, bool isWood)
    {
        canvas.Save();
        canvas.ClipRect(new(0, 0, 130, 120));
        var tab = Brush.Rounded(3, 4, 170, 113, 26);
        canvas.Shade(tab, 3, 2.5f, 0.3f);
        canvas.Fill(tab, top, bottom);
        if (isWood) canvas.Grain(tab, 0.012f, 0.16f, contour, 0.4f);
        canvas.Edge(tab, contour, 3);
        canvas.Edge(tab.Inset(3.5f), Palette.White, 2, 0.55f);
        canvas.Restore();
    }

    static void Field(SKCanvas canvas)
    {
        var field = Brush.Rounded(4, 4, 96, 72, 24);
        canvas.Fill(field, 0xF3E2BE, Palette.White);
        canvas.Edge(field.Inset(2), contour, 5, 0.1f);
        canvas.Edge(field, 0xA8733F, 3);
    }

    /// <summary>Small flags on a cord that sags between two ends.</summary>
    static Shape Garland()
    {
        Tint[] colours = [Palette.Red, Palette.Sun, Palette.Teal, Palette.Rose, Palette.Violet, Palette.Leaf, Palette.Orange];
        const float half = 1.45f, sag = 0.34f;
        Vector4[] cord = [.. Enumerable.Range(-6, 13).Select(i => new Vector4(i * half / 6, Height(i * half / 6), 0, 0.018f))];
        return Tube(cord).Painted(Stuff.Matte(Palette.Cream))
            + All(Enumerable.Range(-3, 7).Select(i =>
            {
                var x = i * half / 3.6f;
                return Slab(0.035f, 0.012f, new(-0.15f, 0), new(0.15f, 0), new(0, -0.31f)).Painted(Stuff.Petal(colours[i + 3]).Fading(colours[i + 3].Lighter(0.25f), -0.2f, 0))
                    .Leaned(x * 22).At(x, Height(x) + 0.01f, 0.01f);
            }));

        static float Height(float x) => sag * x * x / (half * half) - sag;
    }
}
