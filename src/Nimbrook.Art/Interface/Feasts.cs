using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>What the year's feasts are held at: the camp's birthday cake with its candles, and the laid table of the harvest.</summary>
static class Feasts
{
    public static IEnumerable<Picture> Pictures =>
    [
        new("birthday_cake", Cake) { View = new(20, 300), Outline = new(4, 0.5f), CastsShadow = false, IsInterface = true },
        new("birthday_candle", static () => Candle(Palette.Water)) { View = new(12, 330), Outline = new(3, 0.5f), CastsShadow = false, IsInterface = true },
        new("birthday_candle_lit", static () => Candle(Palette.Rose) + Lanterns.Flame(0.1f).At(0, 0.53f)) { View = new(12, 330), Outline = new(3, 0.5f), CastsShadow = false, IsInterface = true },
        new("feast_table", Table) { View = new(31, 300), Outline = new(4, 0.5f), CastsShadow = false, IsInterface = true },
    ];

    /// <summary>Long enough for seven candles side by side.</summary>
    static Shape Cake() => All(
        Disc(1, 0.06f, 0.025f).Painted(Stuff.Gold).Stretched(1.78f, 1, 0.92f).At(0, 0.02f),
        Disc(1, 0.62f, 0.07f).Painted(Stuff.Petal(0xFFE7B8).Fading(0xF2BE7C, 0.1f, -0.3f).Marked(Palette.Rose, Patterns.Bands(3.2f, 0.22f, 0.3f))).Stretched(1.6f, 1, 0.76f).At(0, 0.36f),
        Melt(0.05f, [Disc(1.02f, 0.14f, 0.06f).Stretched(1.6f, 1, 0.76f).At(0, 0.68f), .. Enumerable.Range(0, 26).Select(static i => Drip(i))])
            .Painted(Stuff.Shiny(0xFF9CBD).Fading(0xFFD0DF, 0.55f, 0.76f)),
        All(Enumerable.Range(0, 22).Select(static i => Cream(i / 22f * MathF.Tau))));

    static Shape Drip(int i)
    {
        float angle = i / 26f * MathF.Tau, length = 0.08f + 0.11f * (i * 7 % 5) / 4f;
        return Rod(new(0, 0, 0), new(0, -length, 0), 0.062f, 0.055f).At(MathF.Cos(angle) * 1.6f, 0.66f, MathF.Sin(angle) * 0.765f);
    }

    static Shape Cream(float angle) => (Vase(0.02f, new(0.1f, 0), new(0.11f, 0.05f), new(0.05f, 0.12f), new(0, 0.16f)).Painted(Stuff.Petal(Palette.White)))
        .At(MathF.Cos(angle) * 1.62f, 0.05f, MathF.Sin(angle) * 0.8f);

    static Shape Candle(Tint stripe) => All(
        Disc(0.1f, 0.05f, 0.02f).Painted(Stuff.Petal(Palette.White)).At(0, 0.02f),
        Disc(0.066f, 0.44f, 0.02f).Painted(Stuff.Petal(Palette.White).Marked(stripe, Patterns.Bands(7, 0.45f))).At(0, 0.24f),
        Rod(new(0, 0.45f, 0), new(0, 0.51f, 0), 0.014f, 0.012f).Painted(Stuff.Matte(Palette.BarkDeep)));

    /// <summary>Round and seen from above. The pots stand along its edge, the meal in the middle.</summary>
    static Shape Table() => All(
        Vase(0.02f, new(2.1f, -0.34f), new(2.05f, 0), new(1.98f, 0.09f), new(0, 0.09f)).Painted(Stuff.Petal(0xFBE3B4).Fading(0xE9B877, -0.02f, -0.34f)),
        Around(44, static _ => Egg(0.145f, 0.13f, 0.03f).Painted(Stuff.Petal(Palette.Orange).Fading(Palette.Red, 0, -0.14f)).At(0, -0.31f, 2.12f)),
        Ring(1.99f, 0.03f).Painted(Stuff.Petal(Palette.Orange)).At(0, 0.07f),
        Disc(1.22f, 0.03f, 0.01f).Painted(Stuff.Petal(0xFFF6E0).Marked(0xF08A4B, Checks)).At(0, 0.1f),
        Around(44, static i => Ball(0.055f).Painted(Stuff.Petal(i % 2 == 0 ? Palette.Red : Palette.White)).Stretched(1, 0.5f, 1).At(0, 0.11f, 1.24f)));

    static Pattern Checks => static (in Vec p) => (Lanes.Step(-0.15f, 0.15f, Lanes.Cos(p.X * 14f)) + Lanes.Step(-0.15f, 0.15f, Lanes.Cos(p.Z * 14f))) * 0.42f;
}
