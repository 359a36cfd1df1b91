using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>
/// What flies off when somebody inside has knocked long enough: the upper half of the egg. Dragons stay in the lower one for a while; that of
/// the elves is a picture of its own.
/// </summary>
static class Hatching
{
    static readonly string[] breeds =
        ["brook", "meadow", "ember", "pebble", "cloud", "dapple", "thistle", "maple", "frost", "night", "coral", .. Woods.All.Select(static wood => wood.Name)];
    static readonly string[] families = ["petal", "acorn", "brook", "hearth", "lantern", "bell"];

    public static IEnumerable<Picture> Pictures =>
    [
        .. breeds.Select(static breed => Half("shell_cap_" + breed, () => Cap(Dragons.EggOf(breed)))),
        .. families.SelectMany(static family =>
            new[] { Half("bud_cap_" + family, () => Cap(Elves.EggOf(family))), Half("bud_cup_" + family, () => Cup(Elves.EggOf(family))) }),
    ];

    static Picture Half(string name, Func<Shape> scene) => new(name, scene) { View = View.Figure, CastsShadow = false };

    /// <summary>Its pivot is where the egg stood, so that it closes the lower half.</summary>
    static Shape Cap(Shape egg) => egg.Without(Below, 0.004f);

    /// <summary>The side towards the viewer: who sits in it is drawn behind.</summary>
    static Shape Cup(Shape egg) => egg
        .Without(Egg(0.255f, 0.42f, 0.255f).Painted(Stuff.Matte(Palette.Cream)).At(0, 0.44f), 0.004f)
        .Within(Below, 0.004f)
        .Within(Box(1.4f, 1.4f, 0.7f, 0.005f).At(0, 0.5f, 0.37f), 0.004f);

    static Shape Below => Box(1.4f, 0.6f, 1.4f, 0.005f).At(0, 0.04f) + Around(9, static _ => Box(0.13f, 0.13f, 0.5f, 0.005f).Leaned(45).At(0, 0.34f, 0.25f), 10);
}
