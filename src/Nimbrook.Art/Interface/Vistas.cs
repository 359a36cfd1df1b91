using SkiaSharp;
using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>The places that windows are about, as broad pictures with room in the middle: things and folk stand there on the ground.</summary>
static class Vistas
{
    const int Width = 420, Height = 176;
    const float Unit = 62, Ground = 138;                // of the canvas: to one of the things, and from above to where they stand

    static readonly View view = new(15, 300);
    static readonly OutlineStyle outline = new(2, 0.45f);

    public static IEnumerable<Plate> Plates =>
    [
        new("view_camp", Width, Height, null, Camp), new("view_leaves", Width, Height, null, Leaves), new("view_night", Width, Height, null, Night),
        new("view_shore", Width, Height, null, Shore),
        new("view_workshop", Width, Height, null, Workshop), new("view_market", Width, Height, null, Stall), new("view_burrow", Width, Height, null, Burrow),
        new("view_films", Width, Height, null, Films), new("view_cave", Width, Height, null, Cave),
        new("view_sky", Width, Height, null, Sky), new("view_chest", Width, Height, null, Chest),
        new("hills", 670, 200, null, static canvas => Hills(canvas, 0x8CCB72, 0x98D27C, Turf(0x74B83E, 0x9ACD5C), Bloom)),
        new("hills_sand", 670, 200, null, static canvas => Hills(canvas, 0xE9C58C, 0xF0D29C, Turf(0xE8BC78, 0xF8DCA0), static i => Shells.Chain.Tiers[i % 2]().Scaled(0.3f).Turned(i * 50))),
    ];

    static void Camp(SKCanvas canvas) => Outside(canvas, 0x8F5B36, new(0xBDE9F7, Palette.White, 0x58ACEC, 0x9EDCF5, 0xD6F3EE, 0xFFF6D2), static sky =>
    {
        sky.Shine(0.2f, 0.15f, 700, 0xFFF6CF, 0.8f);
        sky.Islands((0.86f, 0.42f, 0.7f, 0.5f));
        sky.RisingBrook(0.3f, 0.62f, 0.9f);
        sky.Clouds((0.08f, 0.3f, 0.5f, 0.25f), (0.62f, 0.26f, 0.45f, 0.35f));
    }, Hill(0x74B83E, 0x9ACD5C) + Trees.Chain.Tiers[4]().Scaled(1.1f).At(-2.8f, 0.1f, -0.5f) + Trees.Chain.Tiers[5]().Scaled(1.15f).At(2.85f, 0.08f, -0.5f) + Blooms());

    /// <summary>Below any sky: hills as broad as the largest window, with nothing behind them.</summary>
    static void Hills(SKCanvas canvas, Tint left, Tint right, Material ground, Func<int, Shape> growth)
    {
        const float broad = 9.5f, high = 1.3f, deep = 2.4f, low = -0.95f;
        canvas.DrawSolid(Egg(3.4f, 0.9f, 1).Painted(Far(left)).At(-3.4f, -0.55f, -2.4f) + Egg(2.8f, 1.1f, 1).Painted(Far(right)).At(3.9f, -0.65f, -2.6f)
            + Egg(broad, high, deep).Painted(ground).At(0, low, 0)
            + All(Enumerable.Range(0, 16).Select(i =>
            {
                float x = i * 0.7f - 5.2f, z = 0.5f + 0.2f * (i * 4 % 7);
                return growth(i).At(x, low + high * MathF.Sqrt(1 - x * x / (broad * broad) - z * z / (deep * deep)), z);
            })), 335, 84, Unit, view, outline);
    }

    static Material Far(Tint colour) => Stuff.Matte(colour).Fading(colour.Lighter(0.3f), -0.2f, 0.7f);

