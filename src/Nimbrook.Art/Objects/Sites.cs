using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>Houses that brooklings are building: the first posts, and walls without a roof between scaffolding.</summary>
static class Sites
{
    const float Width = 0.66f, Depth = 0.58f;

    static readonly Material plank = Stuff.Matte(Palette.WoodLight).Marked(Palette.Wood, Patterns.Clouds(0.14f, 0.6f));

    public static IEnumerable<Picture> Pictures => [new("site_1", Begun), new("site_2", Walled)];

    static Shape Begun() => All(
        Floor(), Course(),
        All(new[] { -1, 1 }.SelectMany(x => new[] { -1, 1 }.Select(z => Post(0.46f).At(x * Width / 2, 0, z * Depth / 2)))),
        Bricks(3).At(0.12f, 0.04f, 0.02f), Ladder(0.6f).Tipped(-14).Turned(30).At(-0.5f, 0, 0.42f)).Turned(-24).Scaled(0.84f);

    static Shape Walled() => All(
        Floor(),
        Building.Walls(Width, 0.36f, 0.28f, Depth, Stuff.Matte(Palette.Cream).Fading(Palette.Sand, 0.5f, 0)),
        Course(),
        Building.Door(0.18f, 0.27f, Palette.Wood).At(-0.12f, 0.03f, Depth / 2), Building.Window(0.07f).At(0.17f, 0.24f, Depth / 2 + 0.01f),
        All(Enumerable.Range(0, 4).Select(i => Rafter().At(0, 0, (i / 3f - 0.5f) * (Depth + 0.06f)))),
        Building.Roof(0.9f, 0.38f, 0.2f, Palette.Red, 4).At(0, 0.31f, -Depth / 2 + 0.06f),
        Scaffold()).Turned(-24).Scaled(0.84f).At(-0.08f, 0);

    static Shape Floor() => Egg(0.62f, 0.06f, 0.54f).Bumpy(0.012f, 0.14f).Painted(Stuff.Matte(Palette.Earth).Fading(Palette.Sand, 0.02f, 0.07f));

    static Shape Course() => Box(Width + 0.06f, 0.1f, Depth + 0.06f, 0.02f).Painted(Rocks.Masonry).At(0, 0.05f);

    static Shape Rafter() => Rod(new(0, 0.7f, 0), new(0.43f, 0.31f, 0), 0.032f, 0.032f).Mirrored().Painted(plank);

    static Shape Post(float height) => Rod(new(0, 0, 0), new(0, height, 0), 0.036f, 0.034f).Painted(Stuff.Wood);

    /// <summary>Poles and a gangway before the right side, with what the masons need on it.</summary>
    static Shape Scaffold() => All(
        All(new[] { -0.34f, 0.34f }.SelectMany(z => new[] { 0.5f, 0.74f }.Select(x => Post(x > 0.6f ? 0.78f : 0.66f).At(x, 0, z)))),
        Box(0.34f, 0.045f, 0.86f, 0.015f).Painted(plank.Marked(Palette.Bark, Building.Planks(0.11f))).At(0.62f, 0.4f),
        Rod(new(0.74f, 0.62f, -0.4f), new(0.74f, 0.62f, 0.4f), 0.024f, 0.024f).Painted(Stuff.Wood),
        Rod(new(0.74f, 0.06f, -0.34f), new(0.74f, 0.38f, 0.34f), 0.02f, 0.02f).Painted(Stuff.Wood),
        Bricks(2).Scaled(0.8f).At(0.62f, 0.42f, 0.1f), Ladder(0.56f).Tipped(-16).At(0.62f, 0, 0.6f));

    static Shape Bricks(int rows) => All(Enumerable.Range(0, rows).SelectMany(row => Enumerable.Range(0, rows - row).Select(i =>
        Box(0.15f, 0.09f, 0.12f, 0.018f).Painted(Stuff.Matte((i + row) % 2 == 0 ? Palette.Copper : Palette.CopperLight))
            .At((i - (rows - row - 1) / 2f) * 0.16f, 0.05f + row * 0.095f))));

    static Shape Ladder(float height) => All(
        Rod(new(0.09f, 0, 0), new(0.075f, height, 0), 0.022f, 0.02f).Mirrored(),
        All(Enumerable.Range(1, 4).Select(i => Rod(new(-0.08f, height * i / 5, 0), new(0.08f, height * i / 5, 0), 0.017f, 0.017f)))).Painted(Stuff.Matte(Palette.WoodLight));
}
