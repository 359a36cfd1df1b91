using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>What everybody wears on feast days, beside what the baby has. A thing for the neck has its pivot there; the hat stands as on the baby's head.</summary>
static class FestiveDress
{
    static readonly Material wool = Stuff.Petal(Palette.Red).Marked(Palette.Cream, Patterns.Ribs(8, 0.3f));

    public static IEnumerable<Picture> Pictures =>
    [
        new("dress_scarf", Scarf) { View = View.Figure, Outline = OutlineStyle.Part, CastsShadow = false },
        new("dress_bow", Bow) { View = View.Figure, Outline = OutlineStyle.Part, CastsShadow = false },
        new("dress_cone", Cone) { View = View.Figure with { PixelsPerUnit = 420 }, Outline = OutlineStyle.Part, CastsShadow = false },
    ];

    static Shape Scarf() => Ring(0.145f, 0.046f).Painted(wool)
        + (Box(0.085f, 0.2f, 0.03f, 0.014f).Painted(Stuff.Petal(Palette.Red).Marked(Palette.Cream, Patterns.Bands(11, 0.35f))).Leaned(-14)).At(0.09f, -0.11f, 0.18f)
        + Ball(0.05f).Painted(wool).At(0.07f, -0.01f, 0.165f);

    static Shape Bow() => (Egg(0.1f, 0.062f, 0.035f).Leaned(16).At(0.1f, 0.01f) + Egg(0.05f, 0.03f, 0.03f).Leaned(30).At(0.06f, -0.05f)).Mirrored()
        .Painted(Stuff.Petal(Palette.Rose).Fading(Palette.Blush, 0.05f, 0)).At(0, 0, 0.16f)
        + Ball(0.04f).Painted(Stuff.Petal(Palette.Sun)).At(0, 0, 0.19f);

    static Shape Cone() => (Vase(0.02f, new(0.15f, 0), new(0, 0.36f)).Painted(Stuff.Petal(Palette.Sun).Marked(Palette.Rose, Patterns.Bands(13, 0.45f)))
        + Ball(0.05f).Bumpy(0.012f, 0.05f).Painted(Stuff.Petal(Palette.Water)).At(0, 0.37f) + Ring(0.15f, 0.022f).Painted(Stuff.Petal(Palette.Water))).Leaned(-6).At(0, 0.42f, 0.03f);
}
