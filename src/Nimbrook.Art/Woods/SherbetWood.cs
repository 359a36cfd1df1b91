/*
 * Makes the shapes and colours of the sherbet wood and gathers them in the static Wood value. Wood
 * holds methods and lambdas, so a shape is built when its delegate is called. The finds, the trees
 * and the crest are put together from a few parts, Scoop, Stick, Wafer and Hat, which are made
 * around the origin and then scaled, leaned and moved into place. Wafer and Hat share the Waffled
 * material. Heights run along Y, and angles for Leaned, Turned and Tipped are in degrees.
 */
using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>Wafer trunks with scoops on top. It is just cold enough that nothing drips.</summary>
static class SherbetWood
{
    /// <summary>
    /// Static fields are initialised from top to bottom, and kinds and Wood copy these tints. Moved
    /// below them, they would be read as default values.
    /// </summary>
    static readonly Tint strawberry = 0xFF8FB5, mint = 0x8FE3C2, vanilla = 0xFFF0BF, blueberry = 0xA9A4F2, wafer = 0xE2A45C;
    /// <summary>
    /// Cake and Tree pick with % 4, so the length is fixed there too: a shorter array would throw,
    /// and a fifth tint would not be picked.
    /// </summary>
    static readonly Tint[] kinds = [strawberry, mint, vanilla, blueberry];

    public static readonly Wood Wood = new(
        new("sherbet", Lolly, Cone, Sundae, Cake, Cart),
        new("sherbet",
            Skin: strawberry,
            Belly: Palette.White,
            Wing: mint,
            Eyes: 0x3FAE9A,
            Crest: () => Hat().Scaled(0.62f),
            TailTip: () => Scoop(0.1f, mint).At(0, 0.03f))
        {
            EggCrest = () => Hat().Scaled(0.8f),
            Shell = Eggshells.Twirl,
            ShellGround = Palette.White,
            WingBones = mint,
            Girth = 1.14f,
            Span = 0.88f,
        },
        new("wood_sherbet",
            Leaves: strawberry,
            Top: Palette.White,
            Ground: 0x9FB0E2,
            Path: 0xF2BACD,
            Bloom: vanilla,
            Air: new(0xE6EEFF, Palette.White, 0x8CC8F0, 0xCDE2F8, 0xFFEFF4),
            Shine: 0.7f)
        {
            Bushes = mint,
            Small = static () => Stick(0.34f, mint, strawberry),
            Tree = Tree,
            Growth = static () => Stick(0.6f, strawberry, vanilla).Leaned(8) + Stick(0.44f, blueberry, mint).Leaned(-10).At(0.28f, 0, 0.1f),
        });

    static Shape Lolly() => Stick(0.62f, strawberry, vanilla).Leaned(10).Turned(-14);

    /// <summary>
    /// Scoop lifts itself by 0.3 of its radius, so this one has its middle at 0.5 + 0.069 and its
    /// top near 0.8. The cherry reaches down to 0.77 and therefore sits in the ice, not above it.
    /// </summary>
    static Shape Cone() => Wafer(0.2f, 0.44f) + Scoop(0.23f, mint).At(0, 0.5f) + Ball(0.06f).Painted(Stuff.Shiny(Palette.Red)).At(0.02f, 0.83f);

    static Shape Sundae() => All(
        Vase(0.015f, new(0.2f, 0), new(0.19f, 0.03f), new(0.04f, 0.09f), new(0.05f, 0.2f), new(0.3f, 0.36f), new(0.37f, 0.52f), new(0, 0.5f))
            .Painted(Stuff.Gem(Palette.WaterLight)),
        Ring(0.365f, 0.024f).Painted(Stuff.Shiny(Palette.White)).At(0, 0.53f),
        Scoop(0.2f, strawberry).At(-0.17f, 0.58f, 0.05f), Scoop(0.2f, vanilla).At(0.17f, 0.58f, 0.06f), Scoop(0.2f, blueberry).At(0, 0.76f, -0.04f),
        Ball(0.07f).Painted(Stuff.Shiny(Palette.Red)).At(0, 1.07f, -0.02f),
        Rod(new(0.12f, 0.62f, -0.14f), new(0.34f, 1.06f, -0.14f), 0.045f, 0.045f).Painted(Waffled(0.05f)));

    /// <summary>
    /// The box spans y = 0 to 0.6 and cuts away the lower half of the egg. The dome left over
    /// stands at 0.31, which is the layer's foot at 0.05 plus its height of 0.26. Six scoops take
    /// kinds 0, 1, 2, 3, 0, 1, so no two neighbours match, not even the last and the first.
    /// </summary>
    static Shape Cake() => All(
        Disc(0.5f, 0.05f, 0.02f).Painted(Stuff.Silver).At(0, 0.03f),
        Feast.Layer(0.42f, 0.26f, mint, Palette.White).At(0, 0.05f),
        Egg(0.34f, 0.34f, 0.34f).Within(Box(1, 0.6f, 1, 0.01f).At(0, 0.3f)).Painted(Stuff.Petal(strawberry).Fading(Palette.White, 0.34f, 0.1f)).At(0, 0.31f),
        Around(6, static i => Scoop(0.085f, kinds[i % 4]).At(0, 0.36f, 0.37f), 15),
        Hat().Scaled(0.8f).Leaned(-8).At(0.02f, 0.63f));

