using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>What the snow globe of the winter land stands on.</summary>
static class SnowGlobe
{
    public static readonly Picture Stand = new("snow_globe_stand", static () => All(
        Vase(0.03f, new(0.66f, 0), new(0.7f, 0.08f), new(0.56f, 0.2f), new(0.5f, 0.34f), new(0, 0.34f)).Painted(Stuff.Wood),
        Ring(0.68f, 0.05f).Painted(Stuff.Gold).At(0, 0.07f), Ring(0.51f, 0.045f).Painted(Stuff.Gold).At(0, 0.33f),
        Stars.Friendly(0.2f, Palette.Sun, Palette.Orange).At(0, 0.19f, 0.62f))) { View = View.Figure, CastsShadow = false };
}
