using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>What the Far Shore gives to those who work on it: vigour, tools, gems that call craftsmen, chests from the sea; and the wreck with which it begins.</summary>
static class ShoreFinds
{
    public static IEnumerable<Picture> Pictures =>
    [
        new("vigour_1", () => Bolt(0.9f).At(0, 0.25f)), new("vigour_2", Jar), new("vigour_3", Barrel), new("vigour_endless", Storm),
        new("hammer_1", () => Hammer(Stuff.Matte(Palette.Stone), Palette.Wood).Scaled(0.86f).Leaned(38).At(0.06f, 0.12f)),
        new("hammer_2", () => Crossed(Stuff.Silver, Palette.Red)),
        new("hammer_3", () => Anvil()),
        new("craft_gem_1", () => OldBadge(0.2f, Palette.Water)), new("craft_gem_2", () => MossBadge(0.24f, Palette.Teal)),
        new("craft_gem_3", () => Badge(0.28f, Palette.Violet)), new("craft_gem_4", () => Badge(0.32f, Palette.Rose)),
        new("craft_gem_5", () => Badge(0.36f, Palette.Sun)
            + Crystals.Brilliant(0.08f, Palette.Rose).At(-0.42f, 0.08f, 0.14f)
            + Crystals.Brilliant(0.07f, Palette.Water).At(0.44f, 0.07f, 0.12f)),
        new("horn_2", () => FarShore.Horn().Scaled(0.78f).At(-0.16f, 0.25f, -0.06f) + FarShore.Horn().Scaled(0.66f).Turned(30).At(0.2f, 0.2f, 0.14f)), new("horn_3", GreatHorn),
        new("flotsam", Flotsam), new("sea_chest_1", () => Clam(Palette.WoodLight)), new("sea_chest_2", () => SeaChest(0.88f, 0x2FA8B8, Stuff.Silver, Palette.Orange)),
        new("sea_chest_3", () => SeaChest(1, 0x8C63C9, Stuff.Gold, Palette.Rose) + Reef()), new("tool_chest", ToolChest),
        new("rudder_1", () => Blade(0.5f).Leaned(64).At(0.06f, 0.02f)), new("rudder_2", Rudder), new("wreck", Wreck),
        new("shingle", Shingle), new("sea_stack", SeaStack), new("mine_shut", Shut),
    ];

    static readonly Material rope = Stuff.Matte(Palette.Sand), coral = Stuff.Matte(0xFF7D66);

    static Shape Bolt(float size) => Icons.Bolt(Palette.WaterLight, Palette.Blue).Scaled(size);

    static Shape Jar() => All(
        Vase(0.02f, new(0.24f, 0), new(0.3f, 0.16f), new(0.27f, 0.42f), new(0.2f, 0.5f), new(0, 0.5f))
            .Painted(Stuff.Gem(Palette.WaterLight).Fading(Palette.White, 0.1f, 0.5f)),
        Ring(0.2f, 0.035f).Painted(rope).At(0, 0.5f),
        Disc(0.18f, 0.1f, 0.03f).Painted(Stuff.Matte(Palette.WoodLight)).At(0, 0.56f), Bolt(0.62f).At(0, 0.27f, 0.3f));

    static Shape Barrel() => All(
        Vase(0.02f, new(0.3f, 0), new(0.38f, 0.28f), new(0.31f, 0.56f), new(0, 0.54f))
            .Painted(Stuff.Matte(Palette.Wood).Marked(Palette.BarkDeep, Patterns.Ribs(14, 0.12f))),
        Ring(0.345f, 0.03f).Painted(Stuff.Gold).At(0, 0.12f),
        Ring(0.345f, 0.03f).Painted(Stuff.Gold).At(0, 0.44f),
        Egg(0.29f, 0.06f, 0.29f).Painted(Stuff.Light(Palette.WaterLight)).At(0, 0.55f),
        Bolt(0.9f).Leaned(-14).At(-0.12f, 0.72f),
        Bolt(0.8f).Leaned(20).At(0.16f, 0.68f, 0.06f),
        Bolt(0.52f).At(0, 0.28f, 0.38f));

