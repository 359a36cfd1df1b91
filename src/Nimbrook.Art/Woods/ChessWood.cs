/*
 * Describes the chess wood as one static value, Wood, which holds three groups: five models, the
 * colours and ornaments of a winged creature and its egg, and the colours and plants of the
 * landscape. Models, crests and plants are handed over as methods or lambdas, so their shapes are
 * built when somebody calls them, not when Wood is made. Pawn, Queen and the ivory piece on Board
 * share Turned, which makes the body and asks a callback for the head. Board then reuses finished
 * pieces at a smaller scale.
 */
using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>Hedges are cut into chessmen, and the path has squares. Whoever loses bakes the cake.</summary>
static class ChessWood
{
    /// <summary>
    /// Must stay above Wood: static fields are set in the order they are written, and Wood reads
    /// these tints while it is being made.
    /// </summary>
    static readonly Tint ivory = 0xFBEBCB, ebony = 0x574F74, box = 0x2F8A58;

    /// <summary>
    /// Coat is asked once for a middle and answers with a pattern: squares where the middle lies
    /// above zero, otherwise one that is zero at each point.
    /// </summary>
    public static readonly Wood Wood = new(
        new("chess", Pawn, Rook, Knight, Queen, Board),
        new("chess",
            Skin: ebony,
            Belly: ivory,
            Wing: ivory,
            Eyes: Palette.Orange,
            Crest: () => Crown(0.13f),
            TailTip: () => Pearl(0.085f).At(0, 0.05f))
        {
            EggCrest = () => Crown(0.19f),
            Shell = Eggshells.Squares,
            Coat = static middle => middle.Y > 0 ? Eggshells.Squares(0.2f) : static (in Vec _) => Lanes.Zero,
            Spots = ivory,
            ShellGround = ebony,
            WingBones = Palette.Gold,
            Girth = 1.02f,
            Span = 1.05f,
        },
        new("wood_chess",
            Leaves: box,
            Top: 0x9FD36A,
            Ground: 0x6DB24E,
            Path: ivory,
            Bloom: Palette.White,
            Air: new(0xE4F0F6, 0xFFFCEC, 0x6FB0E6, 0xB6DAF0, 0xF6F4E2),
            Shine: 0.8f)
        {
            Small = static () => Turned(0.34f, ivory, static top => Pearl(0.12f).At(0, top + 0.05f)),
            PathStep = 0.42f,
            Tree = Tree,
            Growth = static () => Turned(0.5f, ebony, static top => Crown(0.12f).At(0, top)),
        });

    static Shape Pawn() => Turned(0.44f, ivory, static top => Ball(0.14f).Painted(Polished(ivory)).At(0, top + 0.06f));

    /// <summary>
    /// Does not go through Turned, so its heights are its own: the wall ends at 0.58, the slab sits
    /// at 0.62 and the six battlements at 0.71.
    /// </summary>
    static Shape Rook() => All(
        Vase(0.02f, new(0.26f, 0), new(0.27f, 0.08f), new(0.18f, 0.16f), new(0.17f, 0.5f), new(0.24f, 0.58f), new(0, 0.58f)).Painted(Polished(ebony)),
        Disc(0.24f, 0.1f, 0.02f).Painted(Polished(ebony)).At(0, 0.62f), Disc(0.16f, 0.02f, 0.005f).Painted(Stuff.Matte(Palette.Ink)).At(0, 0.675f),
        Around(6, static _ => Box(0.12f, 0.12f, 0.07f, 0.02f).At(0, 0.71f, 0.2f)).Painted(Polished(ebony)),
        Ring(0.26f, 0.026f).Painted(Stuff.Gold).At(0, 0.1f), Building.Door(0.13f, 0.2f, Palette.Wood).At(0, 0.17f, 0.185f));

