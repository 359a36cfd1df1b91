using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>What washes ashore and becomes a harbour: the first chain of the Far Shore, and its castle while it is being built.</summary>
static class Harbour
{
    public static readonly Chain Chain = new("harbour", Plank, RopeCoil, NetHut, BoatShed, SailLoft, LampHouse, Hall, Castle);

    public static readonly Picture[] Sites = [new("harbour_site", HalfBuilt), new("building_site", Frame)];

    static readonly Tint roof = 0x2FA8B8, coral = 0xFF7D66;
    static readonly Material rope = Stuff.Matte(Palette.Sand).Marked(Palette.Wood, static (in Vec p) => Lanes.Step(0, 0.7f, Lanes.Sin(p.X * 60 + p.Y * 60 + p.Z * 60)) * 0.6f);
    static readonly Material boards = Stuff.Wood.Marked(Palette.BarkDeep, Building.Planks(0.1f));

    static Shape Plank() => All(
        Box(0.74f, 0.09f, 0.22f, 0.03f)
            .Painted(Stuff.Matte(Palette.WoodLight).Marked(Palette.Wood, static (in Vec p) => Lanes.Step(0.2f, 0.8f, Lanes.Sin(p.Z * 60 + Lanes.Sin(p.X * 9) * 1.4f)) * 0.6f))
            .Leaned(7).At(0, 0.12f),
        Ball(0.03f).Painted(Stuff.Matte(Palette.StoneDeep)).At(-0.28f, 0.14f, 0.04f), Ball(0.03f).Painted(Stuff.Matte(Palette.StoneDeep)).At(0.28f, 0.2f, 0.04f),
        Starfish(0.13f).Tipped(-64).At(0.08f, 0.2f, 0.04f), Rocks.Pebble(0.07f, Palette.StoneLight, 3).At(0.3f, 0.04f, 0.1f)).Turned(-24);

    static Shape RopeCoil() => All(
        Ring(0.27f, 0.065f).Painted(rope).At(0, 0.06f), Ring(0.255f, 0.062f).Painted(rope).At(0.01f, 0.17f), Ring(0.24f, 0.06f).Painted(rope).At(-0.01f, 0.275f),
        Tube(new(0.2f, 0.3f, 0.1f, 0.05f), new(0.34f, 0.24f, 0.22f, 0.05f), new(0.36f, 0.05f, 0.3f, 0.05f), new(0.5f, 0.04f, 0.26f, 0.05f)).Painted(rope),
        Ball(0.062f).Painted(Stuff.Plain(coral)).At(0.52f, 0.05f, 0.25f), Ball(0.12f).Painted(Stuff.Shiny(Palette.Teal)).At(0, 0.2f, 0), Ring(0.12f, 0.02f).Painted(rope).At(0, 0.22f));

    static Shape NetHut() => All(
        Building.Walls(0.5f, 0.34f, 0.26f, 0.46f, boards), Building.Roof(0.72f, 0.34f, 0.58f, roof, 4).At(0, 0.29f), Building.Door(0.17f, 0.26f, coral).At(-0.06f, 0.01f, 0.235f),
        Net(0.42f, 0.3f).Turned(90).At(0.27f, 0.04f, 0),
        Ball(0.055f).Painted(Stuff.Shiny(coral)).At(0.3f, 0.06f, 0.16f), Ball(0.055f).Painted(Stuff.Shiny(Palette.Sun)).At(0.3f, 0.05f, 0.02f), Sand(0.42f)).Turned(-26);

    static Shape BoatShed() => All(
        Sand(0.56f), Box(0.86f, 0.07f, 0.7f, 0.02f).Painted(boards).At(0, 0.04f),
        All(new[] { 0.28f, -0.28f }.Select(z => Rod(new(0.37f, 0, z), new(0.37f, 0.55f, z), 0.045f, 0.04f).Painted(Stuff.Wood).Mirrored())),
        Box(0.74f, 0.48f, 0.05f, 0.02f).Painted(boards).At(0, 0.28f, -0.29f), Building.Roof(1.0f, 0.34f, 0.76f, coral, 4).At(0, 0.5f),
        Hull(0.52f, 0.2f, Palette.White, Palette.Blue).At(0, 0.12f, 0.1f), Building.Window(0.07f).At(0, 0.66f, 0.3f)).Turned(-24);