    static void Leaves(SKCanvas canvas) => Outside(canvas, 0x8F5B36, new(0xF0AE86, 0xFFE6C2, 0x8FB4D8, 0xF6D8B0, 0xFFD9A0, 0xFFF0C8), static sky =>
    {
        sky.Shine(0.25f, 0.3f, 700, 0xFFF6CF, 0.8f);
        sky.Islands((0.74f, 0.44f, 0.6f, 0.5f));
        sky.Clouds((0.1f, 0.3f, 0.5f, 0.25f), (0.6f, 0.26f, 0.45f, 0.35f));
    }, Hill(0xB59A3C, 0xD6BC58) + Maple(0xD65F28).At(-2.8f, 0.1f, -0.5f) + Maple(0xE0902E).Turned(70).At(2.85f, 0.08f, -0.5f)
        + All(Enumerable.Range(0, 12).Select(static i => (i % 3 == 0 ? LeafSeason.Golden() : i % 3 == 1 ? LeafSeason.Maple() : LeafSeason.Oak()).Scaled(0.36f).Leaned(i * 47).Tipped(-72)
            .At((i % 2 == 0 ? -1 : 1) * (1.2f + i * 0.17f), 0.32f - i * 0.016f, 0.6f + 0.35f * (i * 3 % 4) / 3))));

    static Shape Maple(Tint colour) => Rod(default, new(0, 0.7f, 0), 0.16f, 0.1f).Painted(Stuff.Bark)
        + Plants.Crown(colour, [new(-0.3f, 0.9f, 0, 0.36f), new(0.32f, 0.92f, 0, 0.36f), new(0, 1.24f, 0, 0.42f)], Palette.Sun);

    static void Night(SKCanvas canvas) => Outside(canvas, 0x3B3570, new(0x6F74C8, 0xD6DCFF, 0x1F2560, 0x3C418F, 0x7A6BC0, 0xD99CC8), static sky =>
    {
        sky.Stars(120, 800);
        sky.Moon(0.8f, 0.3f);
        sky.Clouds((0.12f, 0.4f, 0.5f, 0.5f), (0.56f, 0.62f, 0.6f, 0.5f));
    }, Hill(0x3F7A68, 0x5A9C78) + Places.Leafhouse().Scaled(1.25f).Turned(14).At(-2.75f, 0.1f, -0.4f) + Lanterns.Chain.Tiers[4]().Scaled(0.95f).At(2.7f, 0.1f, 0) + Blooms());

    static void Shore(SKCanvas canvas) => Outside(canvas, 0x8A5A4A, new(0xC79BC4, 0xFFD9B8, 0x4C63C4, 0x8E88D6, 0xEBA6BE, 0xFFCF94), static sky =>
    {
        sky.Shine(0.3f, 0.7f, 800, 0xFFE9A8, 0.8f);
        sky.Beacon(0.72f, 0.66f, 130);
        sky.Clouds((0.1f, 0.36f, 0.5f, 0.35f), (0.5f, 0.7f, 0.75f, 0.2f), (0.9f, 0.74f, 0.8f, 0.15f), (0.2f, 0.76f, 0.8f, 0.1f));
    }, Hill(0xE9C88C, 0xF8E3B4)
        + FarShore.Palm().Scaled(1.5f).At(-3, 0, -0.4f)
        + Shells.Chain.Tiers[1]().Scaled(0.8f).At(-1.9f, 0.26f, 0.7f)
        + Harbour.Starfish(0.16f).Tipped(-70).At(2.1f, 0.36f, 0.8f)
        + Harbour.Chain.Tiers[1]().Scaled(0.95f).At(2.85f, 0.16f, 0));

    static void Stall(SKCanvas canvas) => Outside(canvas, 0x8F5B36, new(0xBDE9F7, Palette.White, 0x58ACEC, 0x9EDCF5, 0xD6F3EE, 0xFFF6D2), static sky =>
    {
        sky.Shine(0.6f, 0.3f, 600, 0xFFF6CF, 0.7f);
        sky.Islands((0.2f, 0.52f, 0.8f, 0.4f));
        sky.Clouds((0.55f, 0.5f, 0.5f, 0.3f), (0.84f, 0.6f, 0.6f, 0.2f));
    }, Counter() + Awning()
        + (Rod(new(0, -0.2f, 0), new(0, 2.6f, 0), 0.11f, 0.1f).Painted(Stuff.Wood) + Lanterns.Chain.Tiers[3]().Scaled(0.62f).At(-0.42f, 1.15f, 0.2f))
            .At(3.15f, 0, 0).Mirrored());

