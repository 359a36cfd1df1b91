using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>What the leaf season builds: kites in spring, sun sails in summer, leaf lanterns in autumn, frost bells in winter; its chests, and the leaf in its bubble.</summary>
static class SeasonFairs
{
    public static IReadOnlyList<Chain> Chains { get; } =
    [
        new("kite", Spool, FirstKite, KitePair, KitePole, KiteMill, KiteTower),
        new("sail", Cloth, Parasol, Deck, Awning, Pavilion, SunTower),
        new("leaflamp", Ember, Lamp, Hook, LampArch, LampTree, LampHouse),
        new("frostbell", Flake, Bell, BellFrame, BellArch, BellSpire, BellPalace),
        new("leaf_chest", [.. Enumerable.Range(1, 5).Select(static level => (Func<Shape>)(() => Chest(level)))]),
    ];

    public static IEnumerable<Picture> Pictures =>
    [
        new("leaf_ball", static () => Ring(0.34f, 0.028f).Tipped(90).Painted(Stuff.Gold with { Glow = 0.3f }).At(0, 0.36f) + LeafSeason.Maple().Scaled(0.84f).Leaned(-14).At(0, 0.38f, 0.04f))
            { View = View.Icon, CastsShadow = false, Finish = Veils.Glass(new(0, 0.36f, 0), 0.34f, Palette.Gold, Palette.Orange) },
        new("leaf_islet", LeafIslet)
            { View = View.Ground with { PixelsPerUnit = 150 }, Outline = new(1.8f, 0.15f), CastsShadow = false },
    ];

    static Shape LeafIslet() => All(
        Scenery.Island(LandPlan.Parse([" ~~~", "~~~~", "~~~~", "~~~ "])),
        Fallen(LeafSeason.Maple(), 0.7f, 1.1f),
        Fallen(LeafSeason.Oak(), 2.9f, 0.5f),
        Fallen(LeafSeason.Maple(), 3.5f, 2.2f),
        Fallen(LeafSeason.Golden(), 1.1f, 2.9f),
        Fallen(LeafSeason.Golden(), 1.9f, 0.3f));

    static Shape Fallen(Shape leaf, float x, float y)
    {
        var place = Grid.ToGround(x, y);
        return leaf.Scaled(0.42f).Tipped(-84).Turned(x * 100).At(place.X, 0.06f, place.Y);
    }

    static Shape Lawn(float radius, Tint colour) => Egg(radius, 0.07f, radius * 0.82f).Painted(Stuff.Petal(colour).Fading(colour.Lighter(0.25f), 0, 0.08f));

    static Shape Pole(float height, float radius = 0.04f) => Rod(new(0, 0, 0), new(0, height, 0), radius, radius * 0.8f).Painted(Stuff.Wood);

    // Spring.

    static Shape Kite(Tint colour, Tint other, Tint bows) => All(
        Slab(0.05f, 0.02f, new(0, 0.36f), new(0.25f, 0.08f), new(0, -0.34f), new(-0.25f, 0.08f)).Painted(Stuff.Petal(colour).Fading(other, -0.1f, 0.16f)),
        Rod(new(0, -0.33f, 0.035f), new(0, 0.35f, 0.035f), 0.014f, 0.014f).Painted(Stuff.Plain(Palette.Cream)),
        Rod(new(-0.24f, 0.08f, 0.035f), new(0.24f, 0.08f, 0.035f), 0.014f, 0.014f).Painted(Stuff.Plain(Palette.Cream)),
        Faces.Pair(0.1f, 40, 0, Faces.ShutEye(0.075f)).At(0, 0.15f, -0.03f), Faces.Smile(0.07f).At(0, 0.02f, 0.055f),
        Tube(new(0, -0.33f, 0, 0.012f), new(0.07f, -0.44f, 0, 0.012f), new(-0.02f, -0.56f, 0, 0.012f), new(0.06f, -0.68f, 0, 0.01f)).Painted(Stuff.Plain(Palette.Cream)),
        Ribbon(bows).At(0.06f, -0.45f), Ribbon(bows).At(0, -0.59f));

