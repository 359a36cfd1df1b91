using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>The bag, large and open, from which kept things float out again.</summary>
static class Satchels
{
    public static IEnumerable<Picture> Pictures => [new("bag_open", Open)
        { View = new View(24, 420), Outline = new(3.5f, 0.5f), IsInterface = true }];

    static Shape Open()
    {
        var leather = Stuff.Petal(Palette.Wood).Fading(Palette.WoodLight, 0.1f, 0.7f)
            .Marked(Palette.Bark, (in Vec p) => Patterns.Ribs(14, 0.16f)(p) * Lanes.Step(0.3f, 0.56f, p.Y) * 0.55f);
        return All(
            Vase(0.03f, new(0.38f, 0.02f), new(0.54f, 0.1f), new(0.52f, 0.38f), new(0.32f, 0.6f), new(0.34f, 0.68f), new(0, 0.68f))
                .Bumpy(0.014f, 0.34f).Painted(leather),
            Ruffle().Painted(Stuff.Petal(Palette.WoodLight).Fading(Palette.Cream, 0.68f, 0.86f)),
            Disc(0.33f, 0.04f, 0.01f).Painted(Stuff.Matte(Palette.BarkDeep.Darker(0.45f))).At(0, 0.76f),
            Ring(0.35f, 0.045f).Painted(Stuff.Plain(Palette.Rose)).At(0, 0.63f),
            Bow().At(0, 0.63f, 0.38f).Turned(-32),
            Leaf(0.42f, 0.29f, 0.03f).Painted(Stuff.Petal(Palette.Leaf).Fading(Palette.LeafLight, 0.04f, 0.36f)).Leaned(-28).Tipped(-4).At(-0.04f, 0.08f, 0.55f),
            Rod(new(0.02f, 0.16f, 0.585f), new(0.12f, 0.36f, 0.575f), 0.01f, 0.012f).Painted(Stuff.Matte(Palette.LeafDeep)),
            Patch().Tipped(-3).At(0, 0.24f, 0.555f).Turned(44));
    }

    /// <summary>The hem above the string, in soft folds.</summary>
    static Shape Ruffle() => Melt(0.07f, Enumerable.Range(0, 10).Select(i => Egg(0.14f, 0.06f, 0.055f).Tipped(-35).At(0, 0.8f, 0.41f).Turned(i * 36))
        .Append(Vase(0.03f, new(0.32f, 0.64f), new(0.33f, 0.68f), new(0.4f, 0.78f), new(0.36f, 0.8f), new(0.3f, 0.7f))));

    internal static Shape Bow() => All(
        Egg(0.1f, 0.058f, 0.045f).Leaned(16).At(0.1f, 0.03f).Mirrored(), Ball(0.05f).At(0, 0, 0.03f),
        Rod(new(0.02f, -0.02f, 0.02f), new(0.09f, -0.17f, 0.06f), 0.026f, 0.034f).Mirrored())
            .Painted(Stuff.Petal(Palette.Rose).Fading(Palette.Blush, -0.04f, 0.09f));

    static Shape Patch() => Box(0.2f, 0.18f, 0.05f, 0.04f).Painted(Stuff.Petal(Palette.Teal).Fading(Palette.WaterLight, -0.06f, 0.12f)).Leaned(9)
        + All(Enumerable.Range(0, 4).Select(i => Rod(new(-0.025f, 0.09f, 0.03f), new(0.025f, 0.09f, 0.03f), 0.012f, 0.012f).Leaned(9 + i * 90)))
            .Painted(Stuff.Matte(Palette.Cream));
}
