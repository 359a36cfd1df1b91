using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>Where the shore catches evening light in glass: its second chain, and the great works while they are being built.</summary>
static class Glowworks
{
    public static readonly Chain Chain = new("glowworks", SeaGlass, Bottle, Kettle, DryingHut, Kiln, StillHouse, Cellar, BrewersHall, GreatWorks);

    public static readonly Picture[] Sites = [new("glowworks_site", HalfBuilt)];

    static readonly Tint roof = 0x8C63C9, glow = 0x7FF0D8;
    static readonly Material copper = Stuff.Copper, boards = Stuff.Wood.Marked(Palette.BarkDeep, Building.Planks(0.1f));

    /// <summary>Worn round by the tide.</summary>
    static Shape SeaGlass() => All(
        Shard(0.2f, Palette.Teal).Leaned(14).At(-0.14f, 0.14f), Shard(0.15f, Palette.Lilac).Leaned(-22).Turned(40).At(0.17f, 0.1f, 0.08f), Shard(0.09f, Palette.Sun).At(0.02f, 0.06f, 0.24f),
        Rocks.Pebble(0.06f, Palette.StoneLight, 2).At(-0.28f, 0.03f, 0.16f));

    static Shape Shard(float size, Tint colour) => Egg(size, size * 0.66f, size * 0.6f).Bumpy(size * 0.06f, size)
        .Painted(Stuff.Gem(colour).Fading(colour.Lighter(0.5f), -size * 0.3f, size * 0.6f));

    static Shape Bottle() => Flask(0.24f, glow).Leaned(-8).At(-0.03f, 0.01f)
        + Shard(0.08f, Palette.Teal).At(0.3f, 0.05f, 0.12f)
        + Harbour.Starfish(0.09f).Tipped(-80).At(-0.3f, 0.03f, 0.16f);

    static Shape Flask(float size, Tint light) => All(
        Vase(0.02f,
            new(size * 0.7f, 0), new(size, size * 0.5f), new(size * 0.9f, size * 1.2f), new(size * 0.36f, size * 1.75f), new(size * 0.34f, size * 2.2f),
            new(0, size * 2.2f))
            .Painted(Stuff.Gem(light).Fading(light.Lighter(0.7f), size * 1.3f, size * 0.4f) with { Glow = 0.4f }),
        Ring(size * 0.36f, size * 0.09f).Painted(Stuff.Matte(Palette.Cream)).At(0, size * 1.95f),
        Disc(size * 0.32f, size * 0.42f, 0.02f).Painted(Stuff.Matte(Palette.WoodLight)).At(0, size * 2.35f));

    static Shape Kettle() => All(
        Around(3, _ => Rod(new(0, 0.02f, 0.34f), new(0, 0.86f, 0), 0.034f, 0.03f).Painted(Stuff.Wood), 20), Ball(0.05f).Painted(Stuff.Gold).At(0, 0.87f),
        Vase(0.02f, new(0.1f, 0.2f), new(0.27f, 0.28f), new(0.27f, 0.44f), new(0.22f, 0.52f), new(0, 0.5f)).Painted(copper), Ring(0.23f, 0.035f).Painted(copper).At(0, 0.52f),
        Egg(0.2f, 0.06f, 0.2f).Painted(Stuff.Light(glow)).At(0, 0.51f),
        Ball(0.05f).Painted(Stuff.Light(glow)).At(0.07f, 0.57f, 0.05f),
        Ball(0.034f).Painted(Stuff.Light(glow)).At(-0.08f, 0.6f, 0.02f),
        Around(6, _ => Rocks.Pebble(0.075f, Palette.Stone, 3).At(0, 0.03f, 0.25f)),
        Lanterns.Flame(0.1f).Painted(Stuff.Light(Palette.Orange).Fading(Palette.Sun, 0.1f, -0.05f)).At(0, 0.12f, 0.06f));

    static Shape DryingHut() => All(
        Harbour.Sand(0.5f),
        Building.Walls(0.56f, 0.4f, 0.28f, 0.48f, boards),
        Building.Roof(0.8f, 0.36f, 0.62f, roof, 4).At(0, 0.35f),
        Building.Door(0.2f, 0.3f, Palette.Teal).At(-0.08f, 0.01f, 0.25f),
        Rod(new(0.28f, 0.42f, 0.3f), new(0.52f, 0.44f, 0.22f), 0.02f, 0.02f).Painted(Stuff.Wood), Bunch(Palette.Lilac).At(0.32f, 0.4f, 0.3f), Bunch(Palette.Sun).At(0.47f, 0.42f, 0.24f),
        Flask(0.07f, glow).At(0.36f, 0.02f, 0.32f)).Turned(-24);

