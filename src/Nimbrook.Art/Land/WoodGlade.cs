using System.Collections.Concurrent;
using SkiaSharp;
using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>A clearing in the wood, with a path that goes on into the light. Each visit of the wood has its own leaves; safe places are golden.</summary>
static class WoodGlade
{
    internal sealed record Look(string Name, Tint Leaves, Tint Top, Tint Ground, Tint Path, Tint Bloom, Air Air, float Shine)
    {
        /// <summary>Of the bushes, and of the toadstools from the middle to the edge.</summary>
        public Tint Bushes { get; init; } = Palette.LeafLight;
        public (Tint Heart, Tint Edge) Caps { get; init; } = (Palette.Red, Palette.Orange);

        /// <summary>Its trees, where they are not those of the valley: each stands on the origin, about 2.9 high, and is told its place in the row.</summary>
        public Func<int, Shape>? Tree { get; init; }

        /// <summary>What stands about in place of toadstools.</summary>
        public Func<Shape>? Small { get; init; }

        /// <summary>How large the squares of its path are; 0: it has none.</summary>
        public float PathStep { get; init; }

        /// <summary>What only grows in this wood, beside the path.</summary>
        public Func<Shape>? Growth { get; init; }
    }

    const float Horizon = 398;

    static readonly View view = new(20, 300);

    /// <summary>Beside the path, the far places first.</summary>
    static readonly (float X, float Y, float Size)[] beside = [(1240, 560, 0.5f), (690, 580, 0.55f), (1390, 690, 0.75f), (520, 760, 0.85f), (1560, 900, 1.1f), (300, 980, 1.2f)];

    static readonly Look[] looks =
    [
        new("wood_blossom",
            Leaves: 0xE8749E,
            Top: 0xFFC9DA,
            Ground: 0x5E9E44,
            Path: 0xD9BC84,
            Bloom: Palette.Blush,
            Air: new(0xFFE3EC, Palette.White, 0xB9E4F2, 0xFFE9EE, 0xFFF3DA),
            Shine: 0.8f),
        new("wood_mist",
            Leaves: 0x2F8C83,
            Top: 0x8FDCC0,
            Ground: 0x3F7F68,
            Path: 0x9DB39A,
            Bloom: Palette.Lilac,
            Air: new(0xBFE6E2, 0xDDF4F0, 0x7FB9CC, 0xBDE3E0, 0xE8F7EE),
            Shine: 0.6f),
        new("wood_maple",
            Leaves: 0xD65F28,
            Top: 0xFFC25C,
            Ground: 0x9A9440,
            Path: 0xDDB67C,
            Bloom: Palette.Sun,
            Air: new(0xFFE2BC, 0xFFF6E4, 0x9CCFE4, 0xFFE0B6, 0xFFF2DC),
            Shine: 0.9f)
        {
            Bushes = Palette.Sun,
            Growth = static () => Harvest.Pumpkin(0.24f) + Harvest.Pumpkin(0.15f).At(0.3f, 0, 0.12f),
        },
        new("wood_frost",
            Leaves: 0x86AECB,
            Top: Palette.White,
            Ground: 0xC9DCEA,
            Path: 0xA9C3D8,
            Bloom: Palette.WaterLight,
            Air: new(0xD9EAF7, Palette.White, 0x9CC4EA, 0xDCEBF8, 0xF6FAFF),
            Shine: 0.5f)
        {
            Bushes = Palette.White,
            Caps = (Palette.Water, Palette.WaterLight),
            Growth = static () => Crests.Icicles().Scaled(2.2f),
        },
        new("wood_night",
            Leaves: 0x3A3C84,
            Top: 0x8277D0,
            Ground: 0x36566A,
            Path: 0x8C8ABC,
            Bloom: Palette.Sun,
            Air: new(0x8F8BD0, 0xE6DEFF, 0x262B66, 0x5A57A8, 0xAC9FE6),
            Shine: 0.45f)
        {
            Bushes = 0x5C86A8,
            Caps = (Palette.Violet, Palette.Lilac),
            Growth = static () => Plants.Stem(0.3f) + Plants.Blade(0.2f, 0.1f, 60, 90) + Plants.Blade(0.2f, 0.1f, 60, -90) + Crests.Star().Scaled(1.2f).At(0, 0.26f),
        },
        new("wood_coral",
            Leaves: 0x9A74E4,
            Top: 0xFFB4D2,
            Ground: 0xDDC48C,
            Path: 0xF7E7C0,
            Bloom: Palette.Teal,
            Air: new(0xA6E4EE, 0xF0FFFC, 0x2F9AC6, 0x84D8E4, 0xDAF7F3),
            Shine: 0.7f)
        {
            Bushes = Palette.Teal,
            Caps = (Palette.Orange, Palette.Sun),
            Growth = static () => Shells.Coral(Palette.Orange) + Shells.Coral(Palette.Rose).Scaled(0.7f).Turned(60).At(0.24f, 0, 0.1f),
        },
        new("wood_gold",
            Leaves: 0xD99A2E,
            Top: 0xFFE98A,
            Ground: 0x8AA83C,
            Path: 0xE8C67E,
            Bloom: Palette.White,
            Air: new(0xFFF2C0, Palette.White, 0xFFE08A, 0xFFF1BE, 0xFFFBE8),
            Shine: 1),
        .. Woods.All.Select(static wood => wood.Glade),
    ];

