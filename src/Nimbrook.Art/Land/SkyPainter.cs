using System.Collections.Concurrent;
using SkiaSharp;

namespace Nimbrook.Art;

/// <summary>What the far distance turns into, the colour of the light on clouds and islands, and the sky from top to bottom.</summary>
sealed record Air(Tint Haze, Tint Light, params Tint[] Heights);

/// <summary>Paints what can be in a sky. Places are shares of its width and height.</summary>
sealed class SkyPainter
{
    const int Width = Backdrop.ScreenWidth, Height = Backdrop.Height;

    static readonly string[] farIsland = [" ...", "....", "... "];

    /// <summary>The clouds along the lower edge, the same under every sky.</summary>
    static readonly (float X, float Y, float Scale, float Haze)[] near =
        [(0.9f, 0.94f, 1.25f, 0), (0.06f, 0.88f, 1.15f, 0), (0.74f, 1, 0.95f, 0.1f), (0.24f, 1, 0.9f, 0.05f), (0.5f, 1.01f, 1.1f, 0.1f)];

    // Far things look alike under every sky, so each is drawn once.
    static readonly ConcurrentDictionary<int, Lazy<Raster[]>> clouds = [];
    static readonly ConcurrentDictionary<int, Lazy<Raster>> islands = [];

    readonly SKCanvas canvas;
    readonly int samples;
    readonly Air air;
    int cloudsSoFar;

    public SkyPainter(SKCanvas canvas, int samples, Air air)
    {
        (this.canvas, this.samples, this.air) = (canvas, samples, air);
        using var paint = Brush.Down(new(0, 0, Width, Height), [.. air.Heights.Select(static t => t.Sk())]);
        canvas.DrawPaint(paint);
    }

    public void Shine(float x, float y, float radius, Tint colour, float strength)
    {
        using var sun = Brush.Glow(new(x * Width, y * Height), radius, colour.Sk(strength), colour.Sk(strength * 0.35f), colour.Sk(0));
        sun.BlendMode = SKBlendMode.Screen;
        canvas.DrawPaint(sun);
    }

    /// <summary>Broad beams from a sun at that place.</summary>
    public void Rays(float x, float y, float strength)
    {
        var sun = new SKPoint(x * Width, y * Height);
        using var light = Brush.Glow(new(sun.X, sun.Y), 1500, air.Light.Sk(strength), air.Light.Sk(strength * 0.5f), air.Light.Sk(0));
        light.BlendMode = SKBlendMode.Screen;
        light.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 14);
        for (int i = 0; i < 16; i++)
        {
            float turn = i * MathF.Tau / 16 + 0.09f * (i * 7 % 5), spread = 0.05f + 0.02f * (i * 3 % 4);
            using var sides = new SKPathBuilder();
            sides.MoveTo(sun);
            sides.LineTo(Far(turn - spread));
            sides.LineTo(Far(turn + spread));
            using var beam = sides.Detach();
            canvas.DrawPath(beam, light);
        }