    static Shape SailLoft() => All(
        Sand(0.58f), Box(0.8f, 0.12f, 0.66f, 0.02f).Painted(Rocks.Masonry).At(0, 0.05f),
        Building.Walls(0.72f, 0.56f, 0.3f, 0.58f, Stuff.Matte(Palette.Cream).Marked(Palette.Sand, Patterns.Clouds(0.2f, 0.7f))),
        Building.Roof(0.96f, 0.4f, 0.72f, roof, 4).At(0, 0.5f), Building.Door(0.26f, 0.34f, Palette.Wood).At(0, 0.03f, 0.3f), Building.Window(0.075f).At(0.24f, 0.36f, 0.3f).Mirrored(),
        Sail(0.5f, 0.62f).Leaned(-10).At(0.46f, 0.28f, 0.28f),
        Rod(new(0.47f, 0, 0.27f), new(0.47f, 1.06f, 0.25f), 0.03f, 0.024f).Painted(Stuff.Wood),
        Building.Flag(0.3f, coral).At(0, 0.94f)).Turned(-22);

    internal static Shape LampHouse() => All(
        Sand(0.56f), Quay(0.5f),
        Lathe(0.02f, new(0.36f, 0.08f), new(0.3f, 0.62f), new(0, 0.62f)).Painted(Rocks.Masonry),
        Ring(0.31f, 0.045f).Painted(Stuff.Matte(Palette.White)).At(0, 0.62f),
        Lamp(0.2f).At(0, 0.64f),
        Building.Door(0.2f, 0.3f, coral).At(0, 0.09f, 0.35f),
        Building.Window(0.07f).At(0, 0.42f, 0.33f).Turned(46), Building.Window(0.07f).At(0, 0.42f, 0.33f).Turned(-46),
        Hull(0.32f, 0.12f, coral, Palette.White).Turned(30).At(0.44f, 0.12f, 0.34f));

    static Shape Hall() => All(
        Sand(0.68f),
        Box(1.14f, 0.12f, 0.86f, 0.03f).Painted(Stuff.Stone).At(0, 0.05f),
        Building.Walls(0.82f, 0.62f, 0.4f, 0.62f, Stuff.Matte(Palette.White).Marked(Palette.Sand, Patterns.Clouds(0.2f, 0.5f))),
        Building.Roof(1.08f, 0.52f, 0.76f, roof, 5).At(0, 0.56f), Building.Door(0.3f, 0.38f, coral).At(0, 0.09f, 0.32f), Anchor().At(0, 0.74f, 0.36f),
        Building.Window(0.08f).At(0.27f, 0.34f, 0.32f).Mirrored(),
        (Lathe(0.02f, new(0.15f, 0.1f), new(0.13f, 0.74f), new(0, 0.74f)).Painted(Rocks.Masonry) + Lamp(0.1f).At(0, 0.75f)).At(0.48f, 0, 0.3f).Mirrored(),
        Ball(0.06f).Painted(Stuff.Gold).At(0, 1.12f, 0.37f)).Turned(-18);

    /// <summary>Three towers around a great light.</summary>
    static Shape Castle() => All(
        Ground(), Light(1.5f), Tower(1.02f, true).At(-0.62f, 0, 0.12f), Tower(0.84f, true).At(0.62f, 0, 0.18f), Wall(0.5f, 0.62f), Gate(), Building.Flag(0.34f, coral).At(0, 2.1f, -0.24f),
        Anchor().Scaled(1.15f).At(0, 0.72f, 0.5f));