    /// <summary>The trees behind the clearing, and the clearing itself. Looks that only differ in their colours are drawn at once.</summary>
    static readonly ConcurrentDictionary<int, Lazy<(SKImage[] Behind, SKImage[] Clearing)>> woods = [];

    static readonly Look[] valleyTrees = [.. looks.Where(static look => look.Tree == null)];

    public static IEnumerable<Backdrop> Backdrops => looks.Select(static look => new Backdrop(look.Name, Backdrop.ScreenWidth, (canvas, samples) => Paint(canvas, samples, look)));

    /// <summary>A tree that stands nearer than the clearing, in every season: nothing grows on it.</summary>
    public static IEnumerable<Picture> Pictures => [new("wood_tree", Tree) { View = new(20, 300), Outline = new(4, 0.5f), CastsShadow = false, IsInterface = true }];

    static void Paint(SKCanvas canvas, int samples, Look look)
    {
        var (behind, clearing) = look.Tree == null ? woods.GetOrAdd(samples, static samples => new(() => Grow(samples, valleyTrees))).Value : Grow(samples, look);
        int at = Math.Max(0, Array.IndexOf(valleyTrees, look));
        var sky = new SkyPainter(canvas, samples, look.Air);
        sky.Shine(0.5f, 0.3f, 620, look.Air.Light, 0.9f);
        using var haze = new SKPaint { ColorFilter = Through(look.Air.Haze, 0.45f) };
        canvas.DrawImage(behind[at], 0, 0, SKSamplingOptions.Default, haze);
        canvas.SaveLayer();
        canvas.DrawImage(clearing[at], 0, 0, SKSamplingOptions.Default);
        Dissolve(canvas);
        canvas.Restore();
        if (look.Growth is { } growth)
        {
            var plant = new Tracer(new(20, 260), samples).Draw(growth(), new(2.5f, 0.3f));
            foreach (var (x, y, size) in beside) canvas.DrawRaster(plant, x, y, size);
        }
        Veil(canvas, look.Air.Haze, 0.95f, 620, 90);
        sky.Rays(0.5f, 0.1f, 0.13f * look.Shine);
        Veil(canvas, look.Air.Light, 0.3f * look.Shine, 900, 420);
    }

    static (SKImage[], SKImage[]) Grow(int samples, params Look[] looks) => (
        Draw(view with { PixelsPerUnit = 190 }, samples, 600, OutlineStyle.None, looks.Select(static look => Row(look, 9, 0.62f, 1.1f, gap: 0.5f))),
        Draw(view, samples, 640, new(2.5f, 0.3f), looks
            .Select(static look => Floor(look)
                + (look.Tree == null ? Row(look, 17, 0.54f, -0.9f, gap: 0.95f) : Row(look, 9, 1.08f, -0.9f, gap: 0.95f))
                + Hedge(look)
                + Undergrowth(look))));

