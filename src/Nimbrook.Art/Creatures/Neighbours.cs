using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>Faces of the valley's neighbours, one for each folk: a player picks one of them too.</summary>
static class Neighbours
{
    const float R = 0.27f;

    public static IEnumerable<Picture> Pictures => new (string Name, Func<Shape> Scene)[]
    {
        ("mole", Mole), ("otter", Otter), ("hedgehog", Hedgehog), ("frog", Frog), ("hare", Hare),
        ("owl", Owl), ("newt", Newt), ("moth", Moth), ("finch", Finch), ("tortoise", Tortoise),
    }.Select(f => new Picture("face_" + f.Name, () => f.Scene().Turned(-12))
        { View = new View(9, 300), Outline = new(3, 0.5f), CastsShadow = false, IsInterface = true })
        .Append(new("paws", Paws) { View = new View(9, 300), Outline = new(3, 0.5f), CastsShadow = false, IsInterface = true });

    /// <summary>White, to be tinted: they hold on to the edge over which somebody looks.</summary>
    static Shape Paws() => Melt(0.03f, [Egg(0.085f, 0.05f, 0.06f), .. Enumerable.Range(-1, 3).Select(i => Rod(new(i * 0.05f, 0, 0.03f), new(i * 0.058f, -0.07f, 0.06f), 0.036f, 0.034f))])
        .Painted(Fur(Palette.White)).At(0.24f, 0).Mirrored();

    static Shape Mole() => All(
        Head(0x8C7794, 0xE2CCD6, Palette.Bark), Ball(0.055f).Painted(Stuff.Shiny(Palette.Rose)).At(0, -0.05f, 0.34f),
        Ear(0x8C7794, 0xE2CCD6, 0.06f).At(0.25f, 0.1f, -0.03f).Mirrored(),
        Bonnet(Palette.Leaf, Palette.Sun), Bust(Palette.Leaf, Palette.Cream));

    static Shape Otter() => All(
        Head(0xA96F48, 0xF4D9B0, Palette.Teal), Nose(Palette.Ink), Ear(0xA96F48, 0xF4D9B0, 0.07f).At(0.23f, 0.15f, -0.02f).Mirrored(),
        (Vase(0.02f, new(0.2f, 0), new(0.28f, 0.12f), new(0.2f, 0.17f), new(0, 0.18f)).Painted(Stuff.Petal(Palette.White))
            + Ring(0.2f, 0.035f).Painted(Stuff.Plain(Palette.Blue)).At(0, 0.01f)
            + Egg(0.17f, 0.025f, 0.1f).Painted(Stuff.Shiny(Palette.Ink)).At(0, -0.02f, 0.18f)
            + Ball(0.04f).Painted(Stuff.Gold).At(0, 0.06f, 0.22f)).Tipped(-8).At(0, 0.21f, -0.01f),
        Bust(Palette.Blue, Palette.White));

    static Shape Hedgehog() => All(
        Head(0xF3D6AE, 0xFFEBCF, Palette.Bark), Nose(Palette.Ink),
        All(Enumerable.Range(0, 64).Select(i =>
        {
            float rise = 86 - i * 1.9f, turn = i * 137.5f;
            return On(R * 0.9f, turn, rise, Rod(default, new(0, 0, 0.15f), 0.056f, 0.014f)
                .Painted(Stuff.Matte(i % 3 == 0 ? 0xA0694A : 0x7E4E38)));
        }).Where((_, i) => IsBehind(i * 137.5f, 86 - i * 1.9f))),
        Ball(R * 0.98f).Painted(Stuff.Matte(0x7E4E38)).At(0, 0.03f, -0.06f),
        Ear(0xF3D6AE, Palette.Blush, 0.065f).At(0.21f, 0.14f, 0.1f).Mirrored(),
        Leaf(0.2f, 0.13f, 0.02f).Painted(Stuff.Leaf).Leaned(-40).At(0.06f, 0.3f, 0.1f), Bust(Palette.Red, Palette.Sun));