    static Shape Ribbon(Tint colour) => (Egg(0.055f, 0.034f, 0.02f).Leaned(18).At(0.05f, 0.01f).Mirrored() + Ball(0.022f)).Painted(Stuff.Petal(colour));

    static Shape Spool() => All(
        Disc(0.24f, 0.07f, 0.02f).Painted(Stuff.Wood).At(0, 0.05f),
        Disc(0.17f, 0.26f, 0.03f).Painted(Stuff.Petal(Palette.Rose).Marked(Palette.Blush, Patterns.Bands(17, 0.4f))).At(0, 0.2f),
        Disc(0.22f, 0.07f, 0.02f).Painted(Stuff.Wood).At(0, 0.36f),
        Tube(new(0.16f, 0.16f, 0.08f, 0.018f), new(0.32f, 0.06f, 0.16f, 0.018f), new(0.4f, 0.03f, 0.02f, 0.018f)).Painted(Stuff.Petal(Palette.Rose))).Leaned(-6);

    static Shape FirstKite() => Kite(Palette.Rose, Palette.Sun, Palette.Teal).Scaled(0.95f).Leaned(-16).Tipped(-14).At(0, 0.56f) + Plants.Tuft(5, 0.18f).At(0.28f, 0, 0.1f);

    static Shape KitePair() => All(Lawn(0.4f, Palette.Leaf), Plants.Tuft(6, 0.22f).At(0.1f, 0.04f, 0.22f), Pole(0.4f, 0.05f),
        Kite(Palette.Water, Palette.WaterLight, Palette.Rose).Scaled(0.8f).Leaned(20).At(-0.26f, 0.72f),
        Kite(Palette.Orange, Palette.Sun, Palette.Violet).Scaled(0.88f).Leaned(-18).At(0.22f, 0.8f, 0.08f));

    static Shape KitePole() => All(Lawn(0.46f, Palette.Leaf), Pole(1.25f, 0.05f), Ball(0.07f).Painted(Stuff.Gold).At(0, 1.28f),
        Rod(new(-0.42f, 1.02f, 0), new(0.42f, 1.02f, 0), 0.026f, 0.026f).Painted(Stuff.Wood),
        Plants.Petals(6, 0.2f, 0.12f, 70, Palette.Blush, Palette.White).At(0.3f, 0.06f, 0.2f),
        Plants.Petals(6, 0.18f, 0.11f, 70, Palette.Sun, Palette.White).At(-0.3f, 0.06f, 0.22f),
        Kite(Palette.Violet, Palette.Lilac, Palette.Sun).Scaled(0.72f).Leaned(10).At(-0.4f, 0.8f, 0.08f),
        Kite(Palette.Teal, Palette.LeafLight, Palette.Rose).Scaled(0.72f).Leaned(-10).At(0.4f, 0.8f, 0.08f),
        Kite(Palette.Rose, Palette.Sun, Palette.Water).Scaled(0.78f).At(0, 0.7f, 0.14f));

    static Shape KiteMill() => All(Lawn(0.56f, Palette.Leaf),
        Vase(0.02f, new(0.34f, 0.02f), new(0.3f, 0.3f), new(0.24f, 0.74f), new(0, 0.74f))
            .Painted(Stuff.Plain(Palette.Cream).Marked(Palette.Blush, Patterns.Ribs(8, 0.3f))),
        Building.Cone(0.34f, 0.36f, Palette.Teal, 4).At(0, 0.72f),
        Ball(0.05f).Painted(Stuff.Gold).At(0, 1.1f),
        Building.Door(0.17f, 0.26f, Palette.Rose).At(0, 0.05f, 0.31f),
        All(Enumerable.Range(0, 4).Select(static i => Slab(0.04f, 0.015f, new(0, 0.05f), new(0.2f, 0.16f), new(0.12f, 0.48f), new(0, 0.5f))
            .Painted(Stuff.Petal(i % 2 == 0 ? Palette.Rose : Palette.Sun).Fading(Palette.White, 0.5f, 0.1f)).Leaned(i * 90 + 20))).At(0, 0.76f, 0.34f),
        Ball(0.06f).Painted(Stuff.Gold).At(0, 0.76f, 0.38f),
        Kite(Palette.Water, Palette.WaterLight, Palette.Orange).Scaled(0.56f).Leaned(-20).At(0.56f, 1.02f), Plants.Tuft(6, 0.2f).At(-0.4f, 0.04f, 0.2f));

