using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>The wonder of each driftland, in three sizes: what a visit leaves behind in the camp.</summary>
static class Wonders
{
    public static readonly Chain[] Chains =
    [
        Grown("wonder_tropic", Palette.Sand, PalmSpring), Grown("wonder_beach", Palette.Sand, SandCastle), Grown("wonder_lanterns", Palette.StoneDeep, LanternGate),
        Grown("wonder_mill", Palette.WoodLight, CakeMill), Grown("wonder_gardens", Palette.Leaf, HangingBowls), Grown("wonder_frost", 0xD6ECFA, IcePalace),
    ];

    /// <summary>The first stands on stones, the second has gold about it, the third jewels as well.</summary>
    static Chain Grown(string name, Tint ground, Func<int, Shape> thing) =>
        new(name, [.. Enumerable.Range(1, 3).Select<int, Func<Shape>>(level => () => Base(level, ground) + thing(level).At(0, level == 1 ? 0.04f : 0.15f))]);

    static Shape Base(int level, Tint ground)
    {
        float radius = 0.46f + 0.1f * level;
        if (level == 1) return All(Disc(radius, 0.09f, 0.03f).Painted(Stuff.Matte(ground)).At(0, 0.02f), Waters.Stones(12, 0.07f, radius));

        return All(
            Disc(radius, 0.1f, 0.03f).Painted(Stuff.Stone).At(0, 0.04f),
            Disc(radius * 0.93f, 0.1f, 0.03f).Painted(Stuff.Matte(ground)).At(0, 0.11f),
            Ring(radius * 0.95f, 0.028f).Painted(Stuff.Gold).At(0, 0.11f),
            level == 2
                ? Around(6, _ => Ball(0.05f).Painted(Stuff.Gold).At(0, 0.12f, radius * 0.95f), 30)
                : Around(8, i => Crystals.Brilliant(0.085f, (i % 3) switch { 0 => Palette.Rose, 1 => Palette.Water, _ => Palette.Violet }).At(0, 0.16f, radius * 0.97f), 22));
    }

    /// <summary>A spring under palms. Water leaps from a golden pineapple.</summary>
    static Shape PalmSpring(int level) => All(
        All(new[] { (-0.3f, -0.12f, 0.72f, false), (0.36f, -0.16f, 0.6f, true), (0.02f, -0.36f, 0.86f, false) }.Take(level).Select(static palm =>
            (palm.Item4 ? FarShore.Palm().Turned(180) : FarShore.Palm()).Scaled(palm.Item3).At(palm.Item1, 0, palm.Item2))),
        Disc(0.26f + 0.05f * level, 0.1f, 0.03f).Painted(Rocks.Masonry).At(0.04f, 0.04f, 0.14f),
        Disc(0.22f + 0.05f * level, 0.1f, 0.02f).Painted(Stuff.Shiny(Palette.Water).Fading(Palette.WaterLight, 0, 0.06f)).At(0.04f, 0.06f, 0.14f),
        Pineapple().Scaled(0.8f + 0.2f * level).At(0.04f, 0.08f, 0.14f),
        Around(2 + level, static _ => Tube(new(0, 0.2f, 0.08f, 0.02f), new(0, 0.34f, 0.15f, 0.024f), new(0, 0.1f, 0.25f, 0.02f)).Painted(Stuff.Gem(Palette.WaterLight)))
            .At(0.04f, 0.06f, 0.14f));

    static Shape Pineapple()
    {
        var scales = Stuff.Gold.Marked(Palette.Orange, static (in Vec p) => Lanes.Step(0.5f, 0.9f, Lanes.Cos((p.X + p.Y) * 46) + Lanes.Cos((p.X - p.Y) * 46)) * 0.8f);
        return Egg(0.11f, 0.15f, 0.11f).Painted(scales).At(0, 0.14f) + Around(6, static _ => Plants.Blade(0.16f, 0.07f, 26, 0).At(0, 0.26f, 0.02f));
    }