    static Shape Frog() => All(
        Melt(0.06f, Egg(0.32f, 0.23f, 0.27f), Ball(0.115f).At(0.16f, 0.18f, 0.08f).Mirrored()).Painted(Fur(Palette.Leaf).Fading(Palette.LeafLight, -0.12f, 0.2f)),
        Egg(0.25f, 0.1f, 0.1f).Painted(Fur(0xF3F7B8)).At(0, -0.125f, 0.16f),
        Faces.Eye(0.17f, Palette.Orange).At(0.16f, 0.19f, 0.185f).Mirrored(), Faces.Pair(0.27f, 54, -8, Faces.Cheek(0.045f)),
        Faces.Smile(0.26f, 0.22f).At(0, -0.05f, 0.272f), Egg(0.012f, 0.01f, 0.01f).Painted(Stuff.Matte(Palette.LeafDeep)).At(0.03f, 0.03f, 0.27f).Mirrored(),
        (Plants.Petals(8, 0.16f, 0.1f, 58, Palette.Rose, Palette.White) + Ball(0.045f).Painted(Stuff.Plain(Palette.Sun)).At(0, 0.04f)).Leaned(-14).At(0.02f, 0.25f, 0),
        Bust(Palette.Sun, Palette.White));

    static Shape Hare() => All(
        Head(0xE9CDA4, 0xFFF4E0, Palette.Leaf), Egg(0.04f, 0.03f, 0.03f).Painted(Stuff.Shiny(Palette.Rose)).At(0, -0.045f, 0.325f),
        Long(0.46f).Leaned(10).At(-0.11f, 0.2f, -0.02f),
        (Long(0.24f) + Long(0.26f).Leaned(-115).At(0.02f, 0.24f, 0.01f)).Leaned(-12).At(0.11f, 0.2f, -0.02f),
        Box(0.06f, 0.075f, 0.03f, 0.012f).Painted(Stuff.Petal(Palette.White)).At(0, -0.178f, 0.3f),
        Bust(Palette.Violet, Palette.Lilac));

    static Shape Owl() => All(
        Egg(0.31f, 0.28f, 0.27f).Painted(Fur(0x9C7452).Fading(0xC79E74, -0.05f, 0.22f)),
        Leaf(0.2f, 0.12f, 0.04f).Painted(Fur(0x7A563C)).Leaned(-38).At(0.15f, 0.18f, 0.02f).Mirrored(),
        Faces.Pair(0.262f, 27, 4, Egg(0.14f, 0.145f, 0.03f).Painted(Fur(0xFFEFD2).Fading(0xF0CF9E, 0.05f, 0.14f))),
        Faces.Eyes(0.285f, 25, 4, 0.185f, Palette.Gold), Beak(0.06f, 0.09f).At(0, -0.06f, 0.3f),
        Bust(Palette.Plum, Palette.Sun));

    static Shape Newt() => All(
        Egg(0.31f, 0.23f, 0.26f).Painted(Fur(0xFF9E7A).Fading(0xFFC9A8, -0.1f, 0.2f)),
        All(Enumerable.Range(0, 3).Select(i => (Leaf(0.22f, 0.09f, 0.025f).Painted(Stuff.Petal(Palette.Rose).Fading(Palette.Plum, 0.02f, 0.2f)))
            .Leaned(-48 - i * 32).At(0.24f, 0.09f - i * 0.07f, -0.02f))).Mirrored(),
        Faces.Eyes(0.272f, 36, 6, 0.15f, Palette.Teal), Faces.Pair(0.275f, 56, -12, Faces.Cheek(0.045f)), Faces.Smile(0.19f, 0.22f).At(0, -0.05f, 0.262f),
        Patches(0xE8704F), Bust(Palette.Teal, Palette.WaterLight));