    static Shape KiteTower() => All(Lawn(0.62f, Palette.Leaf),
        Vase(0.02f, new(0.36f, 0.02f), new(0.3f, 0.4f), new(0.26f, 0.86f), new(0, 0.86f))
            .Painted(Stuff.Plain(Palette.White).Marked(Palette.WaterLight, Patterns.Bands(4, 0.4f))),
        Building.Door(0.18f, 0.28f, Palette.Teal).At(0, 0.04f, 0.33f),
        Building.Window(0.09f).At(0, 0.62f, 0.29f),
        Disc(0.36f, 0.07f, 0.02f).Painted(Stuff.Wood).At(0, 0.88f),
        Around(8, static _ => Rod(new(0, 0.9f, 0.33f), new(0, 1.05f, 0.33f), 0.016f, 0.016f).Painted(Stuff.Gold)),
        Ring(0.33f, 0.02f).Painted(Stuff.Gold).At(0, 1.05f),
        Disc(0.22f, 0.34f, 0.02f).Painted(Stuff.Plain(Palette.Cream)).At(0, 1.04f), Building.Cone(0.36f, 0.42f, Palette.Rose, 5).At(0, 1.2f), Building.Flag(0.26f, Palette.Sun).At(0, 1.58f),
        Kite(Palette.Orange, Palette.Sun, Palette.Teal).Scaled(0.72f).Leaned(24).At(-0.56f, 1.08f, 0.1f),
        Kite(Palette.Violet, Palette.Lilac, Palette.Sun).Scaled(0.76f).Leaned(-22).At(0.56f, 1.2f, 0.1f),
        Plants.Petals(6, 0.2f, 0.12f, 70, Palette.Blush, Palette.White).At(0.4f, 0.06f, 0.28f));

    // Summer.

    static Material Stripes(Tint colour, int count = 8) => Stuff.Petal(Palette.White).Marked(colour, Patterns.Ribs(count, 0.5f));

    static Shape Shade(float radius, Tint colour) => All(
        Vase(0.02f, new(radius, 0), new(radius * 0.82f, radius * 0.26f), new(radius * 0.36f, radius * 0.52f), new(0, radius * 0.6f)).Painted(Stripes(colour)),
        Ring(radius * 0.98f, 0.022f).Painted(Stuff.Plain(colour)),
        Ball(0.04f).Painted(Stuff.Gold).At(0, radius * 0.62f));

    static Shape Cloth() => All(
        Rod(new(-0.3f, 0.13f, 0), new(0.3f, 0.13f, 0), 0.14f, 0.14f)
            .Painted(Stuff.Petal(Palette.White).Marked(Palette.Orange, static (in Vec p) => Lanes.Step(-0.2f, 0.2f, Lanes.Cos(p.X * 26f)))),
        Ring(0.15f, 0.022f).Tipped(90).Turned(90).Painted(Stuff.Plain(Palette.Rose)).At(0.16f, 0.13f).Mirrored()).Turned(-24);

    static Shape Parasol() => All(Egg(0.26f, 0.06f, 0.22f).Painted(Stuff.Matte(Palette.Sand)), Pole(0.66f, 0.032f), Shade(0.38f, Palette.Orange).At(0, 0.58f)).Leaned(-6);

    static Shape Deck() => All(Lawn(0.46f, Palette.Sand), Pole(0.86f, 0.034f).At(0.12f, 0, -0.1f), Shade(0.44f, Palette.Rose).At(0.12f, 0.76f, -0.1f),
        Box(0.2f, 0.04f, 0.44f, 0.015f).Painted(Stripes(Palette.Water, 14)).Tipped(45).At(-0.14f, 0.2f, 0.14f),
        Rod(new(-0.24f, 0.02f, 0.3f), new(-0.24f, 0.34f, -0.02f), 0.02f, 0.02f).Painted(Stuff.Wood),
        Rod(new(-0.04f, 0.02f, 0.3f), new(-0.04f, 0.34f, -0.02f), 0.02f, 0.02f).Painted(Stuff.Wood),
        Ball(0.09f).Painted(Stuff.Shiny(Palette.Sun).Marked(Palette.Red, Patterns.Ribs(4, 0.5f))).At(0.3f, 0.12f, 0.22f));