    static void Workshop(SKCanvas canvas) => Inside(canvas, 0x6B3F2A, Boards(0xC48A52, 0x9A6238) + Counter()
        + Window().At(-2.3f, 1.2f, -1.1f)
        + All(Enumerable.Range(0, 5).Select(static i => Tool(i).At(1.35f + i * 0.42f, 1.66f, -1)))
        + Rod(new(1.1f, 1.72f, -1.02f), new(3.3f, 1.72f, -1.02f), 0.035f, 0.035f).Painted(Stuff.Matte(Palette.WoodLight))
        + Bricks.Chain.Tiers[1]().Scaled(0.7f).At(-3, 0.06f, 0.1f) + StoneworkPile().At(2.85f, 0.06f, 0.1f));

    static void Burrow(SKCanvas canvas) => Inside(canvas, 0x6B3F2A, Earth() + Floor()
        + Window().At(-2.2f, 1.15f, -1)
        + Shelf().At(2.25f, 0.62f, -1) + Lanterns.Chain.Tiers[2]().Scaled(0.6f).At(-3.1f, 0.02f, 0.2f) + Trees.Chain.Tiers[1]().Scaled(0.7f).At(3.15f, 0.02f, 0.3f));

    /// <summary>A sheet between two trees, and somebody has brought a lamp.</summary>
    static void Films(SKCanvas canvas)
    {
        Outside(canvas, 0x3B3570, new(0x8A6FC0, 0xE6D4FF, 0x2B2A6E, 0x5A4AA8, 0xB078C0, 0xF0A8B8), static sky =>
        {
            sky.Stars(90, 640);
            sky.Clouds((0.06f, 0.5f, 0.5f, 0.5f), (0.94f, 0.46f, 0.5f, 0.5f));
        }, Hill(0x4C8A6A, 0x66A874) + Trees.Chain.Tiers[4]().Scaled(1.35f).At(-2.75f, 0.05f, -0.5f) + Trees.Chain.Tiers[4]().Scaled(1.35f).Turned(80).At(2.75f, 0.05f, -0.5f)
            + Box(3.9f, 1.72f, 0.05f, 0.03f).Painted(Stuff.Light(0xFFF9E4).Fading(0xFFE9BC, 0.3f, -0.9f)).At(0, 1.16f, -0.7f)
            + Rod(new(-2.6f, 2.03f, -0.7f), new(2.6f, 2.03f, -0.7f), 0.03f, 0.03f).Painted(Stuff.Matte(Palette.Cream)) + Blooms());
        using var light = Brush.Glow(new(Width / 2, 70), 150, ((Tint)0xFFF6CF).Sk(0.5f), ((Tint)0xFFE9A8).Sk(0.16f), ((Tint)0xFFE9A8).Sk(0));
        light.BlendMode = SKBlendMode.Screen;
        canvas.DrawRoundRect(Pane, light);
    }

    static void Cave(SKCanvas canvas)
    {
        var rock = Stuff.Matte(0x6A4FA8).Fading(0x3C2E78, 0.6f, 2.4f).Marked(0x5A419A, Patterns.Clouds(0.5f, 0.8f));
        Inside(canvas, 0x3F2678, Egg(5, 3.4f, 1).Painted(rock).At(0, 0.4f, -2.2f)
            + Hill(0x5B4A9A, 0x7A68BC)
            + Crystals.Chain.Tiers[3]().Scaled(1.35f).At(-2.75f, 0.1f, -0.3f)
            + Crystals.Chain.Tiers[4]().Scaled(1.2f).At(2.8f, 0.1f, -0.3f)
            + Crystals.Chain.Tiers[2]().Scaled(0.8f).At(-1.75f, 0.28f, -0.5f)
            + Crystals.Chain.Tiers[1]().Scaled(0.8f).At(1.7f, 0.28f, -0.4f));
        using var light = Brush.Glow(new(Width / 2, 80), 170, ((Tint)0xFFC8F0).Sk(0.6f), ((Tint)0xC79BFF).Sk(0.25f), ((Tint)0xC79BFF).Sk(0));
        light.BlendMode = SKBlendMode.Screen;
        canvas.DrawRoundRect(Pane, light);
    }