    static Shape Moth() => All(
        Melt(0.05f, [Ball(0.24f), .. Enumerable.Range(0, 11).Select(i => Ball(0.09f).At(0, -0.19f, 0.13f).Turned(i * 33))]).Painted(Fur(0xFFF4E2).Fading(0xEBD9F5, 0, -0.25f)),
        Faces.Eyes(0.24f, 30, 4, 0.2f, Palette.Violet), Faces.Pair(0.243f, 46, -20, Faces.Cheek(0.045f)), On(0.245f, 0, -22, Faces.Smile(0.09f)),
        Feeler().At(0.09f, 0.2f, 0.02f).Mirrored(),
        (Egg(0.26f, 0.24f, 0.03f).Painted(Stuff.Petal(Palette.Lilac).Fading(Palette.Violet, 0.02f, 0.2f)).Leaned(-30).At(0.32f, 0.02f, -0.16f)
            + Disc(0.08f, 0.03f, 0.01f).Tipped(90).Painted(Stuff.Petal(Palette.Sun)).At(0.36f, 0.06f, -0.12f)
            + Egg(0.17f, 0.16f, 0.03f).Painted(Stuff.Petal(Palette.Blush)).At(0.28f, -0.24f, -0.16f)).Mirrored());

    static Shape Finch() => All(
        Ball(R).Stretched(1.04f, 0.98f, 1).Painted(Fur(Palette.Red).Fading(Palette.Orange, 0.05f, -0.2f)),
        Egg(0.2f, 0.13f, 0.1f).Painted(Fur(0xFFF0CE)).At(0, -0.12f, 0.17f),
        Faces.Eyes(R, 32, 5, 0.17f, Palette.Bark), Beak(0.075f, 0.075f).At(0, -0.045f, 0.29f), Faces.Pair(R * 1.01f, 52, -14, Faces.Cheek(0.045f)),
        All(Enumerable.Range(-1, 3).Select(i => Leaf(0.22f, 0.09f, 0.025f, 0.5f).Painted(Stuff.Petal(Palette.Red).Fading(Palette.Sun, 0.08f, 0.2f)).Leaned(-i * 26 - 8).At(0, 0.22f, 0))),
        Bust(Palette.Orange, Palette.Sun));

    static Shape Tortoise() => All(
        Egg(0.26f, 0.25f, 0.25f).Painted(Fur(0xA9B765).Fading(0xD3DB8E, -0.1f, 0.2f)),
        Egg(0.17f, 0.1f, 0.1f).Painted(Fur(0xE9EBB4)).At(0, -0.1f, 0.18f), Faces.Eyes(0.25f, 28, 8, 0.15f, Palette.Bark),
        Round(0.1f).At(0.112f, 0.045f, 0.27f).Mirrored(), Rod(new(-0.02f, 0.05f, 0.3f), new(0.02f, 0.05f, 0.3f), 0.01f, 0.01f).Painted(Stuff.Gold),
        Melt(0.02f, Egg(0.075f, 0.038f, 0.04f).Leaned(-14).At(0.06f, -0.085f, 0.275f).Mirrored()).Painted(Fur(Palette.White)), Faces.Smile(0.08f, 0.3f).At(0, -0.135f, 0.272f),
        Mushrooms.Moss(0.17f).At(0, 0.2f, -0.02f), Mushrooms.Toadstool(0.06f, 0.08f, Palette.Red, Palette.Orange, 3).At(0.05f, 0.24f, 0),
        (Egg(0.42f, 0.3f, 0.2f).Painted(Stuff.Plain(0x8A6A3E).Marked(0x5F472C, Patterns.Clouds(0.16f, 0.8f)))).At(0, -0.32f, -0.2f), Bust(0xA9B765, 0xE9EBB4));

    /// <summary>A furry head with a light muzzle, eyes, cheeks and smile.</summary>
    static Shape Head(Tint fur, Tint light, Tint eyes) => All(
        Melt(0.07f, Ball(R).Stretched(1.07f, 0.95f, 1).Painted(Fur(fur)), Egg(0.14f, 0.095f, 0.13f).Painted(Fur(light)).At(0, -0.1f, 0.19f)),
        Faces.Eyes(R * 0.99f, 28, 7, 0.18f, eyes), Faces.Pair(R * 1.01f, 52, -15, Faces.Cheek(0.045f)), Faces.Smile(0.11f, 0.32f).Tipped(12).At(0, -0.125f, 0.318f));

