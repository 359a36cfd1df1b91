using SkiaSharp;
using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>The pictures in the nursery book: its first night, and its first outing.</summary>
static class BabyAlbum
{
    const int Width = 1440;

    public static IEnumerable<Backdrop> Backdrops => [new("album_night", Width, Night), new("album_outing", Width, Outing)];

    static void Night(SKCanvas canvas, int samples)
    {
        var sky = new SkyPainter(canvas, samples, new(0x4A4E9E, 0xFFE9B8, 0x2B2A6E, 0x4A3F96, 0x8A6BC0, 0xE0A6C8));
        sky.Stars(90, 760);
        sky.Shine(0.58f, 0.2f, 520, 0xFFF2C0, 0.8f);
        sky.Clouds((0.1f, 0.74f, 0.5f, 0.3f), (0.7f, 0.7f, 0.42f, 0.3f));
        canvas.DrawSolid(Chores.Moon().Scaled(1.5f), 1130, 250, 330, View.Icon, new(4, 0.5f), samples: samples);
        var bedtime = Meadow(0x4C8A6A, 0x66A874)
            + Playthings.Cradle().At(0.1f, 0.02f, 0)
            + Baby.Asleep.At(-0.24f, 0.2f, 0.02f)
            + Playthings.Duck().Scaled(0.8f).Turned(20).At(1.15f, 0, 0.3f)
            + Playthings.Toy().At(-1.15f, 0.16f, 0.4f);
        canvas.DrawSolid(bedtime, 720, 900, 420, new(14, 420), new(3, 0.4f), samples: samples);
    }

    static void Outing(SKCanvas canvas, int samples)
    {
        var sky = new SkyPainter(canvas, samples, new(0xBDE9F7, Palette.White, 0x58ACEC, 0x9EDCF5, 0xD6F3EE, 0xFFF6D2));
        sky.Shine(0.16f, 0.1f, 620, 0xFFF6CF, 0.9f);
        sky.Rainbow(720, 900, 690, 0.6f);
        sky.Clouds((0.12f, 0.3f, 0.4f, 0.2f), (0.62f, 0.26f, 0.46f, 0.2f));
        var outing = Meadow(0x74B83E, 0x9ACD5C)
            + Baby.Bee.At(-0.1f, 0.02f, 0.1f)
            + Playthings.Duck().At(0.95f, 0, 0.2f)
            + Playthings.Toy().At(-0.95f, 0.2f, 0.35f)
            + All(Enumerable.Range(0, 9).Select(static i => Bloom(i).Tipped(40).At(OnMeadow(-1.6f + i * 0.4f, 0.75f - 1.2f * (i % 2)))));
        canvas.DrawSolid(outing, 720, 900, 420, new(14, 420), new(3, 0.4f), samples: samples);
    }

    static Shape Bloom(int which) =>
        Plants.Petals(6, 0.1f, 0.08f, 70, which % 2 == 0 ? Palette.Blush : Palette.White, Palette.White) + Ball(0.03f).Painted(Stuff.Plain(Palette.Sun)).At(0, 0.02f);

    static Vector3 OnMeadow(float x, float z) => new(x, 0.5f * MathF.Sqrt(1 - x * x / 11.56f - (z + 0.1f) * (z + 0.1f) / 4.84f) - 0.46f, z);

    static Shape Meadow(Tint low, Tint high) => Egg(3.4f, 0.5f, 2.2f).Painted(new Material(low) { Soft = 0.4f, Gloss = 0.03f }.Marked(high, Patterns.Clouds(0.7f, 0.7f))).At(0, -0.5f, -0.1f);
}