    static Shape HalfBuilt() => All(
        Ground(), Light(0.95f), Tower(0.98f, false).At(-0.62f, 0, 0.12f), Tower(0.3f, false).At(0.62f, 0, 0.18f), Wall(0.34f, 0.4f), Gate(),
        Scaffold(0.72f, 1.24f, 3).At(0, 0.08f, 0.1f), Scaffold(0.46f, 0.62f, 2).At(0.62f, 0.08f, 0.44f), Crane().At(0.3f, 0.94f, -0.26f),
        Blocks(Palette.StoneLight).At(-0.3f, 0.08f, 0.74f), Blocks(Palette.CopperLight).Scaled(0.8f).At(0.22f, 0.08f, 0.82f), Ladder(0.86f).Tipped(-10).At(-0.6f, 0.08f, 0.6f));

    /// <summary>Any house of the shore while it is being built.</summary>
    static Shape Frame() => All(
        Sand(0.56f),
        Box(0.84f, 0.1f, 0.7f, 0.02f).Painted(Rocks.Masonry).At(0, 0.05f),
        Box(0.62f, 0.3f, 0.5f, 0.02f).Painted(Stuff.Matte(Palette.Cream).Marked(Palette.Sand, Patterns.Clouds(0.2f, 0.7f))).At(0, 0.22f),
        Around(2, _ => (Rod(new(0.31f, 0.08f, 0.25f), new(0.31f, 0.62f, 0.25f), 0.035f, 0.032f) + Rod(new(0.31f, 0.62f, 0.25f), new(0, 0.9f, 0.25f), 0.035f, 0.032f))
            .Painted(Stuff.Matte(Palette.WoodLight)).Mirrored()),
        Rod(new(0, 0.9f, -0.3f), new(0, 0.9f, 0.3f), 0.035f, 0.035f).Painted(Stuff.Wood),
        Rod(new(0.31f, 0.62f, -0.3f), new(0.31f, 0.62f, 0.3f), 0.032f, 0.032f).Painted(Stuff.Wood).Mirrored(),
        Box(0.3f, 0.05f, 0.5f, 0.02f).Painted(Stuff.Plain(roof)).Leaned(-43).At(0.24f, 0.72f, -0.02f),
        Building.Door(0.18f, 0.27f, coral).At(-0.08f, 0.08f, 0.26f),
        Scaffold(0.5f, 0.5f, 1).At(0.1f, 0.06f, 0.28f),
        Blocks(Palette.CopperLight).Scaled(0.85f).At(-0.42f, 0.03f, 0.36f)).Turned(-22);

    static Shape Ground() => Sand(1.06f) + Vase(0.03f, new(0.98f, 0.02f), new(0.94f, 0.1f), new(0, 0.1f)).Stretched(1, 1, 0.86f).Painted(Rocks.Masonry.Fading(Palette.White, 0.06f, 0.11f));

    static Shape Light(float height) => Lathe(0.02f, new(0.36f, 0.08f), new(0.28f, height), new(0, height)).Painted(Rocks.Masonry).At(0, 0, -0.24f)
        + (height < 1.2f ? Crown(0.3f).At(0, height, -0.24f) : (Ring(0.3f, 0.05f).Painted(Stuff.Matte(Palette.White)) + Lamp(0.23f)).At(0, height, -0.24f))
        + Building.Window(0.085f).At(0, height * 0.78f, 0.09f);

    static Shape Tower(float height, bool done) => Lathe(0.02f, new(0.26f, 0.06f), new(0.23f, height), new(0, height)).Painted(Rocks.Masonry)
        + (done ? Building.Cone(0.34f, 0.52f, coral, 5).At(0, height) + Ball(0.045f).Painted(Stuff.Gold).At(0, height + 0.54f) : Crown(0.23f).At(0, height))
        + (height > 0.5f ? Building.Window(0.07f).At(0, height * 0.68f, 0.235f) : Ring(0.2f, 0.02f).Painted(Stuff.Stone).At(0, height));

