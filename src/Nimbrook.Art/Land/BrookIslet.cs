using System.Collections.Concurrent;
using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>
/// An islet beside the camp whose brook falls off its edge. The light on its water is drawn at other moments too: shown in turn over the
/// islet, these let the brook flow.
/// </summary>
static class BrookIslet
{
    const int Moments = 3;
    const float Haze = 0.24f, FadeOut = 110;           // a share, and pixels

    static readonly Tint air = 0xBFE6F4;
    static readonly string[] rows = [" ~~~ ~", "~~~~~~", "~~~~~~", " ~~~~ "];
    static readonly Vector2[] course = [new(3.7f, 4.2f), new(3.3f, 2.9f), new(3.7f, 1.5f), new(3.2f, 0.6f), new(3.25f, -0.28f)];

    static readonly ConcurrentDictionary<View, Lazy<Raster>> rests = [];

    public static IEnumerable<Picture> Pictures =>
        [Picture("brook_islet", 0), .. Enumerable.Range(1, Moments - 1).Select(i => Picture($"brook_islet_light_{i}", i) with { Finish = (image, view) => WhatMoved(Seen(image), view) })];

    static Picture Picture(string name, int moment) => new(name, () => Islet(moment))
    {
        View = View.Ground with { PixelsPerUnit = 130 },
        Outline = new(1.6f, 0.15f),
        CastsShadow = false,
        IsInterface = true,
        Finish = (image, _) => Seen(image),
    };

    static Shape Islet(int moment) => All(
        Scenery.Island(LandPlan.Parse(rows, course) with { Moment = moment }, 2),
        Standing(Trees.Chain.Tiers[5](), 1.4f, 2.7f), Standing(Trees.Chain.Tiers[3](), 4.9f, 2.1f), Standing(Trees.Chain.Tiers[2](), 1, 1.5f),
        Standing(Reeds.Chain.Tiers[2](), 2.3f, 0.9f), Standing(Mushrooms.Chain.Tiers[2](), 4.5f, 0.8f));

    static Shape Standing(Shape thing, float x, float y)
    {
        var ground = Grid.ToGround(x, y);
        return thing.At(ground.X, 0, ground.Y);
    }

    /// <summary>Through a little air, into which the fall turns at its end.</summary>
    static Raster Seen(Raster image)
    {
        for (var i = 0; i < image.Pixels.Length; i++)
        {
            var pixel = image.Pixels[i];
            var left = Math.Clamp((image.Height - 4 - i / image.Width) / FadeOut, 0, 1);
            image.Pixels[i] = Vector4.Lerp(pixel, new Vector4(air.Red, air.Green, air.Blue, 1) * pixel.W, Haze) * (left * left * (3 - 2 * left));
        }
        return image;
    }

    static Raster WhatMoved(Raster image, View view)
    {
        var rest = rests.GetOrAdd(view, static view => new(() => Seen(new Tracer(view).Draw(Islet(0), Picture("", 0).Outline)))).Value;
        for (var y = 0; y < image.Height; y++)
            for (var x = 0; x < image.Width; x++)
            {
                int column = x + (int)(rest.Pivot.X - image.Pivot.X), row = y + (int)(rest.Pivot.Y - image.Pivot.Y);
                if (column < 0 || row < 0 || column >= rest.Width || row >= rest.Height) continue;

                image[x, y] *= Math.Clamp((image[x, y] - rest[column, row]).Length() * 12, 0, 1);
            }
        return image.Trimmed();
    }
}
