using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>What neighbours send each other: as much as clings to a dipper, a piece of comb, a whole jar.</summary>
static class Honeydew
{
    public static readonly Chain Chain = new("honeydew", Dipper, Comb, Jar);

    static readonly Material honey = new Material(Palette.Gold) { Gloss = 0.95f, Tight = 0.7f, Soft = 1, Glow = 0.35f };

    static Shape Dipper()
    {
        float[] grooves = [0.13f, 0.19f, 0.21f, 0.18f, 0.12f];
        var head = All(grooves.Select(static (radius, i) => Disc(radius, 0.06f, 0.025f).At(0, i * 0.085f)))
            .Painted(Stuff.Matte(Palette.WoodLight).Fading(Palette.Wood, 0.3f, -0.1f))
            + Rod(new(0, 0, 0), new(0, 0.92f, 0), 0.05f, 0.042f).Painted(Stuff.Wood);
        var dripping = Melt(0.05f, Egg(0.19f, 0.13f, 0.19f).At(0, 0.08f), Egg(0.06f, 0.12f, 0.06f).At(0.1f, -0.02f, 0.12f)).Painted(honey);
        return Plants.Blade(0.56f, 0.38f, 74, 200).At(0.08f, 0.03f)
            + (head + dripping).Leaned(-34).At(-0.16f, 0.2f, 0.04f)
            + Dew.Drop(0.07f, Palette.Gold, Palette.Orange).At(-0.3f, 0.03f, 0.22f);
    }

    static Shape Comb()
    {
        var cells = All(new Vector2[] { new(0, 0.42f), new(-0.26f, 0.42f), new(0.26f, 0.42f), new(-0.13f, 0.19f), new(0.13f, 0.19f), new(-0.13f, 0.65f), new(0.13f, 0.65f) }.Select((at, i) =>
            Cell(0.15f, 0.12f).Painted(Stuff.Shiny(Palette.Sun).Fading(Palette.Orange, 0.1f, -0.1f)).At(at.X, at.Y)
            + Cell(0.105f, 0.13f).Painted(i % 3 == 1 ? Stuff.Matte(Palette.Orange) : honey).At(at.X, at.Y, 0.01f)));
        return Plants.Blade(0.6f, 0.4f, 74, 200).At(0.1f, 0.03f) + cells.Tipped(-12).Turned(-14).At(0, 0.03f) + Dew.Drop(0.08f, Palette.Gold, Palette.Orange).At(0.32f, 0.02f, 0.2f);
    }

    /// <summary>Six sides, lying on its back.</summary>
    static Shape Cell(float radius, float depth) => Slab(depth, 0.015f,
        [.. Enumerable.Range(0, 6).Select(i => new Vector2(MathF.Sin(i * MathF.PI / 3), MathF.Cos(i * MathF.PI / 3)) * radius)]);

    static Shape Jar() => All(
        Vase(0.02f, new(0.26f, 0), new(0.36f, 0.1f), new(0.38f, 0.34f), new(0.3f, 0.52f), new(0.24f, 0.56f), new(0, 0.56f)).Painted(honey.Fading(Palette.Orange, 0.45f, 0.02f)),
        Ring(0.26f, 0.045f).Painted(Stuff.Shiny(Palette.Cream)).At(0, 0.57f),
        Melt(0.05f, Egg(0.28f, 0.07f, 0.28f).At(0, 0.62f), Egg(0.08f, 0.13f, 0.05f).At(-0.13f, 0.5f, 0.25f), Egg(0.06f, 0.09f, 0.05f).At(0.11f, 0.54f, 0.27f)).Painted(honey),
        Rod(new(0.04f, 0.6f, 0), new(0.28f, 1.02f, 0), 0.026f, 0.03f).Painted(Stuff.Wood),
        Ring(0.31f, 0.02f).Painted(Stuff.Petal(Palette.Rose)).At(0, 0.5f),
        (Leaf(0.16f, 0.1f, 0.02f).Painted(Stuff.Petal(Palette.Rose)).Leaned(-70).At(0.02f, 0).Mirrored() + Ball(0.03f).Painted(Stuff.Gold)).At(0, 0.5f, 0.33f));
}
