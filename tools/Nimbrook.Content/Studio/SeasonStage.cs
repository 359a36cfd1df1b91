using System.Numerics;
using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>What passes, tasks, offers and events have in common: the dimmed camp behind them, buttons, clocks and bars.</summary>
abstract class SeasonStage(int samples) : Stage(ScreenWidth, ScreenHeight, samples)
{
    protected const int ScreenWidth = 1920, ScreenHeight = 1080;
    protected static readonly Tint Brown = 0x5B3423, SoftBrown = 0x8A5A36, OnGreen = 0x1F5A33, OnYellow = 0x8A4A12, OnBlue = 0x1C4F8C, OnRose = 0x8E1A33, OnViolet = 0x3B2468, OnGray = 0x5D5B6B;

    const float CellWidth = 132;

    static readonly Vector2 origin = new(330, 1060);

    static readonly string[] rows =
    [
        "   ..........",
        "  ............",
        " .............",
        " .............",
        "..............",
        "..............",
        " .............",
        " ............",
        "  ..........",
        "   ........",
    ];

    static readonly (string Name, float X, float Y)[] things =
    [
        ("tree_6", 1, 7), ("tree_5", 0, 5), ("home_burrow", 2, 8), ("flower_7", 1, 4), ("mushroom_4", 0, 4), ("flower_5", 2, 3), ("dew_4", 1, 2), ("flower_4", 2, 1), ("tree_3", 3, 1), ("coin_3", 4, 0), ("shell_3", 6, 0),
        ("mushroom_2", 8, 0), ("stone_3", 9, 1), ("crystal_4", 11, 2), ("flower_6", 10, 1), ("lantern_5", 12, 3), ("stone_6", 12, 5), ("mushroom_5", 13, 4), ("tree_7", 12, 7), ("harvest_wheat", 11, 6), ("water_5", 10, 8),
        ("tree_4", 8, 8), ("rainbow_3", 13, 6), ("willow_4", 5, 9), ("crystal_3", 4, 8), ("harvest_pumpkin", 10, 3), ("chest_4", 11, 4),
    ];

    static readonly (string Name, float X, float Y, bool Flip)[] folk =
        [("dragon_ember_2", 1.6f, 5.4f, true), ("elf_petal_3", 12.4f, 1.4f, false), ("dragon_brook_3", 11.6f, 8.2f, false), ("elf_acorn_2", 2.8f, 0.2f, true)];

    /// <summary>The camp, stepping back behind what is laid over it.</summary>
    protected void DimmedCamp(Tint veil, float strength)
    {
        Air();
        Ground(LandPlan.Parse(rows, new(7, 10.3f), new(6, 8), new(4.8f, 5.6f), new(4.6f, 3.4f), new(5.2f, 1.4f), new(4.9f, -0.28f)), origin, CellWidth, 1.5f);
        foreach (var (name, at, flip) in things.Select(t => (t.Name, At: OnLand(t.X + 0.5f, t.Y + 0.42f), Flip: false)).Concat(folk.Select(f => (f.Name, At: OnLand(f.X, f.Y), f.Flip))).OrderBy(t => t.At.Y))
            Figure(name, at.X, at.Y, CellWidth / 192, flip);
        Sunlight();
        Canvas.DrawColor(veil.Sk(strength), SKBlendMode.SrcOver);
    }

    static Vector2 OnLand(float x, float y) => origin + Grid.ToScreen(x, y) * new Vector2(1, -1) * CellWidth;

    /// <summary>A button about a point, with an icon before its words.</summary>
    protected void Button(string colour, string text, float x, float y, float width, float height, string icon = "")
    {
        float size = height * 0.44f, sign = icon == "" ? 0 : size * 1.5f, left = x - (Lettering.Display.Width(text, size) + sign) / 2;
        Stretch("button_" + colour, x - width / 2, y - height / 2, width, height);
        if (icon != "") Centre(icon, left + sign * 0.4f, y - height * 0.05f, sign);
        Canvas.DrawTitle(text, left + sign, y + size * 0.29f, size, Palette.White, Edge(colour), SKTextAlign.Left);
    }

    protected static Tint Edge(string colour) => colour switch { "green" => OnGreen, "yellow" => OnYellow, "blue" => OnBlue, "red" => OnRose, "violet" => OnViolet, "wood" => Brown, _ => OnGray };

    /// <summary>How long something stays, after a small clock.</summary>
    protected void TimeLeft(string text, float x, float y, float size = 30)
    {
        float width = Lettering.Display.Width(text, size) + size * 3;
        Stretch("counter", x - width / 2, y - 28, width, 56);
        Centre("icon_clock", x - width / 2 + 8, y, 66);
        Canvas.DrawTitle(text, x + size * 0.5f, y + size * 0.34f, size, Palette.White, Palette.Ink);
    }

    protected void Bar(string colour, float left, float top, float width, float share, float height = 44)
    {
        Stretch("bar_frame", left, top, width, height);
        if (share > 0) Stretch("bar_" + colour, left + 6, top + 6, Math.Max(36, (width - 12) * share), 32);
    }

    /// <summary>Marks what the player has taken already.</summary>
    protected void Taken(float x, float y, float size) => Round("green", "icon_check", x, y, size);

    /// <summary>Light behind what should be seen first.</summary>
    protected void Shine(float x, float y, float size, float strength = 1)
    {
        using var fade = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, strength, 0]);
        Draw("ray_wheel", x - size / 2, y - size / 2, size / 880, fade);
    }
}
