using System.Numerics;
using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>A panel over the camp, which stands dimmed behind it.</summary>
abstract class OverCamp(int samples) : Stage(1920, 1080, samples)
{
    protected static readonly Tint Brown = 0x5B3423, SoftBrown = 0x8A5A36, GreenEdge = 0x1F5A33, YellowEdge = 0x8A4A12, BlueEdge = 0x1C4F8C, RedEdge = 0x8E1A33, GrayEdge = 0x5D5B6B;

    const float CellWidth = 150;

    static readonly Vector2 origin = new(437, 1357);

    static readonly string[] rows =
        [" ...~~... ", "....~~....", "....~~....", "...~~~....", "...~~.....", "...~~.....", "...~~~....", "....~~....", "...~~~....", "...~~.....", " ..~~~...."];

    static readonly (string Name, float X, float Y)[] things =
    [
        ("tree_6", 0, 9), ("home_burrow", 2, 9), ("flower_7", 1, 8), ("tree_5", 1, 10), ("mushroom_4", 0, 7), ("dew_4", 1, 6), ("tree_3", 0, 5), ("flower_5", 1, 4), ("flower_4", 2, 3),
        ("dragon_ember_2", 2, 7), ("reeds", 3, 5), ("coin_3", 6, 3), ("stone_3", 7, 3), ("crystal_4", 8, 3), ("shell_3", 9, 4), ("dragon_brook_3", 7, 6), ("mushroom_5", 9, 6),
        ("stone_6", 9, 8), ("tree_7", 8, 9), ("lantern_5", 9, 10), ("harvest_wheat", 8, 5), ("tree_4", 6, 10), ("harvest_pumpkin", 7, 4), ("flower_6", 6, 8), ("elf_acorn_3", 7, 8), ("chest_4", 6, 5),
        ("flower_4", 6, 1), ("tree_3", 9, 1), ("mushroom_2", 9, 2), ("dragon_pebble_2", 8, 2),
    ];

    protected sealed override void Compose()
    {
        Camp();
        Canvas.DrawColor(((Tint)0x2A2558).Sk(0.46f), SKBlendMode.SrcOver);
        Lay();
        Sunlight();
    }

    protected abstract void Lay();

    void Camp()
    {
        Air();
        Ground(LandPlan.Parse(rows, new(5.3f, 11.4f), new(4.9f, 9.4f), new(5.2f, 7.6f), new(4.2f, 5.8f), new(4.9f, 4.2f), new(4.4f, 2), new(5, -0.28f)), origin, CellWidth, 1.5f);
        foreach (var (name, at) in things.Select(o => (o.Name, At: origin + Grid.ToScreen(o.X + 0.5f, o.Y + 0.42f) * new Vector2(1, -1) * CellWidth)).OrderBy(o => o.At.Y)) Draw(name, at.X, at.Y, CellWidth / 192);
    }

    /// <summary>What the player owns, at the same place as while playing.</summary>
    protected void Wallet()
    {
        var left = 932f;
        foreach (var (icon, amount, wide) in new[] { ("icon_stone", "1,450", 200), ("icon_coin", "12,860", 220), ("icon_gem", "345", 180) })
        {
            Counter(icon, amount, left, wide);
            left += wide + 52;
        }
    }

    /// <summary>Tabs that look out from behind the left edge of a panel; the chosen one further.</summary>
    protected void SideTabs(float edge, float top, float step, string chosen, (string Name, string Icon, string Dot)[] tabs)
    {
        foreach (var (name, icon, dot) in tabs)
        {
            bool isChosen = name == chosen;
            float left = edge - (isChosen ? 214 : 190), middle = (left + edge) / 2 + 4;
            Stretch(isChosen ? "tab_side_on" : "tab_side_off", left, top, edge - left + 30, step - 6);
            Centre(icon, middle, top + 50, isChosen ? 82 : 74);
            Canvas.DrawTitle(name, middle, top + 112, 27, Palette.White, Brown);
            if (dot != "" && !isChosen) Badge(dot, left + 20, top + 14);
            top += step;
        }
    }

    /// <summary>A button about a point, with an icon before its text.</summary>
    protected void Button(string colour, float x, float y, float width, float height, string text, string? icon = null, float size = 36)
    {
        Stretch("button_" + colour, x - width / 2, y - height / 2, width, height);
        float letters = Lettering.Display.Width(text, size), image = icon is null ? 0 : size * 1.45f, left = x - (letters + image) / 2;
        if (icon != null) Centre(icon, left + image * 0.42f, y - height * 0.05f, image);
        Canvas.DrawTitle(text, left + image + letters / 2, y + size * 0.3f, size, Palette.White, colour switch
        {
            "green" => GreenEdge, "yellow" => YellowEdge, "blue" => BlueEdge, "red" => RedEdge, _ => GrayEdge,
        });
    }

    protected void Words(string text, float x, float y, float size, Tint? colour = null, SKTextAlign align = SKTextAlign.Center) => Canvas.DrawLine(text, x, y, size, colour ?? Brown, align);

    /// <summary>Light behind something that should be seen first.</summary>
    protected void Shine(float x, float y, float size, float strength = 1)
    {
        using var fade = SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, strength, 0]);
        Draw("ray_wheel", x - size / 2, y - size / 2, size / 880, fade);
    }

    /// <summary>A ribbon around the left edge of a card.</summary>
    protected void Tag(string colour, string text, float left, float top, float width)
    {
        Stretch("tag_" + colour, left, top, width, 58);
        Canvas.DrawTitle(text, left + width / 2 - 5, top + 33, 25, Palette.White, colour switch { "red" => RedEdge, "green" => GreenEdge, _ => 0x54318C });
    }

    /// <summary>A board on a string, hung over goods that cannot be had.</summary>
    protected void Sign(string text, float x, float y)
    {
        Draw("market_sign", x, y, 0.86f);
        Canvas.DrawTitle(text, x, y + 10, 30, Palette.White, Brown);
    }

    /// <summary>An egg between the near and the far side of a nest.</summary>
    protected void InNest(string egg, float x, float y, float scale, SKColorFilter? filter = null)
    {
        Draw("nest", x, y, scale, filter);
        Draw(egg, x, y - 4 * scale, scale * 1.08f, filter);
        Draw("nest_front", x, y, scale, filter);
    }

    /// <summary>Sets a picture with its shadow onto a line, its larger side at the given size.</summary>
    protected void Stand(string name, float x, float ground, float size, SKColorFilter? filter = null)
    {
        var drawing = Find(name);
        float scale = size / Math.Max(drawing.Width, drawing.Height);
        drawing.Draw(Canvas, x + (drawing.Pivot.X - drawing.Width / 2f) * scale, ground - (drawing.Height - drawing.Pivot.Y) * scale, scale, filter);
    }

    protected void Glow(float x, float y, float size, Tint colour, float strength)
    {
        using var tint = SKColorFilter.CreateBlendMode(colour.Sk(strength), SKBlendMode.Modulate);
        Centre("spark_glow", x, y, size, tint);
    }

    protected void Within(float left, float top, float width, float height, Action draw)
    {
        Canvas.Save();
        Canvas.ClipRoundRect(new SKRoundRect(SKRect.Create(left, top, width, height), 18), antialias: true);
        draw();
        Canvas.Restore();
    }

    protected static SKColorFilter Silhouette(Tint colour) => SKColorFilter.CreateBlendMode(colour.Sk(), SKBlendMode.SrcIn);
}