    /// <summary>Above the clouds, where balloons are.</summary>
    static void Sky(SKCanvas canvas) => Outside(canvas, 0x8F5B36, new(0xCDEFFA, Palette.White, 0x4E9FE6, 0x8FD3F4, 0xCDEFFA, 0xFFF0D2), static sky =>
    {
        sky.Shine(0.82f, 0.26f, 620, 0xFFF6CF, 0.9f);
        sky.Clouds((0.1f, 0.3f, 0.45f, 0.35f), (0.52f, 0.24f, 0.35f, 0.5f));
        sky.Islands((0.16f, 0.5f, 0.75f, 0.35f), (0.9f, 0.48f, 0.5f, 0.55f));
        sky.RisingBrook(0.64f, 0.62f, 0.9f);
        sky.Clouds(
            (0.3f, 0.78f, 1, 0.25f), (0.72f, 0.76f, 1.1f, 0.25f), (0.02f, 0.8f, 1.2f, 0.15f), (0.98f, 0.82f, 1.3f, 0.12f),
            (0.2f, 0.88f, 1.3f, 0.05f), (0.5f, 0.88f, 1.35f, 0.05f), (0.8f, 0.91f, 1.3f, 0));
    });

    /// <summary>What lies in a chest sees it like this.</summary>
    static void Chest(SKCanvas canvas)
    {
        Inside(canvas, 0x9A5E1C, Box(8, 4, 0.1f, 0.02f).Painted(Stuff.Petal(0xB98BE8).Fading(0x8C5CC8, 1.6f, -0.4f).Marked(0x7446B0, static (in Vec p) =>
                Lanes.Step(0.9f, 0.99f, Lanes.Max(Lanes.Cos((p.X + p.Y) * 7), Lanes.Cos((p.X - p.Y) * 7))) * 0.8f)).At(0, 1.2f, -1.2f)
            + All(Enumerable.Range(-7, 15).SelectMany(static i => Enumerable.Range(0, 4)
                .Select(j => Ball(0.05f).Painted(Stuff.Gold).At(i * MathF.Tau / 14, 1.2f + (j * 2 - 3 + Math.Abs(i % 2) + 1) * MathF.PI / 7, -1.14f))))
            + Box(8, 0.1f, 3, 0.02f).Painted(Stuff.Petal(0x9C6CD6).Fading(0x7C4CB8, -1, 1)).At(0, -0.06f, 0.3f)
            + Rod(new(-4, 2.32f, -1), new(4, 2.32f, -1), 0.12f, 0.12f).Painted(Stuff.Gold)
            + Treasure.Mound(0.85f, 26).At(-2.95f, -0.1f, -0.2f) + Treasure.Mound(0.75f, 22).At(3, -0.1f, -0.2f)
            + Crystals.Brilliant(0.2f, Palette.Rose).At(-2.35f, 0.3f, 0.5f)
            + Crystals.Brilliant(0.17f, Palette.Water).At(2.3f, 0.2f, 0.5f)
            + Crystals.Brilliant(0.15f, Palette.Teal).At(2.75f, 0.42f, 0.5f));
        using var light = Brush.Glow(new(Width / 2, 60), 170, ((Tint)0xFFF0C8).Sk(0.5f), ((Tint)0xFFD8A8).Sk(0.2f), ((Tint)0xFFD8A8).Sk(0));
        light.BlendMode = SKBlendMode.Screen;
        canvas.DrawRoundRect(Pane, light);
    }

    // How a place is put together.

    static SKRoundRect Pane => Brush.Rounded(2, 2, Width - 2, Height - 2, 11);