    static Shape Awning() => All(Lawn(0.54f, Palette.Sand), Pole(0.78f).At(0.42f, 0, 0.2f).Mirrored(), Pole(0.96f).At(0.42f, 0, -0.2f).Mirrored(),
        Slab(0.05f, 0.02f,
            [
                .. Enumerable.Range(0, 9).Select(static i => new Vector2(-0.5f + i * 0.125f, -0.1f * MathF.Sin(i * MathF.PI / 8))),
                .. Enumerable.Range(0, 9).Select(static i => new Vector2(0.5f - i * 0.125f, 0.5f - 0.1f * MathF.Sin(i * MathF.PI / 8)))])
            .Painted(Stuff.Petal(Palette.Sun).Marked(Palette.White, static (in Vec p) => Lanes.Step(-0.2f, 0.2f, Lanes.Cos(p.X * 25f)))).Tipped(-62).At(0, 0.78f, 0.24f),
        Box(0.46f, 0.05f, 0.24f, 0.02f).Painted(Stuff.Wood).At(0, 0.26f, 0.06f),
        Pole(0.26f, 0.05f).At(0, 0, 0.06f),
        Feast(0.1f).At(-0.1f, 0.32f, 0.1f),
        Feast(0.08f).At(0.12f, 0.31f, 0.12f));

    static Shape Feast(float radius) => Ball(radius).Painted(Stuff.Shiny(Palette.Orange).Fading(Palette.Red, 0, -radius)) + Plants.Blade(radius, radius * 0.6f, 60, 30).At(0, radius * 0.8f);

    static Shape Sun(float radius) => All(Enumerable.Range(0, 10).Select(i => Leaf(radius * 0.62f, radius * 0.4f, 0.02f)
        .Painted(Stuff.Light(Palette.Orange) with { Glow = 0.4f }).At(0, radius * 0.86f).Leaned(i * 36)))
        + Ball(radius).Stretched(1, 1, 0.5f).Painted(Stuff.Light(Palette.Sun) with { Glow = 0.55f })
        + Faces.Pair(radius * 0.55f, 40, 8, Faces.ShutEye(radius * 0.26f))
        + Faces.Smile(radius * 0.34f).At(0, -radius * 0.16f, radius * 0.5f);

    static Shape Pavilion() => All(
        Disc(0.52f, 0.1f, 0.03f).Painted(Stuff.Wood).At(0, 0.05f),
        Around(6, static _ => Rod(new(0, 0.08f, 0.42f), new(0, 0.74f, 0.42f), 0.03f, 0.026f).Painted(Stuff.Plain(Palette.Cream)), 30),
        Shade(0.58f, Palette.Water).At(0, 0.7f), Disc(0.2f, 0.12f, 0.02f).Painted(Stuff.Plain(Palette.Cream)).At(0, 1.04f), Shade(0.32f, Palette.Orange).At(0, 1.08f),
        Around(8, static i => Ball(0.04f).Painted(Stuff.Light(i % 2 == 0 ? Palette.Sun : Palette.Rose)).At(0, 0.68f, 0.57f)),
        Disc(0.18f, 0.2f, 0.02f).Painted(Stuff.Petal(Palette.Rose)).At(0, 0.2f),
        Feast(0.08f).At(0, 0.36f));