    /// <summary>
    /// Neck and muzzle are melted into one body before painting, which hides the joint. The mane
    /// steps down by 0.12 from 0.74 to 0.26, and i % 2 shifts every second tuft by 0.02.
    /// </summary>
    static Shape Knight() => All(
        Foot(0.3f, ivory),
        Melt(0.06f, Rod(new(0.1f, 0.16f, 0), new(0.12f, 0.56f, 0), 0.18f, 0.15f), Rod(new(0.1f, 0.62f, 0), new(-0.24f, 0.5f, 0.02f), 0.15f, 0.1f))
            .Painted(Polished(ivory)),
        Leaf(0.17f, 0.1f, 0.03f, 0.3f).Painted(Polished(ivory)).Leaned(-10).Tipped(14).At(0.1f, 0.73f, 0.06f),
        Leaf(0.17f, 0.1f, 0.03f, 0.3f).Painted(Polished(ivory)).Leaned(-10).Tipped(-14).At(0.1f, 0.73f, -0.06f),
        All(Enumerable.Range(0, 5).Select(static i => Egg(0.085f, 0.075f, 0.075f).At(0.24f + 0.02f * (i % 2), 0.74f - 0.12f * i))).Painted(Polished(ebony)),
        Egg(0.036f, 0.05f, 0.03f).Painted(Stuff.Shiny(Palette.Ink)).At(0, 0.64f, 0.135f), Ball(0.014f).Painted(Stuff.Light(Palette.White)).At(-0.01f, 0.66f, 0.16f),
        Faces.Cheek(0.035f).At(-0.07f, 0.54f, 0.13f), Ball(0.016f).Painted(Stuff.Matte(Palette.Bark)).At(-0.31f, 0.52f, 0.07f),
        Tube(new(-0.3f, 0.475f, 0.085f, 0.009f), new(-0.25f, 0.45f, 0.1f, 0.011f), new(-0.17f, 0.46f, 0.115f, 0.009f)).Painted(Stuff.Matte(Palette.Bark)),
        Ring(0.19f, 0.028f).Painted(Stuff.Gold).At(0.11f, 0.24f)).Turned(-16);

    static Shape Queen() =>
        Turned(0.86f, ebony, static top => Crown(0.2f).At(0, top))
            + Ring(0.21f, 0.026f).Painted(Stuff.Gold).At(0, 0.16f)
            + Crystals.Brilliant(0.06f, Palette.Rose).At(0, 0.5f, 0.14f);

    /// <summary>
    /// The product of two sines changes sign every pi / 16.7 = 0.188, which makes the squares. A
    /// line runs through the middle, so a side of 0.94 shows four whole squares and a half one at
    /// each end. The top lies at 0.13 + 0.03 = 0.16, and the pieces stand at 0.15 to leave no gap.
    /// Each is scaled before it is moved, so the positions are in board measure.
    /// </summary>
    static Shape Board() => All(
        Box(1.08f, 0.14f, 1.08f, 0.04f).Painted(Stuff.Gold).At(0, 0.07f),
        Box(0.94f, 0.06f, 0.94f, 0.01f)
            .Painted(Polished(ivory).Marked(ebony, static (in Vec p) => Lanes.Step(-0.04f, 0.04f, Lanes.Sin(p.X * 16.7f) * Lanes.Sin(p.Z * 16.7f)))).At(0, 0.13f),
        (Turned(0.86f, ivory, static top => Crown(0.19f).At(0, top)) + Ring(0.21f, 0.026f).Painted(Stuff.Gold).At(0, 0.16f)).Scaled(0.94f).At(-0.2f, 0.15f, -0.18f),
        Queen().Scaled(0.8f).At(0.24f, 0.15f, -0.08f),
        Pawn().Scaled(0.55f).At(-0.3f, 0.15f, 0.3f), Rook().Scaled(0.5f).At(0.3f, 0.15f, 0.32f), Pawn().Scaled(0.55f).At(0, 0.15f, 0.32f)).Turned(-24);

