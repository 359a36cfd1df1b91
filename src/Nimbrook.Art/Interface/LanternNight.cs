using SkiaSharp;
using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>The festival of lanterns: its islet at night, its title, its sparks, and a lantern for each goal, dark and lit.</summary>
static class LanternNight
{
    static readonly Tint night = 0x3A2F78, nightDeep = 0x1F1A4C, dusk = 0x6A55B8;

    public static IEnumerable<Picture> Pictures =>
    [
        new("festival_islet", () => new Moonlit(Islet())) { View = new(24, 300), Outline = new(3, 0.5f), CastsShadow = false, IsInterface = true },
        new("title_lanterns", Title) { View = new(6, 380), Outline = new(4, 0.5f), CastsShadow = false, IsInterface = true },
        new("festival_lantern", () => Lantern(Stuff.Petal(0x8F86C4).Fading(0x6C62A6, 0.1f, -0.26f).Marked(0x5A5094, Patterns.Ribs(10, 0.16f))))
            { View = hanging, CastsShadow = false, IsInterface = true },
        new("festival_lantern_lit", () => LitLantern(Palette.Orange)) { View = hanging, CastsShadow = false, IsInterface = true },
        new("festival_garland", Garland) { View = hanging, CastsShadow = false, IsInterface = true },
        new("festival_moon", Moon) { View = new(0, 250), Outline = OutlineStyle.None, CastsShadow = false, IsInterface = true, Finish = Veils.Halo(Vector3.Zero, 1.5f, 0xFFF0B8, 0.55f) },
        new("icon_spark", Spark) { View = View.Icon, CastsShadow = false, IsInterface = true, Finish = Veils.Halo(new(0, -0.02f, 0), 0.42f, Palette.Sun, 0.9f) },
    ];

    public static IEnumerable<Plate> Plates => [
        new("panel_night", 160, 160, Slice.All(52), Panel),
        new("panel_land", 160, 160, Slice.All(52), Sheet),
        new("panel_land_rim", 160, 160, Slice.All(52), Rim),
        new("festival_glow", 150, 150, null, Glow)];

    const float LanternGap = 0.86f;

    static readonly View hanging = View.Icon with { PixelsPerUnit = 200 };

    /// <summary>Hangs from the origin.</summary>
    internal static Shape Lantern(Material paper) => All(
        Ring(0.06f, 0.018f).Tipped(90).Painted(Stuff.Gold).At(0, -0.05f),
        Disc(0.16f, 0.07f, 0.02f).Painted(Stuff.Gold).At(0, -0.13f),
        Egg(0.34f, 0.29f, 0.34f).Painted(paper).At(0, -0.42f),
        Disc(0.16f, 0.07f, 0.02f).Painted(Stuff.Gold).At(0, -0.7f),
        Rod(new(0, -0.72f, 0), new(0, -0.8f, 0), 0.014f, 0.014f).Painted(Stuff.Gold),
        Vase(0.01f, new(0.055f, -0.98f), new(0.04f, -0.84f), new(0, -0.8f)).Painted(Stuff.Petal(Palette.Red)));

    internal static Shape LitLantern(Tint colour, int ribs = 10) =>
        Lantern(Stuff.Light(colour).Fading(0xFFE98A, 0.22f, -0.2f).Marked(Palette.Red, Patterns.Ribs(ribs, 0.16f)) with { Glow = 0.7f });

    static Shape Islet() => All(
        Islets.Land(1.1f),
        Trees.Chain.Tiers[6]().Scaled(0.86f).At(-0.46f, 0, -0.3f),
        Lanterns.Chain.Tiers[5]().Scaled(0.74f).At(0.36f, 0, 0.2f),
        Mushrooms.Chain.Tiers[4]().Scaled(0.46f).At(-0.72f, 0, 0.34f),
        Lanterns.Chain.Tiers[4]().Scaled(0.62f).Mirrored().At(0.82f, 0, -0.24f),
        Lanterns.Chain.Tiers[3]().Scaled(0.36f).At(-0.2f, 0, 0.56f),
        Flowers.Chain.Tiers[6]().Scaled(0.4f).At(0.1f, 0, -0.5f),
        Lanterns.Chain.Tiers[0]().Scaled(0.42f).At(0.36f, 0.14f, 0.5f));

    static Shape Title() => All(
        Titles.Ribbon(Palette.Plum, Palette.Violet, Stuff.Gold),
        LitLantern(Palette.Orange).Scaled(0.7f).At(1.28f, 0.42f, 0.3f).Mirrored());

