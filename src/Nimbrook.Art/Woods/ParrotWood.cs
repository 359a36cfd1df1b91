/*
 * Describes the parrot wood: Wood gathers five models, the look of a creature and its egg, and the
 * colours and plants of a tropical landscape. Fruit makes both the plain pineapple and the one
 * that serves as a house. Plume feathers the crests, the tail and the house, Flame adds red
 * flowers to the undergrowth and beside the house, and Frond crowns the palms. These helpers take
 * one size and derive their other measures largely from it, so the same recipe works small and
 * large.
 */
using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>Palms, fruit and feathers. Whatever is said here is said three times.</summary>
static class ParrotWood
{
    /// <summary>
    /// Has to stay above Wood, which copies feather and scarlet into its colours while static
    /// fields are being set from top to bottom.
    /// </summary>
    static readonly Tint feather = 0x2C6FDD, scarlet = 0xF0483E, husk = 0x8A5A3A;

    /// <summary>
    /// The same plume is used at three lengths: 0.26 for the crest, 0.3 for the tail and 0.4 for
    /// the egg. OwnWing hands over the method Wing, which is given the span.
    /// </summary>
    public static readonly Wood Wood = new(
        new("parrot", Passion, Bananas, Pineapple, Coconut, House),
        new("parrot",
            Skin: feather,
            Belly: Palette.Sun,
            Wing: scarlet,
            Eyes: Palette.Orange,
            Crest: () => Plume(0.26f),
            TailTip: () => Plume(0.3f).Leaned(-20))
        {
            EggCrest = () => Plume(0.4f),
            Shell = Eggshells.Feathers,
            Spots = Palette.Sun,
            ShellGround = feather,
            OwnWing = Wing,
            Girth = 0.96f,
            Span = 1.1f,
        },
        new("wood_parrot",
            Leaves: 0x2FA25A,
            Top: 0xC6E84E,
            Ground: 0x57A846,
            Path: 0xF3DC9C,
            Bloom: scarlet,
            Air: new(0xE8F6C8, 0xFFFDE4, 0x27AFC2, 0x8BDCCB, 0xFBF3BC),
            Shine: 1)
        {
            Bushes = 0x9BDD4A,
            Small = static () => Plants.Tuft(6, 0.3f) + Flame(0.4f),
            Tree = Tree,
            Growth = static () => Plants.Tuft(7, 0.42f, 48) + Flame(0.62f) + Flame(0.46f).Leaned(16).At(-0.08f, 0, 0.04f),
        });

    /// <summary>Half a passion fruit.</summary>
    static Shape Passion() => All(
        Ball(0.25f).Within(Box(1, 0.5f, 1, 0.01f).At(0, -0.25f)).Painted(Stuff.Shiny(0x7C3F98)),
        Disc(0.24f, 0.03f, 0.01f).Painted(Stuff.Petal(Palette.Blush)).At(0, 0.005f),
        Egg(0.19f, 0.05f, 0.19f).Painted(Stuff.Shiny(Palette.Sun).Fading(Palette.Orange, 0.05f, 0)).At(0, 0.015f),
        Around(
            7, static i => Egg(0.02f, 0.014f, 0.032f)
                .Painted(Stuff.Shiny(Palette.Ink)).At(0, 0.056f - 0.012f * (i % 2), 0.07f + 0.055f * (i % 2)))).Tipped(34).Turned(-18).At(0, 0.23f);

    /// <summary>
    /// All three bananas begin at the same point, (-0.32, 0.54, 0), and the brown stalk starts just
    /// below it, so they hang together as one bunch.
    /// </summary>
    static Shape Bananas() => All(Enumerable.Range(0, 3).Select(static i =>
        {
            // Each banana lies 0.115 higher and 0.09 further back than the one before: up is 0,
            // 0.115, 0.23 and back is 0.1, 0.01, -0.08.
            float up = 0.115f * i, back = 0.1f - 0.09f * i;
            // The fourth number is the thickness. The lowest banana has its belly at 0.1 with a
            // thickness of 0.1, so it just touches the ground. Green comes in between 0.42 and
            // 0.58, which colours the stalk end and also the tip of the top banana at 0.51.
            return Tube(
                new(-0.32f, 0.54f, 0, 0.035f),
                new(-0.27f + 0.04f * i, 0.3f + 0.04f * i, back, 0.085f),
                new(-0.04f, 0.1f + up, back, 0.1f),
                new(0.22f, 0.14f + up, back, 0.085f),
                new(0.38f, 0.28f + up, back, 0.028f))
                .Painted(Stuff.Shiny(Palette.Sun).Fading(0xC8D84A, 0.42f, 0.58f)) + Ball(0.034f).Painted(Stuff.Matte(husk)).At(0.385f, 0.285f + up, back);
        })) + Rod(new(-0.32f, 0.52f, 0), new(-0.35f, 0.66f, 0), 0.055f, 0.05f).Painted(Stuff.Matte(husk));