    static Shape SunTower() => All(
        Lawn(0.62f, Palette.Sand),
        Vase(0.02f, new(0.34f, 0.02f), new(0.26f, 0.3f), new(0.22f, 0.84f), new(0, 0.84f))
            .Painted(Stuff.Plain(Palette.Cream).Marked(Palette.Orange, Patterns.Bands(3.4f, 0.4f))),
        Building.Door(0.18f, 0.26f, Palette.Blue).At(0, 0.04f, 0.3f),
        Slab(0.05f, 0.02f, new(0, 0), new(0.58f, 0.1f), new(0.06f, 0.86f)).Painted(Stuff.Petal(Palette.White).Fading(Palette.WaterLight, 0.1f, 0.8f)).At(0.18f, 0.3f, 0.04f),
        Slab(0.05f, 0.02f, new(0, 0), new(-0.58f, 0.1f), new(-0.06f, 0.86f)).Painted(Stuff.Petal(Palette.Sun).Fading(Palette.Rose, 0.1f, 0.8f)).At(-0.18f, 0.3f, 0.04f),
        Shade(0.34f, Palette.Rose).At(0, 0.82f), Pole(0.4f, 0.03f).At(0, 1), Sun(0.22f).At(0, 1.48f, 0.04f));

    // Autumn.

    static Shape Crown(float size) => (Around(6, i => Leaf(0.26f, 0.18f, 0.02f, -0.4f)
        .Painted(Stuff.Petal(i % 2 == 0 ? Palette.Red : Palette.Orange).Fading(Palette.Sun, 0.1f, 0.26f)).Tipped(104))
        + Ball(0.04f).Painted(Stuff.Bark)).Scaled(size);

    static Shape Light(float size, Tint colour) => All(
        Egg(0.2f, 0.23f, 0.2f).Painted(Stuff.Light(colour).Fading(Palette.Sun, 0.12f, -0.18f).Marked(colour.Darker(0.22f), Patterns.Ribs(8, 0.14f)) with { Glow = 0.6f }),
        Crown(1).At(0, 0.2f), Disc(0.08f, 0.04f, 0.01f).Painted(Stuff.Gold).At(0, -0.23f), Ring(0.045f, 0.014f).Tipped(90).Painted(Stuff.Gold).At(0, 0.27f)).Scaled(size);

    static Shape Ember() => All(
        LeafSeason.Maple().Scaled(0.9f).Leaned(-12).Tipped(-12).At(0, 0.34f),
        Ball(0.075f).Painted(Stuff.Light(Palette.Cream)).At(0.02f, 0.36f, 0.12f),
        Ball(0.04f).Painted(Stuff.Light(Palette.Sun)).At(0.2f, 0.52f, 0.1f),
        Ball(0.035f).Painted(Stuff.Light(Palette.Sun)).At(-0.22f, 0.22f, 0.1f));

    static Shape Lamp() => Light(1.35f, Palette.Orange).At(0, 0.36f) + Leaf(0.26f, 0.18f, 0.02f).Painted(Stuff.Petal(Palette.Red)).Tipped(-80).Turned(40).At(0.2f, 0.03f, 0.14f);

    static Shape Hook() => All(
        Lawn(0.36f, 0xD99A3C),
        Pole(0.92f, 0.045f).At(-0.14f, 0),
        Tube(new(-0.14f, 0.88f, 0, 0.036f), new(-0.04f, 1.06f, 0, 0.032f), new(0.16f, 1.04f, 0, 0.03f), new(0.2f, 0.94f, 0, 0.028f)).Painted(Stuff.Wood),
        Light(1.05f, Palette.Red).At(0.2f, 0.6f, 0.04f), Leaf(0.24f, 0.17f, 0.02f).Painted(Stuff.Petal(Palette.Orange)).Tipped(-80).At(0.1f, 0.09f, 0.1f));

    static Shape LampArch() => All(Lawn(0.56f, 0xD99A3C), Pole(0.72f, 0.06f).At(0.44f, 0).Mirrored(),
        Tube(new(-0.44f, 0.7f, 0, 0.055f), new(-0.28f, 1.04f, 0, 0.05f), new(0, 1.16f, 0, 0.05f), new(0.28f, 1.04f, 0, 0.05f), new(0.44f, 0.7f, 0, 0.055f)).Painted(Stuff.Wood),
        Light(1, Palette.Orange).At(0, 0.76f, 0.04f), Light(0.72f, Palette.Red).At(0.28f, 0.7f, 0.06f).Mirrored(),
        All(Enumerable.Range(0, 9).Select(static i => Leaf(0.2f, 0.14f, 0.02f)
            .Painted(Stuff.Petal(i % 3 == 0 ? Palette.Red : i % 3 == 1 ? Palette.Orange : Palette.Sun)).Leaned(i * 70)
            .At(MathF.Cos(i * 0.39f) * 0.44f, 0.7f + MathF.Sin(i * 0.39f) * 0.46f, 0.05f))));