    /// <summary>Below a sky, of which the middle is seen.</summary>
    static void Outside(SKCanvas canvas, Tint frame, Air air, Action<SkyPainter> sky, Shape? land = null) => Framed(canvas, frame, () =>
    {
        canvas.Save();
        canvas.Scale((float)Width / Backdrop.ScreenWidth);
        canvas.Translate(0, -180);
        sky(new(canvas, 3, air));
        canvas.Restore();
        if (land != null) canvas.DrawSolid(land, Width / 2, Ground, Unit, view, outline);
    });

    static void Inside(SKCanvas canvas, Tint frame, Shape room) => Framed(canvas, frame, () => canvas.DrawSolid(room, Width / 2, Ground, Unit, view, outline));

    static void Framed(SKCanvas canvas, Tint frame, Action paint)
    {
        canvas.Save();
        canvas.ClipRoundRect(Pane, antialias: true);
        paint();
        canvas.Edge(Pane.Inset(2.5f), Palette.Ink, 5, 0.08f);
        canvas.Restore();
        canvas.Edge(Pane, frame, 2);
        canvas.Edge(Pane.Inset(-0.5f), frame.Lighter(0.5f), 1);
        canvas.Edge(Pane.Inset(1.5f), Palette.White, 1, 0.5f);
    }

    // What stands in several of them.

    static Shape Hill(Tint low, Tint high) => Egg(5.4f, 0.8f, 2.2f).Painted(Turf(low, high)).At(0, -0.45f, 0);

    static Material Turf(Tint low, Tint high) => new Material(low) { Soft = 0.4f, Gloss = 0.03f }.Marked(high, Patterns.Clouds(0.7f, 0.7f));

    static Shape Blooms() => All(Enumerable.Range(0, 10).Select(static i => Bloom(i).At((i % 2 == 0 ? -1 : 1) * (1.3f + i * 0.2f), 0.2f - i * 0.012f, 1 + 0.3f * (i * 3 % 4) / 3)));

    static Shape Bloom(int which) => (Plants.Petals(6, 0.1f, 0.08f, 70, which % 2 == 0 ? Palette.Blush : Palette.White, Palette.White)
        + Ball(0.03f).Painted(Stuff.Plain(Palette.Sun)).At(0, 0.02f)).Tipped(40);

    static Shape Counter() => All(
        Box(7.4f, 0.12f, 1.7f, 0.04f).Painted(Stuff.Matte(Palette.Wood).Marked(Palette.Bark, Patterns.Clouds(0.3f, 0.5f))).At(0, 0, 0.1f),
        Box(7.4f, 0.9f, 0.1f, 0.04f).Painted(Stuff.Matte(Palette.WoodLight).Fading(Palette.Wood, 0.3f, -0.4f).Marked(Palette.Wood, Building.Planks(0.5f))).At(0, -0.44f, 0.94f));

    static Shape Awning() => All(Enumerable.Range(-7, 15).Select(static i => Melt(0.05f, Box(0.49f, 0.7f, 0.08f, 0.03f).At(0, 0.3f), Disc(0.24f, 0.08f, 0.03f).Tipped(90).At(0, -0.02f))
        .Painted(Stuff.Petal(i % 2 == 0 ? Palette.Red : Palette.White).Fading(i % 2 == 0 ? Palette.Rose : Palette.Cream, 0.2f, -0.2f)).At(i * 0.49f, 2, 0.6f)));

    static Shape Boards(Tint wood, Tint seam) => Box(8, 4, 0.1f, 0.02f).Painted(Stuff.Matte(wood).Fading(wood.Lighter(0.16f), -0.6f, 0.9f).Marked(seam, Building.Planks(0.62f))).At(0, 1.2f, -1.2f);

    static Shape Earth() => Box(8, 4, 0.1f, 0.02f).Bumpy(0.02f, 0.5f)
        .Painted(Stuff.Matte(0xD9A574).Fading(0xECC596, -0.6f, 0.9f).Marked(0xC8905F, Patterns.Clouds(0.4f, 0.6f))).At(0, 1.2f, -1.2f);

