using System.Numerics;
using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>The first camp in play, with its counters and buttons; a feature lays its own screen over it.</summary>
abstract class CampStage(int samples) : PanelStage(samples)
{
    const string Camp = "Level_Home_Ex";
    const float FallHeight = 2;

    static readonly Vector2[] brook = [.. Enumerable.Range(0, 25).Select(static i => 21 - i * 0.47f).Select(static y => new Vector2(17 + 0.09f * MathF.Sin(y * MathF.PI), y))];

    static readonly (string Name, float X, float Y)[] plants =
    [
        ("tuft_3", 15.9f, 17.1f), ("tuft_1", 18.2f, 15.9f), ("tuft_2", 22.1f, 16.1f), ("tuft_3", 25.1f, 12.9f), ("tuft_1", 18.1f, 10.9f),
        ("tuft_2", 15.1f, 12.9f), ("tuft_3", 23.9f, 17.9f), ("tuft_1", 26.1f, 14.1f), ("tuft_2", 20.1f, 8.1f), ("tuft_3", 22.1f, 9.9f),
        ("pebbles", 17.35f, 12.6f), ("pebbles", 16.7f, 15.2f), ("reeds", 16.65f, 13.6f), ("reeds", 17.4f, 16.5f),
    ];

    protected static readonly (string Name, float X, float Y)[] Things =
    [
        ("statue", 19, 14), ("home_burrow", 21, 8), ("lantern_5", 18, 13), ("lantern_1", 23, 15), ("tree_3", 24, 15), ("harvest_wheat", 18, 8),
        ("flower_1", 18, 17), ("flower_4", 16, 13), ("flower_4", 23, 13), ("flower_3", 24, 12), ("flower_3", 25, 13), ("flower_5", 18, 10),
        ("shell_1", 23, 11), ("shell_2", 24, 11), ("shell_3", 20, 6), ("stone_1", 22, 7), ("stone_2", 19, 7), ("coin_1", 15, 13), ("coin_2", 17, 15),
        ("meadow", 22, 14), ("meadow", 24, 14), ("reed_1", 24, 10), ("rainbow_2", 25, 11),
    ];

    /// <summary>What stands where counters and cards would cover it.</summary>
    protected static readonly (string Name, float X, float Y)[] ThingsAtTheRim =
    [
        ("tree_1", 15, 14), ("tree_1", 24, 9), ("tree_5", 22, 17), ("tree_6", 15, 17), ("mushroom_1", 21, 16), ("mushroom_2", 20, 17), ("mushroom_4", 15, 19),
        ("crystal_3", 14, 16), ("reed_2", 15, 11), ("water_4", 13, 14), ("dew_4", 21, 15),
    ];

    float cellWidth;
    Vector2 middle;

    protected void Land(float x, float y, float cellWidth)
    {
        (this.cellWidth, middle) = (cellWidth, Grid.ToScreen(x, y));
        Air();
        var map = new Map(Camp);
        string[] rows = [.. Enumerable.Range(0, map.Height).Reverse().Select(row =>
            string.Concat(Enumerable.Range(0, map.Width).Select(column => IsSeen(column, row) ? Ground(map.Land[map.At(column, row)]) : ' ')))];
        Canvas.SaveLayer();
        var origin = OnScreen(0, 0);
        Ground(LandPlan.Parse(rows, brook) with { BrookWidth = 0.13f }, origin, cellWidth, FallHeight);
        FadeOut(OnScreen(brook[^1].X, brook[^1].Y));
        Canvas.Restore();
    }

    /// <summary>The fall turns into air before it ends.</summary>
    void FadeOut(Vector2 fall)
    {
        var air = SKRect.Create(fall.X - cellWidth * 0.3f, fall.Y + cellWidth * 0.75f, cellWidth * 0.6f, cellWidth * (FallHeight - 0.5f));
        using var fade = new SKPaint
        {
            BlendMode = SKBlendMode.DstOut,
            Shader = SKShader.CreateLinearGradient(new(0, air.Top), new(0, air.Top + cellWidth), [SKColors.Transparent, SKColors.Black], SKShaderTileMode.Clamp),
        };
        Canvas.DrawRect(air, fade);
    }