    static Shape SandCastle(int level)
    {
        var sand = Stuff.Matte(0xF6D58C).Marked(0xE0B266, Patterns.Clouds(0.1f, 0.6f)).Fading(0xFFEDBE, 0.2f, 0.9f);
        float height = 0.42f + 0.14f * level;
        return All(
            Tower(0.2f + 0.02f * level, height, Palette.Rose).At(0, 0, -0.06f),
            level > 1
                ? All(Tower(0.15f, height * 0.66f, Palette.Teal).At(-0.36f, 0, 0.06f), Tower(0.15f, height * 0.6f, Palette.Teal).At(0.36f, 0, 0.08f))
                : Harbour.Starfish(0.12f).Tipped(-60).At(0.34f, 0.07f, 0.22f),
            level > 2
                ? All(
                    Tower(0.12f, height * 0.36f, Palette.Orange).At(-0.2f, 0, 0.34f),
                    Tower(0.12f, height * 0.36f, Palette.Orange).At(0.2f, 0, 0.34f),
                    Ball(0.15f).Painted(Stuff.Shiny(Palette.White).Fading(Palette.Blush, 0.1f, -0.12f) with { Glow = 0.35f }).At(0, height + 0.4f, -0.06f))
                : Building.Flag(0.3f, Palette.Red).At(0, height + 0.14f, -0.06f),
            Building.Door(0.17f, 0.25f, Palette.Wood).At(0, 0.04f, level > 2 ? 0.2f : 0.15f + 0.02f * level));

        Shape Tower(float radius, float high, Tint shell) => All(
            Lathe(0.03f, new(radius * 1.15f, 0), new(radius, high), new(0, high)).Painted(sand),
            Around(7, i => Box(0.08f, 0.09f, 0.07f, 0.02f).Painted(sand).At(0, high + 0.03f, radius * 0.86f)),
            Vase(0.02f, new(radius * 0.66f, 0), new(radius * 0.5f, radius * 0.5f), new(0, radius * 1.4f))
                .Painted(Stuff.Petal(shell).Marked(Palette.Cream, Patterns.Ribs(9, 0.3f))).At(0, high));
    }

    /// <summary>A gate from which great paper lanterns hang; the moon stands behind the last.</summary>
    static Shape LanternGate(int level)
    {
        float height = 0.8f + 0.14f * level, half = 0.28f + 0.07f * level;
        var red = Stuff.Shiny(0xC8323E);
        return All(
            Rod(new(half, 0, 0), new(half * 0.92f, height, 0), 0.06f, 0.05f).Painted(red).Mirrored(), Ball(0.085f).Stretched(1, 0.7f, 1).Painted(Stuff.Gold).At(half, 0.03f).Mirrored(),
            Box(half * 1.9f, 0.06f, 0.08f, 0.02f).Painted(red).At(0, height - 0.16f),
            Tube(new(0, height + 0.03f, 0, 0.07f), new(half, height + 0.05f, 0, 0.07f), new(half * 1.4f, height + 0.16f, 0, 0.055f))
                .Painted(Stuff.Plain(Palette.Plum).Fading(Palette.Violet, 0, 0.1f)).Mirrored(),
            Ball(0.06f).Painted(Stuff.Gold).At(half * 1.42f, height + 0.18f).Mirrored(),
            Paper(0.8f + 0.14f * level, Palette.Orange).At(0, height - 0.18f, 0.04f),
            level > 1 ? Paper(0.42f, Palette.Rose).At(half * 1.28f, height + 0.08f, 0.06f).Mirrored() : Paper(0.3f, Palette.Rose).Turned(1).At(half * 1.3f, height + 0.08f, 0.05f),
            level > 2
                ? Disc(0.44f, 0.05f, 0.02f).Tipped(90).Painted(Stuff.Light(0xFFF0B8).Marked(0xFFDF8E, Patterns.Clouds(0.3f, 0.7f))).At(0, height + 0.28f, -0.16f)
                    + Icons.Star(Palette.Sun, Palette.Gold).Scaled(0.4f).At(0, height + 0.2f, 0.04f)
                : Ball(0.07f).Painted(Stuff.Gold).At(0, height + 0.13f));

        static Shape Paper(float size, Tint colour) => LanternNight.LitLantern(colour).Scaled(size * 0.62f);
    }