    static Shape Autumn(params Vector4[] balls) => Plants.Crown(0xD9622E, balls, Palette.Sun);

    static Shape LampTree() => All(Lawn(0.58f, 0xD99A3C), Tube(new(0, 0, 0, 0.15f), new(0.03f, 0.34f, 0, 0.11f), new(-0.02f, 0.74f, 0, 0.09f)).Painted(Stuff.Bark),
        Autumn(new(0, 1.12f, 0, 0.4f), new(-0.42f, 0.88f, 0, 0.3f), new(0.42f, 0.88f, 0, 0.3f), new(0, 0.8f, 0.16f, 0.3f)),
        Light(0.68f, Palette.Sun).At(-0.42f, 0.7f, 0.3f),
        Light(0.76f, Palette.Orange).At(0, 0.66f, 0.46f),
        Light(0.68f, Palette.Sun).At(0.42f, 0.74f, 0.3f),
        Light(0.58f, Palette.Orange).At(0.16f, 1.16f, 0.4f));

    static Shape LampHouse() => All(Lawn(0.66f, 0xD99A3C),
        Building.Walls(0.76f, 0.5f, 0.34f, 0.56f, Stuff.Plain(Palette.Cream)).At(0, 0.04f),
        Building.Roof(0.98f, 0.46f, 0.7f, Palette.Red).At(0, 0.5f),
        Building.Door(0.2f, 0.3f, Palette.Wood).At(-0.1f, 0.05f, 0.29f),
        Building.Window(0.09f).At(0.2f, 0.3f, 0.29f),
        Disc(0.16f, 0.24f, 0.02f).Painted(Stuff.Light(Palette.Sun)).At(0, 1.04f),
        Around(6, static _ => Rod(new(0, 0.94f, 0.16f), new(0, 1.16f, 0.16f), 0.014f, 0.014f).Painted(Stuff.Gold)),
        Building.Cone(0.27f, 0.3f, Palette.Orange, 4).At(0, 1.14f),
        Ball(0.045f).Painted(Stuff.Gold).At(0, 1.46f),
        Light(0.62f, Palette.Orange).At(0.46f, 0.52f, 0.36f).Mirrored(), Autumn(new(0.56f, 0.2f, 0.1f, 0.17f), new(-0.56f, 0.18f, 0.12f, 0.15f))).Turned(-12);

    // Winter.

    static Shape Star(float size) =>
        All(Enumerable.Range(0, 6).Select(i => All(
            Rod(new(0, 0, 0), new(0, size, 0), size * 0.075f, size * 0.06f),
            Rod(new(0, size * 0.58f, 0), new(size * 0.2f, size * 0.82f, 0), size * 0.055f, size * 0.045f).Mirrored()).Leaned(i * 60)))
        .Painted(Stuff.Gem(0xBDEBFF) with { Glow = 0.35f });

    static Shape Chime(float size, Tint colour) => All(
        Vase(0.012f, new(0.22f, 0), new(0.19f, 0.05f), new(0.15f, 0.2f), new(0.1f, 0.3f), new(0, 0.32f))
            .Painted(new Material(colour) { Metal = 0.5f, Gloss = 0.85f, Tight = 0.6f, Glow = 0.12f }),
        Ring(0.2f, 0.024f).Painted(Stuff.Silver).At(0, 0.03f),
        Ball(0.055f).Painted(Stuff.Gold).At(0, -0.02f),
        Ring(0.045f, 0.016f).Tipped(90).Painted(Stuff.Silver).At(0, 0.36f),
        Star(0.075f).At(0, 0.15f, 0.18f)).Scaled(size);