    /// <summary>As much of them as is on the screen, and each as soon as it is finished in a few bytes a pixel: together they would take gigabytes.</summary>
    /// <param name="y">Where the origin stands there.</param>
    static SKImage[] Draw(View view, int samples, float y, OutlineStyle outline, IEnumerable<Shape> looks)
    {
        const float aside = Backdrop.ScreenWidth / 2f;
        var tracer = new Tracer(view, samples) { Frame = (new(-aside, y - Backdrop.Height), new(aside, y)) };
        return [.. tracer.Draw(outline, [.. looks]).Select(look =>
        {
            using var screen = SKSurface.Create(new SKImageInfo(Backdrop.ScreenWidth, Backdrop.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
            screen.Canvas.DrawRaster(look, aside, y, 1);
            return screen.Snapshot();
        })];
    }

    /// <summary>Takes away the far edge of the ground with its contour, where the path goes on.</summary>
    static void Dissolve(SKCanvas canvas)
    {
        using var paint = Brush.Glow(new(0, 0), 330, SKColors.Black, SKColors.Black, SKColors.Transparent);
        paint.BlendMode = SKBlendMode.DstOut;
        Flat(canvas, paint, 0.13f);
    }

    /// <summary>Light and mist where the ground ends, so that nobody sees that it does.</summary>
    static void Veil(SKCanvas canvas, Tint colour, float strength, float width, float height)
    {
        using var paint = Brush.Glow(new(0, 0), width, colour.Sk(strength), colour.Sk(strength * 0.6f), colour.Sk(0));
        Flat(canvas, paint, height / width);
    }

    /// <summary>Around the end of the path.</summary>
    static void Flat(SKCanvas canvas, SKPaint paint, float height)
    {
        canvas.Save();
        canvas.Translate(Backdrop.ScreenWidth / 2, Horizon);
        canvas.Scale(1, height);
        canvas.DrawPaint(paint);
        canvas.Restore();
    }

    static SKColorFilter Through(Tint haze, float share)
    {
        float clear = 1 - share;
        return SKColorFilter.CreateColorMatrix([clear, 0, 0, 0, haze.Red * share, 0, clear, 0, 0, haze.Green * share, 0, 0, clear, 0, haze.Blue * share, 0, 0, 0, 1, 0]);
    }

    static Shape Floor(Look look) => All(
        Box(9, 0.4f, 6.8f, 0.1f).At(0, -0.2f, 1).Painted(new Material(look.Ground) { Soft = 0.4f, Gloss = 0.03f }.Marked(look.Ground.Mix(Palette.LeafLight, 0.3f), Patterns.Clouds(0.9f, 0.7f))
            .Marked(look.Path, (in Vec p) => Lanes.Step(0.12f, -0.12f, Lanes.Abs(p.X - Lanes.Sin(p.Z * 1.5f) * 0.22f) - (p.Z * 0.2f + Lanes.Of(0.75f))) * Squares(p, look.PathStep) * 0.85f)));

    static Wide Squares(in Vec p, float step) => step == 0 ? Lanes.One : Lanes.Step(-0.05f, 0.05f, Lanes.Sin(p.X * (MathF.PI / step)) * Lanes.Sin(p.Z * (MathF.PI / step)));

    /// <summary>Trees side by side, nearer toward the sides, open in the middle where the path goes on.</summary>
    static Shape Row(Look look, int count, float step, float depth, float gap) => All(Enumerable.Range(0, count).Select(i =>
    {
        float x = (i - (count - 1) / 2f) * step, z = depth - 0.3f + 0.09f * x * x;
        if (MathF.Abs(x) < gap) return Ball(0.01f).At(x, -1, z);

        if (look.Tree != null) return look.Tree(i).At(x, 0, z);

        Vector4[] leaves = [.. Enumerable.Range(0, 4).Select(row => new Vector4(x + 0.26f * (row % 2) - 0.13f, 1.16f + row * 0.46f, z - 0.14f * (row % 2), 0.42f + 0.05f * (i * 5 % 3)))];
        return Trees.Trunk(1.2f, 0.13f + 0.03f * (i % 3)).Turned(i * 50).At(x, 0, z) + Plants.Crown(look.Leaves.Mix(look.Top, 0.12f * (i % 3)), leaves, look.Top);
    }));

    /// <summary>At the far edge of the ground.</summary>
    /// <summary>Open in the middle, where the path goes on.</summary>
    static Shape Hedge(Look look)
    {
        var bushes = Enumerable.Range(0, 26).Where(static i => i is < 11 or > 14).Select(static i => new Vector4((i - 12.5f) * 0.36f, 0.1f, -2.2f, 0.26f + 0.04f * (i * 5 % 3)));
        return Plants.Crown(look.Leaves.Mix(Palette.LeafDeep, 0.7f), [.. bushes], look.Leaves);
    }

    static Shape Undergrowth(Look look) => All(Enumerable.Range(0, 22).Select(i =>
    {
        float side = i % 2 == 0 ? 1 : -1, x = side * (1.25f + 0.21f * (i / 2) * (1 + i % 3 * 0.06f)), z = -0.6f + 0.5f * (i * 7 % 6);
        var what = ((i + i / 2) % 4) switch
        {
            0 => Plants.Crown(look.Leaves.Mix(Palette.LeafDeep, 0.6f), [new(0, 0.14f, 0, 0.2f), new(0.2f, 0.1f, 0.05f, 0.15f)], look.Bushes),
            1 => look.Small?.Invoke() ?? Mushrooms.Toadstool(0.2f, 0.26f, look.Caps.Heart, look.Caps.Edge, 6),
            2 => Plants.Tuft(7, 0.3f),
            _ => Plants.Tuft(5, 0.2f) + Plants.Petals(6, 0.13f, 0.1f, 60, look.Bloom, Palette.White).At(0, 0.2f),
        };
        return what.At(x, 0, z);
    }));

    static Shape Tree() => Melt(0.08f,
        [
            Vase(0.02f, new(0.42f, -0.05f), new(0.27f, 0.3f), new(0.25f, 1.6f), new(0.3f, 3), new(0, 3)),
            .. Enumerable.Range(0, 5).Select(i => Rod(new(0, 0.16f, 0), new(0, 0, 0.6f), 0.14f, 0.06f).Turned(i * 72 + 10))])
        .Painted(Stuff.Matte(Palette.Bark).Marked(Palette.BarkDeep, Patterns.Ribs(11, 0.35f)));
}