    /// <summary>Vigour that does not end for a while.</summary>
    static Shape Storm() => All(
        Clouds.Cushion(0.42f).At(0, 0.12f),
        Ring(0.34f, 0.045f).Tipped(90).Painted(Stuff.Gold).At(0, 0.62f),
        Around(8, _ => Ball(0.03f).Painted(Stuff.Light(Palette.Sun)).At(0, 0, 0.34f)).Tipped(90).At(0, 0.62f, 0.05f),
        Bolt(1.1f).At(0, 0.62f, 0.06f));

    static Shape Hammer(Material head, Tint handle) => All(
        Rod(new(0, 0, 0), new(0, 0.62f, 0), 0.045f, 0.038f).Painted(Stuff.Matte(handle).Fading(handle.Lighter(0.25f), 0, 0.5f)),
        Ring(0.045f, 0.018f).Painted(rope).At(0, 0.1f),
        Box(0.42f, 0.2f, 0.2f, 0.04f).Painted(head).At(0, 0.64f));

    static Shape Crossed(Material head, Tint handle) => Hammer(head, handle).Scaled(0.9f).Leaned(34).At(0.2f, 0.06f)
        + Hammer(head, handle).Scaled(0.9f).Leaned(-34).At(-0.2f, 0.06f, 0.1f)
        + Disc(0.1f, 0.06f, 0.02f).Tipped(90).Painted(Stuff.Gold).At(0, 0.36f, 0.22f);

    static Shape Anvil() => All(
        Lathe(0.02f, new(0.26f, 0), new(0.28f, 0.2f), new(0, 0.2f)).Painted(Stuff.Bark),
        Box(0.3f, 0.16f, 0.2f, 0.04f).Painted(Stuff.Silver).At(0, 0.27f),
        Box(0.62f, 0.14f, 0.26f, 0.05f).Painted(Stuff.Silver).At(0.02f, 0.4f),
        Hammer(Stuff.Gold, Palette.Violet).Leaned(26).At(0.18f, 0.42f, 0.06f),
        Ball(0.05f).Painted(Stuff.Light(Palette.Sun)).At(-0.26f, 0.5f, 0.1f),
        Ball(0.03f).Painted(Stuff.Light(Palette.Sun)).At(-0.32f, 0.6f, 0.08f));

    /// <summary>A cut gem held by a cogwheel.</summary>
    static Shape Badge(float size, Tint colour) => All(
        Around(9, _ => Box(size * 0.34f, size * 0.3f, size * 0.34f, 0.015f).Painted(Stuff.Gold).At(0, 0, size * 1.12f)),
        Disc(size * 1.1f, size * 0.3f, 0.03f).Painted(Stuff.Gold)).Tipped(66).At(0, size * 1.3f)
        + Crystals.Brilliant(size * 0.92f, colour).Tipped(40).At(0, size * 1.42f, size * 0.3f);

    /// <summary>The first one is of copper, and two of its teeth are missing.</summary>
    static Shape OldBadge(float size, Tint colour) => All(
        Around(7, i => i < 2 ? Ball(0.01f) : Box(size * 0.46f, size * 0.3f, size * 0.4f, 0.02f).Painted(Stuff.Copper).At(0, 0, size * 1.1f), 142),
        Disc(size * 1.06f, size * 0.3f, 0.03f).Painted(Stuff.Copper)).Tipped(66).At(0, size * 1.3f)
        + Crystals.Brilliant(size * 0.92f, colour).Tipped(40).At(0, size * 1.42f, size * 0.3f);

    /// <summary>It has lain in the green for so long that it sprouts.</summary>
    static Shape MossBadge(float size, Tint colour) => Badge(size, colour)
        + (Leaf(0.25f, 0.16f, 0.025f, 0, 0.2f).Leaned(72) + Leaf(0.22f, 0.15f, 0.025f, 0, 0.2f).Leaned(18) + Ball(0.05f))
            .Painted(Stuff.Petal(Palette.Leaf).Fading(Palette.LeafLight, 0.05f, 0.2f)).At(-0.14f, 0.1f, 0.24f);

