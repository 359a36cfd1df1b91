/*
 * Describes the lily wood: Wood gathers five models, the look of a creature and its egg, and the
 * colours and plants of a watery landscape. Nearly everything grows from two recipes, Floating for
 * the notched leaf and Bloom for the flower, which models, ornaments, undergrowth and trees call
 * with their own sizes. A tree's number chooses its look: the leaf leans by parity, and every
 * third flower, starting with number 1, is yellow, so the looks repeat after six.
 */
using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>It stands in shallow water. Lilies grow as tall as trees, and frogs sing in them.</summary>
static class LilyWood
{
    /// <summary>
    /// Wood reads lotus while it is being made, so these tints have to be set first and stay above
    /// it.
    /// </summary>
    static readonly Tint lotus = 0xFF8DB8, pad = 0x4DB468, frog = 0x9FD94B;

    /// <summary>
    /// OwnWing hands over Petals, which is given a span and builds the wing to that measure.
    /// </summary>
    public static readonly Wood Wood = new(
        new("lily", Bud, Pad, Lily, Frog, Fountain),
        new("lily",
            Skin: 0x7FDCC6,
            Belly: Palette.Cream,
            Wing: lotus,
            Eyes: Palette.Rose,
            Crest: () => Bloom(0.18f, Palette.Rose, 0xFFC4DA),
            TailTip: () => Bloom(0.18f, Palette.Rose, 0xFFC4DA))
        {
            EggCrest = () => Bloom(0.27f, Palette.Rose, 0xFFC4DA),
            Shell = Eggshells.Flowers,
            Spots = lotus,
            ShellGround = 0x7FDCC6,
            OwnWing = Petals,
            Girth = 0.96f,
        },
        new("wood_lily",
            Leaves: 0x3E9E6C,
            Top: Palette.LeafLight,
            Ground: 0x3DA3C0,
            Path: 0x9DE3E0,
            Bloom: Palette.White,
            Air: new(0xD2F4EE, Palette.White, 0x6CB8E4, 0xB4E4EC, 0xF2FBE6),
            Shine: 0.9f)
        {
            Small = static () => Floating(0.24f) + Bloom(0.2f, Palette.Sun, Palette.White).At(0, 0.03f),
            Tree = Tree,
            Growth = static () => Floating(0.34f) + Bloom(0.3f, lotus, Palette.White).At(0, 0.03f),
        });

    /// <summary>
    /// The fade is given backward, from 0.36 down to 0.1, so the bud is pink at the tip and white
    /// near the leaf. The four green leaves are moved out by 0.08 before Around spreads them, or
    /// they would all grow from the middle.
    /// </summary>
    static Shape Bud() => Floating(0.27f)
        + Melt(0.02f, Egg(0.12f, 0.2f, 0.12f).At(0, 0.24f)).Painted(Stuff.Petal(lotus).Fading(Palette.White, 0.36f, 0.1f))
        + Around(4, static _ => Leaf(0.24f, 0.13f, 0.02f, 0.6f).Painted(Stuff.Petal(pad).Fading(Palette.LeafLight, 0, 0.24f)).Tipped(18).At(0, 0.04f, 0.08f));

    /// <summary>A drop of dew rolls about on it.</summary>
    static Shape Pad() =>
        Floating(0.4f) + Floating(0.22f).Turned(130).At(0.34f, -0.01f, 0.24f) + Dew.Drop(0.12f, Palette.WaterLight, Palette.Water).At(-0.06f, 0.05f, 0.04f);

    /// <summary>
    /// The middle of a leaf is 0.03 thick, so a flower at 0.05 rests just above it.
    /// </summary>
    static Shape Lily() => Floating(0.44f) + Bloom(0.36f, Palette.Sun, Palette.White).At(0, 0.05f);

    /// <summary>
    /// The turn and the lift at the end belong to the frog alone, because a call binds tighter than
    /// the plus; the leaf stays flat and the frog sits on its surface at 0.03. Each pupil is
    /// smaller than the white but lies further forward, 0.157 against 0.11, or it would vanish
    /// inside.
    /// </summary>
    static Shape Frog() => Floating(0.5f) + All(
        Melt(
            0.06f,
            Egg(0.27f, 0.23f, 0.22f).At(0, 0.26f),
            Egg(0.26f, 0.18f, 0.21f).At(0, 0.5f, 0.03f),
            Ball(0.1f).At(0.14f, 0.66f, 0.06f).Mirrored(),
            Egg(0.12f, 0.13f, 0.17f).At(0.24f, 0.14f, 0.06f).Mirrored())
            .Painted(Stuff.Shiny(frog).Fading(Palette.LeafLight, 0.3f, 0.7f)),
        Egg(0.18f, 0.17f, 0.07f).Painted(Stuff.Petal(Palette.Cream)).At(0, 0.25f, 0.18f),
        Ball(0.075f).Painted(Stuff.Shiny(Palette.White)).At(0.14f, 0.68f, 0.11f).Mirrored(),
        Ball(0.048f).Painted(Stuff.Shiny(Palette.Ink)).At(0.135f, 0.68f, 0.157f).Mirrored(),
        Faces.Smile(0.24f, 0.32f).At(0, 0.5f, 0.235f), Faces.Cheek(0.045f).At(0.18f, 0.47f, 0.17f).Mirrored(),
        Egg(0.08f, 0.035f, 0.09f).Painted(Stuff.Shiny(frog)).At(0.14f, 0.05f, 0.26f).Mirrored(),
        Bloom(0.14f, lotus, Palette.White).At(0.02f, 0.68f)).Turned(-14).At(0, 0.03f);

