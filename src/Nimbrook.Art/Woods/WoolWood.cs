/*
 * Makes the shapes and colours of the wool wood and gathers them in the static Wood value. Two
 * things give it its look: Wound, a ball wrapped in bundles of rings from Threads, and Knitted, a
 * soft material on which a pattern chooses where a second colour shows. Hat, Cuff, Mitten, Scarf
 * and the tree trunks are painted with Knitted, and Patched is Knitted with a chequered pattern.
 * Bobble and Needle are small parts that several shapes add.
 */
using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>Balls of wool grow on its trees, and whoever lives here wears stripes.</summary>
static class WoolWood
{
    /// <summary>
    /// dyes and Wood copy these tints when the class is initialised, so they have to stay above
    /// both.
    /// </summary>
    static readonly Tint raspberry = 0xD9486F, mustard = 0xEFB336, sea = 0x39AFA4, lavender = 0xA78BDE;
    /// <summary>
    /// Tree picks with % 4; a change in the number of dyes has to be made there too.
    /// </summary>
    static readonly Tint[] dyes = [raspberry, mustard, sea, lavender];

    public static readonly Wood Wood = new(
        new("wool", Button, Skein, Mittens, Hat, Armchair),
        new("wool",
            Skin: 0xF6DDBE,
            Belly: Palette.White,
            Wing: mustard,
            Eyes: sea,
            Crest: () => Bobble(0.1f).At(0, 0.05f),
            TailTip: () => Bobble(0.1f))
        {
            EggCrest = () => Bobble(0.15f).At(0, 0.07f),
            Shell = Eggshells.Diamonds,
            Scarf = Scarf,
            Spots = raspberry,
            WingBones = raspberry,
            Girth = 1.12f,
            Span = 0.9f,
        },
        new("wood_wool",
            Leaves: raspberry,
            Top: mustard,
            Ground: 0x7FAE86,
            Path: 0xF0DFC6,
            Bloom: Palette.Blush,
            Air: new(0xFFF0DC, Palette.White, 0xA9CDE8, 0xDCE8EC, 0xFFF4E0),
            Shine: 0.7f)
        {
            Bushes = lavender,
            Caps = (mustard, Palette.Sun),
            Tree = Tree,
            Growth = static () => Wound(0.2f, sea).At(0, 0.2f) + Needle(0.62f, 24).At(0.02f, 0.16f, -0.02f) + Needle(0.62f, -24).At(-0.02f, 0.16f, -0.02f),
        });

    /// <summary>Two stitches side by side and a loose end: crossed, they would look like a button that closes a window.</summary>
    static Shape Button() => All(
        Disc(0.27f, 0.1f, 0.035f).Painted(Stuff.Shiny(lavender)),
        Ring(0.24f, 0.05f).Painted(Stuff.Shiny(lavender.Lighter(0.25f))).At(0, 0.04f),
        Around(4, static _ => Disc(0.044f, 0.04f, 0.01f).Painted(Stuff.Matte(Palette.Plum)).At(0, 0.04f, 0.105f), 45),
        Rod(new(-0.074f, 0.066f, -0.074f), new(-0.074f, 0.066f, 0.074f), 0.024f, 0.024f).Painted(Stuff.Petal(mustard)),
        Tube(new(0.074f, 0.06f, -0.074f, 0.024f), new(0.08f, 0.075f, 0.08f, 0.024f), new(0.2f, 0.1f, 0.2f, 0.024f), new(0.34f, 0.06f, 0.16f, 0.024f), new(0.4f, 0.06f, 0.3f, 0.024f))
            .Painted(Stuff.Petal(mustard))).Tipped(58).Turned(-14).At(0, 0.27f);

    /// <summary>
    /// The ball's middle is as high as its radius, so it rests on the ground. In a Tube the fourth
    /// number is the thickness: the loose end lies at 0.03 with 0.026, just above the ground.
    /// </summary>
    static Shape Skein() => Wound(0.3f, sea).At(0, 0.3f)
        + Tube(new(0.18f, 0.06f, 0.24f, 0.026f), new(0.34f, 0.03f, 0.32f, 0.026f), new(0.48f, 0.03f, 0.16f, 0.026f), new(0.58f, 0.03f, 0.3f, 0.026f))
            .Painted(Stuff.Petal(sea));

