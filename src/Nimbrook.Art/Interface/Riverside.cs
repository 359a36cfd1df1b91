using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>The season's way: a brook between two banks, on which gifts stand, and a boat that sails from step to step.</summary>
static class Riverside
{
    /// <summary>Two steps; the banks repeat after this length.</summary>
    const float Length = 3;

    const float HalfBrook = 0.6f, Near = 4.6f, Far = -3.5f, Terrace = 0.24f;

    static readonly View view = View.Ground with { PixelsPerUnit = 150 };

    public static IEnumerable<Picture> Pictures =>
    [
        new("pass_riverside", () => All(Enumerable.Range(-1, 3).Select(i => Banks().At(i * Length, 0))))
            { View = view, Outline = new(0, 0.2f), CastsShadow = false, IsInterface = true, Finish = OneLength },
        .. new (string Name, Func<Shape> Scene)[]
        {
            ("pass_stone", () => Step(Stuff.Matte(Palette.StoneLight).Fading(Palette.Stone, 0, -0.1f))),
            ("pass_stone_reached", () => Step(Stuff.Shiny(Palette.Sun).Fading(Palette.Orange, 0.02f, -0.1f))),
            ("pass_boat", () => Sail() + Hull().Within(Box(2, 2, 2, 0.01f).At(0, 0, -1))), ("pass_boat_front", () => Hull().Within(Box(2, 2, 2, 0.01f).At(0, 0, 1))),
            ("gift_stump", Stump), ("gift_cushion", Cushion),
        }.Select(p => new Picture(p.Name, p.Scene) { View = View.Ground with { PixelsPerUnit = 220 }, CastsShadow = false, IsInterface = true }),
        .. Dragons.Rigs.Where(r => r.Name.EndsWith("_4"))
            .Select(r => r.Whole with { Name = "portrait_" + r.Name, View = new(12, 360), Outline = new(3, 0.5f), CastsShadow = false, IsInterface = true }),
    ];

    static Raster OneLength(Raster picture, View view)
    {
        int width = (int)(Length * view.PixelsPerUnit), left = (int)picture.Pivot.X - width / 2;
        var result = new Raster(width, picture.Height, picture.Pivot - new Vector2(left, 0));
        for (var y = 0; y < picture.Height; y++)
            for (var x = 0; x < width; x++)
                result[x, y] = picture[left + x, y];
        return result;
    }

    static Shape Banks() => All(
        Box(Length + 0.02f, 0.1f, 2, 0.01f).Painted(new Material(Palette.Water) { Glow = 0.45f, Gloss = 0.3f }.Marked(Palette.WaterLight, Ripples)).At(0, -0.25f),
        Bank(HalfBrook, Near).Painted(Turf(0x7DB058, 0x9CC76E)),
        Bank(HalfBrook - 0.07f, Near).Painted(Stuff.Matte(Palette.Sand)).At(0, -0.09f),
        Bank(-HalfBrook, Far).Painted(Turf(0xD2B468, 0xE6CF90)).At(0, Terrace),
        Bank(-HalfBrook + 0.07f, Far).Painted(Stuff.Gold).At(0, Terrace - 0.1f),
        Bank(-HalfBrook + 0.04f, Far).Painted(Stuff.Matte(Palette.WoodLight)).At(0, Terrace - 0.3f),
        Hedge().At(0, Terrace, Far + 0.2f), Flowers());

    static Material Turf(Tint dark, Tint light) => Stuff.Petal(dark.Mix(light, 0.3f)).Marked(light, (in Vec p) =>
        Lanes.Step(-0.25f, 0.25f, Lanes.Cos(p.X * (MathF.Tau / Length * 2))) * 0.45f) with { Gloss = 0 };

    static Wide Ripples(in Vec p) => Lanes.Step(0.86f, 0.96f,
        Lanes.Cos((p.Z + Lanes.Cos(p.X * (MathF.Tau / Length)) * -0.16f) * 17f + Lanes.Cos(p.X * (MathF.Tau / Length * 2)) * 1.2f)) * 0.8f;

    /// <summary>Ground from the winding shore to a straight edge.</summary>
    static Shape Bank(float shore, float edge)
    {
        const int points = 24;
        var line = Enumerable.Range(0, points + 1).Select(i => (i / (float)points - 0.5f) * (Length + 0.02f))
            .Select(x => new Vector2(x, shore + 0.16f * MathF.Cos(x * MathF.Tau / Length)));
        return Slab(0.24f, 0.002f, [.. line, new(Length / 2 + 0.01f, edge), new(-Length / 2 - 0.01f, edge)]).Tipped(90).At(0, -0.12f);
    }

