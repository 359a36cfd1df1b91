using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>What sounds while the camps sing: notes that lie about, and drums with something inside.</summary>
static class Tunes
{
    public static readonly Chain Notes = new("tune", () => Single(Palette.Rose, Palette.Blush), () => Pair(Palette.Teal, Palette.WaterLight), Chord);
    public static readonly Chain Drums = new("drum",
        () => Drum(0.27f, 0.3f, Palette.Leaf, Palette.LeafLight),
        () => Drum(0.33f, 0.4f, Palette.Water, Palette.WaterLight) + Sticks(0.33f, 0.5f),
        () => Drum(0.4f, 0.5f, Palette.Red, Palette.Orange) + Sticks(0.4f, 0.61f) + Knobs(0.4f, 0.28f, 10),
        () => Drum(0.47f, 0.62f, Palette.Violet, Palette.Lilac) + Sticks(0.47f, 0.74f) + Knobs(0.47f, 0.34f, 12) + Icons.Star(Palette.Sun, Palette.Orange).Scaled(0.6f).At(0, 0.34f, 0.5f));

    static Shape Head(Tint colour, Tint light) => Egg(0.17f, 0.125f, 0.13f).Leaned(18).Painted(Stuff.Shiny(colour).Fading(light, -0.02f, 0.13f));
    static Shape Stem(Tint colour, float height) => Rod(new(0.14f, 0.03f, 0), new(0.14f, height, 0), 0.036f, 0.036f).Painted(Stuff.Shiny(colour));

    static Shape Single(Tint colour, Tint light) => All(
        Head(colour, light), Stem(colour, 0.56f),
        Melt(0.03f, Tube(new(0.14f, 0.55f, 0, 0.045f), new(0.22f, 0.43f, 0, 0.06f), new(0.32f, 0.36f, 0, 0.05f), new(0.31f, 0.22f, 0, 0.02f)))
            .Painted(Stuff.Shiny(colour).Fading(light, 0.3f, 0.56f)))
            .At(-0.06f, 0.14f);

    static Shape Pair(Tint colour, Tint light) => All(
        (Head(colour, light) + Stem(colour, 0.5f)).At(-0.3f, 0.14f), (Head(colour, light) + Stem(colour, 0.5f)).At(0.16f, 0.2f),
        Slab(0.1f, 0.03f, new(-0.195f, 0.55f), new(0.335f, 0.62f), new(0.335f, 0.75f), new(-0.195f, 0.68f)).Painted(Stuff.Shiny(colour).Fading(light, 0.55f, 0.75f)));

    static Shape Chord() => All(
        (Head(Palette.Gold, 0xFFF0B0) + Stem(Palette.Gold, 0.62f)).At(-0.42f, 0.14f),
        (Head(Palette.Gold, 0xFFF0B0) + Stem(Palette.Gold, 0.61f)).At(-0.06f, 0.18f, 0.02f),
        (Head(Palette.Gold, 0xFFF0B0) + Stem(Palette.Gold, 0.6f)).At(0.3f, 0.22f),
        Slab(0.12f, 0.03f, new(-0.315f, 0.66f), new(0.475f, 0.73f), new(0.475f, 0.88f), new(-0.315f, 0.81f)).Painted(Stuff.Gold),
        Icons.Star(Palette.Rose, Palette.Red).Scaled(0.55f).At(0.08f, 0.98f, 0.02f));

    /// <summary>A skin on each end, held by a cord that runs up and down.</summary>
    static Shape Drum(float radius, float height, Tint colour, Tint light)
    {
        const int Turns = 9;
        return All(
            Vase(0.02f, new(radius * 0.86f, 0.03f), new(radius * 1.02f, height * 0.5f), new(radius * 0.94f, height), new(0, height)).Painted(Stuff.Petal(colour).Fading(light, 0, height)),
            Around(Turns, _ => Cord(-12, 8) + Cord(28, 8)).Painted(Stuff.Matte(Palette.Cream)),
            Ring(radius * 0.95f, 0.035f).Painted(Stuff.Gold).At(0, height), Ring(radius * 0.9f, 0.035f).Painted(Stuff.Gold).At(0, 0.04f),
            Disc(radius * 0.93f, 0.05f, 0.02f).Painted(Stuff.Petal(Palette.Cream).Fading(Palette.White, height, height + 0.04f)).At(0, height + 0.01f));

        Shape Cord(float below, float above) => Tube(Point(below, 0.05f, 0.92f), Point((below + above) / 2, height / 2, 1.035f), Point(above, height - 0.02f, 0.97f));

        Vector4 Point(float turn, float y, float share) => new(MathF.Sin(turn * MathF.PI / 180) * radius * share, y, MathF.Cos(turn * MathF.PI / 180) * radius * share, 0.016f);
    }

    static Shape Sticks(float radius, float top) => All(
        Stick(new(-radius * 0.7f, top, 0.12f), new(radius * 0.55f, top + 0.05f, -0.05f)), Stick(new(radius * 0.7f, top, 0.16f), new(-radius * 0.45f, top + 0.06f, -0.02f)));

    static Shape Stick(Vector3 from, Vector3 to) => Rod(from, to, 0.018f, 0.022f).Painted(Stuff.Wood) + Ball(0.05f).Painted(Stuff.Petal(Palette.Red)).At(to);

    static Shape Knobs(float radius, float height, int count) => Around(count, _ => Ball(0.028f).At(0, height, radius * 1.01f)).Painted(Stuff.Gold);
}
