using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>The upper half of a dragon's egg, which flies off when somebody inside has knocked long enough.</summary>
static class Hatching
{
    public static IEnumerable<Picture> Pictures => new[] { "brook", "meadow", "ember", "pebble", "cloud", "dapple", "thistle", "maple", "frost", "night", "coral" }
        .Select(breed => new Picture("shell_cap_" + breed, () => Cap(breed)) { View = View.Figure, CastsShadow = false });

    /// <summary>Its pivot is where the egg stood, so that it closes the shell of the hatchling.</summary>
    static Shape Cap(string breed) => Dragons.EggOf(breed).Without(
        Box(1.4f, 0.6f, 1.4f, 0.005f).At(0, 0.04f) + Around(9, _ => Box(0.13f, 0.13f, 0.5f, 0.005f).Leaned(45).At(0, 0.34f, 0.25f), 10), 0.004f);
}