    static Shape GreatHorn() => All(
        Box(0.56f, 0.08f, 0.4f, 0.03f).Painted(Stuff.Wood).At(0, 0.04f),
        Rod(new(0.14f, 0.06f, 0), new(0.14f, 0.2f, 0), 0.03f, 0.05f).Painted(Stuff.Gold).Mirrored(),
        FarShore.Horn().Scaled(1.15f).At(0, 0.46f),
        Crystals.Brilliant(0.07f, Palette.Teal).At(-0.1f, 0.5f, 0.26f), Crystals.Brilliant(0.06f, Palette.Rose).At(0.02f, 0.38f, 0.26f));

    /// <summary>A crate in a net.</summary>
    static Shape Flotsam() => All(
        Box(0.56f, 0.42f, 0.46f, 0.03f).Painted(Stuff.Wood.Marked(Palette.BarkDeep, Building.Planks(0.14f))).At(0, 0.22f),
        Box(0.6f, 0.06f, 0.5f, 0.02f).Painted(Stuff.Matte(Palette.WoodLight)).At(0, 0.06f),
        Box(0.6f, 0.06f, 0.5f, 0.02f).Painted(Stuff.Matte(Palette.WoodLight)).At(0, 0.41f),
        Rod(new(-0.3f, 0.08f, 0.25f), new(0.3f, 0.4f, 0.25f), 0.018f, 0.018f).Painted(rope),
        Rod(new(0.3f, 0.08f, 0.25f), new(-0.3f, 0.4f, 0.25f), 0.018f, 0.018f).Painted(rope),
        FarShore.Horn().Scaled(0.3f).At(0, 0.24f, 0.28f),
        Harbour.Starfish(0.11f).Tipped(-80).At(0.16f, 0.46f, 0.08f), Ball(0.07f).Painted(Stuff.Shiny(Palette.Teal)).At(-0.32f, 0.06f, 0.26f)).Turned(-22);

    /// <summary>The first chest is but a shell that somebody has tied up.</summary>
    static Shape Clam(Tint colour)
    {
        var half = Egg(0.4f, 0.2f, 0.32f).Within(Box(2, 1, 2, 0.01f).At(0, 0.5f), 0.02f).Painted(Stuff.Plain(colour).Marked(colour.Lighter(0.35f), Patterns.Ribs(12, 0.2f)));
        return All(
            half.Leaned(180).At(0, 0.2f),
            half.At(0, 0.23f),
            Ring(0.3f, 0.03f).Tipped(90).Stretched(1, 0.72f, 1).Painted(Stuff.Bark).Turned(90).At(0, 0.21f),
            Ball(0.06f).Painted(Stuff.Gem(Palette.Teal)).At(0, 0.22f, 0.33f)).Turned(-18);
    }

    /// <summary>What grows on the lid of the greatest.</summary>
    static Shape Reef() => All(Enumerable.Range(-2, 5).Select(static i => Rod(new(i * 0.07f, 0.56f, 0), new(i * 0.15f, 0.86f - Math.Abs(i) * 0.07f, 0), 0.05f, 0.03f).Painted(coral)
        + Ball(0.045f).Painted(Stuff.Gem(i % 2 == 0 ? Palette.White : Palette.Rose)).At(i * 0.15f, 0.88f - Math.Abs(i) * 0.07f))).Turned(-18);

    static Shape SeaChest(float size, Tint colour, Material bands, Tint pearl) => All(
        Box(0.76f, 0.34f, 0.5f, 0.04f).Painted(Stuff.Plain(colour.Darker(0.08f)).Marked(colour.Darker(0.35f), Building.Planks(0.15f))).At(0, 0.19f),
        Egg(0.4f, 0.26f, 0.27f).Within(Box(2, 1, 2, 0.01f).At(0, 0.5f), 0.02f).Painted(Stuff.Plain(colour).Marked(colour.Lighter(0.3f), Patterns.Ribs(12, 0.2f))).At(0, 0.38f),
        Box(0.8f, 0.07f, 0.54f, 0.02f).Painted(bands).At(0, 0.37f),
        Box(0.08f, 0.36f, 0.54f, 0.02f).Painted(bands).At(0.3f, 0.2f).Mirrored(),
        Ball(0.06f).Painted(bands).At(0.36f, 0.04f, 0.24f).Mirrored(),
        Egg(0.13f, 0.12f, 0.05f).Painted(Stuff.Petal(Palette.Blush).Marked(Palette.White, Patterns.Ribs(9, 0.4f))).At(0, 0.36f, 0.27f),
        Ball(0.05f).Painted(Stuff.Gem(pearl)).At(0, 0.35f, 0.33f),
        Harbour.Starfish(0.1f).Tipped(-50).At(-0.2f, 0.6f, 0.12f)).Turned(-18).Scaled(size);