    static char Ground(char land) => land switch { Map.NoLand => ' ', '~' or (>= '1' and <= '4') => land, _ => '.' };

    bool IsSeen(int x, int y) => OnScreen(x, y) is { X: > -300 and < ScreenWidth + 200, Y: > -200 and < ScreenHeight + 250 };

    protected Vector2 OnScreen(float x, float y) => new Vector2(ScreenWidth, ScreenHeight) / 2 + (Grid.ToScreen(x, y) - middle) * new Vector2(1, -1) * cellWidth;

    /// <summary>Draws what stands in the camp, far things first.</summary>
    protected void Stand(IEnumerable<(string Name, float X, float Y)> standing)
    {
        var scale = cellWidth / View.Ground.PixelsPerUnit;
        foreach (var (name, x, y) in plants) Draw(name, OnScreen(x, y).X, OnScreen(x, y).Y, scale);
        foreach (var (name, at) in standing.Select(s => (s.Name, At: OnScreen(s.X + 0.5f, s.Y + 0.42f))).OrderBy(s => s.At.Y))
            Draw(name, at.X, at.Y, scale);
    }

    /// <summary>What is still asleep at the rim of the camp, and the Glow that wakes it.</summary>
    protected void Mist()
    {
        var bank = 0;
        (float, float)[] places =
        [
            (27.6f, 17.3f), (26.4f, 17.4f), (25.3f, 17.3f), (24.6f, 17.8f), (28.4f, 16.2f), (27.3f, 16.3f),
            (26.2f, 16.3f), (28.9f, 15.2f), (27.9f, 15.2f), (29.3f, 14.2f), (28.4f, 14.2f),
        ];
        foreach (var (x, y) in places)
            Draw($"fog_{bank++ % 4 + 1}", OnScreen(x, y).X, OnScreen(x, y).Y, cellWidth / 118);
        Stretch("panel_leaf", 1500, 168, 226, 84);
        Centre("icon_glow", 1548, 206, 66);
        Canvas.DrawTitle("6 / 9", 1634, 220, 32, Palette.White, 0x1F5A33);
    }

    protected void Hud()
    {
        Player();
        var left = 690f;
        foreach (var (icon, amount, wide) in new[] { ("icon_energy", "28/30", 190), ("icon_stone", "30", 180), ("icon_coin", "145", 200), ("icon_gem", "12", 170) })
        {
            Counter(icon, amount, left, wide);
            left += wide + 56;
        }
        Round("wood", "icon_settings", 1860, 54, 84);
        var top = 400f;
        foreach (var (icon, badge) in new[] { ("icon_shop", "1"), ("icon_book", "!"), ("icon_bag", "") })
        {
            Round("blue", icon, 1854, top, 100);
            if (badge != "") Badge(badge, 1892, top - 36);
            top += 122;
        }
        Round("green", "icon_map", 1800, 970, 170);
        Canvas.DrawTitle("Levels", 1800, 1058, 38, Palette.White, 0x1F5A33);
    }

    void Player()
    {
        Stretch("bar_frame", 120, 44, 300, 44);
        Stretch("bar_green", 126, 50, 150, 32);
        Stretch("slot", 18, 14, 120, 120);
        Canvas.Save();
        Canvas.ClipRoundRect(new SKRoundRect(new SKRect(28, 24, 128, 122), 20), antialias: true);
        Draw("wick", 82, 172, 0.66f);
        Canvas.Restore();
        Centre("icon_star", 134, 112, 62);
        Canvas.DrawTitle("3", 134, 121, 26, Palette.White, 0x8A4A12);
        Canvas.DrawTitle("Brookside Camp", 152, 34, 26, Palette.White, Palette.Ink, SKTextAlign.Left);
    }
}
