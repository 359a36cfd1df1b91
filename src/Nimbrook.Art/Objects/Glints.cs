using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>Light that is gathered on driftlands, and the bushes on which it grows.</summary>
static class Glints
{
    /// <summary>How light burns, on what it lies, and what it is set in.</summary>
    /// <param name="Bed">Given how many leaves it has, and their length.</param>
    sealed record Look(Tint Flame, Tint Bright, Tint Deep, Material Metal, Func<int, float, Shape> Bed);

    static readonly Look plain = new(Palette.Orange, Palette.Sun, Palette.Orange, Stuff.Gold, static (count, length) => Leaves(count, length));

    static readonly (string Land, Look Look)[] onLands =
    [
        ("snow", new(0x3FA8FF, 0xD2F0FF, Palette.Water, Stuff.Silver, Snow)),
        ("tulip", new(Palette.Violet, Palette.Lilac, Palette.Violet, Stuff.Gold, static (count, length) => Plants.Petals(count + 2, length * 1.3f, length, 62, Palette.Red, Palette.Blush))),
        ("rose", new(Palette.Rose, Palette.Blush, Palette.Rose, Stuff.Gold,
            static (count, length) => Plants.Petals(count + 3, length * 1.15f, length, 74, Palette.Sun, Palette.Cream) + Leaves(count, length * 1.3f))),
        ("palm", new(Palette.Teal, 0xB8F7E2, Palette.Teal, Stuff.Gold, Scallop)),
        ("cake", new(Palette.Orange, 0xFFE2B0, 0xF2A65A, Stuff.Shiny(Palette.WoodLight), Cream)),
        ("harvest", new(Palette.Red, Palette.Sun, Palette.Red, Stuff.Wood, static (count, length) => Leaves(count, length, Palette.Orange) + Leaves(count, length * 0.8f, Palette.Gold).Turned(180f / count))),
    ];

    public static readonly Chain Chain = new("glint", Steps(plain));

    /// <summary>The same light as it is on other driftlands.</summary>
    public static IEnumerable<Picture> OnLands => onLands.SelectMany(static land => Steps(land.Look).Select((step, i) => new Picture($"glint_{i + 1}_{land.Land}", step)));

    static Func<Shape>[] Steps(Look look) => [() => One(look), () => Pair(look), () => Dish(look), () => Globe(look), () => Comet(look), () => Star(look), () => Sun(look)];

    public static readonly Chain Bushes = new("lampbush", Sprout, Shoot, Shrub, Bush, Tree);

    /// <summary>A piece of a wonder: mosaic in a golden frame.</summary>
    public static Picture Shard => new("wonder_shard", () =>
        (Slab(0.12f, 0.02f, new(-0.24f, -0.18f), new(0.06f, -0.28f), new(0.28f, -0.04f), new(0.16f, 0.24f), new(-0.1f, 0.3f), new(-0.3f, 0.08f)).Painted(Stuff.Gold)
        + Slab(0.16f, 0.02f, new(-0.17f, -0.12f), new(0.05f, -0.2f), new(0.2f, -0.03f), new(0.11f, 0.17f), new(-0.08f, 0.22f), new(-0.22f, 0.06f))
            .Painted(Stuff.Light(Palette.Water).Fading(Palette.Violet, -0.15f, 0.2f).Marked(Palette.Cream, Patterns.Bands(9, 0.2f)) with { Glow = 0.35f })).At(0, 0.32f));

    static Shape Leaves(int count, float length, Tint? colour = null) => Around(count, _ => Plants.Blade(length, length * 0.62f, 72, 0, colour).At(0, 0.03f, 0.05f));

    static Shape Snow(int count, float length) => Melt(0.03f, [.. Enumerable.Range(0, count + 1).Select(i =>
        Egg(length * 0.62f, length * 0.34f, length * 0.5f).At(0, 0.03f, length * 0.62f).Turned(i * 360f / (count + 1)))]).Painted(Stuff.Matte(Palette.White).Fading(0xBFE2FA, 0.06f, -0.04f));

