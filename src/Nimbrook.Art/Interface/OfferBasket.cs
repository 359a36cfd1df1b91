using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>A wicker basket in two layers: what is on offer stands between its back and its front.</summary>
static class OfferBasket
{
    const float Low = 0.86f, High = 1.12f, Height = 0.74f;

    public static IEnumerable<Picture> Pictures => new (string Name, Func<Shape> Scene)[] { ("basket_back", Back), ("basket_front", Front) }
        .Select(p => new Picture(p.Name, p.Scene) { View = new(16, 300), Outline = new(3, 0.5f), CastsShadow = false, IsInterface = true });

    static Material Wicker => Stuff.Matte(Palette.WoodLight).Marked(Palette.Bark, (in Vec p) =>
        Lanes.Step(-0.1f, 0.5f, Lanes.Cos(Lanes.Angle(p.X, p.Z) * 22f) * Lanes.Cos(p.Y * 30f)) * 0.75f);

    static Shape Back() => All(
        Wall().Within(Box(4, 4, 2, 0.01f).At(0, 0, -1.02f)),
        Rim(180),
        Tube([.. Enumerable.Range(0, 13).Select(i => i * MathF.PI / 12).Select(a => new Vector4(MathF.Cos(a) * High, Height + MathF.Sin(a) * 1.3f, 0, 0.075f))])
            .Painted(Stuff.Matte(Palette.Wood).Marked(Palette.WoodLight, (in Vec p) => Lanes.Step(-0.2f, 0.2f, Lanes.Cos((p.X + p.Y) * 22f)))));

    static Shape Front() => All(Wall().Within(Box(4, 4, 2, 0.01f).At(0, 0, 0.98f)), Rim(0), Cloth());

    static Shape Wall() => Vase(0.02f, new(Low, 0), new(Low * 1.06f, 0.1f), new(High, Height), new(High - 0.08f, Height), new(Low, 0.12f), new(0, 0.1f)).Painted(Wicker);

    static Shape Rim(float turn) => All(Enumerable.Range(0, 19).Select(i => Egg(0.11f, 0.075f, 0.075f).Leaned(26).At(0, Height, High - 0.03f).Turned(-90 + i * 10 + turn)))
        .Painted(Stuff.Matte(Palette.Wood).Fading(Palette.WoodLight, Height - 0.05f, Height + 0.06f));

    /// <summary>The corner of a checked napkin that hangs over the rim.</summary>
    static Shape Cloth() => Vase(0.02f,
        new(Low + 0.06f, 0), new(High + 0.04f, Height), new(High + 0.09f, Height + 0.07f), new(High - 0.14f, Height + 0.1f), new(High - 0.14f, Height + 0.05f),
        new(Low - 0.04f, 0.02f))
        .Within(Slab(1.4f, 0.03f, new(-0.86f, 1), new(0.86f, 1), new(0.8f, 0.68f), new(0.08f, 0.12f), new(-0.08f, 0.12f), new(-0.8f, 0.68f)).At(0, 0, 1.1f), 0.03f)
        .Painted(Stuff.Petal(Palette.White).Marked(Palette.Red, (in Vec p) =>
            (Lanes.Step(-0.1f, 0.1f, Lanes.Cos(Lanes.Angle(p.X, p.Z) * 26f)) + Lanes.Step(-0.1f, 0.1f, Lanes.Cos(p.Y * 28f))) * 0.42f));
}