    static Shape Bunch(Tint colour) => Around(5, _ => Egg(0.028f, 0.09f, 0.028f).Painted(Stuff.Petal(colour)).Tipped(18).At(0, -0.09f, 0.025f))
        + Ring(0.035f, 0.014f).Painted(Stuff.Matte(Palette.Cream)).At(0, -0.04f);

    static Shape Kiln() => All(
        Harbour.Sand(0.56f), Disc(0.48f, 0.12f, 0.03f).Painted(Rocks.Masonry).At(0, 0.05f),
        Vase(0.03f, new(0.42f, 0.08f), new(0.43f, 0.34f), new(0.3f, 0.6f), new(0.13f, 0.7f), new(0.12f, 0.92f), new(0, 0.92f))
            .Painted(Stuff.Matte(Palette.CopperLight).Marked(Palette.Copper, Patterns.Bands(9, 0.2f)).Fading(Palette.Cream, 0.2f, 0.8f)),
        Ring(0.13f, 0.035f).Painted(Stuff.Stone).At(0, 0.92f), Mouth(0.19f).At(0, 0.12f, 0.42f),
        Flask(0.09f, Palette.Rose).At(-0.42f, 0.03f, 0.26f), Flask(0.075f, glow).At(0.42f, 0.03f, 0.3f), Plants.Tuft(5, 0.16f).At(0.46f, 0, 0.02f));

    static Shape Mouth(float size) => All(
        Disc(size, 0.1f, 0.02f).Tipped(90).Painted(Stuff.Light(Palette.Orange).Fading(Palette.Sun, size * 0.6f, -size)).At(0, size * 0.62f),
        Ring(size, size * 0.2f).Tipped(90).Painted(Rocks.Masonry).At(0, size * 0.62f, 0.02f));

    static Shape StillHouse() => All(
        Harbour.Sand(0.62f),
        Box(0.98f, 0.12f, 0.74f, 0.03f).Painted(Rocks.Masonry).At(0, 0.05f),
        Building.Walls(0.68f, 0.56f, 0.34f, 0.56f, Stuff.Matte(Palette.Cream).Marked(Palette.Sand, Patterns.Clouds(0.2f, 0.6f))).At(-0.1f, 0),
        Building.Roof(0.92f, 0.44f, 0.7f, roof, 5).At(-0.1f, 0.5f),
        Building.Door(0.22f, 0.34f, Palette.Teal).At(-0.1f, 0.08f, 0.29f),
        Building.Window(0.07f).At(-0.1f, 0.66f, 0.29f),
        Still(0.2f).At(0.42f, 0.1f, 0.26f)).Turned(-20);

    /// <summary>A copper belly with a neck that bends over.</summary>
    static Shape Still(float size) => All(
        Vase(0.02f, new(size * 0.6f, 0), new(size, size * 0.6f), new(size * 0.8f, size * 1.5f), new(size * 0.24f, size * 2), new(0, size * 2)).Painted(copper),
        Ring(size * 0.98f, size * 0.1f).Painted(Stuff.Gold).At(0, size * 0.7f),
        Tube(
            new(0, size * 1.9f, 0, size * 0.2f), new(0, size * 2.8f, 0, size * 0.17f), new(-size * 0.8f, size * 2.9f, 0, size * 0.13f),
            new(-size * 1.3f, size * 1.9f, 0, size * 0.1f))
            .Painted(copper));

    static Shape Cellar() => All(
        Harbour.Sand(0.66f), Disc(0.6f, 0.14f, 0.03f).Painted(Rocks.Masonry).At(0, 0.05f),
        Melt(0.06f,
            Egg(0.56f, 0.5f, 0.46f).Painted(Stuff.Petal(Palette.Leaf).Fading(Palette.LeafLight, 0.1f, 0.5f)).At(0, 0.1f, -0.08f),
            Egg(0.3f, 0.34f, 0.3f).Painted(Stuff.Petal(Palette.Leaf).Fading(Palette.LeafLight, 0.1f, 0.4f)).At(0.24f, 0.22f, -0.2f))
            .Within(Box(2, 1.2f, 2, 0.02f).At(0, 0.66f), 0.02f),
        Disc(0.27f, 0.14f, 0.03f).Tipped(90).Painted(Rocks.Masonry).At(0, 0.32f, 0.36f), Building.Door(0.34f, 0.42f, roof).At(0, 0.1f, 0.43f), Moon(0.12f).At(0, 0.72f, 0.3f),
        Building.Window(0.07f).Turned(30).At(0.38f, 0.36f, 0.3f), Building.Window(0.07f).Turned(-30).At(-0.38f, 0.36f, 0.3f), Building.Chimney(0.3f).At(-0.22f, 0.52f, -0.1f),
        Flask(0.1f, glow).At(0.48f, 0.1f, 0.36f), Flask(0.08f, Palette.Rose).At(-0.46f, 0.1f, 0.4f));