    /// <summary>A flat shell that lies open.</summary>
    static Shape Scallop(int count, float length) => Around(count * 2 + 1, _ =>
        Egg(length * 0.24f, length * 0.62f, length * 0.12f).Painted(Stuff.Shiny(Palette.Rose).Fading(Palette.Cream, 0, length * 0.5f)).Tipped(68).At(0, 0.07f, length * 0.55f));

    /// <summary>A biscuit, and whipped cream around its rim.</summary>
    static Shape Cream(int count, float length) => Disc(length * 1.2f, 0.07f, 0.03f).Painted(Stuff.Matte(Palette.Wood)).At(0, 0.03f)
        + Around(count * 2, _ => Ball(length * 0.3f).Painted(Stuff.Petal(Palette.White).Fading(Palette.Blush, 0.04f, -0.06f)).At(0, 0.09f, length * 0.92f));

    static Shape Light(float radius, Look look) => Lanterns.Flame(radius, look.Flame).At(0, radius * 0.6f);

    static Shape One(Look look) => look.Bed(3, 0.2f) + Light(0.13f, look).At(0, 0.05f);

    static Shape Pair(Look look) => look.Bed(4, 0.26f) + Light(0.14f, look).Leaned(-10).At(0.13f, 0.05f) + Light(0.16f, look).Leaned(8).At(-0.11f, 0.05f, 0.05f);

    static Shape Dish(Look look) => All(
        Vase(0.02f, new(0.14f, 0.01f), new(0.2f, 0.05f), new(0.38f, 0.16f), new(0.35f, 0.17f), new(0, 0.1f)).Painted(look.Metal),
        Around(4, _ => Light(0.13f, look).At(0, 0.14f, 0.19f)), Light(0.18f, look).At(0, 0.16f));

    static Shape Globe(Look look) => All(
        Disc(0.2f, 0.07f, 0.02f).Painted(Stuff.Wood).At(0, 0.04f), Ring(0.19f, 0.025f).Painted(look.Metal).At(0, 0.08f),
        Ball(0.3f).Painted(Stuff.Light(look.Bright).Fading(look == plain ? Palette.WaterLight : look.Flame, 0.02f, 0.28f) with { Glow = 0.55f, Gloss = 0.9f }).At(0, 0.36f),
        Around(5, i => Ball(0.045f).Painted(Stuff.Light(Palette.Cream)).At(0, 0.22f + 0.09f * (i * 2 % 4), 0.27f), 18),
        Disc(0.1f, 0.05f, 0.015f).Painted(look.Metal).At(0, 0.67f), Ring(0.05f, 0.015f).Tipped(90).Painted(look.Metal).At(0, 0.73f));

    static Shape Comet(Look look) => All(
        look.Bed(6, 0.3f),
        Icons.Star(look.Bright, look.Deep).Scaled(0.95f).Leaned(-10).At(0, 0.38f, 0.08f),
        Light(0.1f, look).At(0.24f, 0.03f, 0.12f).Mirrored());

    static Shape Star(Look look) => All(
        Vase(0.02f, new(0.24f, 0), new(0.2f, 0.07f), new(0.06f, 0.12f), new(0.05f, 0.3f), new(0, 0.3f)).Painted(look.Metal),
        Icons.Star(look.Bright, look == plain ? Palette.Gold : look.Deep).Scaled(1.25f).At(0, 0.64f),
        Ball(0.09f).Painted(Stuff.Light(Palette.Cream)).At(0, 0.6f, 0.1f),
        Light(0.08f, look).At(0.3f, 0.04f, 0.1f).Mirrored());

    static Shape Sun(Look look) => All(
        Vase(0.02f, new(0.32f, 0), new(0.28f, 0.08f), new(0.08f, 0.14f), new(0.07f, 0.28f), new(0, 0.28f)).Painted(look.Metal),
        All(Enumerable.Range(0, 12).Select(i => Lanterns.Flame(i % 2 == 0 ? 0.1f : 0.075f, look.Flame).At(0, 0.36f).Leaned(i * 30))).At(0, 0.74f, -0.03f),
        Ball(0.33f).Stretched(1, 1, 0.55f).Painted(Stuff.Light(look.Bright).Fading(look.Deep, 0.1f, -0.3f) with { Glow = 0.6f }).At(0, 0.74f),
        (Faces.Pair(0.17f, 28, 4, Faces.ShutEye(0.07f)) + Faces.Smile(0.09f).At(0, -0.06f, 0.17f)).At(0, 0.76f, 0.02f),
        Ring(0.35f, 0.03f).Tipped(90).Painted(look.Metal).At(0, 0.74f));

