using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>Young dragons that keep windows company: asleep on a cushion beside them, or looking over their upper edge.</summary>
static partial class Dragons
{
    public static IEnumerable<Picture> Guests => breeds.Where(static b => !b.IsOfWoods).SelectMany(b => new Picture[]
    {
        new($"nap_{b.Name}", () => Nap(b).Turned(-12)) { View = View.Figure with { PixelsPerUnit = 400 } },
        new($"peek_{b.Name}", () => Peek(b)) { View = new(8, 330), CastsShadow = false },
    }).Select(p => p with { Outline = new(3.5f, 0.5f), IsInterface = true });

    /// <summary>The edge it looks over is at height 0.</summary>
    static Shape Peek(Breed breed) => All(
        Head(breed, 2, false).At(0, 0.13f).Within(Box(2, 1, 2, 0.01f).At(0, 0.5f)),
        (Egg(0.085f, 0.062f, 0.08f).Painted(Skin(breed)) + All(Enumerable.Range(-1, 3).Select(i =>
            Ball(0.021f).Painted(Stuff.Plain(Palette.Cream)).At(i * 0.045f, -0.035f, 0.07f - 0.012f * MathF.Abs(i))))).At(0.33f, 0.01f, 0.22f).Mirrored());

    static Shape Nap(Breed breed) => All(
        Cushion(Palette.Violet),
        Melt(0.06f, Egg(0.3f, 0.21f, 0.24f).At(0.1f, 0.35f, -0.04f), Ball(0.18f).At(0.3f, 0.31f, 0), Egg(0.12f, 0.07f, 0.1f).At(0.22f, 0.2f, 0.2f))
            .Painted(Skin(breed)),
        Wing(breed, 0.42f).Leaned(-38).Turned(-16).Tipped(-24).At(0, 0.46f, 0.18f),
        Tube(new(0.4f, 0.26f, -0.05f, 0.1f), new(0.58f, 0.22f, 0.14f, 0.08f), new(0.44f, 0.2f, 0.38f, 0.065f), new(0.24f, 0.19f, 0.42f, 0.05f),
            new(0.19f, 0.25f, 0.42f, 0.04f)).Painted(Skin(breed)),
        breed.TailTip().Leaned(14).At(0.185f, 0.29f, 0.42f),
        Rod(new(-0.02f, 0.24f, 0.16f), new(-0.14f, 0.19f, 0.34f), 0.055f, 0.052f).Painted(Skin(breed)),
        Rod(new(-0.3f, 0.24f, 0.12f), new(-0.4f, 0.19f, 0.26f), 0.055f, 0.052f).Painted(Skin(breed)),
        Head(breed, 2, true).Scaled(0.9f).Tipped(12).Leaned(16).At(-0.26f, 0.42f, 0.14f));

    /// <summary>A round cushion with a cord about its middle and four tassels.</summary>
    static Shape Cushion(Tint colour)
    {
        var velvet = Stuff.Petal(colour).Fading(colour.Lighter(0.35f), 0, 0.2f);
        return All(
            Melt(0.03f, Egg(0.62f, 0.12f, 0.5f), Egg(0.54f, 0.15f, 0.42f)).Painted(velvet).At(0, 0.1f),
            Ring(0.6f, 0.022f).Stretched(1.03f, 1, 0.83f).Painted(Stuff.Gold).At(0, 0.1f),
            Around(2, _ => Ball(0.045f).Painted(Stuff.Gold).At(0.63f, 0.09f) + Egg(0.035f, 0.06f, 0.035f).Painted(Stuff.Petal(Palette.Sun)).At(0.66f, 0.02f)));
    }
}
