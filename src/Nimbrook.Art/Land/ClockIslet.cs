using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>An islet with a clock: on the map, and large on its card. And the piece of turf on which a discovery is shown.</summary>
static class ClockIslet
{
    public static IEnumerable<Picture> Pictures =>
    [
        new("place_challenge", Islet) { CastsShadow = false, IsInterface = true },
        new("islet_challenge", Islet) { View = View.Board with { PixelsPerUnit = 380 }, Outline = new(4, 0.5f), CastsShadow = false, IsInterface = true },
        new("discovery_turf", Turf) { View = View.Board with { PixelsPerUnit = 380 }, Outline = new(4, 0.5f), CastsShadow = false, IsInterface = true },
    ];

    static Shape Islet() => All(
        Islets.Land(0.78f), Clock().At(-0.02f, 0, -0.2f),
        Waters.Chain.Tiers[0]().Scaled(0.42f).At(-0.47f, 0.01f, 0.24f), Waters.Chain.Tiers[1]().Scaled(0.42f).At(-0.1f, 0.01f, 0.42f),
        Waters.Chain.Tiers[3]().Scaled(0.42f).At(0.34f, 0.01f, 0.3f),
        Trees.Chain.Tiers[5]().Scaled(0.5f).At(0.5f, 0, -0.24f), Reeds.Chain.Tiers[0]().Scaled(0.5f).At(-0.5f, 0, -0.16f));

    /// <summary>An alarm clock with a kind face. Its hands are its moustache.</summary>
    internal static Shape Clock()
    {
        var red = Stuff.Shiny(Palette.Red).Fading(Palette.Rose, -0.1f, 0.3f);
        return All(
            Disc(0.31f, 0.2f, 0.05f).Tipped(90).Painted(red),
            Disc(0.27f, 0.05f, 0.015f).Tipped(90).Painted((Stuff.Matte(Palette.White) with { Glow = 0.45f }).Fading(Palette.Cream, 0.1f, -0.25f)).At(0, 0, 0.095f),
            Ring(0.285f, 0.035f).Tipped(90).Painted(Stuff.Gold).At(0, 0, 0.105f),
            All(Enumerable.Range(0, 12).Select(i => Rod(new(0, 0.2f, 0.12f), new(0, 0.225f, 0.12f), 0.012f, 0.012f).Painted(Stuff.Matte(Palette.Wood)).Leaned(i * 30))),
            Faces.Eye(0.135f, Palette.Bark).At(0.085f, 0.06f, 0.13f).Mirrored(), Faces.Cheek(0.034f).At(0.165f, -0.045f, 0.122f).Mirrored(),
            Rod(new(0, -0.03f, 0.14f), new(0.13f, -0.085f, 0.13f), 0.028f, 0.014f).Painted(Stuff.Matte(Palette.BarkDeep)).Mirrored(),
            Ball(0.034f).Painted(Stuff.Shiny(Palette.Rose)).At(0, -0.02f, 0.15f), Faces.Smile(0.07f).At(0, -0.11f, 0.125f),
            (Egg(0.13f, 0.105f, 0.11f).Painted(Stuff.Gold).At(0, 0.05f) + Ball(0.03f).Painted(red).At(0, 0.165f)).At(0, 0.3f).Leaned(-34).Mirrored(),
            Rod(new(0, 0.3f, 0), new(0, 0.4f, 0), 0.02f, 0.02f).Painted(Stuff.Gold), Box(0.12f, 0.06f, 0.06f, 0.02f).Painted(Stuff.Gold).At(0, 0.42f),
            Rod(new(0.15f, -0.24f, 0.02f), new(0.21f, -0.35f, 0.04f), 0.05f, 0.038f).Painted(Stuff.Gold).Mirrored()).At(0, 0.39f);
    }

    static Shape Turf() => All(
        Islets.Land(0.62f),
        Around(8, i => Plants.Tuft(5, 0.11f + 0.02f * (i % 3), 42).At(0, 0.03f, 0.5f)),
        All(new[] { -67.5f, -22.5f, 22.5f, 67.5f }.Select((turn, i) => (Plants.Petals(7, 0.085f, 0.052f, 70, i % 2 == 0 ? Palette.Blush : Palette.Sun, Palette.White)
            + Ball(0.024f).Painted(Stuff.Plain(i % 2 == 0 ? Palette.Sun : Palette.Orange)).At(0, 0.014f)).Tipped(34).At(0, 0.1f, 0.56f).Turned(turn))));
}