    static Shape Pineapple() => Fruit(0.27f).At(0, 0.01f);

    /// <summary>
    /// The shell is hollowed and cut before it is lifted, so those numbers count from its middle.
    /// The box ends at -0.1 + 0.27 = 0.17, which puts the rim at 0.49 after the lift by 0.32, and
    /// the milk at 0.47 fills it nearly to the edge. The two parts of the straw share the point
    /// (0.16, 0.86, 0.02); move one and the bend comes apart.
    /// </summary>
    static Shape Coconut() => All(
        Ball(0.32f).Without(Ball(0.24f).Painted(Stuff.Petal(Palette.White)).At(0, 0.12f, 0.03f)).Within(Box(1, 0.54f, 1, 0.01f).At(0, -0.1f))
            .Painted(Stuff.Matte(husk).Marked(husk.Lighter(0.25f), Patterns.Ribs(22, 0.3f))).At(0, 0.32f),
        Disc(0.255f, 0.05f, 0.02f).Painted(Stuff.Shiny(Palette.White)).At(0, 0.47f),
        Rod(new(0.05f, 0.42f, 0), new(0.16f, 0.86f, 0.02f), 0.026f, 0.026f).Painted(Stuff.Shiny(Palette.White).Marked(scarlet, Patterns.Bands(11))),
        Rod(new(0.16f, 0.86f, 0.02f), new(0.3f, 0.9f, 0.04f), 0.026f, 0.026f).Painted(Stuff.Shiny(scarlet)),
        Rod(new(-0.08f, 0.44f, 0), new(-0.17f, 0.8f, 0), 0.014f, 0.014f).Painted(Stuff.Wood),
        Lathe(0.01f, new(0.26f, 0), new(0, 0.16f), new(0, 0.13f))
            .Painted(Stuff.Petal(Palette.Rose).Marked(Palette.Sun, Patterns.Ribs(8))).Leaned(16).At(-0.18f, 0.74f),
        Plants.Petals(5, 0.15f, 0.12f, 66, Palette.White, Palette.Sun).Tipped(50).At(0.17f, 0.46f, 0.2f));

    /// <summary>Somebody moved in.</summary>
    static Shape House() => All(
        Mushrooms.Moss(0.52f), Fruit(0.44f).At(0, 0.02f),
        Building.Door(0.22f, 0.32f, Palette.Red).At(0, 0.04f, 0.455f),
        Building.Window(0.075f).At(0, 0, 0.46f).Turned(-32).At(0, 0.56f),
        Building.Window(0.075f).At(0, 0, 0.46f).Turned(30).At(0, 0.56f),
        Ring(0.4f, 0.03f).Painted(Stuff.Gold).At(0, 0.78f), Plume(0.3f).Turned(20).At(0.36f, 0.74f, 0.12f), Flame(0.36f).At(0.46f, 0, 0.2f));

    /// <summary>
    /// Body and leaves all scale with the radius, but the door, windows and ring of House are
    /// placed by fixed numbers for 0.44 and must be moved if that changes. The rings have 7, 6 and
    /// 5 leaves; inner ones are longer and steeper, tipped 62, 38 and 14. They start at 1.84 of the
    /// radius, under the tip at 1.94, so no gap shows.
    /// </summary>
    static Shape Fruit(float radius) =>
        Vase(0.02f, new(radius * 0.7f, 0), new(radius * 1.08f, radius * 0.8f), new(radius * 0.86f, radius * 1.8f), new(0, radius * 1.94f))
            .Painted(Stuff.Shiny(0xF2A93B).Fading(Palette.Sun, radius * 0.4f, radius * 1.8f).Marked(0xC97424, Eggshells.Scales(radius * 0.8f)))
        + All(
            Enumerable.Range(0, 3).Select(ring => Around(
                7 - ring, _ => Plants.Blade(radius * (0.8f + 0.28f * ring), radius * 0.36f, 62 - 24 * ring, 0, 0x3DA05A), ring * 24))).At(0, radius * 1.84f);

