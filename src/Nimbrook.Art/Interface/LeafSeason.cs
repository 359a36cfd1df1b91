using SkiaSharp;
using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>The leaf season's tree, bare until the leaves that were found are hung on it, and the leaves themselves.</summary>
static class LeafSeason
{
    public static IEnumerable<Picture> Pictures =>
    [
        new("leaf_tree", Tree) { View = new(14, 300), Outline = new(3, 0.5f), CastsShadow = false, IsInterface = true },
        .. new (string Name, Func<Shape> Scene)[]
        {
            ("leaf_maple", Maple), ("leaf_oak", Oak), ("leaf_ginkgo", Ginkgo), ("leaf_birch", Birch), ("leaf_rowan", Rowan), ("leaf_golden", Golden),
        }.Select(p => new Picture(p.Name, p.Scene) { View = View.Icon, CastsShadow = false, IsInterface = true }),
    ];

    public static IEnumerable<Plate> Plates => [new("leaf_view", 500, 400, null, Hills)];

    static Material Autumn(Tint colour, Tint tip) => Stuff.Petal(colour).Fading(tip, -0.15f, 0.3f) with { Gloss = 0.25f };

    internal static Shape Maple() => Veined(Palette.Red, Palette.Orange, [(0, 0.42f), (20, 0.2f), (42, 0.4f), (66, 0.18f), (92, 0.36f), (116, 0.16f), (140, 0.24f), (168, 0.12f)]);

    internal static Shape Oak() => Veined(Palette.Copper, Palette.Sun, [(0, 0.42f), (16, 0.3f), (30, 0.37f), (46, 0.22f), (66, 0.32f), (90, 0.17f), (116, 0.28f), (150, 0.16f)], 4);

    static Shape Ginkgo() => Veined(Palette.Sun, 0xFFF0A0, [(0, 0.27f), (12, 0.36f), (34, 0.4f), (60, 0.38f), (74, 0.3f), (120, 0.1f), (170, 0.08f)], 3, 0.1f);

    static Shape Birch() => Veined(Palette.Gold, Palette.LeafLight, [(0, 0.42f), (20, 0.33f), (45, 0.28f), (80, 0.27f), (120, 0.26f), (150, 0.22f)], 3);

    static Shape Rowan() => All(
        All(Enumerable.Range(0, 3).Select(i => Leaf(0.27f, 0.14f, 0.03f, 0, 0.15f).Painted(Autumn(Palette.Rose, Palette.Orange)).Leaned(-62).At(0.01f, -0.2f + i * 0.14f).Mirrored())),
        Leaf(0.3f, 0.15f, 0.03f, 0, 0.15f).Painted(Autumn(Palette.Rose, Palette.Orange)).At(0, 0.16f), Stalk(-0.36f, 0.3f));

    internal static Shape Golden() => Veined(Palette.Gold, Palette.Cream, [(0, 0.42f), (20, 0.2f), (42, 0.4f), (66, 0.18f), (92, 0.36f), (116, 0.16f), (140, 0.24f), (168, 0.12f)]);

    static Shape Stalk(float from, float to) => Rod(new(0, from, 0.03f), new(0, to, 0.04f), 0.024f, 0.01f).Painted(Stuff.Plain(Palette.Bark));

    /// <summary>A leaf whose outline is given by angle from its tip and reach on one side.</summary>
    static Shape Veined(Tint colour, Tint tip, (float Angle, float Reach)[] side, int rounding = 1, float veins = 0.17f)
    {
        Vector2 Point((float Angle, float Reach) p, int flip) => new Vector2(MathF.Sin(p.Angle * MathF.PI / 180) * flip, MathF.Cos(p.Angle * MathF.PI / 180)) * p.Reach;
        Vector2[] outline = [.. side.Select(p => Point(p, 1)), .. side.Reverse().Take(side.Length - 1).Select(p => Point(p, -1))];
        return Slab(0.1f, 0.035f, Lines.Rounded(outline, Vector2.Lerp, rounding, closed: true)).Painted(Autumn(colour, tip)) + Stalk(-0.32f, 0.26f).At(0, 0, 0.03f) + Veins(colour, veins);
    }

