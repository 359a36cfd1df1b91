using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>What else stands on the Far Shore: mines, rocks to be cleared, horns that call the mist away, palms, the jetty and its boat.</summary>
static class FarShore
{
    public static IEnumerable<Picture> Pictures =>
    [
        new("mine_1", () => Mine(Palette.Stone, Palette.Copper, Palette.Sun)), new("mine_2", () => Mine(0xB58C74, Palette.StoneLight, Palette.Teal)),
        new("mine_3", () => Mine(0x8F86B8, Palette.Gold, Palette.Rose)),
        new("stand_rollers", Rollers), new("stand_grown", Mound),
        new("drift_pile_1", Driftwood), new("drift_pile_2", () => Drift(1.4f) + Wheel().Scaled(0.86f).Tipped(-16).Leaned(10).At(0.1f, 0.54f, 0.22f)),
        new("horn_1", () => Horn().Scaled(0.8f).At(0, 0.24f)), new("palm", Palm), new("jetty", Jetty), new("boat", Boat),
        new("icon_horn", () => Horn().Leaned(8)) { View = View.Icon, CastsShadow = false, IsInterface = true },
    ];

    static Shape Mine(Tint rock, Tint band, Tint ore)
    {
        var stone = Stuff.Matte(rock).Fading(rock.Lighter(0.35f), 0, 0.9f);
        return All(
            Harbour.Sand(0.84f),
            Rock(
                new(0, 0.32f, -0.16f, 0.5f), new(-0.46f, 0.2f, 0, 0.32f), new(0.46f, 0.18f, -0.04f, 0.33f),
                new(-0.2f, 0.66f, -0.2f, 0.3f), new(0.22f, 0.6f, -0.2f, 0.3f), new(0.04f, 0.88f, -0.26f, 0.2f)).Painted(stone),
            Slab(0.3f, 0.02f, new(-0.23f, 0), new(0.23f, 0), new(0.2f, 0.46f), new(-0.2f, 0.46f)).Painted(Stuff.Matte(0x2E2238).Fading(0x55405C, 0.3f, 0)).At(0, 0.02f, 0.3f),
            (Rod(new(0.27f, 0, 0.46f), new(0.235f, 0.54f, 0.46f), 0.055f, 0.05f).Painted(Stuff.Wood) + Ring(0.055f, 0.022f).Painted(Stuff.Plain(band)).At(0.255f, 0.2f, 0.46f)).Mirrored(),
            Box(0.72f, 0.11f, 0.13f, 0.03f).Painted(Stuff.Wood).At(0, 0.56f, 0.46f), Ball(0.035f).Painted(Stuff.Plain(band)).At(0.24f, 0.56f, 0.53f).Mirrored(),
            Rod(new(0.1f, 0.03f, 0.3f), new(0.1f, 0.03f, 0.98f), 0.018f, 0.018f).Painted(Stuff.Silver).Mirrored(),
            All(Enumerable.Range(0, 4).Select(i => Box(0.34f, 0.03f, 0.06f, 0.01f).Painted(Stuff.Wood).At(0, 0.015f, 0.5f + i * 0.14f))),
            Cart(ore, band).At(0, 0.05f, 0.74f), Lantern().At(0.3f, 0.44f, 0.56f),
            Crystals.Brilliant(0.1f, ore).At(-0.44f, 0.44f, 0.18f), Crystals.Brilliant(0.075f, ore).At(0.5f, 0.42f, 0.14f), Crystals.Brilliant(0.08f, ore).At(-0.1f, 0.86f, 0.04f),
            Rocks.Pebble(0.1f, rock, 3).At(-0.5f, 0.05f, 0.5f), Plants.Tuft(6, 0.2f).At(0.56f, 0, 0.44f), Mushrooms.Moss(0.15f).At(0.18f, 0.88f, -0.1f)).Turned(-14);
    }

    /// <summary>Rough balls that have grown together, flat below. The last number of each is its radius.</summary>
    internal static Shape Rock(params Vector4[] balls) =>
        Melt(0.05f, balls.Select((s, i) => Ball(s.W).Bumpy(0.04f, 0.3f, i).At(s.AsVector3()))).Within(Box(3, 1.4f, 3, 0.02f).At(0, 0.7f), 0.03f);

    static Shape Cart(Tint ore, Tint band) => All(
        Lathe(0.02f, new(0.13f, 0.08f), new(0.19f, 0.3f), new(0.16f, 0.3f), new(0.11f, 0.12f)).Painted(Stuff.Wood), Ring(0.185f, 0.022f).Painted(Stuff.Plain(band)).At(0, 0.29f),
        Disc(0.065f, 0.05f, 0.015f).Tipped(90).Turned(90).Painted(Stuff.Plain(Palette.StoneDeep)).At(0.15f, 0.07f, 0.08f).Mirrored(),
        Disc(0.065f, 0.05f, 0.015f).Tipped(90).Turned(90).Painted(Stuff.Plain(Palette.StoneDeep)).At(0.15f, 0.07f, -0.08f).Mirrored(),
        Crystals.Brilliant(0.1f, ore).At(-0.06f, 0.34f, 0.04f), Crystals.Brilliant(0.085f, ore).At(0.08f, 0.35f, 0.02f), Rocks.Pebble(0.09f, Palette.StoneLight, 2).At(0.01f, 0.3f, -0.06f));