    static Shape ToolChest() => All(
        Box(0.76f, 0.34f, 0.42f, 0.04f).Painted(Stuff.Plain(Palette.Red).Fading(Palette.Red.Lighter(0.2f), 0, 0.2f)).At(0, 0.19f),
        Box(0.8f, 0.06f, 0.46f, 0.02f).Painted(Stuff.Gold).At(0, 0.36f),
        Hammer(Stuff.Silver, Palette.Wood).Scaled(0.72f).Leaned(24).At(0.1f, 0.3f, 0.02f),
        Badge(0.13f, Palette.Water).At(-0.2f, 0.32f, 0.04f),
        Tube(new(0.3f, 0.36f, 0, 0.03f), new(0.22f, 0.74f, 0, 0.03f), new(-0.22f, 0.74f, 0, 0.03f), new(-0.3f, 0.36f, 0, 0.03f))
            .Painted(Stuff.Wood).At(0, 0, -0.12f),
        Badge(0.09f, Palette.Sun).At(0, 0.06f, 0.22f)).Turned(-18);

    /// <summary>What dips into the wind behind a boat.</summary>
    static Shape Blade(float height) => Slab(0.09f, 0.03f, new(-0.08f, 0), new(0.2f, 0), new(0.16f, height * 0.7f), new(0.02f, height), new(-0.08f, height))
        .Painted(Stuff.Matte(Palette.WoodLight).Marked(Palette.Wood, Building.Planks(0.1f)))
        + Box(0.34f, 0.06f, 0.12f, 0.02f).Painted(Stuff.Copper).At(0.04f, height * 0.3f) + Ball(0.04f).Painted(Stuff.Gold).At(-0.08f, height * 0.3f, 0.06f);

    static Shape Rudder() => All(
        Blade(0.72f).Scaled(1.1f).At(-0.02f, 0.02f),
        Box(0.34f, 0.06f, 0.13f, 0.02f).Painted(Stuff.Copper).At(0.02f, 0.52f),
        Rod(new(-0.06f, 0.78f, 0), new(0.42f, 0.96f, 0.06f), 0.045f, 0.035f).Painted(Stuff.Wood),
        Ball(0.055f).Painted(Stuff.Gold).At(0.43f, 0.965f, 0.06f),
        Slab(0.02f, 0.01f, new(0, 0), new(0.16f, -0.02f), new(0.1f, -0.2f)).Painted(coral).At(0.22f, 0.86f, 0.1f),
        Rocks.Pebble(0.09f, Palette.Stone, 4).At(-0.16f, 0.05f, 0.1f),
        Rocks.Pebble(0.07f, Palette.StoneLight, 1).At(0.2f, 0.04f, 0.12f));

    /// <summary>The boat as the tide has left it.</summary>
    static Shape Wreck() => All(
        Harbour.Hull(1.5f, 0.3f, 0xD9CDB8, 0xB98272).Leaned(-9),
        Rod(new(0.04f, 0.2f, 0), new(0.1f, 0.78f, 0), 0.045f, 0.04f).Painted(Stuff.Bark),
        Rod(new(0.1f, 0.76f, 0), new(-0.66f, 0.5f, 0.12f), 0.036f, 0.03f).Painted(Stuff.Bark),
        Slab(0.03f, 0.012f, new(0, 0), new(0.5f, 0.1f), new(0.42f, -0.12f), new(0.3f, -0.06f), new(0.18f, -0.22f))
            .Painted(Stuff.Petal(Palette.Cream)).At(-0.56f, 0.5f, 0.16f),
        Box(0.34f, 0.06f, 0.12f, 0.02f).Painted(Stuff.Wood).Leaned(22).At(0.3f, 0.28f, 0.36f),
        Box(0.3f, 0.06f, 0.12f, 0.02f).Painted(Stuff.Matte(Palette.WoodLight)).Leaned(-16).At(0.28f, 0.3f, 0.38f),
        Mushrooms.Moss(0.16f).At(-0.42f, 0.34f, 0.3f),
        Plants.Tuft(5, 0.2f).At(0.62f, 0.38f, 0.06f),
        Clouds.Cushion(0.9f).At(0, -0.1f, 0.04f)).Turned(-14);