    /// <summary>A fruit like a little paper lantern. It hangs from the origin.</summary>
    static Shape Lamp(float size, Tint colour) => (Egg(0.13f, 0.15f, 0.13f).Painted(Stuff.Light(colour).Fading(Palette.Sun, 0.08f, -0.12f).Marked(colour.Darker(0.2f), Patterns.Ribs(7, 0.14f)) with { Glow = 0.6f }).At(0, -0.16f)
        + Around(4, _ => Plants.Blade(0.1f, 0.07f, 60, 0).At(0, -0.02f))).Scaled(size);

    static Shape Sprout() => Plants.Stem(0.28f, 0.05f)
        + Plants.Blade(0.22f, 0.15f, 55, 80).At(0, 0.2f)
        + Plants.Blade(0.2f, 0.14f, 55, -90).At(0, 0.16f)
        + Lamp(0.6f, Palette.Orange).At(0.06f, 0.42f);

    static Shape Shoot() => Sprout().Scaled(0.9f).At(-0.16f, 0) + Sprout().Scaled(1.1f).Mirrored().At(0.12f, 0, 0.05f) + Plants.Tuft(6, 0.2f);

    static Shape Shrub() => All(
        Plants.Crown(Palette.Leaf, new Vector4(0, 0.28f, 0, 0.3f), new Vector4(-0.24f, 0.2f, 0.04f, 0.2f), new Vector4(0.24f, 0.2f, 0.02f, 0.2f)),
        Lamp(0.95f, Palette.Orange).At(-0.2f, 0.42f, 0.28f), Lamp(1, Palette.Rose).At(0.18f, 0.46f, 0.28f), Lamp(0.85f, Palette.Orange).At(0.02f, 0.68f, 0.2f));

    static Shape Bush() => All(
        Rod(new(0, 0, 0), new(0, 0.34f, 0), 0.08f, 0.06f).Painted(Stuff.Wood),
        Plants.Crown(Palette.Leaf, new Vector4(0, 0.66f, 0, 0.34f), new Vector4(-0.3f, 0.5f, 0.02f, 0.24f), new Vector4(0.3f, 0.5f, 0, 0.24f), new Vector4(0, 0.46f, 0.14f, 0.24f)),
        Lamp(1, Palette.Orange).At(-0.32f, 0.48f, 0.26f),
        Lamp(1.1f, Palette.Rose).At(0.04f, 0.54f, 0.38f),
        Lamp(1, Palette.Orange).At(0.34f, 0.5f, 0.24f),
        Lamp(0.9f, Palette.Violet).At(-0.14f, 0.9f, 0.28f),
        Lamp(0.9f, Palette.Rose).At(0.2f, 0.88f, 0.26f));

    static Shape Tree() => All(
        Tube(new(0, 0, 0, 0.15f), new(0.03f, 0.3f, 0, 0.11f), new(-0.02f, 0.7f, 0, 0.09f)).Painted(Stuff.Wood),
        Plants.Crown(Palette.Leaf, new Vector4(0, 1.1f, 0, 0.42f), new Vector4(-0.42f, 0.86f, 0, 0.3f), new Vector4(0.42f, 0.86f, 0, 0.3f), new Vector4(0, 0.78f, 0.18f, 0.3f)),
        Lamp(1.15f, Palette.Orange).At(-0.44f, 0.8f, 0.32f),
        Lamp(1.25f, Palette.Rose).At(-0.12f, 0.86f, 0.5f),
        Lamp(1.15f, Palette.Violet).At(0.24f, 0.84f, 0.46f),
        Lamp(1.1f, Palette.Orange).At(0.52f, 0.82f, 0.26f),
        Lamp(1.1f, Palette.Violet).At(-0.3f, 1.22f, 0.34f), Lamp(1.15f, Palette.Orange).At(0.08f, 1.3f, 0.42f), Lamp(1, Palette.Rose).At(0.36f, 1.24f, 0.28f));
}
