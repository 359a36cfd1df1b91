using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>Where seeds have it warm, from a box with a lid to a house for palms. What grows inside shows green through the panes.</summary>
static class Glasshouses
{
    public static readonly Chain Chain = new("glasshouse", ColdFrame, House, PalmHouse);

    static Material Pane(Tint inside) => Stuff.Gem(0xC9F0F7).Marked(inside, Patterns.Clouds(0.17f, 0.5f)) with { Glow = 0.22f };

    static Shape ColdFrame() => All(
        Box(0.94f, 0.3f, 0.66f, 0.03f).Painted(Stuff.Wood).At(0, 0.15f),
        Box(0.84f, 0.08f, 0.56f, 0.03f).Painted(Stuff.Matte(Palette.Earth)).At(0, 0.29f),
        All(new[] { -0.28f, 0.02f, 0.3f }.Select(static (x, i) => Around(4, static j => Plants.Blade(0.24f, 0.15f, 44, 0, j % 2 == 0 ? Palette.Leaf : Palette.LeafDeep), 20 * i).At(x, 0.31f, 0.1f))),
        (Sash(0.92f, 0.62f, 3, Palette.Leaf)).Tipped(-62).At(0, 0.58f, -0.29f)).Turned(-20).Scaled(1.04f);

    /// <summary>Panes in a white frame, lying flat.</summary>
    static Shape Sash(float width, float depth, int panes, Tint inside) =>
        Box(width - 0.04f, 0.025f, depth - 0.04f, 0.01f).Painted(Pane(inside))
        + (Box(width, 0.05f, 0.05f, 0.012f).At(0, 0, depth / 2) + Box(width, 0.05f, 0.05f, 0.012f).At(0, 0, -depth / 2)
            + All(Enumerable.Range(0, panes + 1).Select(i => Box(0.045f, 0.05f, depth, 0.012f).At(width * ((float)i / panes - 0.5f), 0, 0)))).Painted(Stuff.Plain(Palette.White));

    static Shape House() => All(
        Box(0.8f, 0.16f, 0.66f, 0.02f).Painted(Rocks.Masonry).At(0, 0.08f),
        Building.Walls(0.74f, 0.42f, 0.3f, 0.58f, Pane(Palette.Leaf)).At(0, 0.14f),
        Ribs(0.74f, 0.42f, 0.3f, 0.3f).At(0, 0.14f), Ribs(0.74f, 0.42f, 0.3f, -0.3f).At(0, 0.14f),
        Slope(0.78f, 0.3f, 0.66f).At(0, 0.57f),
        Building.Door(0.2f, 0.34f, Palette.Teal).At(0, 0.06f, 0.32f),
        Pot(Palette.Copper, 0xFF6FA5).At(-0.3f, 0, 0.44f), Pot(Palette.Copper, Palette.Sun).At(0.3f, 0, 0.46f)).Turned(-20).Scaled(1.06f);

    /// <summary>The white bars of a gable.</summary>
    static Shape Ribs(float width, float height, float rise, float z) => All(
        Rod(new(width / 2, 0, z), new(width / 2, height, z), 0.028f, 0.028f).Mirrored(),
        Rod(new(width / 2, height, z), new(0, height + rise, z), 0.028f, 0.028f).Mirrored(),
        Rod(new(-width / 2, height, z), new(width / 2, height, z), 0.022f, 0.022f),
        Rod(new(width / 4, 0, z), new(width / 4, height + rise / 2, z), 0.018f, 0.018f).Mirrored()).Painted(Stuff.Plain(Palette.White));

    static Shape Slope(float width, float rise, float depth)
    {
        float length = MathF.Sqrt(rise * rise + width * width / 4), slope = MathF.Atan2(rise, width / 2) * 180 / MathF.PI;
        return Sash(length, depth, 2, Palette.LeafDeep).At(length / 2, 0).Leaned(-slope).At(0, rise).Mirrored()
            + Rod(new(0, rise + 0.02f, -depth / 2), new(0, rise + 0.02f, depth / 2), 0.03f, 0.03f).Painted(Stuff.Gold);
    }

    static Shape Pot(Tint clay, Tint flower) => Vase(0.02f, new(0.07f, 0), new(0.1f, 0.14f), new(0.12f, 0.15f), new(0, 0.13f)).Painted(Stuff.Matte(clay))
        + Flowers.RoseHead(flower, Palette.Cream).Scaled(0.42f).Tipped(40).At(0, 0.22f) + Around(4, static _ => Plants.Blade(0.14f, 0.09f, 64, 0).At(0, 0.14f), 30);

    /// <summary>Its palm has outgrown the dome.</summary>
    static Shape PalmHouse() => All(
        Disc(0.56f, 0.16f, 0.03f).Painted(Rocks.Masonry).At(0, 0.08f),
        Lathe(0.015f, new(0.5f, 0), new(0.5f, 0.42f), new(0, 0.42f)).Painted(Pane(Palette.LeafDeep)).At(0, 0.14f),
        Egg(0.5f, 0.42f, 0.5f).Painted(Pane(Palette.Leaf)).At(0, 0.56f).Within(Box(2, 1, 2, 0.02f).At(0, 1.06f), 0.02f),
        Around(10, static _ => Rod(new(0.5f, 0.14f, 0), new(0.5f, 0.57f, 0), 0.026f, 0.026f).Painted(Stuff.Plain(Palette.White))),
        Around(10, static _ => Tube([.. Enumerable.Range(0, 7)
            .Select(static i => new Vector4(0.51f * MathF.Cos(i * MathF.PI / 13), 0.56f + 0.43f * MathF.Sin(i * MathF.PI / 13), 0, 0.02f))])
            .Painted(Stuff.Plain(Palette.White))),
        Ring(0.505f, 0.035f).Painted(Stuff.Gold).At(0, 0.57f), Ring(0.2f, 0.03f).Painted(Stuff.Gold).At(0, 0.95f),
        Around(7, static i => Plants.Blade(0.42f, 0.16f, 48 + 10 * (i % 2), 0, i % 2 == 0 ? Palette.Leaf : Palette.LeafDeep)).At(0, 0.95f),
        Building.Door(0.24f, 0.38f, Palette.Violet).At(0, 0.08f, 0.5f),
        Pot(Palette.Copper, 0xFF6FA5).At(-0.36f, 0, 0.6f), Pot(Palette.Copper, 0xFF9A3C).At(0.36f, 0, 0.6f)).Scaled(0.92f);
}
