using System.Numerics;
using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>A lesson in play: light falls on what it is about, a hand shows the move, and Wick says why.</summary>
sealed class LessonScreen(int samples) : CampStage(samples)
{
    const float CellWidth = 150, Rim = CellWidth / 3;
    const int Dots = 9;

    static readonly (float X, float Y)[] eggs = [(18, 12), (21, 12), (21, 11)];
    static readonly (float X, float Y) free = (20, 12);

    protected override void Compose()
    {
        Land(20.1f, 11.6f, CellWidth);
        foreach (var (x, y) in eggs[1..].Append(free)) OnCell("cell_gold", x, y, 1.5f);
        Stand([.. Things.Where(static thing => !IsLit(thing.X, thing.Y)), .. ThingsAtTheRim, .. eggs.Select(static egg => ("dragon_ember_0", egg.X, egg.Y))]);
        Sunlight();
        Shade();
        Beam();
        Knocks();
        Move();
        Speech();
        Button("wood", "Skip", 1744, 36, 140, 70, 32);
    }

    /// <summary>Nothing else stands in the light.</summary>
    static bool IsLit(float x, float y) => x is >= 18 and <= 22 && y is >= 10 and <= 13;

    void OnCell(string name, float x, float y, float size) => Centre(name, OnScreen(x + 0.5f, y + 0.5f).X, OnScreen(x + 0.5f, y + 0.5f).Y, CellWidth * size);

    /// <summary>All but the cells of the lesson lies in the dark; the rim is soft.</summary>
    void Shade()
    {
        using var corners = new SKPathBuilder();
        corners.AddPoly([.. new[] { (18.1f, 10.9f), (22.3f, 10.9f), (22.1f, 14.1f), (17.9f, 14.1f) }
            .Select(corner => OnScreen(corner.Item1, corner.Item2)).Select(static at => new SKPoint(at.X, at.Y))], true);
        using var hole = corners.Detach();
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Rim);
        using var light = new SKPaint { BlendMode = SKBlendMode.DstOut, IsAntialias = true, MaskFilter = soft };
        Canvas.SaveLayer();
        Canvas.DrawColor(((Tint)0x1D2060).Sk(0.55f));
        for (var i = 0; i < 2; i++) Canvas.DrawPath(hole, light);
        Canvas.Restore();
        using var warm = new SKPaint { Color = ((Tint)0xFFDF8A).Sk(0.09f), BlendMode = SKBlendMode.Plus, MaskFilter = soft };
        Canvas.DrawPath(hole, warm);
    }

    /// <summary>Sunlight that falls through the clouds onto the lesson.</summary>
    void Beam()
    {
        Vector2 left = OnScreen(18, 12), right = OnScreen(22.2f, 11.8f);
        foreach (var (top, width, from, to) in new[] { (420f, 130f, 0f, 0.5f), (600, 90, 0.42f, 0.72f), (730, 150, 0.62f, 1) })
        {
            using var corners = new SKPathBuilder();
            Vector2 a = Vector2.Lerp(left, right, from), b = Vector2.Lerp(left, right, to);
            corners.AddPoly([new(top, -60), new(top + width, -60), new(b.X, b.Y), new(a.X, a.Y)], true);
            using var beam = corners.Detach();
            using var light = new SKPaint
            {
                BlendMode = SKBlendMode.Plus,
                MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 18),
                Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, b.Y), [((Tint)0xFFF0B8).Sk(0.26f), ((Tint)0xFFF0B8).Sk(0.03f)], SKShaderTileMode.Clamp),
            };
            Canvas.DrawPath(beam, light);
        }
    }

    /// <summary>Somebody wants to get out.</summary>
    void Knocks()
    {
        foreach (var (egg, angle) in new[] { (1, 222f), (2, -8) })
        {
            var at = OnScreen(eggs[egg].X + 0.5f, eggs[egg].Y + 0.5f) - new Vector2(0, 50);
            Canvas.Save();
            Canvas.RotateDegrees(angle, at.X, at.Y);
            Centre("knock", at.X + 76, at.Y, 56);
            Canvas.Restore();
        }
        foreach (var (x, y, size) in new[] { (18.4f, 14.2f, 34f), (20.9f, 14.1f, 44), (22.9f, 12.4f, 30), (19.6f, 13.5f, 26), (19.1f, 11.2f, 28), (20.5f, 11.1f, 22) })
            Centre("spark_twinkle", OnScreen(x, y).X, OnScreen(x, y).Y, size);
    }

    /// <summary>The hand carries the egg along the dots, three times, then it waits.</summary>
    void Move()
    {
        Vector2 from = OnScreen(eggs[0].X + 0.5f, eggs[0].Y + 0.5f), to = OnScreen(free.X + 0.5f, free.Y + 0.5f), over = (from + to) / 2 - new Vector2(0, 120);
        using var ghost = Faded(0.45f);
        Centre("dragon_ember_0", to.X, to.Y - 54, CellWidth, ghost);
        for (var i = 1; i < Dots; i++)
        {
            var t = 0.14f + 0.72f * i / Dots;
            var at = Vector2.Lerp(Vector2.Lerp(from, over, t), Vector2.Lerp(over, to, t), t);
            Centre("path_dot", at.X, at.Y, 32);
        }
        Centre("tap_ring", from.X + 32, from.Y - 8, 84);
        Draw("icon_hand", from.X + 74, from.Y + 52, 1.15f);
    }

    void Speech()
    {
        Glow(160, 530, 80, 80, 40, Palette.Orange, 0.7f, 40);
        Figure("portrait_wick", 200, 1060, 0.9f, flip: true);
        Stretch("speech_bubble", 338, 712, 470, 190);
        Canvas.DrawTitle("Three eggs", 573, 782, 42, 0x5B3423, Palette.White);
        Canvas.DrawTitle("hatch together!", 573, 834, 42, 0x5B3423, Palette.White);
    }
}