    /// <summary>A cake that is a mill: wafers for sails, a cherry for the hub.</summary>
    static Shape CakeMill(int level)
    {
        var layers = new[]
        {
            (0.36f, 0.32f, Palette.CopperLight, Palette.White),
            (0.28f, 0.28f, Palette.Cream, Palette.Rose),
            (0.2f, 0.24f, Palette.Rose, Palette.White),
        };
        float top = layers.Take(level).Sum(static layer => layer.Item2), size = 0.3f + 0.08f * level;
        float y = 0;
        var cake = All(layers.Take(level).Select(layer => { var made = Feast.Layer(layer.Item1, layer.Item2, layer.Item3, layer.Item4).At(0, y); y += layer.Item2; return made; }));
        return All(
            cake.Scaled(1.08f), Building.Cone(0.24f, 0.26f, Palette.Red, 4).At(0, top * 1.08f), Ball(0.065f).Painted(Stuff.Shiny(Palette.Red)).At(0, top * 1.08f + 0.29f),
            Building.Door(0.16f, 0.22f, Palette.Wood).At(-0.02f, 0.02f, 0.39f),
            (All(Enumerable.Range(0, 4).Select(i => Sail(size).Leaned(i * 90 + 24))) + Ball(0.075f).Painted(Stuff.Shiny(Palette.Red)).At(0, 0, 0.04f))
                .At(0, top * 1.08f + 0.04f, 0.33f),
            level > 1
                ? Around(7, i => Ball(0.05f).Painted(Stuff.Shiny(i % 2 == 0 ? Palette.Red : Palette.Sun)).At(0, 0.38f, 0.34f))
                : Ball(0.05f).Painted(Stuff.Shiny(Palette.Red)).At(0.36f, 0.1f, 0.3f));

        static Shape Sail(float size)
        {
            var wafer = Stuff.Matte(Palette.WoodLight).Marked(Palette.Bark, static (in Vec p) => Lanes.Step(0.7f, 0.95f, Lanes.Max(Lanes.Cos(p.X * 70), Lanes.Cos(p.Y * 70))));
            return Box(0.17f, size, 0.04f, 0.015f).Painted(wafer).At(0.05f, size * 0.68f)
                + Rod(default, new(0, size * 1.16f, 0), 0.022f, 0.018f).Painted(Stuff.Matte(Palette.Cream));
        }
    }

    /// <summary>Flowering bowls that float above each other, with water between them.</summary>
    static Shape HangingBowls(int level) => All(
        Clouds.Cushion(0.3f + 0.05f * level).At(0, 0.12f),
        All(Enumerable.Range(0, level).Select(i =>
        {
            float radius = 0.4f + 0.05f * level - 0.13f * i, y = 0.3f + 0.42f * i;
            return All(
                Vase(0.02f, new(0, 0), new(radius * 0.5f, 0.02f), new(radius, 0.17f), new(radius * 0.92f, 0.18f), new(0, 0.13f))
                    .Painted(i == 0 ? Stuff.Matte(Palette.White).Marked(Palette.Sand, Patterns.Clouds(0.2f, 0.5f)) : Stuff.Gold),
                Ring(radius * 0.97f, 0.025f).Painted(Stuff.Gold).At(0, 0.18f),
                Plants.Crown(i % 2 == 0 ? Palette.Leaf : Palette.LeafDeep,
                    new Vector4(-radius * 0.45f, 0.2f, 0.04f, radius * 0.42f),
                    new Vector4(radius * 0.45f, 0.2f, 0.04f, radius * 0.42f),
                    new Vector4(0, 0.24f, -0.02f, radius * 0.5f)),
                Around(7, n => Tendril(radius, n) + Bloom(n).Tipped(62).At(0, 0.2f, radius * 1.04f), 12)).At(0, y);
        })),
        level > 2 ? Around(5, static _ => Tube(new(0, 1.3f, 0.08f, 0.02f), new(0, 1.42f, 0.17f, 0.022f), new(0, 1.0f, 0.3f, 0.02f)).Painted(Stuff.Gem(Palette.WaterLight))) : Ball(0.001f),
        (level > 1 ? Dew.Drop(0.1f + 0.03f * level) : Flowers.Chain.Tiers[4]().Scaled(0.5f)).At(0, 0.5f + 0.4f * (level - 1)));

    /// <summary>Hangs over the rim of a bowl, each a little longer than the one before.</summary>
    static Shape Tendril(float radius, int which) => Tube(
        new(0, 0.2f, radius * 0.95f, 0.035f), new(0, 0.08f, radius * 1.08f, 0.035f), new(0, -0.06f - 0.06f * (which % 3), radius * 1.06f, 0.028f)).Painted(Stuff.Leaf);

    static Shape Bloom(int which) =>
        Plants.Petals(5, 0.09f, 0.08f, 70, (which % 3) switch { 0 => Palette.Rose, 1 => Palette.Violet, _ => Palette.Sun }, Palette.White)
        + Ball(0.028f).Painted(Stuff.Plain(Palette.Sun)).At(0, 0.02f);

