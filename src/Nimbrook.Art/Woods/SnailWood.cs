/*
 * Makes the shapes and colours of the snail wood and gathers them in the static Wood value. Four
 * of the five finds start with Crawling, which makes body, neck and head for a given length, and
 * then set a Coil and bits of building on its back. Crawling calls Face, and Face calls Feeler,
 * with sizes that follow from that length. Coil also serves as the first find and as the crest and
 * tail tip of the friend. The trees come from Mushrooms.
 */
using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>Toadstools as tall as trees, and snails that build. Nobody here is in a hurry.</summary>
static class SnailWood
{
    static readonly Tint shell = 0xE8934A, skin = 0xF2D488;

    /// <summary>The dots on a toadstool: directions and widths.</summary>
    static readonly Vector4[] caps =
    [
        new(0.45f, 0.9f, 0.5f, 26),
        new(-0.4f, 1, 0.5f, 22),
        new(1, 0.2f, 0.2f, 24),
        new(-1, 0.3f, 0.2f, 24),
        new(0, 0.8f, -0.9f, 30),
        new(0.8f, -0.5f, 0.2f, 20),
        new(-0.8f, -0.5f, 0.2f, 20),
    ];

    /// <summary>
    /// The dots in caps go onto the friend's coat through Patterns.Dots. The trees do not read
    /// them.
    /// </summary>
    public static readonly Wood Wood = new(
        new("snail", Shell, Snail, Hut, Inn, Castle),
        new("snail",
            Skin: 0xDB3F3C,
            Belly: Palette.Cream,
            Wing: 0xF4C77E,
            Eyes: Palette.Leaf,
            Crest: () => Coil(0.15f, shell).At(0, 0.1f),
            TailTip: () => Coil(0.15f, shell))
        {
            EggCrest = () => Coil(0.2f, shell).At(0, 0.14f),
            Shell = Eggshells.Spirals,
            Coat = static middle => Patterns.Dots(middle, caps),
            Spots = Palette.White,
            ShellGround = 0xDB3F3C,
            Girth = 1.2f,
            Span = 0.8f,
        },
        new("wood_snail",
            Leaves: 0xC6413A,
            Top: 0xF08A4A,
            Ground: 0x5C8C46,
            Path: 0xD8D6B8,
            Bloom: Palette.White,
            Air: new(0xF0F2CC, 0xFFFDE8, 0x8FC7B0, 0xCBE3B8, 0xF8F4CE),
            Shine: 0.8f)
        {
            Caps = (Palette.Orange, Palette.Sun),
            Tree = Tree,
            Growth = static () => Fern(0.56f) + Fern(0.38f).At(0.3f, 0, 0.1f),
        });

    static Shape Tree(int i)
    {
        // One tree in three is orange, and those with an odd i are larger, so the row repeats
        // after six: 1 is large and orange, 4 small and orange, 3 and 5 large and red, 0 and 2
        // small and red.
        var (heart, edge) = i % 3 == 1 ? (Palette.Orange, Palette.Sun) : (Palette.Red, Palette.Orange);
        return Mushrooms.Toadstool(0.66f + 0.06f * (i % 2), 1.62f + 0.3f * (i % 2), heart, edge, 9);
    }

    static Shape Shell() => Coil(0.27f, shell).Leaned(-14).Turned(-20).At(0, 0.25f);

    static Shape Snail() => Crawling(0.62f) + Coil(0.25f, Palette.Rose).At(0.08f, 0.36f);

    /// <summary>
    /// The places of door, chimney and window are fitted by hand to this length and this coil.
    /// Whoever changes either of the two has to move them as well.
    /// </summary>
    static Shape Hut() => Crawling(0.86f) + Coil(0.34f, shell).At(0.1f, 0.5f)
        + Building.Door(0.15f, 0.22f, Palette.Wood).At(0.1f, 0.2f, 0.21f)
        + Building.Chimney(0.24f).At(0.26f, 0.74f) + Building.Window(0.06f).At(0.32f, 0.5f, 0.19f);

    /// <summary>
    /// The walls end at 0.78 + 0.4 = 1.18 and the roof begins at 1.14, so no gap shows between
    /// them.
    /// </summary>
    static Shape Inn() => Crawling(1) + Coil(0.36f, Palette.Teal).At(0.12f, 0.5f)
        + Vase(0.02f, new(0.17f, 0), new(0.19f, 0.2f), new(0.17f, 0.4f), new(0, 0.4f)).Painted(Stuff.Matte(Palette.Cream)).At(0.14f, 0.78f)
        + Building.Cone(0.27f, 0.34f, Palette.Red, 4).At(0.14f, 1.14f)
        + Building.Window(0.07f).At(0.14f, 0.98f, 0.19f) + Building.Door(0.17f, 0.24f, Palette.Wood).At(0.12f, 0.18f, 0.23f)
        + Building.Window(0.06f).At(0.36f, 0.5f, 0.2f);

    /// <summary>
    /// The flag's height follows from the middle tower: foot 0.86, wall 0.62 and roof 2.3 * 0.16 =
    /// 0.368 end at 1.848. At 1.84 the pole stands just inside the tip.
    /// </summary>
    static Shape Castle() => Crawling(1.16f) + Coil(0.42f, Palette.Violet).At(0.14f, 0.56f)
        + Tower(0.16f, 0.62f, Palette.Rose).At(0.16f, 0.86f, -0.02f)
        + Tower(0.11f, 0.36f, Palette.Sun).At(-0.16f, 0.82f)
        + Tower(0.11f, 0.36f, Palette.Sun).At(0.46f, 0.74f)
        + Building.Door(0.2f, 0.28f, Palette.Wood).At(0.14f, 0.18f, 0.27f) + Ring(0.2f, 0.03f).Tipped(90).Painted(Stuff.Gold).At(0.14f, 0.56f, 0.2f)
        + Building.Flag(0.24f, Palette.Rose).At(0.16f, 1.84f, -0.02f);

