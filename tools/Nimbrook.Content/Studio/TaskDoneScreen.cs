using System.Numerics;
using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>A task is done: its card slides in at the side, and what it brings flies to the counters.</summary>
sealed class TaskDoneScreen(int samples) : CampStage(samples)
{
    const float CardTop = 196, CardWidth = 560;
    const int Coins = 7;

    static readonly (string Name, float X, float Y)[] brooklings =
    [
        ("dragon_ember_1", 20, 12), ("dragon_ember_2", 22, 11), ("dragon_pebble_1", 24, 13), ("dragon_ember_1", 19, 10),
        ("dragon_ember_0", 14, 12), ("dragon_ember_0", 15, 11), ("dragon_ember_0", 14, 10),
    ];

    static readonly Vector2 reward = new(590, 256), over = new(1080, 306), purse = new(1180, 84);

    protected override void Compose()
    {
        Land(20.3f, 12.5f, 118);
        Stand([.. Things, .. brooklings]);
        Mist();
        Sunlight();
        Coming("place_won", "2 of 3", "icon_gem", 372);
        Coming("harvest_berries", "3 of 5", "icon_coin", 474);
        Flight();
        Hud();
        Card();
    }

    /// <summary>It comes from the left edge, stays for two seconds and folds into the list below.</summary>
    void Card()
    {
        Glow(-30, CardTop + 6, CardWidth + 26, 138, 44, Palette.Sun, 1, 22);
        Stretch("panel_leaf", -70, CardTop, CardWidth + 70, 156);
        Framed("nest_ember_5", 88, CardTop + 74, 116);
        Canvas.DrawTitle("Task done!", 162, CardTop + 68, 44, Palette.White, 0x1F5A33, SKTextAlign.Left);
        Canvas.DrawTitle("Eggs from the nest", 162, CardTop + 110, 28, 0xF4FFD0, 0x1F5A33, SKTextAlign.Left);
        Centre("icon_done", CardWidth - 62, CardTop + 74, 104);
        foreach (var (x, y, size) in new[] { (CardWidth - 8, CardTop + 20, 56f), (CardWidth - 110, CardTop + 132, 40), (30, CardTop + 8, 44) }) Centre("spark_twinkle", x, y, size);
    }

    void Coming(string picture, string progress, string reward, float top)
    {
        Stretch("panel_tip", 22, top, 292, 92);
        Centre(picture, 72, top + 43, 70);
        Canvas.DrawLine(progress, 168, top + 55, 31, 0x5B3423, SKTextAlign.Center);
        Centre(reward, 270, top + 43, 52);
    }

    void Flight()
    {
        using var way = new SKPathBuilder();
        way.MoveTo(reward.X, reward.Y);
        way.QuadTo(over.X, over.Y, purse.X, purse.Y);
        using var trail = way.Detach();
        foreach (var (colour, width, blur) in new (Tint, float, float)[] { (Palette.Sun, 44, 14), (Palette.White, 12, 5) })
        {
            using var light = new SKPaint { Color = colour.Sk(0.75f), IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, StrokeCap = SKStrokeCap.Round,
                MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) };
            Canvas.DrawPath(trail, light);
        }
        for (var i = 0; i < Coins; i++)
        {
            var at = OnWay((i + 0.5f) / Coins);
            Centre("icon_coin", at.X, at.Y, 52 + 4 * i);
            if (i % 2 == 0) Centre("spark_twinkle", at.X + 34, at.Y - 30, 34);
        }
        Glow(1170, 28, 190, 52, 26, Palette.Sun, 1, 14);
        Canvas.DrawTitle("+20", purse.X + 116, 130, 44, Palette.Sun, 0x7A3B12);
    }

    static Vector2 OnWay(float t) => Vector2.Lerp(Vector2.Lerp(reward, over, t), Vector2.Lerp(over, purse, t), t);
}
