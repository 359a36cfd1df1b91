using SkiaSharp;

namespace Nimbrook.Art;

/// <summary>The book of brooklings: its cover, its two pages, and the tabs at its side.</summary>
static class Bookbinding
{
    static readonly Tint paper = 0xFFF8E6, paperDeep = 0xF7E3BC, ink = 0x3A2460;

    public static IEnumerable<Plate> Plates =>
    [
        new("book_cover", 200, 200, Slice.All(72), Cover),
        new("book_page_left", 140, 120, new(44, 44, 60, 44), c => Page(c, false)),
        new("book_page_right", 140, 120, new(60, 44, 44, 44), c => Page(c, true)),
        new("book_tab_on", 120, 100, new(40, 44, 40, 44), c => Tab(c, paper, paperDeep, 4)),
        new("book_tab_off", 120, 100, new(40, 44, 40, 44), c => Tab(c, 0xC9A0F2, 0x9A6BD8, 16)),
        new("card_chosen", 96, 96, Slice.All(30), Chosen),
        new("book_mark", 52, 130, new(0, 20, 0, 50), Mark),
    ];

    /// <summary>Violet leather with a golden line and golden corners.</summary>
    static void Cover(SKCanvas canvas)
    {
        var cover = Brush.Rounded(6, 4, 194, 190, 34);
        canvas.Shade(cover, 5, 4, 0.4f);
        canvas.Fill(cover, 0xA678F0, 0x6F43B4);
        canvas.Edge(cover, ink, 3.5f);
        canvas.Edge(cover.Inset(3.5f), 0xD9BCFF, 2.5f, 0.7f);
        canvas.Save();
        canvas.ClipRoundRect(cover.Inset(2), antialias: true);
        foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(6, 4), (194, 4), (6, 190), (194, 190)])
        {
            using var gold = Brush.Down(new(0, y - 46, 0, y + 46), ((Tint)0xFFE58A).Sk(), Palette.Gold.Sk(), ((Tint)0xE08F1E).Sk());
            using var edge = new SKPaint { Color = ((Tint)0x7A4312).Sk(), IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 3 };
            canvas.DrawCircle(x, y, 46, gold);
            canvas.DrawCircle(x, y, 46, edge);
        }
        canvas.Restore();
        canvas.Edge(cover, ink, 3.5f);
    }

    /// <summary>Paper that darkens toward the fold, with the edges of more leaves below it.</summary>
    static void Page(SKCanvas canvas, bool isRight)
    {
        canvas.Save();
        if (!isRight) canvas.Scale(-1, 1, 70, 0);
        for (int leaf = 2; leaf >= 0; leaf--)
        {
            var sheet = new SKRoundRect();
            sheet.SetRectRadii(new SKRect(0, 4, 126 + leaf * 4.5f, 108 + leaf * 3.5f), [new(3, 3), new(22, 22), new(22, 22), new(3, 3)]);
            canvas.Fill(sheet, leaf == 0 ? paper : paperDeep, leaf == 0 ? paperDeep : 0xE3C48E);
            canvas.Edge(sheet, 0xA87B45, 1.6f, 0.8f);
            if (leaf > 0) continue;
            using var fold = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 0), new(56, 0),
                [((Tint)0x8A5A36).Sk(0.5f), ((Tint)0xB98450).Sk(0.16f), ((Tint)0xB98450).Sk(0)], [0, 0.35f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawRoundRect(sheet, fold);
        }
        canvas.Restore();
    }

    /// <summary>It stands out to the left; its right side lies under the page.</summary>
    static void Tab(SKCanvas canvas, Tint top, Tint bottom, float left)
    {
        var tab = Brush.Rounded(left, 4, 150, 94, 26);
        canvas.Shade(tab, 3, 2.5f, 0.3f);
        canvas.Fill(tab, top, bottom);
        canvas.Edge(tab, ink, 3);
        canvas.Edge(tab.Inset(3), Palette.White, 2, 0.55f);
    }

    /// <summary>A golden frame around the card that was tapped.</summary>
    static void Chosen(SKCanvas canvas)
    {
        var frame = Brush.Rounded(6, 5, 90, 87, 18);
        canvas.Edge(frame, Palette.Sun, 12, 0.35f);
        canvas.Edge(frame, 0xB8741A, 8);
        canvas.Edge(frame, Palette.Sun, 5);
        canvas.Edge(frame.Inset(-1.2f), Palette.White, 1.4f, 0.8f);
    }

    static void Mark(SKCanvas canvas)
    {
        using var ribbon = Brush.Polygon(new(5, 0), new(47, 0), new(47, 124), new(26, 104), new(5, 124));
        using var fill = Brush.Down(new(0, 0, 0, 124), Palette.Rose.Sk(), ((Tint)0xC93560).Sk());
        using var edge = new SKPaint { Color = ((Tint)0x5E1836).Sk(), IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 3, StrokeJoin = SKStrokeJoin.Round };
        canvas.DrawPath(ribbon, fill);
        canvas.DrawPath(ribbon, edge);
    }
}