    static Shape Lantern() => Rod(new(0, 0.1f, 0), new(0, 0.02f, 0), 0.01f, 0.01f).Painted(Stuff.Matte(Palette.Ink))
        + Ball(0.055f).Painted(Stuff.Light(Palette.Sun).Fading(Palette.Orange, 0, -0.06f)).At(0, -0.04f)
        + Disc(0.05f, 0.025f, 0.01f).Painted(Stuff.Gold).At(0, 0.015f);

    static Shape Drift(float size) => (All(
        Rocks.Pebble(0.25f, Palette.Stone, 1).At(-0.1f, 0.13f, -0.04f),
        Rocks.Pebble(0.18f, Palette.StoneLight, 4).At(0.18f, 0.1f, 0.06f),
        Rocks.Pebble(0.1f, Palette.StoneDeep, 6).At(-0.28f, 0.05f, 0.16f),
        Timber(0.72f).Leaned(14).Turned(-30).At(0.02f, 0.29f, 0.04f),
        Timber(0.5f).Leaned(-20).Turned(40).At(0.04f, 0.2f, 0.16f),
        Harbour.Starfish(0.11f).Tipped(-34).At(-0.16f, 0.2f, 0.25f),
        Plants.Tuft(5, 0.19f).At(0.3f, 0.01f, 0.2f))).Scaled(size);

    static Shape Rollers() => All(new[] { -0.12f, 0.34f }.Select(static z => (Rod(new(-0.56f, 0.075f, 0), new(0.56f, 0.075f, 0), 0.075f, 0.075f).Painted(Stuff.Wood)
        + (Ring(0.062f, 0.018f).Tipped(90).Turned(90).Painted(Stuff.Matte(Palette.Cream))).At(0.4f, 0.075f).Mirrored()).At(0, 0, z)));

    static Shape Mound() => Egg(0.62f, 0.1f, 0.5f).Bumpy(0.02f, 0.2f).Painted(Stuff.Matte(Palette.Sand))
        + Around(7, static i => Plants.Tuft(3, 0.16f).At(0.04f * (i % 2), 0.02f, 0.5f).Stretched(1.15f, 1, 1));

    /// <summary>What the tide leaves first: a few logs.</summary>
    static Shape Driftwood() => All(
        Timber(0.68f).Scaled(1.12f).Leaned(4).Turned(-26).At(0, 0.08f, 0.1f),
        Timber(0.62f).Scaled(1.15f).Leaned(-6).Turned(36).At(0.02f, 0.18f, -0.02f),
        Timber(0.46f).Scaled(1.1f).Leaned(12).Turned(-8).At(-0.03f, 0.25f, 0.06f),
        Harbour.Starfish(0.12f).Tipped(-34).At(-0.16f, 0.19f, 0.21f), Rocks.Pebble(0.11f, Palette.Stone, 4).At(0.26f, 0.06f, 0.18f), Plants.Tuft(5, 0.19f).At(-0.3f, 0.01f, 0.06f));

    /// <summary>The wheel of a ship that is no more.</summary>
    static Shape Wheel() => All(
        Ring(0.3f, 0.05f).Tipped(90).Painted(Stuff.Matte(Palette.Wood).Marked(Palette.WoodLight, Patterns.Clouds(0.1f, 0.5f))), Ball(0.09f).Stretched(1, 1, 0.7f).Painted(Stuff.Copper),
        All(Enumerable.Range(0, 6).Select(static i => (Rod(default, new(0, 0.4f, 0), 0.032f, 0.03f) + Ball(0.045f).At(0, 0.42f)).Leaned(i * 60 + 10))).Painted(Stuff.Matte(Palette.Bark)));

    static Shape Timber(float length) => Rod(new(-length / 2, 0, 0), new(length / 2, 0, 0), 0.055f, 0.042f).Painted(Stuff.Matte(0xD9BE9A).Marked(0xB08C68, Patterns.Clouds(0.1f, 0.6f)))
        + Rod(default, new(0.1f, 0.12f, 0), 0.028f, 0.02f).Painted(Stuff.Matte(0xD9BE9A)).At(length * 0.16f, 0);