    static Shape Moon() => Disc(0.9f, 0.1f, 0.02f).Tipped(90).Painted(Stuff.Light(0xFFF3C4).Fading(0xFFE08A, 0.4f, -0.8f).Marked(0xFFE9A6, Patterns.Clouds(0.5f, 0.7f)) with { Glow = 0.95f });

    /// <summary>A string with leaves that sags between the six places where lanterns hang.</summary>
    static Shape Garland() => Tube(new(LanternGap * 2.5f, 0, 0, 0.018f), new(LanternGap * 2.75f, -0.02f, 0, 0.018f), new(LanternGap * 3, 0.2f, 0, 0.018f)).Painted(Stuff.Gold).Mirrored()
        + All(Enumerable.Range(0, 5).Select(i =>
    {
        float from = (i - 2.5f) * LanternGap, to = from + LanternGap;
        return Tube(new(from, 0, 0, 0.018f), new(from + 0.22f, -0.1f, 0, 0.018f), new(to - 0.22f, -0.1f, 0, 0.018f), new(to, 0, 0, 0.018f)).Painted(Stuff.Gold)
            + All(Enumerable.Range(0, 3).Select(leaf => Leaf(0.17f, 0.11f, 0.02f, 0, 0.15f).Painted(Stuff.Petal(Palette.Leaf).Fading(Palette.LeafLight, 0, 0.16f))
                .Leaned(leaf % 2 == 0 ? 40 : 200).At(from + LanternGap * (leaf + 1) / 4, -0.08f, 0.02f)));
    }));

    static Shape Spark() => Lanterns.Flame(0.17f).At(0, -0.1f);

    /// <summary>The warm air around a lantern that burns.</summary>
    static void Glow(SKCanvas canvas)
    {
        using var glow = Brush.Glow(new(75, 75), 75, ((Tint)0xFFE79A).Sk(0.9f), Palette.Sun.Sk(0.5f), Palette.Orange.Sk(0.14f), Palette.Orange.Sk(0));
        canvas.DrawCircle(75, 75, 75, glow);
    }

    static SKRoundRect Frame => Brush.Rounded(6, 4, 154, 150, 34);

    /// <summary>Laid over the night of a panel, in whatever colour a driftland has …</summary>
    static void Sheet(SKCanvas canvas)
    {
        var sheet = Frame.Inset(12);
        canvas.Fill(sheet, 0xA8A8A8, Palette.White);
        canvas.Edge(sheet.Inset(6), 0x101010, 9, 0.2f);
        canvas.Edge(sheet.Inset(2), Palette.White, 1.5f, 0.6f);
    }

    /// <summary>… and over its frame.</summary>
    static void Rim(SKCanvas canvas)
    {
        canvas.Edge(Frame.Inset(5.5f), 0xDADADA, 8);
        canvas.Edge(Frame.Inset(3), Palette.White, 2, 0.9f);
    }

    static void Panel(SKCanvas canvas)
    {
        var frame = Frame;
        canvas.Shade(frame, 5, 3.5f, 0.4f);
        canvas.Fill(frame, 0xFFD977, 0xD98A2E);
        canvas.Edge(frame, 0x5B3423, 3);
        canvas.Edge(frame.Inset(3), 0xFFF2C0, 2, 0.8f);
        var sheet = frame.Inset(11);
        canvas.Fill(sheet, night, dusk);
        canvas.Edge(sheet.Inset(6), nightDeep, 9, 0.25f);
        canvas.Edge(sheet, 0x5B3423, 2.5f);
        canvas.Edge(sheet.Inset(3), Palette.Lilac, 1.5f, 0.5f);
    }
}

/// <summary>A shape by night: cool and dim wherever it does not shine itself.</summary>
sealed class Moonlit(Shape inner) : Shape
{
    public override Bounds Bounds => inner.Bounds;

    public override Wide Measure(in Vec p, Surface? paint)
    {
        var distance = inner.Measure(p, paint);
        if (paint is null) return distance;

        var own = Lanes.Clamp01(paint.Glow * 2f);
        paint.Red *= Lanes.Mix(Lanes.Of(0.5f), Lanes.One, own);
        paint.Green *= Lanes.Mix(Lanes.Of(0.62f), Lanes.One, own);
        paint.Blue = Lanes.Mix(paint.Blue * 0.8f + Lanes.Of(0.2f), paint.Blue, own);
        return distance;
    }
}