    /// <summary>Towers of ice with a warm light in them.</summary>
    static Shape IcePalace(int level)
    {
        var snow = Stuff.Matte(Palette.White).Fading(0xBFE2FA, 0.1f, -0.05f);
        return All(
            Crystals.Prism(0.17f + 0.02f * level, 0.74f + 0.18f * level, Palette.Water).At(0, 0, -0.12f),
            Crystals.Prism(0.12f + 0.01f * level, 0.5f + 0.14f * level, 0x8FB8FF).Leaned(6).At(-0.25f, 0, -0.02f),
            Crystals.Prism(0.12f + 0.01f * level, 0.42f + 0.14f * level, Palette.Lilac).Leaned(-7).At(0.26f, 0, 0),
            level > 1 ? Crystals.Prism(0.1f, 0.46f, Palette.WaterLight).Leaned(10).At(-0.45f, 0, 0.06f) + Crystals.Prism(0.1f, 0.42f, Palette.Water).Leaned(-11).At(0.46f, 0, 0.08f) : Ball(0.001f),
            Egg(0.26f + 0.03f * level, 0.2f + 0.02f * level, 0.2f).Painted(snow).At(0, 0.04f, 0.14f),
            Building.Door(0.17f, 0.22f, Palette.Blue).At(0, 0.03f, 0.34f),
            Building.Window(0.05f).At(0.19f, 0.15f, 0.3f).Mirrored(),
            Around(7 + level, static i => Egg(0.1f + 0.02f * (i % 3), 0.07f, 0.09f).At(0, 0.02f, 0.46f)).Painted(snow),
            level > 2 ? Icons.Star(0xDDF4FF, Palette.Water).Scaled(0.62f).At(0, 1.5f, -0.1f) : Ball(0.001f));
    }
}

/// <summary>Boxes that are given away on driftlands: lantern paper, and a bow that grows with what is inside.</summary>
static class PaperChests
{
    public static readonly Chain Chain = new("paperchest", Steps());

    /// <summary>On other driftlands they wear what is worn there.</summary>
    public static IEnumerable<Picture> OnLands => Elves.HatsOfLands.SelectMany(static worn =>
        Steps(worn.Hat).Select((step, i) => new Picture($"paperchest_{i + 1}_{worn.Land}", step)));

    static Func<Shape>[] Steps(Func<Shape>? hat = null) =>
    [
        () => Box(0.44f, Palette.Teal, Stuff.Plain(Palette.Cream), 0, hat),
        () => Box(0.52f, Palette.Orange, Stuff.Plain(Palette.Red), 0, hat),
        () => Box(0.6f, Palette.Violet, Stuff.Gold, 1, hat),
        () => Box(0.7f, Palette.Rose, Stuff.Gold, 2, hat),
    ];

    static Shape Box(float size, Tint colour, Material bow, int jewels, Func<Shape>? hat)
    {
        var paper = Stuff.Plain(colour).Fading(colour.Lighter(0.3f), 0, size).Marked(colour.Lighter(0.35f), (in Vec p) => Lanes.Step(0.3f, 0.6f, Lanes.Cos(p.X * 30) * Lanes.Cos(p.Y * 30) * Lanes.Cos(p.Z * 30)));
        float top = size * 0.78f;
        return All(
            Make.Box(size, top, size * 0.86f, 0.04f).Painted(paper).At(0, top / 2), Make.Box(size * 1.12f, size * 0.2f, size * 0.98f, 0.04f).Painted(paper).At(0, top),
            Make.Box(size * 0.17f, top + size * 0.14f, size * 1.02f, 0.02f).Painted(bow).At(0, top / 2 + size * 0.06f),
            Make.Box(size * 1.16f, top + size * 0.14f, size * 0.17f, 0.02f).Painted(bow).At(0, top / 2 + size * 0.06f),
            hat != null ? hat().Scaled(size * 1.1f).Leaned(-6).At(0, top + size * 0.14f) : Bow(size, bow).At(0, top),
            jewels > 0 && hat == null ? Crystals.Brilliant(size * 0.13f, Palette.Water).At(0, top + size * 0.22f, size * 0.12f) : Ball(0.001f),
            jewels > 1 ? Around(4, _ => Crystals.Brilliant(size * 0.09f, Palette.Sun).At(0, top, size * 0.72f), 45) : Ball(0.001f)).Turned(-22);
    }

    static Shape Bow(float size, Material ribbon) =>
        Ring(size * 0.15f, size * 0.055f).Stretched(1.25f, 1, 0.8f).Tipped(72).Leaned(-24).At(size * 0.2f, size * 0.24f).Painted(ribbon).Mirrored()
        + Ball(size * 0.1f).Painted(ribbon).At(0, size * 0.18f, size * 0.04f);
}
