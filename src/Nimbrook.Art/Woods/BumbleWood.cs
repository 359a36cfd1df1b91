using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>Sunflowers higher than houses, something always turns in the wind, and something always hums.</summary>
static class BumbleWood
{
    static readonly Tint fur = 0xFFC93A, stripe = 0x4A352E;

    public static readonly Wood Wood = new(
        new("bumble", Pinwheel, Kite, Bouquet, Mill, Carousel),
        new("bumble",
            Skin: fur,
            Belly: Palette.Cream,
            Wing: 0xD8F0FA,
            Eyes: Palette.Plum,
            Crest: () => Feelers(0.2f),
            TailTip: () => Egg(0.05f, 0.075f, 0.05f).Painted(Stuff.Shiny(stripe)).At(0, 0.03f))
        {
            EggCrest = () => Feelers(0.28f),
            Shell = Eggshells.Belts,
            Coat = static middle => middle.Y > 0 ? Patterns.Bands(7, 0.46f) : static (in Vec _) => Lanes.Zero,
            Spots = stripe,
            ShellGround = fur,
            OwnWing = Wing,
            Girth = 1.26f,
            Span = 0.9f,
        },
        new("wood_bumble",
            Leaves: 0x4FA544,
            Top: Palette.Sun,
            Ground: 0x84C24A,
            Path: 0xF3DC9A,
            Bloom: Palette.Sun,
            Air: new(0xE6F4FA, 0xFFFBE0, 0x3D97E6, 0x98CFF4, 0xFDF6D2),
            Shine: 1)
        {
            Caps = (Palette.Blue, Palette.WaterLight),
            Tree = static i => Sunflower(1.62f + 0.3f * (i % 2), 0.62f, i % 2 == 0 ? 10 : -12),
            Growth = static () => Sunflower(0.5f, 0.2f, 8)
                + Rod(new(0.3f, 0, 0.08f), new(0.3f, 0.42f, 0.08f), 0.018f, 0.018f).Painted(Stuff.Wood)
                + Wheel(0.19f, Palette.Rose, Palette.WaterLight).At(0.3f, 0.42f, 0.11f),
        });

    static Shape Pinwheel() => Stick(0.5f) + Wheel(0.27f, Palette.Rose, Palette.Sun).At(0, 0.52f, 0.045f);

    /// <summary>It would rather be up there.</summary>
    static Shape Kite() => All(
        Slab(0.05f, 0.015f, new(0, 0.42f), new(0.3f, 0.06f), new(0, -0.42f), new(-0.3f, 0.06f))
            .Painted(Stuff.Petal(Palette.Water).Marked(Palette.Sun, static (in Vec p) => Lanes.Step(-0.01f, 0.01f, p.X * (p.Y - Lanes.Of(0.06f))))),
        Rod(new(0, 0.42f, 0.03f), new(0, -0.42f, 0.03f), 0.016f, 0.016f).Painted(Stuff.Wood),
        Rod(new(-0.3f, 0.06f, 0.03f), new(0.3f, 0.06f, 0.03f), 0.016f, 0.016f).Painted(Stuff.Wood),
        Tube(new(0, -0.42f, 0, 0.013f), new(0.16f, -0.5f, 0.05f, 0.013f), new(0.3f, -0.42f, 0.08f, 0.013f), new(0.46f, -0.5f, 0.1f, 0.013f))
            .Painted(Stuff.Matte(Palette.Cream)),
        Bow(Palette.Rose).At(0.15f, -0.48f, 0.06f),
        Bow(Palette.Leaf).At(0.32f, -0.43f, 0.1f),
        Bow(Palette.Rose).At(0.47f, -0.5f, 0.12f)).Leaned(12).At(-0.08f,
        0.6f);

    static Shape Bouquet() => All(
        Vase(0.02f, new(0.18f, 0), new(0.28f, 0.2f), new(0.22f, 0.36f), new(0.26f, 0.42f), new(0, 0.4f))
            .Painted(Stuff.Shiny(Palette.Teal).Marked(Palette.Cream, Patterns.Bands(7, 0.3f))),
        Disc(0.2f, 0.03f, 0.01f).Painted(Stuff.Matte(Palette.Earth)).At(0, 0.415f),
        Stick(0.56f).Leaned(24).At(-0.06f, 0.36f), Stick(0.62f).At(0, 0.36f, -0.06f), Stick(0.5f).Leaned(-26).At(0.06f, 0.36f),
        Wheel(0.22f, Palette.Orange, Palette.Cream).At(-0.3f, 0.86f, 0.05f),
        Wheel(0.24f, Palette.Rose, Palette.Sun).At(0, 1.02f),
        Wheel(0.2f, Palette.Violet, Palette.WaterLight).At(0.3f, 0.82f, 0.07f));

    static Shape Mill() => All(
        Mushrooms.Moss(0.42f),
        Vase(0.02f, new(0.31f, 0.02f), new(0.25f, 0.4f), new(0.2f, 0.78f), new(0, 0.78f))
            .Painted(Stuff.Matte(Palette.White).Marked(Palette.Rose, Patterns.Bands(4.4f, 0.34f))),
        Building.Cone(0.29f, 0.3f, Palette.Blue, 4).At(0, 0.78f), Ball(0.045f).Painted(Stuff.Gold).At(0, 1.1f),
        Building.Door(0.17f, 0.26f, Palette.Wood).At(0, 0.03f, 0.29f), Wheel(0.44f, Palette.Sun, Palette.Orange).At(0, 0.76f, 0.3f));