    /// <summary>
    /// The callback must return a shape for every place. Places 0, 2 and 4 get a flower on their
    /// leaf; 1 and 3 get a tiny ball at the height of 0.1, hidden within the basin. The drops above
    /// alternate between 0.82 and 0.94. Stem and flower overlap by 0.02, so a change to the stem's
    /// top at 0.42 must move the flower along.
    /// </summary>
    static Shape Fountain() => All(
        Disc(0.56f, 0.12f, 0.05f).Painted(Stuff.Gold).At(0, 0.06f), Disc(0.5f, 0.05f, 0.02f).Painted(Stuff.Gem(Palette.Water)).At(0, 0.12f),
        Around(
            5, static i => Floating(0.12f).At(0, 0.12f, 0.38f)
                + (i % 2 == 0 ? Bloom(0.11f, Palette.Sun, Palette.White).At(0, 0.14f, 0.38f) : Ball(0.01f).At(0, 0.1f)), 20),
        Vase(0.02f, new(0.13f, 0.1f), new(0.07f, 0.26f), new(0.09f, 0.42f), new(0, 0.42f)).Painted(Stuff.Petal(pad).Fading(Palette.LeafLight, 0.1f, 0.4f)),
        Bloom(0.48f, lotus, Palette.White).At(0, 0.4f),
        Dew.Drop(0.2f, Palette.WaterLight, Palette.Water).At(0, 0.6f),
        Around(6, static i => Dew.Drop(0.055f, Palette.WaterLight, Palette.Water).At(0, 0.82f + 0.12f * (i % 2), 0.3f), 10));

    /// <summary>A lily on a stem as thick as a trunk, with a leaf below that keeps the rain off.</summary>
    static Shape Tree(int i) => All(
        Tube(new(0, 0, 0, 0.15f), new(0.06f, 0.6f, 0, 0.12f), new(-0.04f, 1, 0, 0.11f), new(0, 1.5f, 0, 0.1f))
            .Painted(Stuff.Plain(Palette.LeafDeep).Fading(Palette.Leaf, 0, 1.8f)),
        Floating(0.6f).Tipped(16).Leaned(i % 2 == 0 ? 14 : -14).At(0, 0.94f),
        Bloom(0.92f, i % 3 == 1 ? Palette.Sun : lotus, Palette.White).Tipped(16).At(0, 1.4f));

    /// <summary>Three rings of petals around a golden heart.</summary>
    static Shape Bloom(float size, Tint colour, Tint edge) =>
        Plants.Petals(8, size, size * 0.46f, 68, colour, edge)
            + Plants.Petals(7, size * 0.92f, size * 0.42f, 42, colour, edge, 22)
            + Plants.Petals(5, size * 0.8f, size * 0.36f, 18, colour, edge)
        + Plants.Heart(size * 0.16f, Palette.Sun).At(0, size * 0.3f);

    /// <summary>A round leaf with a notch.</summary>
    static Shape Floating(float radius) =>
        Vase(0.01f, new(0, 0), new(radius * 0.9f, 0), new(radius, 0.05f), new(radius * 0.93f, 0.055f), new(radius * 0.88f, 0.03f), new(0, 0.03f))
        .Without(Slab(0.4f, 0.01f, new(0, 0), new(radius * 0.3f, radius * 1.3f), new(-radius * 0.3f, radius * 1.3f)).Tipped(90))
        .Painted(Stuff.Plain(pad).Marked(Palette.LeafLight, Patterns.Ribs(11, 0.12f)));

    /// <summary>
    /// Length and middle shrink by the same 0.05 a step, so each petal begins at -0.02 of the span
    /// while the tips go from 1.02 down to 0.72. Leaning comes after the move, which makes them fan
    /// out from that common root, from -10 to -106. The small step in depth keeps overlapping
    /// petals from lying in one plane.
    /// </summary>
    static Shape Petals(float span) => All(Enumerable.Range(0, 4).Select(i => Egg(span * 0.2f, span * (0.52f - 0.05f * i), 0.022f).At(0, span * (0.5f - 0.05f * i))
        .Painted(Stuff.Petal(lotus).Fading(Palette.White, span * 0.9f, span * 0.2f)).Leaned(-10 - 32 * i).At(0, 0, -0.012f * i)));
}