    /// <summary>Three pairs of side veins; a narrow leaf has short ones.</summary>
    static Shape Veins(Tint colour, float reach) => All(Enumerable.Range(0, 3).Select(i =>
        Rod(new(0, -0.12f + i * 0.11f, 0.045f), new(reach - i * 0.03f, -0.02f + i * 0.12f, 0.045f), 0.012f, 0.008f)))
        .Painted(Stuff.Plain(colour.Darker(0.22f))).Mirrored();

    /// <summary>Its branches reach where leaves will hang: some 2.7 units wide and 2.5 high.</summary>
    static Shape Tree() => All(
        Melt(0.045f, [Vase(0.02f, new(0.34f, 0), new(0.24f, 0.16f), new(0.19f, 0.6f), new(0.15f, 1.05f), new(0, 1.1f)),
            .. Enumerable.Range(0, 5).Select(i => Rod(new(0, 0.14f, 0), new(0, 0, 0.5f), 0.13f, 0.05f).Turned(i * 72 + 20)),
            .. new (float X, float Y)[] { (-1.26f, 1.2f), (-1.34f, 1.62f), (-0.98f, 2.02f), (-0.36f, 2.32f), (0.2f, 2.4f), (0.86f, 2.1f), (1.34f, 1.68f), (1.28f, 1.22f) }
                .Select(Branch)])
            .Painted(Stuff.Matte(Palette.Bark).Fading(Palette.Wood, 0.3f, 2.2f).Marked(Palette.BarkDeep, Patterns.Clouds(0.16f, 0.5f))),
        Plants.Crown(0x9DBF62,
            [
                new(-1.04f, 1.42f, -0.6f, 0.42f), new(1.04f, 1.42f, -0.6f, 0.42f), new(-0.86f, 1.88f, -0.6f, 0.44f),
                new(0.86f, 1.88f, -0.6f, 0.44f), new(-0.36f, 2.16f, -0.6f, 0.46f), new(0.4f, 2.16f, -0.6f, 0.46f),
                new(0, 1.6f, -0.6f, 0.52f), new(-0.52f, 1.44f, -0.6f, 0.4f), new(0.52f, 1.44f, -0.6f, 0.4f),
            ], 0xE4EFA2),
        Egg(1, 0.1f, 0.62f).Painted(Stuff.Petal(0xA8BE58).Fading(0xD3DA7C, 0, 0.09f)),
        Faces.Pair(0.25f, 18, 4, Faces.ShutEye(0.1f)).At(0, 0.56f, -0.04f),
        Faces.Smile(0.09f).At(0, 0.5f, 0.2f),
        Mushrooms.Toadstool(0.1f, 0.14f, Palette.Red, Palette.Orange, 4).At(0.5f, 0.06f, 0.3f),
        Plants.Tuft(6, 0.24f).At(-0.56f, 0.04f, 0.3f));

    /// <summary>From the trunk to where it ends.</summary>
    static Shape Branch((float X, float Y) end) => Tube(
        new(0, 0.86f, 0, 0.1f), new(end.X * 0.3f, 0.95f + end.Y * 0.16f, 0.04f, 0.068f), new(end.X * 0.72f, end.Y * 0.84f, 0, 0.045f), new(end.X, end.Y, 0, 0.022f));

    /// <summary>A warm afternoon over round hills, as soft as a far view is.</summary>
    static void Hills(SKCanvas canvas)
    {
        var frame = Brush.Rounded(1, 1, 499, 399, 16);
        canvas.Save();
        canvas.ClipRoundRect(frame, antialias: true);
        canvas.Fill(frame, 0xFFD9A0, 0xFFF6DC);
        using (var sun = Brush.Glow(new(110, 90), 200, ((Tint)0xFFFDEE).Sk(), ((Tint)0xFFF0B8).Sk(0.5f), ((Tint)0xFFF0B8).Sk(0))) canvas.DrawCircle(110, 90, 200, sun);
        foreach (var (x, y, width, height, top, bottom) in new (float, float, float, float, Tint, Tint)[]
            { (90, 400, 260, 130, 0xF9C98A, 0xF2B878), (400, 410, 280, 160, 0xF6BE7A, 0xECA868), (240, 440, 420, 120, 0xD9C766, 0xB9B050), (250, 470, 520, 120, 0xB9CC62, 0x94B352) })
        {
            using var hill = Brush.Down(new(0, y - height, 0, y), top.Sk(), bottom.Sk());
            canvas.DrawOval(x, y, width, height, hill);
        }
        canvas.Restore();
        canvas.Edge(frame, 0x8F5B36, 2.5f);
    }
}