    static Shape Carousel() => All(
        Disc(0.58f, 0.12f, 0.04f).Painted(Stuff.Gold).At(0, 0.06f),
        Disc(0.54f, 0.05f, 0.02f).Painted(Stuff.Petal(Palette.Rose).Marked(Palette.Cream, Patterns.Ribs(10))).At(0, 0.13f),
        Rod(new(0, 0.1f, 0), new(0, 0.9f, 0), 0.11f, 0.11f).Painted(Stuff.Shiny(Palette.White).Marked(Palette.Gold, Patterns.Bands(5, 0.3f))),
        Around(
            5, static i => Rod(new(0, 0.12f, 0.4f), new(0, 0.88f, 0.4f), 0.018f, 0.018f).Painted(Stuff.Gold)
                + Bee().Turned(90).At(0, 0.4f + 0.1f * (i % 2), 0.4f), 12),
        Lathe(0.02f, new(0.64f, 0), new(0.62f, 0.06f), new(0.3f, 0.24f), new(0, 0.4f), new(0, 0))
            .Painted(Stuff.Petal(Palette.Sun).Marked(Palette.Orange, Patterns.Ribs(10))).At(0, 0.86f),
        Around(10, static i => Egg(0.11f, 0.07f, 0.04f).Painted(Stuff.Petal(i % 2 == 0 ? Palette.Cream : Palette.Rose)).At(0, 0.86f, 0.61f)),
        Wheel(0.2f, Palette.Rose, Palette.Sun).At(0, 1.36f, 0.03f), Rod(new(0, 1.2f, 0), new(0, 1.36f, 0), 0.02f, 0.02f).Painted(Stuff.Gold));

    static Shape Bee() =>
        Egg(0.14f, 0.1f, 0.1f).Painted(Stuff.Petal(fur).Marked(stripe, static (in Vec p) => Lanes.Step(-0.2f, 0.2f, Lanes.Cos(p.X * 52))))
            + Ball(0.075f).Painted(Stuff.Petal(fur)).At(-0.15f, 0.03f)
        + Egg(0.05f, 0.09f, 0.015f).Painted(Stuff.Petal(Palette.White)).Tipped(30).At(0.02f, 0.14f, 0.05f)
        + Egg(0.05f, 0.09f, 0.015f).Painted(Stuff.Petal(Palette.White)).Tipped(-30).At(0.02f, 0.14f, -0.05f);

    /// <summary>It looks at whoever comes along the path.</summary>
    static Shape Sunflower(float height, float size, float lean) => All(
        Tube(new(0, 0, 0, size * 0.2f), new(size * 0.1f, height * 0.5f, 0, size * 0.15f), new(0, height, 0, size * 0.12f))
            .Painted(Stuff.Plain(Palette.LeafDeep).Fading(Palette.Leaf, 0, height)),
        Plants.Blade(size * 1.3f, size * 0.8f, 62, 96).At(0.05f * size, height * 0.36f), Plants.Blade(size * 1.3f, size * 0.8f, 62, -96).At(0, height * 0.5f),
        Face(size).Tipped(68).Leaned(lean).At(0, height, size * 0.12f));

    static Shape Face(float size) => All(
        Plants.Petals(15, size * 0.95f, size * 0.34f, 84, Palette.Orange, Palette.Sun),
        Plants.Petals(13, size * 0.86f, size * 0.34f, 70, Palette.Gold, Palette.Sun, 12),
        Egg(size * 0.46f, size * 0.2f, size * 0.46f).Bumpy(size * 0.035f, size * 0.12f)
            .Painted(Stuff.Matte(0x8A5230).Fading(0x5A3424, size * 0.2f, size * 0.05f)).At(0, size * 0.06f));

    /// <summary>Four paper sails, each folded over to the middle.</summary>
    static Shape Wheel(float radius, Tint colour, Tint other) => All(Enumerable.Range(0, 4).Select(i => (
            Slab(radius * 0.1f, 0.012f, new(0, 0), new(-radius * 0.08f, radius), new(radius * 0.66f, radius * 0.62f)).Painted(Stuff.Petal(colour))
            + Slab(radius * 0.14f, 0.012f, new(0, 0), new(radius * 0.66f, radius * 0.62f), new(radius * 0.36f, radius * 0.1f))
                .Painted(Stuff.Petal(other)).At(0, 0, radius * 0.04f)).Leaned(i * 90
            + 12)))
        + Ball(radius * 0.16f).Painted(Stuff.Gold).At(0, 0, radius * 0.14f);

    static Shape Stick(float height) => Rod(new(0, 0, 0), new(0, height, 0), 0.026f, 0.022f).Painted(Stuff.Wood);

    static Shape Bow(Tint colour) =>
        Egg(0.06f, 0.035f, 0.02f).Painted(Stuff.Petal(colour)).Leaned(24).At(0.05f, 0.01f).Mirrored() + Ball(0.022f).Painted(Stuff.Petal(colour));

    static Shape Feelers(float length) =>
        (Tube(
            new(0.02f, -0.02f, 0, 0.022f),
            new(length * 0.2f, length * 0.6f, 0, 0.02f),
            new(length * 0.55f, length * 0.86f, 0.02f, 0.02f)).Painted(Stuff.Shiny(stripe)) + Ball(0.048f).Painted(Stuff.Shiny(stripe)).At(length * 0.58f,
            length * 0.88f,
            0.02f)).Mirrored();

    static Shape Wing(float span) => All(
        Egg(span * 0.3f, span * 0.52f, 0.024f).At(0, span * 0.5f).Leaned(-26),
        Egg(span * 0.22f, span * 0.36f, 0.024f).At(0, span * 0.36f).Leaned(-88).At(0, 0, -0.015f))
        .Painted(Stuff.Shiny(0xE4F6FF).Marked(0x9CCBE6, static (in Vec p) => Lanes.Step(0.86f, 0.96f, Lanes.Cos(Lanes.Angle(p.X, p.Y) * 14)) * 0.7f));
}
