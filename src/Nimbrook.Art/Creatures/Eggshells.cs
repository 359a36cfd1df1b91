using static Nimbrook.Art.Lanes;

namespace Nimbrook.Art;

/// <summary>
/// What is painted on an egg tells who sleeps inside; round dots tell nothing, and stay with the mysterious ones.
/// Each takes the egg's radius: the egg stands on the origin and is 2.45 radii high.
/// </summary>
static class Eggshells
{
    /// <summary>Broad leaves that hold the egg from below.</summary>
    public static Pattern Leaves(float radius) => (in Vec p) =>
    {
        var turn = Angle(p.X, p.Z) * (5 / MathF.Tau) + Of(5.8f);
        var side = Abs(turn - Floor(turn) - Of(0.5f)) * 2f;
        var along = Clamp01(p.Y * (1 / (radius * 1.72f)));
        return Step(-0.04f, 0.05f, (One - along * along * along) * 0.9f - side) * (One - Step(0.11f, 0.06f, side) * Step(0.8f, 0.72f, along));
    };

    /// <summary>Flames with a bright heart, each second one tall.</summary>
    public static Pattern Flames(float radius) => (in Vec p) =>
    {
        var (x, up) = (Angle(p.X, p.Z), p.Y * (1 / radius));
        var turn = (x + Sin(up * 3.4f) * 0.16f) * (8 / MathF.Tau) + Of(8.25f);
        var tongue = Floor(turn);
        var side = Abs(turn - tongue - Of(0.5f)) * 2f;
        var height = Of(1.15f) + (tongue * 0.5f - Floor(tongue * 0.5f)) * 1.5f;
        var along = Clamp01(up / height);
        var flame = Step(-0.05f, 0.06f, (One - along * along) * 1.12f - side);
        return flame * (One - Step(-0.05f, 0.06f, (One - along * 1.7f) * 0.55f - side));
    };

    /// <summary>Wave upon wave, with pointed crests.</summary>
    public static Pattern Waves(float radius) => (in Vec p) =>
    {
        var swell = Abs(Sin(Angle(p.X, p.Z) * 3 + Of(0.5f))) * 0.34f;
        var wave = (p.Y * (1 / radius) + swell) * (1 / 0.78f);
        return Step(0.04f, 0.1f, wave - Floor(wave)) * Step(0.6f, 0.54f, wave - Floor(wave));
    };

    /// <summary>Layers of stone, thick and thin, a little aslant.</summary>
    public static Pattern Strata(float radius) => (in Vec p) =>
    {
        var up = p.Y * (1 / radius) + Sin(Angle(p.X, p.Z) * 2) * 0.09f + p.X * (0.16f / radius);
        return Between(up, 0.22f, 0.62f) + Between(up, 0.82f, 0.94f) + Between(up, 1.2f, 1.66f) + Between(up, 1.86f, 1.98f);
    };

    /// <summary>Large patches with bright seams; the wider these are, the smaller the patches.</summary>
    public static Pattern Patches(float radius, float seam = 0.07f)
    {
        Vector3[] middles = [.. Enumerable.Range(0, 17).Select(static i =>
        {
            float rise = 1 - (i + 0.5f) * 2 / 17, reach = MathF.Sqrt(1 - rise * rise), turn = i * 2.39996f + 0.5f;
            return new Vector3(MathF.Sin(turn) * reach, rise, MathF.Cos(turn) * reach);
        })];
        return (in Vec p) =>
        {
            var outward = (p - Vec.All(new(0, radius * 1.15f, 0))).Unit;
            Wide first = Of(-1), second = Of(-1);
            foreach (var middle in middles)
            {
                var near = Vec.Dot(outward, Vec.All(middle));
                second = Max(second, Min(first, near));
                first = Max(first, near);
            }
            return Step(seam, seam + 0.03f, first - second);
        };
    }

    /// <summary>Scales that stand across, as on a thistle.</summary>
    public static Pattern Scales(float radius) => (in Vec p) =>
    {
        Wide turn = Angle(p.X, p.Z) * 4, up = p.Y * (3.5f / radius);
        return Step(0.2f, 0.34f, Min(Abs(Sin(turn + up)), Abs(Sin(turn - up))));
    };

    /// <summary>Small clouds, flat below.</summary>
    public static Pattern Clouds(float radius) => Stamped(radius, static (x, y) =>
        Min(Max(Max(One - Hypot(x, y - Of(0.16f)) * 1.45f, Of(0.78f) - Hypot(x + Of(0.62f), y + Of(0.02f)) * 1.6f), Of(0.74f) - Hypot(x - Of(0.62f), y + Of(0.04f)) * 1.6f), (y + Of(0.3f)) * 2f),
        new(0.2f, 0.12f, 1, 0.56f), new(1, 0.75f, 0.25f, 0.46f), new(0.95f, -0.6f, 0.6f, 0.42f), new(-0.6f, 1, 0.7f, 0.42f), new(-0.75f, -0.55f, 0.7f, 0.44f), new(0.1f, 0.4f, -1, 0.56f));