        SKPoint Far(float turn) => new(sun.X + 2400 * MathF.Cos(turn), sun.Y + 2400 * MathF.Sin(turn));
    }

    /// <summary>A bow around a place given in pixels.</summary>
    public void Rainbow(float x, float y, float radius, float strength)
    {
        Tint[] bands = [Palette.Rose, Palette.Orange, Palette.Sun, Palette.Leaf, Palette.Water, Palette.Violet];
        for (var i = 0; i < bands.Length; i++)
        {
            using var band = new SKPaint { Color = bands[i].Lighter(0.45f).Sk(strength), IsAntialias = true, Style = SKPaintStyle.Stroke,
                StrokeWidth = 27,
                MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7) };
            canvas.DrawCircle(x, y, radius - i * 22, band);
        }
    }

    /// <summary>Fewer and smaller towards the given height in pixels.</summary>
    public void Stars(int count, float lowest)
    {
        var random = new Random(5);
        using var star = new SKPaint { IsAntialias = true };
        for (var i = 0; i < count; i++)
        {
            var height = random.NextSingle() * random.NextSingle();
            star.Color = Palette.Cream.Sk(0.85f * (1 - height));
            canvas.DrawCircle(random.NextSingle() * Width, height * lowest, 1 + 1.8f * random.NextSingle(), star);
        }
    }

    public void Moon(float x, float y)
    {
        Shine(x, y, 330, 0xFFE9B0, 0.5f);
        canvas.DrawSolid(Chores.Moon(), x * Width, y * Height, 330, View.Icon, OutlineStyle.None, 0.95f,
            Seen(air with { Light = Palette.White }, 0.1f), samples);
    }

    /// <summary>A far house with a lamp, and how far its light reaches.</summary>
    public void Beacon(float x, float y, float unit)
    {
        canvas.DrawSolid(Harbour.LampHouse(), x * Width, y * Height, unit, View.Board, OutlineStyle.None, 1, Seen(air, 0.45f), samples);
        Shine(x, y - unit / Height, 190, 0xFFE9A0, 0.7f);
        Shine(x, y - unit / Height, 26, 0xFFFFFF, 0.9f);
    }

    /// <summary>A curtain of northern light that begins at x and hangs from that height.</summary>
    public void Veil(Tint colour, float x, float y)
    {
        using var fold = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Screen, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 10) };
        for (int i = 0; i < 46; i++)
        {
            float along = i / 45f, left = (x + 0.4f * along) * Width, foot = (y + 0.05f * MathF.Sin(along * 7) - 0.06f * along) * Height;
            float high = 190 + 110 * MathF.Sin(along * 11 + 1), strength = 0.2f * MathF.Sin(along * MathF.PI);
            using var shader = SKShader.CreateLinearGradient(new(0, foot - high), new(0, foot), [colour.Sk(0), colour.Sk(strength), colour.Sk(0)], [0, 0.82f, 1], SKShaderTileMode.Clamp);
            fold.Shader = shader;
            canvas.DrawRect(left, foot - high, 30, high, fold);
        }
    }

    public void Islands(params (float X, float Y, float Scale, float Haze)[] places)
    {
        var island = islands.GetOrAdd(samples, static samples => new(() =>
            new Tracer(View.Ground with { PixelsPerUnit = 46 }, samples).Draw(new Island(LandPlan.Parse(farIsland)), OutlineStyle.None))).Value;
        foreach (var (x, y, scale, haze) in places)
            canvas.DrawRaster(island, x * Width, y * Height, scale, 1, Seen(air, haze));
    }

    /// <summary>A far islet whose brook leaves upward, as brooks do here.</summary>
    public void RisingBrook(float x, float y, float scale = 1)
    {
        var water = new Material(Palette.Water) { Glow = 0.6f }.Fading(Palette.White, 0.8f, 3.4f)
            .Marked(Palette.WaterLight, (in Vec p) => Lanes.Step(0.3f, 0.8f, Lanes.Sin(p.Y * 9 + p.X * 14)) * 0.7f);
        var brook = Make.Tube([.. Enumerable.Range(0, 20).Select(i => i / 19f).Select(t =>
            new Vector4(MathF.Sin(t * 11) * (0.12f + 0.24f * t), t * 4.1f, 0, 0.15f - 0.07f * t))]).Painted(water);
        var islet = Islets.Land(0.7f) + Trees.Chain.Tiers[4]().Scaled(0.6f).At(0.34f, 0,
            -0.05f) + Rocks.Chain.Tiers[5]().Scaled(0.5f).At(-0.34f, 0, 0);
        canvas.DrawSolid(islet + brook, x * Width, y * Height, 112 * scale, View.Board, OutlineStyle.None, 1, Seen(air, 0.45f), samples);
    }

    public void Clouds(params (float X, float Y, float Scale, float Haze)[] places)
    {
        var looks = clouds.GetOrAdd(samples, static samples => new(() => [.. Art.Clouds.Pictures.Where(static p => p.Name.StartsWith("cloud"))
            .Select(p => new Tracer(p.View, samples).Draw(p.Scene(), p.Outline).Feathered(p.Feather))])).Value;
        foreach (var (x, y, scale, haze) in places)
            canvas.DrawRaster(looks[cloudsSoFar++ % looks.Length], x * Width, y * Height, scale, 1, Seen(air, haze));
    }

    public void NearClouds() => Clouds(near);

    /// <summary>How things look through the given share of air.</summary>
    static SKColorFilter Seen(Air air, float haze)
    {
        var clear = 1 - haze;
        return SKColorFilter.CreateColorMatrix([air.Light.Red * clear, 0, 0, 0, air.Haze.Red * haze, 0, air.Light.Green * clear, 0, 0,
            air.Haze.Green * haze, 0, 0, air.Light.Blue * clear, 0, air.Haze.Blue * haze, 0, 0, 0, 1, 0]);
    }
}
