using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>Warm sand, and cacti that would like to be hugged. Their prickles are soft.</summary>
static class CactusWood
{
    static readonly Tint green = 0x35A07C, pale = 0xB9E8B8, bloom = 0xFF5FA2, clay = 0xD9744A;

    public static readonly Wood Wood = new(
        new("cactus", Prickle, Potted, Ears, Hug, Oasis),
        new("cactus",
            Skin: green,
            Belly: Palette.Cream,
            Wing: bloom,
            Eyes: Palette.Plum,
            Crest: () => Flower(0.2f),
            TailTip: () => Flower(0.2f))
        {
            EggCrest = () => Flower(0.28f),
            Shell = static _ => Patterns.Ribs(10, 0.3f),
            Coat = static _ => Patterns.Ribs(9, 0.16f),
            Spots = pale,
            ShellGround = green,
            WingBones = Palette.Rose,
            Girth = 1.18f,
            Span = 0.78f,
        },
        new("wood_cactus",
            Leaves: 0x5CA878,
            Top: pale,
            Ground: 0xE4B06C,
            Path: 0xF8E4B4,
            Bloom: bloom,
            Air: new(0xFFE3BE, 0xFFF8E4, 0x4FB9CC, 0xA9E0D6, 0xFFE8B8),
            Shine: 1)
        {
            Bushes = 0xD3DE7E,
            Small = static () => Barrel(0.2f, green) + Flower(0.13f).At(0, 0.36f),
            Tree = Tree,
            Growth = static () => Barrel(0.26f, 0x4FB58C) + Flower(0.17f).At(0, 0.48f) + Barrel(0.15f, green).At(0.34f, 0, 0.12f),
        });

    static Shape Prickle() => Barrel(0.24f, green) + Flower(0.09f).At(0.06f, 0.43f, 0.03f);

    static Shape Potted() => Pot(0.25f, Palette.Blue) + Barrel(0.22f, 0x59BE86).At(0, 0.28f) + Flower(0.2f).At(0, 0.68f);

    static Shape Ears() => Pot(0.28f, clay) + All(
        Pad(0.24f, 0.34f).At(0, 0.3f),
        Pad(0.16f, 0.24f).Leaned(34).At(-0.14f, 0.78f, 0.02f), Pad(0.17f, 0.26f).Leaned(-30).At(0.13f, 0.78f, -0.02f),
        Fruit().Leaned(24).At(-0.36f, 1.16f, 0.02f),
        Fruit().Leaned(58).At(-0.42f, 1, 0.03f),
        Fruit().Leaned(-24).At(0.36f, 1.18f),
        Fruit().Leaned(-62).At(0.24f, 0.58f, 0.02f));

    /// <summary>Two that found each other.</summary>
    static Shape Hug() => Egg(0.5f, 0.09f, 0.36f).Painted(Stuff.Matte(Palette.Sand)).At(0, 0.02f)
        + Friend(0.86f, green).Leaned(-5).At(-0.2f, 0.02f, 0) + Friend(0.7f, 0x6CC88E).Leaned(7).At(0.2f, 0.02f, 0.06f)
        + Tube(new(-0.34f, 0.4f, 0.12f, 0.06f), new(-0.1f, 0.34f, 0.26f, 0.06f), new(0.2f, 0.4f, 0.26f, 0.055f)).Painted(Ribbed(green))
        + Flower(0.16f).At(-0.13f, 0.87f) + Flower(0.13f).At(0.12f, 0.76f, 0.06f);

    static Shape Oasis() => All(
        Vase(0.03f, new(0.42f, 0), new(0.58f, 0.16f), new(0.56f, 0.24f), new(0, 0.2f)).Painted(Stuff.Gold),
        Egg(0.52f, 0.1f, 0.52f).Painted(Stuff.Matte(Palette.Sand)).At(0, 0.2f),
        Egg(0.22f, 0.03f, 0.14f).Painted(Stuff.Gem(Palette.Water)).At(0.04f, 0.275f, 0.28f),
        Column(0.94f).At(-0.06f, 0.22f, -0.14f), Flower(0.2f).At(-0.06f, 1.18f, -0.14f),
        Barrel(0.15f, 0x6CC88E).At(0.33f, 0.22f, 0.02f), Flower(0.13f).At(0.33f, 0.49f, 0.02f),
        Pad(0.13f, 0.2f).At(-0.37f, 0.2f, 0.08f), Fruit().At(-0.37f, 0.58f, 0.08f),
        Around(8, static i => Crystals.Brilliant(0.05f, i % 2 == 0 ? Palette.Teal : Palette.Rose).At(0, 0.15f, 0.57f)));

