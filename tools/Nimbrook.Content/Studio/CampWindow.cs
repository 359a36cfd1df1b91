using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>A window over the dimmed camp, with the parts that all windows share.</summary>
abstract class CampWindow(int samples) : Stage(Width, Height, samples)
{
    protected const int Width = 1920, Height = 1080;
    protected static readonly Tint Brown = 0x5B3423, SoftBrown = 0x8A5A36, OnGreen = 0x1F5A33, OnYellow = 0x8A4A12, OnBlue = 0x1C4F8C, OnRose = 0x8E1A33;

    static readonly (string Name, float X, float Y, bool LooksRight)[] walkers =
    [
        ("dragon_brook_3", 116, 530, true), ("elf_petal_3", 1640, 470, false), ("dragon_ember_2", 330, 400, true), ("elf_acorn_2", 1836, 340, false),
        ("dragon_meadow_2", 1330, 850, false), ("dragon_cloud_3", 470, 800, true),
    ];

    protected sealed override void Compose()
    {
        Behind(new MapView(new Map("Level_Home_Ex"), null, 4.7f, []));
        foreach (var (name, x, y, looksRight) in walkers) Figure(name, x, y, 0.95f, looksRight);
        Canvas.DrawColor(((Tint)0x2A2558).Sk(0.5f), SKBlendMode.SrcOver);
        Window();
        Sunlight();
    }

    protected abstract void Window();

    /// <summary>Draws something as a violet shadow in which its features are only guessed.</summary>
    protected void Shadowy(Action draw)
    {
        const float depth = 0.3f;
        float[] grey = [0.3f * depth, 0.55f * depth, 0.15f * depth, 0];
        using var filter = SKColorFilter.CreateColorMatrix([.. grey, 0.4f, .. grey, 0.31f, .. grey, 0.62f, 0, 0, 0, 1, 0]);
        Layer(draw, new() { ColorFilter = filter });
    }

    protected void Faint(float strength, Action draw) => Layer(draw, new() { Color = SKColors.White.WithAlpha((byte)(strength * 255)) });

    /// <summary>Adds light of a colour to what is there and covers nothing.</summary>
    protected void Shine(Tint colour, float strength, Action draw)
    {
        using var tint = SKColorFilter.CreateBlendMode(colour.Sk(), SKBlendMode.Modulate);
        Layer(draw, new() { ColorFilter = tint, BlendMode = SKBlendMode.Plus, Color = SKColors.White.WithAlpha((byte)(strength * 255)) });
    }

    void Layer(Action draw, SKPaint paint)
    {
        using (paint) Canvas.SaveLayer(paint);
        draw();
        Canvas.Restore();
    }

    /// <summary>A frame with something of the world in it.</summary>
    protected void View(float left, float top, float width, float height, Action world)
    {
        Stretch("slot", left, top, width, height);
        Canvas.Save();
        Canvas.ClipRoundRect(new SKRoundRect(new SKRect(left + 10, top + 9, left + width - 10, top + height - 13), 19), antialias: true);
        world();
        Canvas.Restore();
    }

    protected void Title(string text, float x, float top, float width)
    {
        Stretch("ribbon_title", x - width / 2, top, width, 112);
        Canvas.DrawTitle(text, x, top + 64, 50, Palette.White, OnRose);
    }

    /// <summary>A button with its words and, behind them, a picture with a number: what it costs.</summary>
    protected void Button(string colour, float left, float top, float width, string text, Tint edge, string icon = "", string price = "", float height = 88)
    {
        Stretch("button_" + colour, left, top, width, height);
        float size = height * 0.42f, middle = top + height * 0.45f, gap = size * 0.4f, sign = size * 1.25f;
        float words = Lettering.Display.Width(text, size), number = Lettering.Display.Width(price, size);
        float whole = words + (icon == "" ? 0 : gap + sign) + (price == "" ? 0 : gap * 0.5f + number), x = left + (width - whole) / 2;
        Canvas.DrawTitle(text, x, middle + size * 0.36f, size, Palette.White, edge, SKTextAlign.Left);
        if (icon == "") return;
        Centre(icon, x + words + gap + sign / 2, middle, sign);
        Canvas.DrawTitle(price, x + words + gap * 1.5f + sign, middle + size * 0.36f, size, Palette.White, edge, SKTextAlign.Left);
    }
}
