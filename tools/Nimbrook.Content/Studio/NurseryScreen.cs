using System.Numerics;
using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>The baby's glade: what it wishes for floats about its head, what answers the wish waits below.</summary>
sealed class NurseryScreen(int samples) : PlayScreen(samples)
{
    static readonly Vector2 baby = new(930, 850), washing = new(1402, 648);

    /// <summary>Along the line, in its own units from the middle.</summary>
    static readonly (string Name, float X)[] clothes = [("clothes_hat", -0.98f), ("clothes_shirt", -0.51f), ("clothes_dungarees", 0), ("clothes_socks", 0.42f), ("clothes_cape", 0.95f)];

    protected override void Compose()
    {
        Back("nursery");
        Draw("cradle", 500, 730, 1.04f);
        Washing(0.82f);
        Draw("toy_blocks", 610, 905, 0.72f);
        Draw("toy_duck", 1330, 850, 0.74f);
        Draw("baby", baby.X, baby.Y, 0.98f);
        Draw("toy_ball", 1172, 880, 0.62f);
        Sunlight();
        Wishes();
        Hud();
    }

    void Washing(float scale)
    {
        const float unit = 330;
        Draw("washing_line", washing.X, washing.Y, scale);
        foreach (var (name, x) in clothes) Draw(name, washing.X + x * unit * scale, washing.Y - (1.12f + 0.1f * x * x) * unit * scale, scale * 0.9f);
    }

    void Wishes()
    {
        Wish("icon_bottle", 1082, 470, 196, 168);
        Wish("icon_ball", 640, 500, 150, 130, flip: true);
        Wish("icon_shirt", 700, 350, 132, 116, flip: true);
    }

    /// <summary>A bubble whose tail points at the baby.</summary>
    void Wish(string icon, float left, float top, float width, float height, bool flip = false)
    {
        Canvas.Save();
        if (flip) Canvas.Scale(-1, 1, left + width / 2, 0);
        Stretch("speech_bubble", left, top, width, height);
        Canvas.Restore();
        Centre(icon, left + width / 2, top + height * 0.41f, height * 0.6f);
    }

    void Hud()
    {
        Stretch("bar_frame", 120, 44, 330, 44);
        Stretch("bar_red", 126, 50, 226, 32);
        Stretch("slot", 18, 14, 120, 120);
        Canvas.Save();
        Canvas.ClipRoundRect(new SKRoundRect(new SKRect(28, 24, 128, 122), 20), antialias: true);
        Draw("baby", 78, 176, 0.44f);
        Canvas.Restore();
        Centre("icon_life", 134, 108, 58);
        Title("Little Rill", 152, 34, 28, Palette.Ink, SKTextAlign.Left);
        Counter("icon_star", "34", 1060, 150, more: false);
        Counter("icon_coin", "12,860", 1262, 220);
        Counter("icon_gem", "345", 1534, 180);
        Round("red", "icon_close", 1860, 54, 84);

        Action("green", "icon_bottle", "Feed", 740, GreenEdge);
        Action("green", "icon_ball", "Play", 940, GreenEdge);
        Action("blue", "icon_shirt", "Dress", 1140, BlueEdge);
        Badge("!", 800, 918);
        Task();
    }

    void Action(string colour, string icon, string name, float x, Tint edge)
    {
        Round(colour, icon, x, 976, 156);
        Title(name, x, 1058, 40, edge);
    }

    /// <summary>What would make the glade nicer next.</summary>
    void Task()
    {
        Stretch("panel_parchment", 1440, 900, 460, 166);
        Stretch("slot", 1470, 922, 112, 112);
        Centre("lantern_4", 1526, 974, 84);
        Title("Hang lights", 1604, 966, 32, align: SKTextAlign.Left);
        Button("green", 1700, 1008, 190, 66, "2", "icon_star", 34);
        Badge("!", 1876, 914);
    }
}