    /// <summary>
    /// The second mitten swaps the two colours of the first. The cord starts and ends at 0.16,
    /// within the cuffs, which reach from 0.12 to 0.28, and dips to the ground between them.
    /// </summary>
    static Shape Mittens() => Mitten(mustard, raspberry).Leaned(14).At(-0.21f, 0, 0.04f) + Mitten(raspberry, mustard).Leaned(-14).At(0.21f, 0)
        + Tube(new(-0.2f, 0.16f, 0.1f, 0.02f), new(-0.14f, 0.02f, 0.22f, 0.02f), new(0.14f, 0.02f, 0.22f, 0.02f), new(0.2f, 0.16f, 0.08f, 0.02f))
            .Painted(Stuff.Petal(sea));

    /// <summary>
    /// The knitted part begins at 0.12 with an open edge. The cuff covers 0.12 to 0.32 and is
    /// wider, 1.06 * 0.42, so it hides that edge. The bobble reaches down to 0.67 and sinks into
    /// the crown, which ends at 0.73.
    /// </summary>
    static Shape Hat() => All(
        Vase(0.03f, new(0.4f, 0.12f), new(0.42f, 0.3f), new(0.33f, 0.56f), new(0.12f, 0.72f), new(0, 0.73f))
            .Painted(Knitted(lavender, Palette.Cream, Patterns.Bands(6.5f))),
        Cuff(0.42f, 0.2f, sea).At(0, 0.12f),
        Bobble(0.17f).At(0, 0.84f));

    /// <summary>
    /// Arms, knobs and feet are made for one side and mirrored. The back is a box melted with a
    /// disc, which rounds its top at about 1.32; the bobble there reaches down to 1.27. The ball of
    /// wool sinks 0.03 into the cushion, whose top is at 0.52.
    /// </summary>
    static Shape Armchair() => All(
        Box(0.74f, 0.26f, 0.62f, 0.08f).Painted(Stuff.Petal(sea)).At(0, 0.25f),
        Box(0.56f, 0.16f, 0.5f, 0.07f).Painted(Patched(mustard, raspberry)).At(0, 0.44f, 0.08f),
        Melt(0.05f, Box(0.76f, 0.72f, 0.2f, 0.09f).At(0, 0.7f, -0.26f), Disc(0.3f, 0.2f, 0.08f).Tipped(90).At(0, 1.02f, -0.26f))
            .Painted(Patched(sea, Palette.Cream)),
        (Rod(new(0.42f, 0.52f, -0.24f), new(0.42f, 0.52f, 0.26f), 0.12f, 0.12f) + Box(0.18f, 0.4f, 0.52f, 0.05f).At(0.42f, 0.32f))
            .Painted(Stuff.Petal(sea).Fading(Palette.Teal, 0.3f, 0.65f)).Mirrored(),
        Ring(0.07f, 0.03f).Tipped(90).Painted(Stuff.Gold).At(0.42f, 0.52f, 0.38f).Mirrored(),
        Ball(0.06f).Painted(Stuff.Gold).At(0.36f, 0.06f, 0.26f).Mirrored(),
        Wound(0.15f, raspberry).At(0.04f, 0.64f, 0.12f),
        Needle(0.5f, 30).At(0.04f, 0.6f, 0.1f), Needle(0.5f, -30).At(0.04f, 0.6f, 0.1f),
        Bobble(0.09f).At(0, 1.36f, -0.26f));

    /// <summary>One end hangs down in front.</summary>
    static Shape Scarf() => Ring(0.15f, 0.055f).Tipped(10).Painted(Knitted(raspberry, Palette.White, Patterns.Ribs(11, 0.4f))).At(0, 0.42f, 0.02f)
        + Rod(new(0.09f, 0.4f, 0.19f), new(0.13f, 0.2f, 0.25f), 0.045f, 0.05f).Painted(Knitted(raspberry, Palette.White, Patterns.Bands(14, 0.4f)));