    static Shape Floor() => Box(8, 0.1f, 3, 0.02f).Painted(Stuff.Matte(Palette.Wood).Marked(Palette.Bark, Building.Planks(0.7f))).At(0, -0.06f, 0.3f)
        + Disc(1, 0.05f, 0.02f).Painted(Stuff.Petal(0xF5D9AE).Marked(0xE88E9E, static (in Vec p) => Lanes.Step(-0.2f, 0.2f, Lanes.Cos(Lanes.Hypot(p.X, p.Z) * 25)))).Stretched(1.9f, 1, 0.72f).At(0, 0.02f, 0.2f);

    /// <summary>Round, with the valley's sky in it.</summary>
    static Shape Window() => Disc(0.6f, 0.06f, 0.01f).Tipped(90).Painted(Stuff.Light(0x9EDCF5).Fading(0xE9F8F6, 0.3f, -0.5f))
        + Ring(0.62f, 0.085f).Tipped(90).Painted(Stuff.Wood).At(0, 0, 0.03f)
        + Egg(0.4f, 0.13f, 0.03f).Painted(Stuff.Light(0xA1D25B)).At(0, -0.4f, 0.03f) + Egg(0.2f, 0.08f, 0.03f).Painted(Stuff.Light(Palette.White)).At(-0.14f, 0.16f, 0.03f)
        + Box(0.07f, 1.2f, 0.06f, 0.02f).Painted(Stuff.Wood).At(0, 0, 0.05f) + Box(1.2f, 0.07f, 0.06f, 0.02f).Painted(Stuff.Wood).At(0, 0, 0.05f);

    /// <summary>Two rows of books, and what was put down between them.</summary>
    static Shape Shelf()
    {
        Tint[] colours = [Palette.Red, Palette.Teal, Palette.Sun, Palette.Violet, Palette.Leaf, Palette.Blue, Palette.Orange];
        return All(new[] { 0f, 0.74f }.Select(y => Box(2, 0.08f, 0.4f, 0.02f).Painted(Stuff.Matte(Palette.WoodLight)).At(0, y, 0)
            + All(Enumerable.Range(0, 9).Where(i => i != (y == 0 ? 6 : 2)).Select(i => Box(0.15f, 0.38f + 0.06f * (i * 5 % 4), 0.26f, 0.03f)
                .Painted(Stuff.Matte(colours[(i * 3 + (y == 0 ? 0 : 2)) % 7]).Marked(Palette.Sun, Patterns.Bands(4, 0.12f))).Leaned(i == 5 ? 9 : 0).At(-0.8f + i * 0.19f, y + 0.26f, 0.04f)))))
            + Crystals.Chain.Tiers[1]().Scaled(0.5f).At(0.36f, 0.04f, 0.06f) + Mushrooms.Chain.Tiers[1]().Scaled(0.55f).At(-0.42f, 0.78f, 0.06f);
    }

    /// <summary>Hangs from its handle.</summary>
    static Shape Tool(int which) => which % 3 == 0
        ? Rod(default, new(0, -0.5f, 0), 0.035f, 0.04f).Painted(Stuff.Matte(Palette.WoodLight)) + Box(0.3f, 0.14f, 0.14f, 0.03f).Painted(Stuff.Silver).At(0, -0.54f)
        : which % 3 == 1 ? Rod(default, new(0, -0.24f, 0), 0.035f, 0.04f).Painted(Stuff.Matte(Palette.Red))
            + Slab(0.04f, 0.01f, new(-0.1f, -0.2f), new(0.1f, -0.2f), new(0.03f, -0.76f), new(-0.06f, -0.76f)).Painted(Stuff.Silver)
        : Rod(default, new(0, -0.56f, 0), 0.03f, 0.035f).Painted(Stuff.Matte(Palette.Wood))
            + Melt(0.04f, Box(0.2f, 0.16f, 0.06f, 0.02f), Rod(new(0, -0.1f, 0), new(0, -0.22f, 0), 0.08f, 0.02f)).Painted(Stuff.Silver).At(0, -0.58f);

    static Shape StoneworkPile() => Rocks.Chain.Tiers[2]().Scaled(0.8f);
}