    /// <summary>The uneven upper edge of a wall that is still growing.</summary>
    internal static Shape Crown(float radius) => Around(9, i => Box(0.15f, 0.07f + 0.05f * (i * 5 % 3), 0.1f, 0.02f)
        .Painted(Stuff.Matte(i % 2 == 0 ? Palette.StoneLight : Palette.Stone)).At(0, 0.05f, radius * 0.86f));

    static Shape Wall(float left, float right) => Slab(0.16f, 0.02f,
        new(-0.5f, 0.06f), new(0.5f, 0.06f), new(0.5f, right), new(0, MathF.Max(left, right) + 0.02f), new(-0.5f, left))
        .Painted(Rocks.Masonry).At(0, 0, 0.36f);

    static Shape Gate() => Building.Door(0.3f, 0.4f, Palette.Wood).At(0, 0.09f, 0.45f);

    internal static Shape Scaffold(float width, float height, int floors) => All(
        Rod(new(width / 2, 0, 0.18f), new(width / 2, height, 0.18f), 0.03f, 0.028f).Painted(Stuff.Matte(Palette.WoodLight)).Mirrored(),
        All(Enumerable.Range(1, floors).Select(i => Box(width + 0.12f, 0.045f, 0.2f, 0.015f).Painted(boards).At(0, height * i / floors - 0.06f, 0.12f))),
        All(Enumerable.Range(0, floors).Select(i =>
            Rod(new(-width / 2, 0, 0), new(width / 2, height / floors - 0.05f, 0), 0.018f, 0.018f).Painted(Stuff.Wood).At(0, height * i / floors, 0.2f))));

    internal static Shape Crane() => All(
        Rod(new(0, 0, 0), new(0, 0.84f, 0), 0.045f, 0.04f).Painted(Stuff.Wood),
        Rod(new(-0.16f, 0.72f, 0), new(0.5f, 0.88f, 0), 0.036f, 0.03f).Painted(Stuff.Wood),
        Rod(new(0, 0.46f, 0), new(0.24f, 0.8f, 0), 0.024f, 0.024f).Painted(Stuff.Wood),
        Rod(new(0.46f, 0.86f, 0), new(0.46f, 0.4f, 0), 0.014f, 0.014f).Painted(rope),
        Box(0.22f, 0.16f, 0.2f, 0.03f).Painted(Stuff.Matte(Palette.White)).At(0.46f, 0.3f),
        Box(0.05f, 0.18f, 0.22f, 0.01f).Painted(Stuff.Matte(coral)).At(0.46f, 0.3f));

    internal static Shape Blocks(Tint colour) => All(Enumerable.Range(0, 3).Select(i => Box(0.2f, 0.14f, 0.17f, 0.025f)
        .Painted(Stuff.Matte(i == 1 ? colour.Lighter(0.25f) : colour)).At((i - 1) * 0.115f * (i == 1 ? 0 : 1), i == 1 ? 0.21f : 0.07f))).Turned(-14);

    static Shape Ladder(float height) => Rod(new(0.08f, 0, 0), new(0.08f, height, 0), 0.018f, 0.018f).Painted(Stuff.Wood).Mirrored()
        + All(Enumerable.Range(0, 6).Select(i => Rod(new(-0.09f, 0, 0), new(0.09f, 0, 0), 0.016f, 0.016f).Painted(Stuff.Matte(Palette.WoodLight)).At(0, height * (i + 0.5f) / 6, 0.01f)));

    static Shape Quay(float radius) => Disc(radius, 0.1f, 0.03f).Painted(Rocks.Masonry).At(0, 0.05f);