    /// <summary>
    /// Stripes and balls take three different dyes: i = 3 gives a lavender ball, raspberry stripes
    /// and a mustard ball on top. Each part reaches into the one below it: the trunk ends at 1.3,
    /// and the large ball begins at 1.02.
    /// </summary>
    static Shape Tree(int i) => All(
        Vase(0.02f, new(0.19f, 0), new(0.14f, 0.2f), new(0.13f, 1.3f), new(0, 1.3f)).Painted(Knitted(Palette.Cream, dyes[(i + 1) % 4], Patterns.Bands(2.8f))),
        Wound(0.58f, dyes[i % 4]).At(0, 1.6f), Wound(0.4f, dyes[(i + 2) % 4]).At(0.05f, 2.42f), Bobble(0.16f).At(0.05f, 2.88f));

    /// <summary>Threads wound this way and that.</summary>
    static Shape Wound(float radius, Tint colour)
    {
        (float Tip, float Turn)[] ways = [(12, 0), (74, 30), (66, 150), (80, 262)];
        // The darker ball fills the gaps between the threads. Each bundle lies 0.015 of the radius
        // further out than the last, from 0.94 to 0.985, so that they cross over one another and
        // do not share a surface. In Threads 0.0225 is 0.15 squared: a ring at height 0.15 * row
        // gets the width a ball has there, for row 2 about 0.95 of the middle one.
        return Ball(radius * 0.94f).Painted(Stuff.Petal(colour.Darker(0.2f)))
            + All(ways.Select((way, i) => Threads(radius, 0.94f + 0.015f * i)
                .Painted(Stuff.Petal(colour).Fading(colour.Lighter(0.25f), -radius * 0.3f, radius * 0.3f)).Tipped(way.Tip).Turned(way.Turn)));
    }

    /// <summary>Five side by side, around a ball.</summary>
    static Shape Threads(float radius, float reach) =>
        All(Enumerable.Range(-2, 5).Select(row => Ring(radius * reach * MathF.Sqrt(1 - 0.0225f * row * row), radius * 0.085f).At(0, row * radius * 0.15f)));

    /// <summary>
    /// Both numbers for the bumps grow with the size, so small and large bobbles look alike.
    /// </summary>
    static Shape Bobble(float size) => Ball(size).Bumpy(size * 0.12f, size * 0.42f).Painted(Stuff.Petal(Palette.White).Fading(Palette.Blush, 0, -size));

    /// <summary>
    /// Rod and knob are leaned together around the foot at the origin. Two needles with opposite
    /// leans and nearly the same foot therefore spread like a V.
    /// </summary>
    static Shape Needle(float length, float lean) =>
        (Rod(new(0, 0, 0), new(0, length, 0), 0.022f, 0.022f).Painted(Stuff.Wood) + Ball(0.045f).Painted(Stuff.Shiny(mustard)).At(0, length)).Leaned(lean);

    /// <summary>
    /// The cuff is squeezed to 0.7 in depth, about 0.104, to match the flat hand with its 0.1. It
    /// ends at 0.28 and the hand begins at 0.26, so they overlap.
    /// </summary>
    static Shape Mitten(Tint colour, Tint cuff) => Melt(0.05f, Egg(0.17f, 0.24f, 0.1f).At(0, 0.5f), Egg(0.07f, 0.13f, 0.07f).Leaned(34).At(-0.19f, 0.44f))
        .Painted(Knitted(colour, Palette.Cream, Eggshells.Diamonds(0.2f)))
        + Cuff(0.14f, 0.16f, cuff).Stretched(1, 1, 0.7f).At(0, 0.12f);

    /// <summary>Turned over at the edge.</summary>
    static Shape Cuff(float radius, float height, Tint colour) =>
        Disc(radius * 1.06f, height, 0.06f).Painted(Knitted(colour, colour.Darker(0.2f), Patterns.Ribs(18, 0.3f))).At(0, height / 2);

    static Material Knitted(Tint colour, Tint other, Pattern where) => Stuff.Petal(colour).Marked(other, where);

    /// <summary>
    /// The product of the sines is positive where both have the same sign, which makes a
    /// chequerboard with squares of about 0.185. With Y + Z the squares run on from an upper side
    /// to a front side, where one of the two stands still.
    /// </summary>
    static Material Patched(Tint colour, Tint other) =>
        Knitted(colour, other, static (in Vec p) => Lanes.Step(-0.05f, 0.05f, Lanes.Sin(p.X * 17) * Lanes.Sin((p.Y + p.Z) * 17)));
}
