using SkiaSharp;
using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>The baby's home: a glade like a room, with hedges for walls, two trees for a door, and a round window to the sky.</summary>
static class NurseryGlade
{
    static readonly View view = new(20, 300);
    static readonly Vector2 window = new(0.06f, 1.06f);

    public static IEnumerable<Backdrop> Backdrops => [new("nursery", Backdrop.ScreenWidth, Paint)];

    static void Paint(SKCanvas canvas, int samples)
    {
        var sky = new SkyPainter(canvas, samples, new(0xAEE3F7, Palette.White, 0x6FC4F2, 0xA9E2F5, 0xE4F6EA, 0xFFF6D2));
        sky.Shine(0.3f, -0.05f, 900, 0xFFF6CF, 0.75f);
        sky.Islands((0.54f, 0.31f, 0.5f, 0.45f));
        sky.Clouds((0.47f, 0.24f, 0.34f, 0.2f));
        canvas.DrawSolid(Floor() + Walls() + Frame() + Trunk().At(3.02f, 0, 0.1f) + Trunk().Turned(150).At(-3.02f, 0, 0.1f), 960, 660, 300, view, new(2.5f, 0.3f), samples: samples);
        using var light = Brush.Glow(new(930, 800), 620, ((Tint)0xFFF2B0).Sk(0.34f), ((Tint)0xFFF2B0).Sk(0.12f), ((Tint)0xFFF2B0).Sk(0));
        light.BlendMode = SKBlendMode.Screen;
        canvas.DrawPaint(light);
    }

    static Shape Floor() => All(
        Box(9, 0.4f, 6.4f, 0.1f).At(0, -0.2f, 1.2f).Painted(new Material(0x74A83E) { Soft = 0.4f, Gloss = 0.03f }.Marked(0x8ABD4C, Patterns.Clouds(0.9f, 0.7f))),
        Disc(1, 0.05f, 0.02f).Painted(Stuff.Petal(0xF5D9AE).Marked(0xE88E9E, static (in Vec p) => Lanes.Step(-0.2f, 0.2f, Lanes.Cos(Lanes.Hypot(p.X, p.Z) * 25)))).Stretched(1.5f, 1, 1.15f).At(-0.1f, 0.02f, 1.2f));

    /// <summary>Columns of leafy masses that come nearer toward the sides and leave the window open.</summary>
    static Shape Walls() => All(Enumerable.Range(0, 15).Select(i =>
    {
        var x = (i - 7) * 0.54f;
        var z = -1.25f + 0.09f * x * x;
        float thick = 0.4f + 0.05f * (i * 5 % 3);
        Vector4[] column = [.. Enumerable.Range(0, 5)
            .Select(row => new Vector4(x + 0.24f * (row % 2), 0.18f + row * 0.5f, z - 0.12f * (row % 2), thick))
            .Where(b => Vector2.Distance(new(b.X, b.Y), window) > 0.8f)];
        var blooms = new Vector2[] { new(x, 0.2f + 0.6f * (i * 3 % 4)), new(x + 0.2f, 0.46f + 0.55f * (i * 5 % 4)) }.Where(b => Vector2.Distance(b, window) > 0.95f);
        return All([Plants.Crown(i % 2 == 0 ? 0x4FAE52 : 0x5DB94E, column), .. blooms.Select((b, n) => Bloom(i + n).At(b.X, b.Y, z + 0.46f))]);
    }));

    static Shape Frame() =>
        (Ring(0.64f, 0.075f).Tipped(90).Bumpy(0.02f, 0.2f).Painted(Stuff.Wood)
            + Ring(0.64f, 0.04f).Tipped(88).Painted(Stuff.Matte(Palette.WoodLight)).At(0.01f, 0.02f, 0.05f)
            + All(Enumerable.Range(0, 11).Select(i =>
                (i % 3 == 0 ? Bloom(i) : Leaf(0.22f, 0.13f, 0.02f).Painted(Stuff.Leaf).Leaned(50)).At(0, 0.66f, 0.1f).Leaned(i * 360f / 11))))
        .At(window.X, window.Y, -0.62f);

    static Shape Bloom(int i) => (Plants.Petals(6, 0.12f, 0.1f, 70, i % 3 == 0 ? Palette.Blush : i % 3 == 1 ? Palette.White : Palette.Lilac, Palette.White)
        + Ball(0.035f).Painted(Stuff.Plain(Palette.Sun)).At(0, 0.02f)).Tipped(66);

    static Shape Trunk() => All(
        Melt(0.08f,
            [
                Vase(0.02f, new(0.42f, -0.05f), new(0.27f, 0.3f), new(0.26f, 1.4f), new(0.34f, 2.4f), new(0, 2.4f)),
                .. Enumerable.Range(0, 5).Select(i => Rod(new(0, 0.16f, 0), new(0, 0, 0.6f), 0.14f, 0.06f).Turned(i * 72 + 10))])
            .Painted(Stuff.Matte(Palette.Bark).Marked(Palette.BarkDeep, Patterns.Ribs(11, 0.35f))),
        Plants.Crown(0x4FAE52, new(-0.3f, 2.24f, 0.2f, 0.5f), new(0.4f, 2.2f, 0.1f, 0.52f), new(0, 2.5f, 0, 0.5f)), Mushrooms.Moss(0.24f).At(0.2f, 0.02f, 0.5f));
}