    /// <summary>A room of glass with the light in it, under a cap.</summary>
    static Shape Lamp(float radius) => All(
        Disc(radius * 1.25f, radius * 0.25f, 0.02f).Painted(Stuff.Matte(Palette.White)),
        Disc(radius * 0.82f, radius * 1.4f, 0.03f).Painted(Stuff.Light(Palette.Sun).Fading(Palette.Cream, -radius * 0.5f, radius * 0.5f)).At(0, radius * 0.8f),
        Around(6, _ => Rod(new(0, 0, radius * 0.86f), new(0, radius * 1.5f, radius * 0.86f), 0.02f, 0.02f).Painted(Stuff.Gold)),
        Building.Cone(radius * 1.3f, radius * 1.3f, roof, 3).At(0, radius * 1.45f),
        Ball(radius * 0.2f).Painted(Stuff.Gold).At(0, radius * 2.8f));

    static Shape Anchor() => All(
        Rod(new(0, -0.1f, 0), new(0, 0.09f, 0), 0.022f, 0.022f), Ring(0.035f, 0.014f).Tipped(90).At(0, 0.13f), Rod(new(-0.06f, 0.06f, 0), new(0.06f, 0.06f, 0), 0.018f, 0.018f),
        Tube(new(-0.12f, -0.03f, 0, 0.014f), new(-0.08f, -0.12f, 0, 0.022f), new(0, -0.13f, 0, 0.024f), new(0.08f, -0.12f, 0, 0.022f), new(0.12f, -0.03f, 0, 0.014f))).Painted(Stuff.Gold);

    static Shape Net(float width, float height) => All(
        All(Enumerable.Range(0, 5).Select(i => Rod(new(-width / 2 + width * i / 4, 0, 0), new(-width / 2 + width * i / 4, height, 0), 0.011f, 0.011f))),
        All(Enumerable.Range(0, 4).Select(i => Rod(new(-width / 2, height * i / 3, 0), new(width / 2, height * i / 3, 0), 0.011f, 0.011f)))).Painted(Stuff.Matte(Palette.Cream));

    internal static Shape Starfish(float size) => Melt(size * 0.2f,
        Enumerable.Range(0, 5).Select(i => Rod(default, new(0, size, 0), size * 0.34f, size * 0.14f).Leaned(i * 72)))
        .Painted(Stuff.Plain(Palette.Orange).Fading(coral, 0, size));

    internal static Shape Sand(float radius) => Melt(0.05f,
        [
            Disc(radius * 0.86f, 0.05f, 0.024f),
            .. Enumerable.Range(0, 9).Select(i => Egg(radius * 0.3f, 0.03f, radius * 0.24f).At(0, 0, radius * (0.74f + 0.06f * (i * 5 % 3))).Turned(i * 40))])
        .Painted(Stuff.Matte(Palette.Sand).Fading(0xFFE9BE, -0.02f, 0.04f));

    /// <summary>An open boat along x whose keel touches the ground.</summary>
    internal static Shape Hull(float length, float depth, Tint colour, Tint band)
    {
        float half = length / 2, wide = length * 0.24f;
        var body = Egg(half, depth * 1.5f, wide).Within(Box(length * 1.2f, depth * 1.5f, length, 0.01f).At(0, -depth * 0.75f), 0.01f);
        return All(
            body.Without(Egg(half * 0.88f, depth, wide * 0.8f))
                .Painted(Stuff.Plain(colour).Marked(band, (in Vec p) => Lanes.Step(-depth * 0.42f, -depth * 0.36f, p.Y) * Lanes.Step(-depth * 0.08f, -depth * 0.14f, p.Y))),
            Ring(1, 0.05f).Stretched(half, 0.5f, wide).Painted(Stuff.Matte(Palette.WoodLight)),
            Egg(half * 0.86f, 0.02f, wide * 0.8f).Painted(boards).At(0, -depth * 0.45f)).At(0, depth * 1.3f);
    }

    internal static Shape Sail(float width, float height) => Slab(0.04f, 0.016f, new(0, 0), new(width, 0.05f), new(width * 0.55f, height * 0.55f), new(0, height))
        .Painted(Stuff.Petal(Palette.White).Marked(coral, (in Vec p) => Lanes.Step(-0.2f, 0.2f, Lanes.Sin(p.Y * 26))));
}