    /// <summary>Large flowers with five petals.</summary>
    public static Pattern Flowers(float radius) => Stamped(radius, static (x, y) =>
    {
        var reach = Hypot(x, y);
        return Min(Of(0.74f) + Cos(Angle(x, y) * 5) * 0.26f - reach, (reach - Of(0.24f)) * 2f);
    }, new(-0.3f, 0.3f, 1, 0.6f), new(0.85f, -0.15f, 0.6f, 0.52f), new(0.6f, 1.1f, 0.5f, 0.4f), new(-0.35f, -0.85f, 0.7f, 0.42f), new(-1, 0.1f, -0.1f, 0.5f), new(0.1f, 0.2f, -1, 0.6f));

    public static Pattern Stars(float radius) => Stamped(radius, static (x, y) =>
    {
        const float Fifth = MathF.Tau / 5;
        var turn = Angle(x, y) * (1 / Fifth) + Of(5.5f);
        var aside = Abs(turn - Floor(turn) - Of(0.5f)) * Fifth;                     // from the nearest tip
        return (Of(0.36f) - Hypot(x, y) * (Cos(aside) * 0.36f + Sin(aside) * 0.7f)) * 1.6f;
    }, new(-0.3f, 0.25f, 1, 0.72f), new(0.85f, -0.2f, 0.6f, 0.58f), new(0.6f, 1.1f, 0.6f, 0.42f), new(-0.4f, -0.85f, 0.7f, 0.44f), new(-1, 0.55f, -0.1f, 0.46f), new(0.1f, 0.2f, -1, 0.7f));

    /// <summary>Six arms, each with two twigs.</summary>
    public static Pattern Snowflakes(float radius) => Stamped(radius, static (x, y) =>
    {
        const float Sixth = MathF.Tau / 6;
        Wide turn = Angle(x, y) * (1 / Sixth) + Of(6.5f), reach = Hypot(x, y);
        var aside = Abs(turn - Floor(turn) - Of(0.5f)) * Sixth;                     // from the nearest arm
        Wide along = reach * Cos(aside), away = reach * Sin(aside);
        return Max(Min(Of(0.11f) - away, Of(0.92f) - along), Min(Of(0.08f) - Abs(along - away - Of(0.48f)), Of(0.3f) - away)) * 4;
    }, new(-0.3f, 0.25f, 1, 0.62f), new(0.85f, -0.2f, 0.6f, 0.52f), new(0.6f, 1.1f, 0.6f, 0.4f), new(-0.4f, -0.85f, 0.7f, 0.42f), new(-1, 0.55f, -0.1f, 0.46f), new(0.1f, 0.2f, -1, 0.62f));

    /// <summary>Rain.</summary>
    public static Pattern Drops(float radius) => Stamped(radius, static (x, y) =>
        Max(Of(0.5f) - Hypot(x, y + Of(0.4f)), Min((Of(0.92f) - y) * 0.42f - Abs(x), y + Of(0.4f))),
        new(-0.35f, 0.25f, 1, 0.52f), new(0.5f, 0.2f, 1, 0.4f), new(0.15f, -0.65f, 1, 0.46f), new(0.95f, -0.5f, 0.5f, 0.46f), new(-0.85f, -0.55f, 0.6f, 0.44f),
        new(1, 0.8f, 0.2f, 0.44f), new(-1, 0.6f, 0.1f, 0.44f), new(0, 0.2f, -1, 0.6f));

    /// <summary>Icing that runs down from the top.</summary>
    public static Pattern Drips(float radius) => (in Vec p) =>
    {
        var turn = Angle(p.X, p.Z);
        return Step(1.06f, 1.12f, p.Y * (1 / radius) + Sin(turn * 5 + Of(0.6f)) * 0.26f + Sin(turn * 3) * 0.12f);
    };

    public static Pattern Bricks(float radius) => (in Vec p) =>
    {
        var row = p.Y * (1 / (radius * 0.42f)) + Of(0.2f);
        var turn = Angle(p.X, p.Z) * (9 / MathF.Tau) + Floor(row) * 0.5f + Of(9);
        Wide up = Abs(row - Floor(row) - Of(0.5f)), side = Abs(turn - Floor(turn) - Of(0.5f));
        return Step(0.42f, 0.36f, up) * Step(0.46f, 0.42f, side);
    };

    /// <summary>Stripes from top to bottom, as wide as the gaps.</summary>
    public static Pattern Stripes(float radius) => Patterns.Ribs(9, 0.5f);

    /// <summary>Bands that go up and down, as on a jester.</summary>
    public static Pattern Zigzags(float radius) => (in Vec p) =>
    {
        var turn = Angle(p.X, p.Z) * (7 / MathF.Tau) + Of(7);
        var band = (p.Y * (1 / radius) + Abs(turn - Floor(turn) - Of(0.5f)) * 0.9f) * (1 / 0.86f);
        return Step(0.02f, 0.08f, band - Floor(band)) * Step(0.52f, 0.46f, band - Floor(band));
    };
    /// <summary>Diamonds side by side, as on something knitted.</summary>
    public static Pattern Diamonds(float radius) => (in Vec p) =>
    {
        Wide turn = Angle(p.X, p.Z) * (8 / MathF.Tau) + Of(8), up = p.Y * (1 / (radius * 0.8f)) + Of(0.1f);
        return Step(0.44f, 0.37f, Abs(turn - Floor(turn) - Of(0.5f)) + Abs(up - Floor(up) - Of(0.5f)));
    };