    static Shape Nose(Tint colour) => Egg(0.048f, 0.036f, 0.032f).Painted(Stuff.Shiny(colour)).At(0, -0.045f, 0.322f);

    static Shape Ear(Tint fur, Tint inside, float size) => Ball(size).Painted(Fur(fur)) + Egg(size * 0.62f, size * 0.62f, size * 0.4f).Painted(Fur(inside)).At(0, 0, size * 0.75f);

    /// <summary>An ear that rises from the origin.</summary>
    static Shape Long(float length) => Egg(0.075f, length / 2, 0.045f).Painted(Fur(0xE9CDA4)).At(0, length / 2)
        + Egg(0.045f, length * 0.38f, 0.02f).Painted(Fur(Palette.Blush)).At(0, length / 2, 0.04f);

    static Shape Beak(float width, float length) =>
        Melt(0.01f, Rod(default, new(0, -0.015f, length), width * 0.8f, 0.014f).Stretched(1, 0.8f, 1)).Painted(Stuff.Shiny(Palette.Sun).Fading(Palette.Orange, 0.02f, -0.06f));

    static Shape Round(float radius) => Ring(radius, 0.012f).Tipped(90).Painted(Stuff.Gold);

    static Shape Feeler() => Tube(new(0, 0, 0, 0.018f), new(0.05f, 0.13f, 0, 0.016f), new(0.15f, 0.2f, 0, 0.014f)).Painted(Stuff.Matte(Palette.WoodLight))
        + All(Enumerable.Range(0, 5).Select(i => Egg(0.018f, 0.055f - 0.006f * i, 0.012f).Painted(Stuff.Petal(Palette.Sand)).Leaned(-10 - 14 * i).At(0.03f + 0.027f * i, 0.09f + 0.03f * i)));

    static Shape Patches(Tint colour) => All(
        On(0.26f, 8, 50, Egg(0.05f, 0.04f, 0.02f)), On(0.27f, -30, 44, Egg(0.035f, 0.03f, 0.02f)), On(0.27f, 40, 40, Egg(0.03f, 0.028f, 0.02f))).Painted(Stuff.Plain(colour));

    static Shape Bonnet(Tint cloth, Tint flower) => (Vase(0.02f, new(0.29f, -0.01f), new(0.3f, 0.02f), new(0.2f, 0.04f), new(0.19f, 0.13f), new(0.1f, 0.18f), new(0, 0.19f))
            .Painted(Stuff.Petal(Palette.Sand).Fading(Palette.WoodLight, 0.15f, 0))
        + Ring(0.2f, 0.03f).Painted(Stuff.Petal(cloth)).At(0, 0.055f)
        + (Plants.Petals(6, 0.1f, 0.085f, 74, Palette.White, Palette.White)
            + Ball(0.035f).Painted(Stuff.Plain(flower)).At(0, 0.02f)).Tipped(74).At(0.1f, 0.07f, 0.2f)).Tipped(-10).At(0, 0.17f, -0.03f);

    /// <summary>Shoulders with a collar, cut off where a portrait ends.</summary>
    static Shape Bust(Tint cloth, Tint collar) =>
        Vase(0.03f, new(0.3f, -0.56f), new(0.28f, -0.38f), new(0.15f, -0.24f), new(0, -0.22f)).Stretched(1, 1, 0.75f).Painted(Stuff.Petal(cloth).Fading(cloth.Lighter(0.25f), -0.5f, -0.25f))
        + Ring(0.17f, 0.05f).Stretched(1, 1, 0.85f).Painted(Stuff.Petal(collar)).At(0, -0.26f, 0.02f);

    static bool IsBehind(float turn, float rise) => rise > 42 || MathF.Cos((turn - 180) * MathF.PI / 180) > -0.15f;

    static Material Fur(Tint colour) => new Material(colour) { Soft = 0.6f, Gloss = 0.08f };
}