    /// <summary>
    /// The wall keeps 0.9 of the radius up to four fifths of its height and then widens to 1.1,
    /// where the ring hides the edge under the roof. The window sits at 0.92, a little in front of
    /// the straight part.
    /// </summary>
    static Shape Tower(float radius, float height, Tint roof) =>
        Vase(0.015f, new(radius * 0.9f, 0), new(radius * 0.9f, height * 0.8f), new(radius * 1.1f, height), new(0, height))
            .Painted(Stuff.Matte(Palette.Cream).Fading(Palette.Lilac, height, 0))
        + Ring(radius * 1.08f, 0.025f).Painted(Stuff.Gold).At(0, height)
        + Building.Cone(radius * 1.4f, radius * 2.3f, roof, 4).At(0, height)
        + Building.Window(radius * 0.4f).At(0, height * 0.6f, radius * 0.92f);

    /// <summary>Its foot, its neck and its face; what it carries stands above its middle.</summary>
    static Shape Crawling(float length)
    {
        float size = length * 0.2f;
        // Neck, head and face share this point, so they move together. For a length of 1 it is
        // (-0.5, 0.42, 0.1).
        var head = new Vector3(-length * 0.5f, length * 0.42f, length * 0.1f);
        // The three parts of the body are melted before they are painted, so the skin runs on
        // without a seam. The face stays outside the Melt and keeps its own materials.
        return All(
            Melt(
                0.05f,
                Egg(length * 0.5f, size * 0.5f, size * 0.9f).At(length * 0.06f, size * 0.42f),
                Rod(new(-length * 0.34f, size * 0.5f, 0), head, size * 0.6f, size * 0.56f),
                Ball(size * 0.84f).At(head))
                .Painted(Stuff.Shiny(skin).Fading(0xE0A860, size, 0)),
            Face(size).Turned(-12).At(head));
    }

    /// <summary>
    /// Sizes refer to a head with a radius of 0.84 * size, so mouth and cheeks lie at its surface.
    /// Mirroring has to happen here, around the head's own middle, before Crawling turns the face
    /// and moves it.
    /// </summary>
    static Shape Face(float size) => All(
        Faces.Smile(size * 0.7f, 0.3f).At(0, -size * 0.06f, size * 0.85f),
        Faces.Cheek(size * 0.2f).At(size * 0.48f, size * 0.06f, size * 0.66f).Mirrored(),
        Feeler(size).Mirrored());

    /// <summary>
    /// The pupil reaches 0.4 * size forward and the white ball 0.34, so a small cap of the pupil
    /// stands out.
    /// </summary>
    static Shape Feeler(float size) =>
        Rod(new(size * 0.34f, size * 0.5f, 0), new(size * 0.52f, size * 1.4f, 0), size * 0.15f, size * 0.13f).Painted(Stuff.Shiny(skin))
        + Ball(size * 0.34f).Painted(Stuff.Shiny(Palette.White)).At(size * 0.54f, size * 1.55f)
        + Ball(size * 0.2f).Painted(Stuff.Shiny(Palette.Ink)).At(size * 0.5f, size * 1.55f, size * 0.2f);

    /// <summary>A snail's shell about its middle, seen from the side.</summary>
    static Shape Coil(float radius, Tint colour) => Tube([.. Enumerable.Range(0, 26).Select(i =>
        {
            // 25f keeps the division from being a whole one; along runs from 0 to 1 over the 26
            // points. Meanwhile the line winds 2.1 times and closes in from 0.72 to 0.02 of the
            // radius.
            float along = i / 25f, turn = 0.6f + along * MathF.Tau * 2.1f, reach = radius * (0.72f - 0.7f * along);
            // The inner windings come forward and get thinner, from 0.36 to 0.19 of the radius,
            // which gives the shell its bulge.
            return new Vector4(MathF.Sin(turn) * reach, -MathF.Cos(turn) * reach, radius * 0.34f * along, radius * (0.36f - 0.17f * along));
        })]).Painted(Stuff.Shiny(colour).Fading(colour.Lighter(0.45f), -radius * 0.6f, radius * 0.7f));

    /// <summary>A leaf that is still rolled up.</summary>
    static Shape Fern(float height) => Tube([new(0, 0, 0, 0.05f), new(-0.02f, height * 0.6f, 0, 0.045f), .. Enumerable.Range(0, 12).Select(i =>
        {
            // The reach shrinks from 0.24 to 0.031 of the height over 12 points. From i = 13 on it
            // would be negative and the curl would open again on the other side.
            float turn = i * 0.75f, reach = height * (0.24f - 0.019f * i);
            // At i = 0 this lies 0.02 * height left of the middle and straight above the stem's
            // last point, so the curl carries on from the stem.
            return new Vector4(height * 0.22f - MathF.Cos(turn) * reach, height * 0.76f + MathF.Sin(turn) * reach, 0, 0.042f - 0.0015f * i);
        })]).Painted(Stuff.Plain(Palette.Leaf).Fading(Palette.LeafLight, 0, height));
}
