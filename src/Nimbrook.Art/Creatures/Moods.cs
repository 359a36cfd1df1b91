using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>What shows on a hushling while it means harm, and what rises from those who sleep.</summary>
static class Moods
{
    public static IEnumerable<Picture> Pictures =>
    [
        new("hushling_eyes_evil", () => Glare(0.27f)) { View = View.Figure, CastsShadow = false },
        new("snore_puff", Snore) { View = View.Figure, CastsShadow = false, Outline = new(0, 0.2f), Feather = 3 },
    ];

    /// <summary>Narrow burning eyes under brows that meet, wide enough to hide the sleepy ones. The head's middle is the origin.</summary>
    static Shape Glare(float radius) => On(radius, 25, 4, All(
        Egg(radius * 0.29f, radius * 0.25f, radius * 0.08f).Painted(Stuff.Light(0xFF4E7A).Fading(0xFFD86B, radius * 0.06f, -radius * 0.16f)).Leaned(16),
        Egg(radius * 0.06f, radius * 0.15f, radius * 0.04f).Painted(Stuff.Light(Palette.Ink)).At(-radius * 0.04f, -radius * 0.03f, radius * 0.07f),
        Ball(radius * 0.045f).Painted(Stuff.Light(Palette.White)).At(-radius * 0.1f, radius * 0.03f, radius * 0.1f),
        Egg(radius * 0.38f, radius * 0.13f, radius * 0.14f).Painted(Stuff.Matte(Palette.Hush.Darker(0.5f))).Leaned(30).At(radius * 0.02f, radius * 0.22f, radius * 0.04f))).Mirrored();

    static Shape Snore() => All(
        Melt(0.03f, Ball(0.16f), Ball(0.11f).At(0.15f, -0.04f, -0.02f), Ball(0.11f).At(-0.15f, -0.03f, -0.02f), Ball(0.1f).At(0.07f, 0.13f, -0.02f), Ball(0.09f).At(-0.08f, 0.12f, -0.02f))
            .Painted(Clouds.Mist(0xFBF8FF, 0xC2B8E0)),
        Chores.Letter(0.15f, 0.036f).Painted(Stuff.Light(Palette.Violet)).At(0, 0.06f, 0.17f));
}
