using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>Where the camps sing: an old shell that carries every voice across the valley, with boards before it.</summary>
static class SongStage
{
    const int Ribs = 11;
    const float Width = 150;                            // degrees that the shell opens

    public static IEnumerable<Picture> Pictures =>
    [
        new("song_stage", Stage) { View = new(15, 300), Outline = new(4, 0.5f), CastsShadow = false, IsInterface = true },
    ];

    static Shape Stage() => All(
        Shell().At(0, 0.02f, -0.62f),
        Disc(1, 0.16f, 0.04f).Stretched(1.92f, 1, 0.86f).Painted(Stuff.Matte(Palette.BarkDeep)).At(0, -0.12f, 0.06f),
        Disc(1, 0.1f, 0.03f).Stretched(1.84f, 1, 0.8f).Painted(Stuff.Matte(Palette.WoodLight).Fading(Palette.Wood, 0.2f, -0.9f).Marked(Palette.Bark, Boards)).At(0, 0, 0.06f),
        Lamps(),
        Flowers.Chain.Tiers[3]().Scaled(0.5f).At(-1.86f, -0.12f, 0.3f), Flowers.Chain.Tiers[2]().Scaled(0.62f).At(1.88f, -0.12f, 0.34f),
        Shells.Chain.Tiers[1]().Scaled(0.7f).At(1.5f, -0.16f, 0.78f), Mushrooms.Chain.Tiers[1]().Scaled(0.5f).At(-1.52f, -0.16f, 0.76f));

    static Pattern Boards => static (in Vec p) => Lanes.Step(0.93f, 0.97f, Lanes.Cos(p.X * 21f)) * 0.55f;

    static Shape Shell() => All(
        Melt(0.03f, Enumerable.Range(0, Ribs).Select(static i =>
        {
            float angle = (i - (Ribs - 1) / 2f) * Width / (Ribs - 1);
            return Egg(0.33f, 1.02f, 0.2f).At(0, 0.98f).Scaled(1 - MathF.Abs(angle) / 420).Leaned(angle)
                .Painted(Stuff.Petal(i % 2 == 0 ? 0xFF9DBB : 0xFFC9D8).Fading(0xFFF3DC, 0.5f, 1.9f));
        })),
        Egg(0.5f, 0.3f, 0.26f).Painted(Stuff.Shiny(Palette.Rose)).At(0, 0.08f, 0.04f));

    /// <summary>One at the end of each rib.</summary>
    static Shape Lamps() => All(Enumerable.Range(0, Ribs).Select(static i =>
    {
        float angle = (i - (Ribs - 1) / 2f) * Width / (Ribs - 1), reach = 2.02f * (1 - MathF.Abs(angle) / 420);
        return Ball(0.06f).Painted(Stuff.Light(0xFFF0A8).Fading(Palette.Orange, 0, -0.06f)).At(0, reach).Leaned(angle).At(0, 0.02f, -0.5f);
    }));
}
