using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>The stall behind all shops, with an awning for each of them. It stands on its pivot, and so does every awning.</summary>
static class Market
{
    const float HalfWidth = 3.02f, Stripe = 0.5f;

    public static IEnumerable<Picture> Pictures =>
    [
        Large("market_stall", Stall), Large("market_awning_blue", () => Awning(Palette.Water)), Large("market_awning_violet", () => Awning(Palette.Violet)),
        Large("market_sign", Sign),
        new("nest", () => Nests.Twigs(0.4f)),
        new("nest_front", () => Nests.Twigs(0.4f).Without(Egg(0.32f, 0.5f, 0.32f).At(0, 0.16f)).Within(Box(2, 2, 1, 0).At(0, 0, 0.53f))) { CastsShadow = false },
    ];

    static Picture Large(string name, Func<Shape> scene) => new(name, scene) { View = View.Icon, Outline = new(3, 0.5f), CastsShadow = false, IsInterface = true };

    static Shape Stall() => All(
        Wall(), Shelf(0.32f), Shelf(2.2f),
        Post().At(HalfWidth, 0, 0.2f).Mirrored(), Box(6.3f, 0.2f, 0.2f, 0.06f).Painted(Stuff.Wood).At(0, 4.16f, 0.24f),
        Awning(Palette.Red),
        Greenery().At(HalfWidth, 0, 0.4f), Greenery().Turned(40).At(-HalfWidth, 0, 0.4f));

    static Shape Wall() => Box(5.9f, 4.2f, 0.12f, 0.03f)
        .Painted(Stuff.Matte(0xD0904E).Fading(0x8A5532, 0.7f, 2).Marked(0x8A5532, Building.Planks(0.42f))).At(0, 2.2f, -0.5f);

    static Shape Shelf(float height) => All(
        Box(5.9f, 0.1f, 0.9f, 0.03f).Painted(Stuff.Matte(Palette.Wood)),
        Box(5.96f, 0.17f, 0.08f, 0.035f).Painted(Stuff.Plain(Palette.WoodLight).Fading(Palette.Wood, 0.05f, -0.08f)).At(0, -0.02f, 0.45f))
        .At(0, height, -0.1f);

    static Shape Post() => All(
        Rod(new(0, 0.05f, 0), new(0, 4.3f, 0), 0.15f, 0.12f).Painted(Stuff.Wood),
        Disc(0.21f, 0.16f, 0.04f).Painted(Stuff.Stone).At(0, 0.08f),
        Ring(0.145f, 0.03f).Painted(Stuff.Gold).At(0, 0.28f), Ring(0.125f, 0.028f).Painted(Stuff.Gold).At(0, 3.86f));

    static Shape Awning(Tint colour) => All(
        All(Enumerable.Range(-6, 13).Select(i => Cloth(i % 2 == 0 ? colour : Palette.White).At(i * Stripe, 4.28f, 0.62f))),
        Rod(new(-3.27f, 4.95f, 0), new(3.27f, 4.95f, 0), 0.075f, 0.075f).Painted(Stuff.Matte(Palette.WoodLight)), Ball(0.12f).Painted(Stuff.Gold).At(3.3f, 4.95f).Mirrored());

    /// <summary>One stripe of cloth whose front edge hangs down from the origin.</summary>
    static Shape Cloth(Tint colour)
    {
        var round = Enumerable.Range(0, 9).Select(i => MathF.PI + i * MathF.PI / 8)
            .Select(a => new Vector2(MathF.Cos(a) * 0.245f, MathF.Sin(a) * 0.2f - 0.12f));
        return Melt(0.05f, Box(0.49f, 0.92f, 0.09f, 0.04f).At(0, 0.45f).Tipped(-44), Slab(0.09f, 0.035f, [new(0.245f, 0.04f), new(-0.245f, 0.04f), .. round]))
            .Painted(Stuff.Petal(colour).Fading(colour.Darker(0.12f), 0.1f, -0.3f));
    }

    static Shape Greenery() => Plants.Tuft(8, 0.34f, 22).At(0, 0, 0.1f) + Plants.Tuft(6, 0.22f, 30).At(0.2f, 0, 0.2f)
        + (Plants.Petals(6, 0.12f, 0.09f, 70, Palette.White, Palette.White) + Ball(0.035f).Painted(Stuff.Plain(Palette.Sun)).At(0, 0.03f)).Tipped(50).At(-0.12f, 0.2f, 0.3f);

    /// <summary>A small board on a string. Its text is written about the pivot.</summary>
    static Shape Sign() => All(
        Box(1.24f, 0.36f, 0.09f, 0.045f).Painted(Stuff.Plain(Palette.WoodLight).Fading(Palette.Wood, 0.1f, -0.16f).Marked(Palette.Wood, Patterns.Bands(9, 0.12f))),
        Tube(new(-0.48f, 0.14f, 0.02f, 0.02f), new(0, 0.5f, 0, 0.02f), new(0.48f, 0.14f, 0.02f, 0.02f)).Painted(Stuff.Matte(Palette.Cream)),
        Ball(0.05f).Painted(Stuff.Gold).At(0, 0.4f, 0.02f), Ball(0.03f).Painted(Stuff.Gold).At(0.48f, 0.1f, 0.055f).Mirrored());
}