    static Shape Shingle() => All(
        Rocks.Pebble(0.2f, Palette.Stone, 1).At(-0.12f, 0.1f),
        Rocks.Pebble(0.15f, Palette.StoneLight, 3).At(0.16f, 0.08f, 0.04f),
        Rocks.Pebble(0.13f, Palette.StoneLight, 5).At(0, 0.24f, -0.02f),
        Rocks.Pebble(0.09f, Palette.StoneDeep, 2).At(0.02f, 0.05f, 0.22f),
        Rod(new(-0.2f, 0.16f, 0.18f), new(0.3f, 0.3f, 0.1f), 0.04f, 0.03f).Painted(Stuff.Matte(0xD9BE9A)), Plants.Tuft(4, 0.15f).At(-0.3f, 0, 0.12f));

    /// <summary>Too heavy to be moved.</summary>
    static Shape SeaStack() => All(
        Harbour.Sand(0.56f),
        Melt(0.05f,
            Ball(0.4f).Bumpy(0.04f, 0.26f, 2).At(0, 0.24f),
            Ball(0.3f).Bumpy(0.04f, 0.26f, 5).At(0.1f, 0.62f, -0.04f),
            Ball(0.2f).Bumpy(0.03f, 0.2f, 7).At(-0.02f, 0.92f, -0.02f))
            .Painted(Stuff.Matte(0x8E93A8).Fading(0xD9CFC0, 0.1f, 1)),
        Rocks.Pebble(0.16f, Palette.Stone, 4).At(-0.42f, 0.08f, 0.18f),
        Rocks.Pebble(0.12f, Palette.StoneLight, 2).At(0.42f, 0.06f, 0.26f),
        Mushrooms.Moss(0.17f).At(0.12f, 0.93f, 0.06f),
        Crystals.Brilliant(0.08f, Palette.Teal).At(-0.26f, 0.42f, 0.26f),
        Crystals.Brilliant(0.06f, Palette.Rose).At(0.3f, 0.56f, 0.18f), Harbour.Starfish(0.12f).Tipped(-20).At(0.06f, 0.26f, 0.4f), Plants.Tuft(5, 0.2f).At(0.32f, 0, 0.4f));

    /// <summary>A mine that rests: boards over its mouth.</summary>
    static Shape Shut() => All(
        Harbour.Sand(0.84f),
        FarShore.Rock(
            new(0, 0.32f, -0.16f, 0.5f), new(-0.46f, 0.2f, 0, 0.32f), new(0.46f, 0.18f, -0.04f, 0.33f),
            new(-0.2f, 0.6f, -0.2f, 0.28f), new(0.22f, 0.54f, -0.2f, 0.28f)).Painted(Stuff.Matte(Palette.Stone).Fading(Palette.StoneLight, 0, 0.9f)),
        Slab(0.3f, 0.02f, new(-0.23f, 0), new(0.23f, 0), new(0.2f, 0.46f), new(-0.2f, 0.46f)).Painted(Stuff.Matte(0x2E2238)).At(0, 0.02f, 0.3f),
        Rod(new(0.27f, 0, 0.46f), new(0.235f, 0.54f, 0.46f), 0.055f, 0.05f).Painted(Stuff.Wood).Mirrored(),
        Box(0.72f, 0.11f, 0.13f, 0.03f).Painted(Stuff.Wood).At(0, 0.56f, 0.46f),
        Box(0.62f, 0.09f, 0.05f, 0.02f).Painted(Stuff.Matte(Palette.WoodLight)).Leaned(20).At(0, 0.26f, 0.54f),
        Box(0.62f, 0.09f, 0.05f, 0.02f).Painted(Stuff.Matte(Palette.WoodLight)).Leaned(-20).At(0, 0.26f, 0.57f),
        Harbour.Blocks(Palette.CopperLight).Scaled(0.8f).At(0.5f, 0.02f, 0.56f), Hammer(Stuff.Silver, Palette.Red).Scaled(0.6f).Leaned(-30).At(-0.56f, 0.02f, 0.5f)).Turned(-14);
}