    static Shape Flake() => Star(0.34f).Leaned(14).Tipped(-12).At(0, 0.36f) + Ball(0.055f).Painted(Stuff.Gem(Palette.White)).At(0, 0.36f, 0.03f);

    static Shape Bell() => Chime(1.6f, Palette.WaterLight).Leaned(-10).At(0, 0.08f) + Ribbon(Palette.Rose).Scaled(2.1f).At(-0.08f, 0.64f, 0.1f);

    static Shape Snow(float radius) => Egg(radius, 0.09f, radius * 0.82f).Painted(Stuff.Petal(0xE6F4FF).Fading(Palette.White, 0, 0.09f));

    static Shape Post(float height) => Rod(new(0, 0, 0), new(0, height, 0), 0.05f, 0.045f)
        .Painted(Stuff.Plain(Palette.White).Marked(Palette.Rose, static (in Vec p) => Lanes.Step(-0.2f, 0.2f, Lanes.Cos(p.Y * 30f + p.X * 40f))))
        + Ball(0.065f).Painted(Stuff.Petal(Palette.White)).At(0, height);

    static Shape BellFrame() => All(
        Snow(0.48f),
        Post(0.84f).At(0.36f, 0).Mirrored(),
        Rod(new(-0.38f, 0.78f, 0), new(0.38f, 0.78f, 0), 0.04f, 0.04f).Painted(Stuff.Wood),
        Chime(0.95f, Palette.WaterLight).At(-0.15f, 0.4f, 0.03f),
        Chime(0.8f, Palette.Lilac).At(0.17f, 0.46f, 0.05f),
        Ribbon(Palette.Red).Scaled(1.9f).At(0, 0.8f, 0.06f));

    static Shape BellArch() => All(Snow(0.56f), Crystals.Prism(0.1f, 0.8f, 0xA9DCFF).At(0.44f, 0).Mirrored(),
        Tube(new(-0.44f, 0.72f, 0, 0.06f), new(-0.28f, 1.04f, 0, 0.056f), new(0, 1.16f, 0, 0.056f), new(0.28f, 1.04f, 0, 0.056f), new(0.44f, 0.72f, 0, 0.06f)).Painted(Stuff.Gem(0x9FD4FF)),
        Chime(1.1f, Palette.Gold).At(0, 0.68f, 0.03f), Chime(0.74f, Palette.WaterLight).At(0.27f, 0.66f, 0.05f).Mirrored(), Star(0.15f).At(0, 1.22f, 0.08f));

    static Shape BellSpire() => All(
        Snow(0.58f),
        Vase(0.02f, new(0.34f, 0.03f), new(0.29f, 0.4f), new(0.27f, 0.62f), new(0, 0.62f)).Painted(Stuff.Plain(0xDCEBFF).Marked(0xB4D2F5, Patterns.Bands(6, 0.4f))),
        Building.Door(0.18f, 0.28f, Palette.Blue).At(0, 0.06f, 0.31f),
        Disc(0.34f, 0.06f, 0.02f).Painted(Stuff.Silver).At(0, 0.64f),
        Around(6, static _ => Rod(new(0, 0.66f, 0.27f), new(0, 1.08f, 0.27f), 0.03f, 0.028f).Painted(Stuff.Plain(Palette.White)), 30),
        Chime(1, Palette.Gold).At(0, 0.7f),
        Building.Cone(0.37f, 0.46f, Palette.Blue, 5).At(0, 1.06f), Star(0.12f).At(0, 1.6f), Egg(0.17f, 0.13f, 0.15f).Painted(Stuff.Petal(Palette.White)).At(0.46f, 0.08f, 0.14f));