    static Shape Moon(float size) => Disc(size, size * 0.5f, 0.02f).Tipped(90)
        .Painted(Stuff.Gold with { Glow = 0.25f }).Without(Disc(size * 0.86f, size * 2, 0.01f).Tipped(90).At(size * 0.46f, size * 0.24f));

    static Shape BrewersHall() => All(
        Harbour.Sand(0.72f),
        Box(1.18f, 0.14f, 0.88f, 0.03f).Painted(Stuff.Stone).At(0, 0.05f),
        Building.Walls(0.86f, 0.68f, 0.42f, 0.62f, Stuff.Matte(0xEADBF7).Marked(Palette.Lilac, Patterns.Clouds(0.2f, 0.4f))),
        Building.Roof(1.12f, 0.54f, 0.78f, roof, 5).At(0, 0.62f),
        Building.Door(0.3f, 0.4f, Palette.Teal).At(0, 0.1f, 0.32f),
        Moon(0.13f).At(0, 0.84f, 0.36f),
        Building.Window(0.08f).At(0.28f, 0.4f, 0.32f).Mirrored(),
        Still(0.15f).At(0.56f, 0.1f, 0.34f), Flask(0.13f, glow).At(-0.52f, 0.1f, 0.36f), Ball(0.06f).Painted(Stuff.Gold).At(0, 1.2f, 0.38f)).Turned(-18);

    /// <summary>A tower whose glass belly holds the evening.</summary>
    static Shape GreatWorks() => All(
        Ground(),
        Wing(0.62f, true),
        Wing(-0.62f, true),
        Lathe(0.02f, new(0.4f, 0.08f), new(0.32f, 0.76f), new(0, 0.76f)).Painted(Rocks.Masonry).At(0, 0, -0.2f),
        Ring(0.34f, 0.05f).Painted(Stuff.Gold).At(0, 0.78f, -0.2f),
        Ball(0.42f).Painted(Stuff.Gem(glow).Fading(0xE8FFF8, 0.3f, -0.3f) with { Glow = 0.45f }).At(0, 1.14f, -0.2f),
        Ring(0.43f, 0.035f).Painted(Stuff.Gold).At(0, 1.14f, -0.2f),
        Ring(0.43f, 0.035f).Tipped(90).Painted(Stuff.Gold).At(0, 1.14f, -0.2f),
        Building.Cone(0.3f, 0.44f, roof, 4).At(0, 1.5f, -0.2f),
        Moon(0.15f).At(0, 2.08f, -0.2f),
        Building.Door(0.32f, 0.44f, Palette.Teal).At(0, 0.09f, 0.22f),
        Mouth(0.12f).At(0.42f, 0.1f, 0.52f),
        Still(0.14f).At(-0.42f, 0.1f, 0.6f));

    static Shape HalfBuilt() => All(
        Ground(),
        Wing(0.62f, false),
        Wing(-0.62f, true),
        Lathe(0.02f, new(0.4f, 0.08f), new(0.34f, 0.62f), new(0, 0.62f)).Painted(Rocks.Masonry).At(0, 0, -0.2f),
        Harbour.Crown(0.34f).At(0, 0.62f, -0.2f),
        Harbour.Scaffold(0.84f, 1.1f, 3).At(0, 0.08f, 0.1f),
        Harbour.Crane().At(0.1f, 0.6f, -0.2f),
        Harbour.Blocks(Palette.Lilac).At(-0.2f, 0.08f, 0.74f),
        Flask(0.1f, glow).At(0.32f, 0.08f, 0.78f));

    static Shape Ground() => Harbour.Sand(1.06f)
        + Vase(0.03f, new(0.98f, 0.02f), new(0.94f, 0.1f), new(0, 0.1f)).Stretched(1, 1, 0.86f).Painted(Rocks.Masonry.Fading(Palette.White, 0.06f, 0.11f));

    static Shape Wing(float x, bool done) => All(
        Lathe(0.02f, new(0.27f, 0.06f), new(0.24f, done ? 0.72f : 0.34f), new(0, done ? 0.72f : 0.34f)).Painted(Stuff.Matte(0xEADBF7).Marked(Palette.Lilac, Patterns.Bands(7, 0.1f))),
        done ? Building.Cone(0.35f, 0.46f, roof, 4).At(0, 0.72f) + Ball(0.045f).Painted(Stuff.Gold).At(0, 1.2f) : Harbour.Crown(0.24f).At(0, 0.34f),
        done ? Building.Window(0.08f).At(0, 0.46f, 0.25f) : Ring(0.2f, 0.02f).Painted(Stuff.Stone).At(0, 0.34f)).At(x, 0, 0.14f);
}
