using System.Numerics;
using SkiaSharp;

namespace Nimbrook.Content;

/// <summary>A casket has opened: its contents rise into the light, each with its count.</summary>
sealed class ChestOpenScreen(int samples) : CampWindow(samples)
{
    const float Middle = 960;

    /// <summary>Where the light comes from.</summary>
    static readonly Vector2 mouth = new(Middle, 650);

    static readonly (string Thing, string Count, Vector2 At, float Size)[] contents =
    [
        ("brick_2", "15", new(370, 500), 166), ("coin_3", "120", new(610, 290), 200), ("dragon_cloud_0", "Cloud Egg", new(Middle, 250), 216),
        ("gem_3", "4", new(1310, 290), 196), ("dew_2", "2", new(1550, 500), 172),
    ];

    protected override void Window()
    {
        Canvas.DrawColor(((Tint)0x1E1A48).Sk(0.62f), SKBlendMode.SrcOver);
        Shine(Palette.Sun, 0.55f, () => Centre("ray_wheel", mouth.X, mouth.Y, 1750));
        Figure("dragon_pebble_3", 250, 1040, 1.35f, true);
        Figure("elf_brook_3", 1680, 1040, 1.4f);
        Draw("casket_great_open_3", Middle, 852, 0.74f);
        Shine(0xFFE9A0, 0.75f, () => Centre("light_rise", mouth.X, mouth.Y - 320, 880));
        foreach (var (thing, count, at, size) in contents)
        {
            Trail(at);
            Shine(0xFFE9A0, 0.7f, () => Centre("spark_glow", at.X, at.Y, size * 2.3f));
            Centre(thing, at.X, at.Y, size);
            Canvas.DrawTitle(count, at.X, at.Y + (size > 200 ? 144 : 128), 46, Palette.White, Palette.Ink);
        }
        Title("Great River Casket", Middle, 26, 700);
        Button("green", Middle - 210, 944, 420, "Take all", OnGreen, height: 108);
    }

    /// <summary>Sparks along the way a thing has flown.</summary>
    void Trail(Vector2 to)
    {
        var over = new Vector2(mouth.X + (to.X - mouth.X) * 0.35f, to.Y);
        for (int i = 2; i < 7; i++)
        {
            float way = i / 8f;
            var at = Vector2.Lerp(Vector2.Lerp(mouth, over, way), Vector2.Lerp(over, to, way), way);
            Shine(Palette.Sun, 0.9f, () => Centre(i % 2 == 0 ? "spark_twinkle" : "spark_glow", at.X, at.Y, 16 + 7 * i));
        }
    }
}