    /// <summary>Squares in two colours.</summary>
    public static Pattern Squares(float radius) => (in Vec p) =>
        Step(-0.06f, 0.06f, Sin(Angle(p.X, p.Z) * 4 + Of(0.4f)) * Sin(p.Y * (MathF.PI / (radius * 0.62f))));

    /// <summary>Broad bands around it, as on a bee.</summary>
    public static Pattern Belts(float radius) => (in Vec p) =>
    {
        var up = p.Y * (1 / radius);
        return Between(up, 0.3f, 0.66f) + Between(up, 1, 1.36f) + Between(up, 1.68f, 1.96f);
    };

    /// <summary>One band that winds up to the top.</summary>
    public static Pattern Twirl(float radius) => (in Vec p) =>
    {
        var turn = Angle(p.X, p.Z) * (2 / MathF.Tau) + p.Y * (1.25f / radius) + Of(4);
        return Step(0.02f, 0.08f, turn - Floor(turn)) * Step(0.56f, 0.5f, turn - Floor(turn));
    };

    /// <summary>Feathers in rows that lie over each other.</summary>
    public static Pattern Feathers(float radius) => (in Vec p) =>
    {
        var row = p.Y * (1 / (radius * 0.5f)) + Of(0.2f);
        var turn = Angle(p.X, p.Z) * (8 / MathF.Tau) + Floor(row) * 0.5f + Of(8);
        Wide side = (turn - Floor(turn) - Of(0.5f)) * 2f, up = row - Floor(row);
        var reach = Hypot(side, One - up);
        return Step(0.98f, 0.9f, reach) * Step(0.58f, 0.66f, reach);
    };

    /// <summary>Five lines that wave, and notes on them.</summary>
    public static Pattern Staves(float radius)
    {
        var notes = Stamped(radius, static (x, y) => Max(Of(0.42f) - Hypot((x + Of(0.2f)) * 0.8f + y * 0.1f, y + Of(0.5f)), Min(Of(0.07f) - Abs(x - Of(0.2f)), Of(0.62f) - Abs(y - Of(0.1f))) * 2f),
            new(-0.35f, 0.1f, 1, 0.46f), new(0.45f, 0.3f, 1, 0.46f), new(1, -0.05f, 0.2f, 0.46f), new(-1, 0.2f, 0.2f, 0.46f), new(0.2f, 0.1f, -1, 0.46f));
        return (in Vec p) =>
        {
            var line = (p.Y * (1 / radius) + Sin(Angle(p.X, p.Z) * 2) * 0.12f) * (1 / 0.24f);
            return Max(notes(p), Step(0.1f, 0.04f, Abs(line - Floor(line) - Of(0.5f))) * Step(2.4f, 2.5f, line) * Step(7.6f, 7.5f, line) * 0.8f);
        };
    }

    /// <summary>Large snail shells.</summary>
    public static Pattern Spirals(float radius) => Stamped(radius, static (x, y) =>
    {
        Wide reach = Hypot(x, y), turn = reach * 2.6f - Angle(x, y) * (1 / MathF.Tau) + Of(3);
        return Min(Abs(turn - Floor(turn) - Of(0.5f)) * 1.2f - Of(0.26f), (One - reach) * 2f);
    }, new(-0.3f, 0.25f, 1, 0.7f), new(0.9f, -0.2f, 0.6f, 0.56f), new(0.6f, 1.15f, 0.6f, 0.42f), new(-0.45f, -0.85f, 0.7f, 0.46f), new(-1, 0.5f, -0.1f, 0.48f), new(0.1f, 0.2f, -1, 0.7f));

    static Wide Between(Wide value, float low, float high) => Step(low - 0.03f, low + 0.03f, value) * Step(high + 0.03f, high - 0.03f, value);

    /// <param name="inside">Above 0 within the figure, which reaches about 1 from its middle.</param>
    /// <param name="places">Directions from the egg's middle, and the size there in radii.</param>
    static Pattern Stamped(float radius, Func<Wide, Wide, Wide> inside, params Vector4[] places)
    {
        var stamps = places.Select(static place =>
        {
            var outward = Vector3.Normalize(place.AsVector3());
            var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, outward));
            return (Out: outward, Right: right, Up: Vector3.Cross(outward, right), Scale: 1 / place.W);
        }).ToArray();
        return (in Vec p) =>
        {
            var outward = (p - Vec.All(new(0, radius * 1.15f, 0))).Unit;
            var share = Zero;
            foreach (var (middle, right, up, scale) in stamps)
            {
                var figure = inside(Vec.Dot(outward, Vec.All(right)) * scale, Vec.Dot(outward, Vec.All(up)) * scale);
                share = Max(share, Step(-0.02f, 0.06f, figure) * Step(0, 0.1f, Vec.Dot(outward, Vec.All(middle))));
            }
            return share;
        };
    }
}
