using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>A ball of glass on a wooden foot. What is in it, and the snow, is drawn first and shows through.</summary>
static class SnowGlobe
{
    const float Radius = 0.5f;

    static readonly Vector3 middle = new(0, 0.62f, 0);

    public static readonly Picture Picture = new("snow_globe", static () => All(
        Ring(Radius, 0.014f).Tipped(90 - 17).Painted(Stuff.Gem(Palette.WaterLight) with { Glow = 0.3f }).At(middle),
        Vase(0.02f, new(0.44f, 0), new(0.46f, 0.05f), new(0.37f, 0.13f), new(0.33f, 0.2f), new(0, 0.2f)).Painted(Stuff.Wood),
        Ring(0.45f, 0.03f).Painted(Stuff.Gold).At(0, 0.045f), Ring(0.335f, 0.028f).Painted(Stuff.Gold).At(0, 0.195f),
        Stars.Friendly(0.15f, Palette.Sun, Palette.Orange).At(0, 0.1f, 0.48f))) { View = View.Figure with { PixelsPerUnit = 330 }, CastsShadow = false, Finish = Veils.Glass(middle, Radius, Palette.WaterLight) };
}