    static Shape BellPalace() => All(Snow(0.7f),
        Disc(0.4f, 0.5f, 0.03f).Painted(Stuff.Plain(0xDCEBFF).Marked(0xB4D2F5, Patterns.Bands(6, 0.4f))).At(0, 0.28f),
        Building.Door(0.22f, 0.34f, Palette.Plum).At(0, 0.06f, 0.39f),
        Disc(0.44f, 0.07f, 0.02f).Painted(Stuff.Silver).At(0, 0.54f),
        Around(6, static _ => Rod(new(0, 0.56f, 0.32f), new(0, 1, 0.32f), 0.032f, 0.03f).Painted(Stuff.Gem(0xBDEBFF)), 30),
        Chime(1.2f, Palette.Gold).At(0, 0.58f),
        Building.Cone(0.43f, 0.54f, Palette.Violet, 5).At(0, 0.98f),
        Star(0.17f).At(0, 1.66f),
        (Disc(0.15f, 0.7f, 0.02f).Painted(Stuff.Plain(0xDCEBFF)).At(0, 0.36f)
            + Building.Cone(0.21f, 0.36f, Palette.Blue, 4).At(0, 0.7f)
            + Ball(0.035f).Painted(Stuff.Gold).At(0, 1.08f)
            + Building.Window(0.06f).At(0, 0.5f, 0.15f)).At(0.5f, 0, 0.04f).Mirrored());

    /// <summary>An open basket with a handle, heaped with leaves.</summary>
    static Shape Basket() => All(
        Vase(0.03f, new(0.3f, 0.02f), new(0.4f, 0.12f), new(0.44f, 0.34f), new(0, 0.34f)).Painted(Stuff.Matte(Palette.WoodLight).Marked(Palette.Wood, Patterns.Ribs(16, 0.35f))),
        Ring(0.43f, 0.04f).Painted(Stuff.Matte(Palette.Bark)).At(0, 0.34f),
        Egg(0.38f, 0.13f, 0.38f).Painted(Stuff.Petal(Palette.Orange)).At(0, 0.34f),
        Around(7, static i => Leaf(0.3f, 0.22f, 0.02f, 0.3f)
            .Painted(Stuff.Petal(i % 3 == 0 ? Palette.Red : i % 3 == 1 ? Palette.Sun : Palette.Orange)).Tipped(78).Turned(30).At(0, 0.43f, 0.08f)),
        Tube(new(-0.43f, 0.34f, 0, 0.038f), new(-0.4f, 0.74f, 0, 0.036f), new(0, 0.98f, 0, 0.036f), new(0.4f, 0.74f, 0, 0.036f), new(0.43f, 0.34f, 0, 0.038f))
            .Painted(Stuff.Wood)).Scaled(0.715f).Turned(-10);

    /// <summary>A round basket with a lid of leaves; the better, the larger and richer.</summary>
    static Shape Chest(int level)
    {
        if (level == 1) return Basket();

        var (body, band, gem) = level switch
        {
            2 => (Palette.Copper, Stuff.Wood, Palette.Leaf), 3 => (Palette.Moss, Stuff.Copper, Palette.Sun),
            4 => (Palette.Red, Stuff.Gold, Palette.Water), _ => (Palette.Plum, Stuff.Gold, Palette.Rose),
        };
        return All(
            Vase(0.03f, new(0.32f, 0.02f), new(0.42f, 0.12f), new(0.44f, 0.4f), new(0, 0.4f)).Painted(Stuff.Matte(body).Marked(body.Darker(0.25f), Patterns.Ribs(16, 0.35f))),
            Ring(0.43f, 0.045f).Painted(band).At(0, 0.42f), Ring(0.36f, 0.035f).Painted(band).At(0, 0.05f),
            Egg(0.41f, 0.25f, 0.41f).Painted(Stuff.Petal(Palette.Orange).Fading(Palette.Sun, 0, 0.24f)).At(0, 0.44f),
            Around(8, i => Leaf(0.42f, 0.3f, 0.02f, -0.9f).Painted(Stuff.Petal(i % 2 == 0 ? Palette.Red : Palette.Orange).Fading(Palette.Sun, 0.16f, 0.42f)).Tipped(76).At(0, 0.68f, 0.05f)),
            Crystals.Brilliant(0.07f + level * 0.008f, gem).At(0, 0.35f, 0.46f), Ball(0.06f).Painted(Stuff.Gold).At(0, 0.73f),
            level < 4 ? Ball(0.01f).At(0, 0.2f) : Around(5, _ => Crystals.Brilliant(0.05f, gem).At(0, 0.2f, 0.44f), 36)).Scaled(0.64f + level * 0.075f).Turned(-10);
    }
}
