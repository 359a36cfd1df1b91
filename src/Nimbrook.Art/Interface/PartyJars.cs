using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>What the seasons' parties play with: jars that are smashed, pots that hold a gift, and the sticks of the camp's birthday.</summary>
static class PartyJars
{
    public static IEnumerable<Picture> Pictures =>
    [
        new("party_jar", Closed) { View = onTable, IsInterface = true },
        new("party_jar_broken", Broken) { View = onTable, IsInterface = true },
        new("party_pot", () => Pot(Stuff.Plain(Palette.Copper).Fading(Palette.Red.Mix(Palette.Copper, 0.4f), 0.3f, 0), Palette.Cream, Stuff.Plain(Palette.CopperLight)))
            { View = onTable, IsInterface = true, CastsShadow = false },
        new("party_pot_guest", () => Pot(Stuff.Shiny(Palette.Violet).Fading(Palette.Plum, 0.3f, 0), Palette.Sun, Stuff.Gold)) { View = onTable, IsInterface = true, CastsShadow = false },
        new("star_stick", Stick),
    ];

    static readonly View onTable = new(16, 250);

    static Material Clay => Stuff.Shiny(0x7A5BD6).Fading(0x4B3390, 0.3f, 0.02f).Marked(Palette.Sun, Zigzag(0.3f, 0.03f));

    static Pattern Zigzag(float height, float swing) => (in Vec p) =>
        Lanes.Step(0.045f, 0.03f, Lanes.Abs(p.Y - Lanes.Of(height) - Lanes.Sin(Lanes.Angle(p.X, p.Z) * 9f) * swing));

    static Shape Belly() => Vase(0.03f, new(0.14f, 0.02f), new(0.31f, 0.07f), new(0.36f, 0.32f), new(0.23f, 0.49f), new(0.2f, 0.54f), new(0, 0.54f));

    /// <summary>A cloth is tied over it, so that nobody sees what is inside.</summary>
    static Shape Closed() => All(
        Belly().Painted(Clay),
        Egg(0.235f, 0.085f, 0.235f).Painted(Stuff.Petal(Palette.Orange).Fading(Palette.Sun, 0.55f, 0.64f)).At(0, 0.57f),
        Around(11, static _ => Leaf(0.15f, 0.13f, 0.02f, 0.3f).Painted(Stuff.Petal(Palette.Orange).Fading(Palette.Sun, 0.05f, 0.14f)).Tipped(150).At(0, 0.56f, 0.2f)),
        Ring(0.215f, 0.024f).Painted(Stuff.Gold).At(0, 0.545f),
        (Egg(0.07f, 0.045f, 0.025f).Leaned(24).At(0.07f, 0.01f) + Egg(0.07f, 0.045f, 0.025f).Leaned(-24).At(-0.07f, 0.01f) + Ball(0.032f)).Painted(Stuff.Gold).At(0, 0.545f, 0.245f));

    static Shape Broken() => All(
        Belly()
            .Without(Egg(0.3f, 0.5f, 0.3f).At(0, 0.5f))
            .Without(Box(1, 0.5f, 1, 0.005f).At(0, 0.5f))
            .Without(Around(7, static _ => Box(0.15f, 0.15f, 0.5f, 0.004f).Leaned(45).At(0, 0.24f, 0.3f)))
            .Painted(Clay),
        Disc(0.24f, 0.04f, 0.01f).Painted(Stuff.Matte(0x2E1F5C)).At(0, 0.1f),
        Shard(0.17f).Tipped(-74).Turned(24).At(0.36f, 0.03f, 0.22f),
        Shard(0.13f).Tipped(-70).Turned(-50).At(-0.38f, 0.03f, 0.2f),
        Shard(0.11f).Tipped(-80).Turned(160).At(0.06f, 0.03f, 0.4f));

    static Shape Shard(float size) => Slab(0.045f, 0.01f, new(-size * 0.7f, 0), new(size * 0.8f, size * 0.1f), new(size * 0.2f, size)).Painted(Stuff.Shiny(0x7A5BD6));

    /// <summary>Open and wide: something looks out of it.</summary>
    static Shape Pot(Material clay, Tint pattern, Material rim) => All(
        Vase(0.025f, new(0.16f, 0.02f), new(0.34f, 0.05f), new(0.4f, 0.2f), new(0.34f, 0.32f), new(0, 0.31f)).Painted(clay.Marked(pattern, Zigzag(0.17f, 0.025f))),
        Ring(0.345f, 0.04f).Painted(rim).At(0, 0.32f));

    /// <summary>A star on a stick, with two ribbons.</summary>
    static Shape Stick() => All(
        Rod(new(0, 0.02f, 0), new(0, 0.5f, 0), 0.026f, 0.022f).Painted(Stuff.Petal(Palette.Cream).Marked(Palette.Rose, Patterns.Bands(11, 0.45f))),
        Tube(new(0, 0.44f, 0.02f, 0.016f), new(0.14f, 0.36f, 0.06f, 0.022f), new(0.12f, 0.24f, 0.06f, 0.02f), new(0.22f, 0.16f, 0.06f, 0.01f)).Painted(Stuff.Petal(Palette.Water)),
        Tube(new(0, 0.44f, 0.02f, 0.016f), new(-0.13f, 0.34f, 0.06f, 0.022f), new(-0.1f, 0.22f, 0.06f, 0.02f), new(-0.2f, 0.12f, 0.06f, 0.01f)).Painted(Stuff.Petal(Palette.Rose)),
        Stars.Friendly(0.3f, Palette.Sun, Palette.Orange).At(0, 0.66f)).Leaned(-12).At(-0.06f, 0);
}