    /// <summary>A spiral shell that sounds when somebody blows into it.</summary>
    internal static Shape Horn()
    {
        var points = Enumerable.Range(0, 13).Select(i =>
        {
            float along = i / 12f, turn = 0.6f + along * 6.4f, reach = 0.03f + 0.17f * along;
            return new Vector4(MathF.Cos(turn) * reach - 0.05f, MathF.Sin(turn) * reach, 0.12f * (1 - along), 0.05f + 0.055f * along);
        }).ToArray();
        return All(
            Tube(points).Painted(Stuff.Shiny(Palette.Cream).Marked(Palette.Orange, Patterns.Bands(13, 0.34f))),
            (Vase(0.015f, new(0.09f, 0), new(0.13f, 0.1f), new(0.21f, 0.2f), new(0.17f, 0.2f), new(0.06f, 0.06f))
                .Painted(Stuff.Petal(Palette.Blush).Fading(Palette.White, 0.06f, 0.2f))
                + Ring(0.2f, 0.028f).Painted(Stuff.Gold).At(0, 0.2f)).Leaned(-38).At(0.1f, 0.1f, 0.02f),
            Rod(new(-0.24f, -0.14f, 0.02f), new(-0.3f, -0.2f, 0.02f), 0.05f, 0.035f).Painted(Stuff.Gold));
    }

    internal static Shape Palm() => All(
        Harbour.Sand(0.34f),
        Tube(new(-0.04f, 0, 0, 0.1f), new(0, 0.3f, 0, 0.075f), new(0.1f, 0.7f, 0, 0.065f), new(0.24f, 1.02f, 0, 0.06f))
            .Painted(Stuff.Matte(Palette.WoodLight).Marked(Palette.Wood, Patterns.Bands(11, 0.35f))),
        All(Around(8, i => Leaf(0.62f, 0.21f, 0.022f, 0.95f, 0.35f).Painted(Stuff.Petal(Palette.Leaf).Fading(Palette.LeafLight, 0.05f, 0.5f)).Tipped(62 + 10 * (i % 2))),
            Around(5, _ => Leaf(0.44f, 0.17f, 0.022f, 0.8f, 0.3f).Painted(Stuff.Petal(Palette.LeafLight)).Tipped(38), 20),
            Around(3, _ => Ball(0.07f).Painted(Stuff.Matte(Palette.Bark)).At(0, -0.05f, 0.08f), 20)).At(0.25f, 1.03f, 0));

    /// <summary>Runs from its pivot on the shore toward the viewer, along the board's second axis.</summary>
    static Shape Jetty() => All(
        All(Enumerable.Range(0, 13).Select(i => Box(0.74f - 0.03f * (i % 3), 0.06f, 0.165f, 0.02f)
            .Painted(Stuff.Matte(i % 2 == 0 ? Palette.WoodLight : Palette.Wood).Marked(Palette.Bark, Patterns.Clouds(0.14f, 0.4f))).At(0.01f * (i % 2), 0.06f, -0.1f + i * 0.18f))),
        All(Enumerable.Range(0, 4).Select(i => (Rod(new(0.36f, -0.5f, 0), new(0.36f, 0.24f, 0), 0.06f, 0.055f).Painted(Stuff.Bark)
            + Ring(0.058f, 0.018f).Painted(Stuff.Matte(Palette.Cream)).At(0.36f, 0.16f)
            + Disc(0.065f, 0.04f, 0.015f).Painted(Stuff.Matte(Palette.White)).At(0.36f, 0.25f)).Mirrored().At(0, 0, i * 0.68f))),
        All(Enumerable.Range(0, 3).Select(i => Tube(new(0.36f, 0.17f, 0, 0.018f), new(0.37f, 0.08f, 0.34f, 0.018f), new(0.36f, 0.17f, 0.68f, 0.018f))
            .Painted(Stuff.Matte(Palette.Cream)).Mirrored().At(0, 0, i * 0.68f))),
        Rod(new(-0.36f, 0.2f, 2.04f), new(-0.36f, 0.86f, 2.04f), 0.035f, 0.03f).Painted(Stuff.Wood),
        Rod(new(-0.36f, 0.84f, 2.04f), new(-0.18f, 0.86f, 2.04f), 0.025f, 0.02f).Painted(Stuff.Wood),
        Lantern().Scaled(1.5f).At(-0.18f, 0.72f, 2.04f)).Turned(23);

    /// <summary>The player's own boat, on a cloud like everything that sails here.</summary>
    static Shape Boat() => All(
        Harbour.Hull(1.5f, 0.3f, Palette.White, 0xFF7D66),
        Rod(new(0.04f, 0.2f, 0), new(0.04f, 1.66f, 0), 0.045f, 0.032f).Painted(Stuff.Wood),
        Harbour.Sail(0.66f, 1.1f).At(0.08f, 0.52f, 0.02f),
        Slab(0.035f, 0.014f, new(0, 0), new(-0.5f, 0.02f), new(0, 0.86f)).Painted(Stuff.Petal(Palette.Cream)).At(0, 0.54f), Building.Flag(0.26f, Palette.Sun).At(0.04f, 1.62f),
        Ball(0.075f).Painted(Stuff.Gold).At(-0.74f, 0.46f),
        Ring(0.12f, 0.04f).Tipped(90).Painted(Stuff.Petal(Palette.White).Marked(Palette.Red, Patterns.Ribs(4, 0.4f))).At(0.3f, 0.24f, 0.37f),
        Clouds.Cushion(0.9f).At(0, -0.1f, 0.04f)).Turned(-14);
}