    static Shape Tree(int i) => Column(1.9f).Turned(i % 2 == 0 ? 0 : 180) + Flower(0.34f).At(0, 1.92f) + Flower(0.2f).At(i % 2 == 0 ? 0.456f : -0.456f, 1.52f);

    /// <summary>With one arm up on each side, the right one higher.</summary>
    static Shape Column(float height) => Melt(height * 0.02f,
        Rod(new(0, 0, 0), new(0, height * 0.9f, 0), height * 0.12f, height * 0.11f),
        Tube(
            new(0, height * 0.46f, 0, height * 0.06f),
            new(height * 0.22f, height * 0.48f, 0, height * 0.066f),
            new(height * 0.24f, height * 0.74f, 0, height * 0.066f)),
        Tube(
            new(0, height * 0.34f, 0, height * 0.06f),
            new(-height * 0.22f, height * 0.34f, 0, height * 0.066f),
            new(-height * 0.23f, height * 0.56f, 0, height * 0.066f))).Painted(Ribbed(green));

    static Shape Friend(float height, Tint colour) => Rod(new(0, 0.1f, 0), new(0, height - 0.14f, 0), 0.16f, 0.15f).Painted(Ribbed(colour))
        + Egg(0.026f, 0.036f, 0.02f).Painted(Stuff.Shiny(Palette.Ink)).At(0.06f, height - 0.2f, 0.145f).Mirrored()
        + Faces.Smile(0.08f, 0.3f).At(0, height - 0.28f, 0.155f)
        + Faces.Cheek(0.03f).At(0.1f, height - 0.27f, 0.118f).Mirrored();

    static Shape Barrel(float radius, Tint colour) =>
        Vase(0.02f, new(radius * 0.7f, 0), new(radius * 1.04f, radius * 0.7f), new(radius * 0.8f, radius * 1.6f), new(0, radius * 1.8f)).Painted(Ribbed(colour))
        + Around(6, _ => All(
            Enumerable.Range(0, 3).Select(row => Ball(radius * 0.065f).At(0, radius * (0.45f + 0.42f * row), radius * (0.97f - 0.08f * row * row)))), 30)
            .Painted(Stuff.Petal(Palette.White));

    static Shape Pad(float width, float height) => Egg(width, height, 0.09f).Painted(Stuff.Petal(0x4DB07E).Fading(pale, 0, height * 1.3f)).At(0, height)
        + All(Enumerable.Range(0, 5).Select(i => Ball(0.02f).At((i % 2 - 0.5f) * width * 0.8f, height * (0.5f + 0.28f * i), 0.078f)))
            .Painted(Stuff.Petal(Palette.White));

    static Shape Fruit() => Egg(0.065f, 0.09f, 0.065f).Painted(Stuff.Shiny(bloom).Fading(Palette.Orange, 0, 0.09f)).At(0, 0.05f);

    static Shape Flower(float size) =>
        Plants.Petals(8, size, size * 0.42f, 62, bloom, Palette.Blush)
            + Plants.Petals(6, size * 0.75f, size * 0.36f, 30, bloom, Palette.Blush, 20)
            + Plants.Heart(size * 0.2f, Palette.Sun).At(0, size * 0.22f);

    static Shape Pot(float radius, Tint colour) =>
        Vase(0.02f, new(radius * 0.7f, 0), new(radius * 0.92f, radius), new(0, radius))
            .Painted(Stuff.Matte(colour).Marked(Palette.Cream, Wave))
        + Disc(radius * 1.08f, radius * 0.26f, 0.02f).Painted(Stuff.Matte(colour.Lighter(0.12f))).At(0, radius * 1.06f);

    static Wide Wave(in Vec p) => Lanes.Step(0.03f, 0.015f, Lanes.Abs(p.Y - Lanes.Of(0.13f) - Lanes.Sin(Lanes.Angle(p.X, p.Z) * 9) * 0.035f));

    static Material Ribbed(Tint colour) => Stuff.Petal(colour).Marked(pale, Patterns.Ribs(10, 0.16f));
}