    static Shape Hedge() => All(Enumerable.Range(0, 6).Select(i => Plants.Crown(i % 2 == 0 ? Palette.Leaf : Palette.LeafDeep,
        new Vector4(0, 0.16f + 0.06f * (i % 3), 0, 0.34f)).At((i - 2.5f) * 0.5f, 0, 0.06f * (i % 2))));

    static Shape Flowers() => All(new (float X, float Z, Tint Colour)[]
        { (-1.36f, 1.3f, Palette.White), (0.1f, 1.1f, Palette.Blush), (1.44f, 1.7f, Palette.White), (0.05f, 2.6f, Palette.Lilac), (-1.45f, 2.9f, Palette.Blush) }
        .Select(f => Bloom(f.Colour).At(f.X, 0, f.Z)))
        + All(new (float X, float Z)[] { (0.02f, -1.3f), (-1.4f, -1.2f), (1.42f, -2.6f), (0.06f, -2.8f) }.Select(f => Bloom(Palette.White).At(f.X, Terrace, f.Z)))
        + Plants.Tuft(6, 0.24f).At(-0.05f, 0, 1.9f) + Plants.Tuft(5, 0.2f).At(1.42f, 0, 1.05f) + Plants.Tuft(6, 0.24f).At(-1.42f, Terrace, -1.9f);

    static Shape Bloom(Tint colour) => Plants.Petals(5, 0.1f, 0.09f, 74, colour, Palette.White).At(0, 0.05f)
        + Ball(0.032f).Painted(Stuff.Plain(Palette.Sun)).At(0, 0.08f);

    static Shape Step(Material stone) => Disc(0.36f, 0.16f, 0.07f).Bumpy(0.015f, 0.3f).Painted(stone)
        + Disc(0.41f, 0.05f, 0.02f).Painted(Stuff.Light(Palette.WaterLight)).At(0, -0.08f);

    /// <summary>Half a walnut shell; the season's brookling sits between its far and its near side.</summary>
    static Shape Hull() => All(
        Vase(0.02f, new(0.02f, -0.06f), new(0.26f, -0.03f), new(0.38f, 0.12f), new(0.4f, 0.27f), new(0.35f, 0.27f), new(0.3f, 0.12f), new(0, 0.06f))
            .Painted(Stuff.Matte(Palette.Wood).Fading(Palette.WoodLight, 0, 0.24f).Marked(Palette.Bark, Patterns.Ribs(14, 0.25f))),
        Ring(0.375f, 0.042f).Painted(Stuff.Plain(Palette.WoodLight)).At(0, 0.27f)).Stretched(1.2f, 1, 0.85f);

    static Shape Sail() => All(
        Rod(new(0.3f, 0.1f, -0.16f), new(0.33f, 0.86f, -0.16f), 0.026f, 0.02f).Painted(Stuff.Wood),
        Leaf(0.56f, 0.36f, 0.022f, 0.25f).Painted(Stuff.Petal(Palette.Leaf).Fading(Palette.LeafLight, 0.1f, 0.5f)).Leaned(-16).At(0.32f, 0.42f, -0.15f));

    static Shape Stump() => All(
        Vase(0.02f, new(0.46f, 0), new(0.38f, 0.06f), new(0.37f, 0.2f), new(0, 0.2f)).Painted(Stuff.Bark),
        Disc(0.36f, 0.04f, 0.015f).Painted(Stuff.Matte(Palette.Sand).Marked(Palette.WoodLight, (in Vec p) => Lanes.Step(0.2f, 0.7f, Lanes.Cos(Lanes.Hypot(p.X, p.Z) * 62f)) * 0.7f)).At(0, 0.22f),
        Plants.Tuft(5, 0.2f).At(-0.4f, 0, 0.14f), Plants.Tuft(4, 0.16f).At(0.42f, 0, 0.1f));

    static Shape Cushion() => All(
        Vase(0.02f, new(0.44f, 0), new(0.42f, 0.05f), new(0.3f, 0.08f), new(0.3f, 0.13f), new(0.38f, 0.17f), new(0, 0.17f)).Painted(Stuff.Gold),
        Egg(0.36f, 0.08f, 0.36f).Painted(Stuff.Petal(Palette.Red).Fading(Palette.Rose, -0.02f, 0.08f)).At(0, 0.19f),
        Ring(0.35f, 0.025f).Painted(Stuff.Gold).At(0, 0.19f));
}