    /// <summary>A hedge in a white tub: three balls, or a tower.</summary>
    static Shape Tree(int i)
    {
        var tub = Box(0.62f, 0.46f, 0.62f, 0.05f).Painted(Stuff.Matte(Palette.White)).At(0, 0.23f)
            + Box(0.7f, 0.1f, 0.7f, 0.04f).Painted(Stuff.Matte(ivory)).At(0, 0.46f);
        var trunk = Rod(new(0, 0.4f, 0), new(0, 1.1f, 0), 0.09f, 0.09f).Painted(Stuff.Bark);
        // Even numbers get the balls and odd ones the tower. Both start below 1.1, where the trunk
        // ends, so its tip stays hidden.
        return tub + trunk + (i % 2 == 0
            ? Cut(Ball(0.52f).At(0, 1.3f), Ball(0.37f).At(0, 1.94f), Ball(0.23f).At(0, 2.42f))
            : Cut(Disc(0.43f, 0.72f, 0.1f).At(0, 1.24f), Disc(0.55f, 0.24f, 0.08f).At(0, 1.66f), Around(
                5, static _ => Box(0.26f, 0.26f, 0.2f, 0.06f).At(0, 1.87f, 0.42f))));
    }

    /// <summary>
    /// Bumps go on part by part, but the paint goes on the joined hedge, so one fade from 0.9 to
    /// 2.4 runs through all of it.
    /// </summary>
    static Shape Cut(params Shape[] parts) => All(parts.Select(static part => part.Bumpy(0.018f, 0.09f))).Painted(Stuff.Petal(box).Fading(0x9FD36A, 0.9f, 2.4f));

    /// <summary>What all of them have below: a foot, a waist and a collar. The rest begins at the height that it is told.</summary>
    static Shape Turned(float height, Tint colour, Func<float, Shape> head)
    {
        // Width grows more slowly than height: 0.44 gives 0.209 and 0.86 gives 0.285, so tall
        // pieces look slender.
        float width = 0.13f + height * 0.18f;
        // The waist begins at 0.4 of the width, inside the foot that reaches 0.6, so no seam
        // shows. Profile heights must rise; below a height of about 0.12 the second point would
        // sink under the first. The head gets the height at which the body closes.
        return Foot(width, colour)
            + Vase(
                0.02f,
                new(width * 0.76f, width * 0.4f),
                new(width * 0.4f, height * 0.5f),
                new(width * 0.36f, height * 0.82f),
                new(width * 0.62f, height * 0.96f),
                new(0, height))
                .Painted(Polished(colour))
            + Disc(width * 0.66f, width * 0.2f, width * 0.08f).Painted(Polished(colour)).At(0, height * 0.84f) + head(height);
    }

    static Shape Foot(float radius, Tint colour) =>
        Vase(0.02f, new(radius, 0), new(radius * 1.04f, radius * 0.28f), new(radius * 0.7f, radius * 0.56f), new(0, radius * 0.6f)).Painted(Polished(colour));

    /// <summary>
    /// Starts at -0.02 to sink into whatever carries it.
    /// </summary>
    static Shape Crown(float radius) => Vase(0.015f, new(radius * 0.7f, -0.02f), new(radius, radius * 0.7f), new(0, radius * 0.5f)).Painted(Stuff.Gold)
        + Around(7, _ => Ball(radius * 0.24f).At(0, radius * 0.86f, radius * 0.92f)).Painted(Stuff.Gold)
        + Ball(radius * 0.42f).Painted(Stuff.Gem(Palette.Rose)).At(0, radius * 0.86f);

    static Shape Pearl(float radius) => Ball(radius).Painted(Polished(ivory));

    /// <summary>
    /// The fade ends at 0.7 whatever the size of the piece, so a pawn's body, 0.44 high, never gets
    /// the full lighter tint.
    /// </summary>
    static Material Polished(Tint colour) => Stuff.Shiny(colour).Fading(colour.Lighter(0.2f), 0, 0.7f);
}