    static Shape Cart() => All(
        Box(0.86f, 0.42f, 0.46f, 0.06f)
            .Painted(Stuff.Shiny(strawberry).Marked(Palette.White, static (in Vec p) => Lanes.Step(-0.1f, 0.1f, Lanes.Sin(p.X * 29)))).At(0, 0.42f),
        Box(0.94f, 0.07f, 0.54f, 0.025f).Painted(Stuff.Gold).At(0, 0.65f),
        Wheel().At(0.26f, 0.19f, 0.27f).Mirrored(),
        Scoop(0.13f, mint).At(-0.27f, 0.72f, 0.06f), Scoop(0.13f, vanilla).At(0, 0.72f, 0.1f), Scoop(0.13f, blueberry).At(0.27f, 0.72f, 0.06f),
        Rod(new(0, 0.66f, -0.12f), new(0, 1.4f, -0.12f), 0.024f, 0.024f).Painted(Stuff.Wood),
        Lathe(0.015f, new(0.52f, 0), new(0.34f, 0.17f), new(0, 0.27f), new(0, 0.21f))
            .Painted(Stuff.Petal(Palette.White).Marked(mint, Patterns.Ribs(8))).At(0, 1.26f, -0.12f),
        Ball(0.055f).Painted(Stuff.Gold).At(0, 1.55f, -0.12f));

    /// <summary>
    /// Each rod runs through the hub to both sides, so four of them at 0, 45, 90 and 135 degrees
    /// make eight spokes.
    /// </summary>
    static Shape Wheel() => All(
        Ring(0.17f, 0.035f).Tipped(90).Painted(Stuff.Gold),
        Ball(0.05f).Painted(Stuff.Gold),
        All(Enumerable.Range(0, 4).Select(static i => Rod(new(0, -0.16f, 0), new(0, 0.16f, 0), 0.014f, 0.014f).Leaned(i * 45))).Painted(Stuff.Silver));

    /// <summary>
    /// Three neighbouring entries of kinds give three different scoops: i = 3 gives blueberry,
    /// strawberry, mint. A negative i would make a negative index and throw.
    /// </summary>
    static Shape Tree(int i) =>
        Wafer(0.46f, 1.3f)
            + Scoop(0.56f, kinds[i % 4]).At(0, 1.46f)
            + Scoop(0.44f, kinds[(i + 1) % 4]).At(0.04f, 2.1f)
            + Scoop(0.32f, kinds[(i + 2) % 4]).At(-0.02f, 2.6f);

    /// <summary>A wafer that was put on the wrong way round.</summary>
    static Shape Hat() =>
        Lathe(0.02f, new(0.17f, 0), new(0.02f, 0.42f), new(0, 0.42f)).Painted(Waffled(0.075f))
            + Melt(0.03f, Enumerable.Range(0, 8).Select(static i => Egg(0.065f, 0.05f + 0.02f * (i % 2), 0.05f).At(0, 0, 0.16f).Turned(i * 45)))
                .Painted(Stuff.Petal(vanilla))
        + Ball(0.045f).Painted(Stuff.Shiny(Palette.Red)).At(0, 0.44f);

    /// <summary>Pointed below, so that it stands in the ground.</summary>
    static Shape Wafer(float radius, float height) =>
        Lathe(0.02f, new(radius * 0.3f, 0), new(radius * 0.92f, height), new(0, height)).Painted(Waffled(radius * 0.4f))
            + Ring(radius * 0.92f, radius * 0.12f).Painted(Stuff.Matte(wafer)).At(0, height);

    /// <summary>A ball with a ragged edge where it left the spoon.</summary>
    static Shape Scoop(float radius, Tint colour) => Melt(radius * 0.1f, [Ball(radius), .. Enumerable.Range(0, 10).Select(i =>
        Egg(radius * 0.26f, radius * (0.16f + 0.05f * (i * 7 % 3)), radius * 0.2f).At(0, -radius * 0.36f, radius * 0.86f).Turned(i * 36))])
        .Painted(Stuff.Petal(colour).Fading(colour.Lighter(0.4f), -radius * 0.2f, radius)).At(0, radius * 0.3f);

    /// <summary>
    /// The 0.12 pushes the two halves of an ellipse apart, which gives straight sides and an
    /// outline from -0.32 to 0.32. Scaled and raised, it covers 0.34 to 0.98 of the height, so the
    /// handle, which ends at 0.4, is stuck inside. The colour high begins above a wavy line.
    /// </summary>
    static Shape Stick(float height, Tint low, Tint high) =>
        Rod(new(0, 0, 0), new(0, height * 0.4f, 0), height * 0.06f, height * 0.06f).Painted(Stuff.Matte(Palette.WoodLight))
        + Slab(0.2f, 0.07f, Lines.Closed(20, static turn => new(MathF.Sin(turn) * 0.17f, MathF.Cos(turn) * 0.2f + (MathF.Cos(turn) > 0 ? 0.12f : -0.12f))))
            .Painted(Stuff.Shiny(low).Marked(high, static (in Vec p) => Lanes.Step(0, 0.02f, p.Y - Lanes.Of(0.02f) + Lanes.Sin(p.X * 20) * 0.03f)))
            .Scaled(height).At(0, height * 0.66f);

    /// <summary>Lines that cross.</summary>
    static Material Waffled(float step) => Stuff.Matte(wafer).Marked(0xB8743A, (in Vec p) =>
    {
        // The factor has to be whole: after one full turn the waves then meet themselves, without
        // a seam.
        var turn = Lanes.Angle(p.X, p.Z) * 5;
        // The two waves climb in opposite directions, and Max draws a line where either is near
        // its crest. Along Y the lines repeat after about 2.1 steps, so 0.157 for a step of 0.075.
        return Lanes.Step(0.82f, 0.95f, Lanes.Max(Lanes.Cos(p.Y * (3 / step) + turn), Lanes.Cos(p.Y * (3 / step) - turn))) * 0.8f;
    });
}