    /// <summary>
    /// Fronds alternate between 0.98 long, tipped by 66, and 0.88 long, tipped by 88, which gives
    /// an upper and a lower layer. The tree's number turns fronds and nuts by different steps, 17
    /// and 40, so neighbours do not look alike. The crown sits at 2.05, where the trunk ends;
    /// change both together.
    /// </summary>
    static Shape Tree(int i) => All(
        Tube(new(0, 0, 0, 0.19f), new(0.12f, 0.7f, 0, 0.13f), new(0.06f, 1.5f, 0, 0.11f), new(0, 2.05f, 0, 0.1f))
            .Painted(Stuff.Matte(0xB98550).Marked(0x8A5A34, Patterns.Bands(4.2f, 0.22f))),
        Around(8, n => Frond(0.98f - 0.1f * (n % 2)).Tipped(66 + 22 * (n % 2)), i * 17).At(0, 2.05f),
        Around(3, static _ => Ball(0.15f).Painted(Stuff.Matte(husk)).At(0, 1.92f, 0.16f), i * 40));

    /// <summary>A stalk with leaves on both sides, falling over.</summary>
    static Shape Frond(float length) => Leaf(length, length * 0.42f, 0.03f, 0.9f, 0.3f).Painted(Stuff.Petal(0x2FA25A).Fading(0xB9E24C, length * 0.2f, length)
        .Marked(0x1F7F48, static (in Vec p) => Lanes.Step(0.75f, 0.95f, Lanes.Cos((p.Y - Lanes.Abs(p.X) * 0.7f) * 44)) * 0.8f));

    /// <summary>Red and yellow scales on a stem.</summary>
    static Shape Flame(float height) => Plants.Stem(height * 0.8f, 0, 0.026f)
        + All(Enumerable.Range(0, 5).Select(i => Leaf(height * 0.4f, height * 0.17f, 0.03f, 0.4f, 0.5f)
            .Painted(Stuff.Petal(scarlet).Fading(Palette.Sun, height * 0.12f, height * 0.4f))
            .Leaned(i % 2 == 0 ? -62 : 62).At(0, height * (0.32f + 0.13f * i))));

    /// <summary>
    /// Range(-1, 3) starts at -1 and counts three, so i is -1, 0 and 1. That leans the feathers to
    /// -34, 0 and 34, and the absolute value makes both outer ones equally shorter than the red one
    /// in the middle.
    /// </summary>
    static Shape Plume(float length) => All(
        Enumerable.Range(-1, 3).Select(i => Egg(length * 0.15f, length * (0.5f - 0.07f * MathF.Abs(i)), 0.025f).At(0, length * 0.46f)
        .Painted(Stuff.Petal(i == 0 ? scarlet : Palette.Sun).Fading(i == 0 ? Palette.Orange : Palette.Cream, length * 0.3f, length)).Leaned(i * 34)));

    /// <summary>
    /// Five feathers fan out from -8 to -108 and shorten on the way, their tips going from 1.04 to
    /// 0.58 of the span. They lean after being moved up, so they turn about the root. Tips are
    /// yellow and blue in turn, each feather lies 0.01 behind the last, and the extra egg covers
    /// the place where the roots meet.
    /// </summary>
    static Shape Wing(float span) => All(Enumerable.Range(0, 5).Select(i => Egg(span * 0.135f, span * (0.54f - 0.06f * i), 0.024f).At(0, span * (0.5f - 0.055f * i))
        .Painted(Stuff.Petal(scarlet).Fading(i % 2 == 0 ? Palette.Sun : feather, span * 0.45f, span * 0.85f)).Leaned(-8 - 25 * i).At(0, 0, -0.01f * i)))
        + Egg(span * 0.2f, span * 0.24f, 0.04f).Painted(Stuff.Petal(scarlet)).At(span * 0.14f, span * 0.16f, 0.01f);
}
