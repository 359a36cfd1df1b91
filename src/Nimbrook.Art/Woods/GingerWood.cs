/*
 * Describes the gingerbread wood: Wood gathers five baked models, the look of a creature and its
 * egg, and the colours and plants of the landscape. Most shapes come from a few shared recipes.
 * Cookie stacks three slabs for Star and Heart, Layered piles up Tier cakes for both the small Fir
 * and the tall landscape trees, and Cane serves the house as well as the undergrowth. The
 * materials baked and icing are made once and shared, so a change to either shows on cookies,
 * tiers, the friend and the house together.
 */
using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>Everything here was baked, even the firs. It snows sugar.</summary>
static class GingerWood
{
    static readonly Tint dough = 0xC07A3C, crust = 0x8A4B26;

    /// <summary>
    /// Reads dough and crust, and static fields are set in written order, so it has to stay below
    /// them.
    /// </summary>
    static readonly Material baked = Stuff.Matte(dough).Marked(crust, Patterns.Clouds(0.25f, 0.3f));
    static readonly Material icing = Stuff.Shiny(Palette.White);

    /// <summary>
    /// The egg wears the cherry at full size, crest and tail tip at 0.72 of it. Trees pass their
    /// number on as the look, which varies the drips and the colour of the ball on top.
    /// </summary>
    public static readonly Wood Wood = new(
        new("ginger", Star, Heart, Friend, Fir, House),
        new("ginger",
            Skin: 0x8B5236,
            Belly: Palette.Cream,
            Wing: Palette.Blush,
            Eyes: Palette.Rose,
            Crest: () => Cherry().Scaled(0.72f),
            TailTip: () => Cherry().Scaled(0.72f))
        {
            EggCrest = Cherry,
            Shell = Eggshells.Drips,
            Coat = Sugared,
            ShellGround = 0xA9663C,
            Spots = Palette.White,
            WingBones = Palette.Rose,
            Girth = 1.08f,
            Span = 0.95f,
        },
        new("wood_ginger",
            Leaves: dough,
            Top: Palette.White,
            Ground: 0xD9A878,
            Path: 0xF4E4D8,
            Bloom: Palette.Rose,
            Air: new(0xFFE3DC, Palette.White, 0xF4A9BC, 0xFFD3D0, 0xFFF0E2),
            Shine: 0.8f)
        {
            Bushes = Palette.Blush,
            Caps = (Palette.Rose, Palette.Blush),
            Tree = static i => Layered(2.9f, i),
            Growth = static () => Cane(0.62f) + Cane(0.44f).At(0.28f, 0, 0.1f),
        });

    /// <summary>
    /// The last number lifts the middle of the cookie by the length of a point, 0.3, so that it
    /// stands on the ground instead of sinking in.
    /// </summary>
    static Shape Star() => Cookie(Lines.Star(5, 0.3f, 0.17f), 0.3f);

    /// <summary>
    /// The flower is tipped by 90 to face forward and sits at a depth of 0.09, about where the
    /// front of the thickest slab lies (half of 0.185).
    /// </summary>
    static Shape Heart() =>
        Cookie(Lines.Closed(36, EdgeOfHeart), 0.37f)
        + Plants.Petals(6, 0.1f, 0.08f, 80, Palette.Rose, Palette.Blush).Tipped(90).At(0, 0.42f, 0.09f)
        + Ball(0.04f).Painted(Stuff.Shiny(Palette.Sun)).At(0, 0.42f, 0.11f);

    /// <summary>
    /// Takes an angle in radians and gives a point on the edge. At pi the sum is -13 - 5 + 2 - 1 =
    /// -17, so the lower tip lies at -0.374, which is why Heart lifts its cookie by 0.37. At 0 the
    /// sum is 5, and the notch lies at 0.11.
    /// </summary>
    static Vector2 EdgeOfHeart(float turn) => new(
        MathF.Pow(MathF.Sin(turn), 3) * 0.36f,
        (13 * MathF.Cos(turn) - 5 * MathF.Cos(2 * turn) - 2 * MathF.Cos(3 * turn) - MathF.Cos(4 * turn)) * 0.022f);

    /// <summary>Somebody with a scarf, who would rather not be eaten.</summary>
    static Shape Friend()
    {
        // One arm and one leg are described and mirrored. Melting them with head and belly gives a
        // single soft body, which can then take one coat of paint.
        var body = Melt(0.06f, Egg(0.2f, 0.19f, 0.08f).At(0, 0.72f), Egg(0.17f, 0.2f, 0.075f).At(0, 0.4f),
            Rod(new(0.08f, 0.48f, 0), new(0.32f, 0.56f, 0), 0.07f, 0.075f).Mirrored(), Rod(new(0.08f, 0.28f, 0), new(0.16f, 0.09f, 0), 0.08f, 0.085f).Mirrored());
        // Paired details are mirrored too, while the scarf's loose end and the buttons are left
        // single. The scarf at 0.56 covers the place where head and belly meet. Turning comes
        // last, so face, icing and body keep together.
        return All(
            body.Painted(baked),
            Tube(new(0.09f, 0.06f, 0.085f, 0.016f), new(0.16f, 0.1f, 0.09f, 0.016f), new(0.23f, 0.08f, 0.085f, 0.016f)).Painted(icing).Mirrored(),
            Tube(new(0.33f, 0.49f, 0.06f, 0.016f), new(0.31f, 0.56f, 0.08f, 0.016f), new(0.32f, 0.63f, 0.06f, 0.016f)).Painted(icing).Mirrored(),
            Egg(0.03f, 0.04f, 0.02f).Painted(Stuff.Shiny(Palette.Ink)).At(0.075f, 0.75f, 0.075f).Mirrored(),
            Faces.Cheek(0.035f).At(0.13f, 0.68f, 0.065f).Mirrored(),
            Faces.Smile(0.1f, 0.3f).At(0, 0.67f, 0.085f),
            Ring(0.13f, 0.045f).Stretched(1, 1, 0.8f).Painted(Stuff.Petal(Palette.Red).Marked(Palette.White, Patterns.Ribs(12, 0.4f))).At(0, 0.56f),
            Rod(new(0.08f, 0.55f, 0.1f), new(0.13f, 0.36f, 0.1f), 0.04f, 0.045f).Painted(Stuff.Petal(Palette.Red)),
            Ball(0.03f).Painted(Stuff.Shiny(Palette.Leaf)).At(-0.03f, 0.42f, 0.08f),
            Ball(0.03f).Painted(Stuff.Shiny(Palette.Sun)).At(-0.03f, 0.31f, 0.08f)).Turned(-10);
    }

    /// <summary>
    /// The lowest third of the height is mostly stem, and the drift hides its foot.
    /// </summary>
    static Shape Fir() => Layered(1.25f, 0) + Drift(0.34f);

    /// <summary>
    /// The icicles follow the slope of the icing: each is 0.13 further out and 0.15 lower, from
    /// 0.74 to 0.44, and mirroring makes three into six. The left cane is turned by 180 so that its
    /// hook points outward like the right one.
    /// </summary>
    static Shape House() => All(
        Drift(0.58f),
        Building.Walls(0.66f, 0.4f, 0.36f, 0.56f, baked).At(0, 0.04f),
        Building.Roof(0.94f, 0.5f, 0.72f, Palette.Rose, 4).At(0, 0.42f),
        Tube(new(0, 0.95f, 0.36f, 0.05f), new(0.24f, 0.67f, 0.36f, 0.055f), new(0.48f, 0.42f, 0.36f, 0.05f)).Painted(icing).Mirrored(),
        All(Enumerable.Range(0, 3).Select(static i => Egg(0.045f, 0.09f - 0.02f * (i % 2), 0.035f).At(0.13f + 0.13f * i, 0.74f - 0.15f * i, 0.37f)))
            .Painted(icing).Mirrored(),
        Building.Door(0.2f, 0.3f, Palette.Wood).At(0, 0.05f, 0.28f),
        Building.Window(0.075f).At(0, 0.56f, 0.29f),
        Cane(0.46f).At(0.32f, 0.02f, 0.34f), Cane(0.46f).Turned(180).At(-0.32f, 0.02f, 0.34f),
        Ball(0.1f).Painted(Stuff.Gold).At(0, 1.02f, 0.28f),
        Ball(0.06f).Painted(Stuff.Shiny(Palette.Sun)).At(0.15f, 0.07f, 0.42f), Ball(0.06f).Painted(Stuff.Shiny(Palette.Leaf)).At(-0.15f, 0.07f, 0.42f));

    /// <summary>Icing with a cherry.</summary>
    static Shape Cherry() =>
        Vase(0.02f, new(0, -0.04f), new(0.15f, -0.02f), new(0.17f, 0.05f), new(0.09f, 0.09f), new(0.11f, 0.13f), new(0.04f, 0.18f), new(0, 0.18f))
            .Painted(Stuff.Petal(Palette.White))
        + Ball(0.085f).Painted(Stuff.Shiny(Palette.Red)).At(0, 0.24f)
        + Tube(new(0, 0.31f, 0, 0.016f), new(0.03f, 0.38f, 0, 0.016f), new(0.1f, 0.42f, 0, 0.018f)).Painted(Stuff.Plain(Palette.LeafDeep));

    /// <summary>Round tiers, the smallest on top, with icing that ran down.</summary>
    static Shape Layered(float height, int look)
    {
        // Height is a measure for the parts, not the exact top: the ball's middle sits at 2.44
        // thirds, so 1.25 gives about 1.02.
        float size = height / 3;
        // Tiers shrink from 0.62 to 0.47 to 0.32 of size and rise by 0.62 each. Each one starts
        // below the tip of the tier under it, so no stem shows between them. Adding tier to look
        // keeps their drips from lining up.
        return Rod(new(0, 0, 0), new(0, size, 0), size * 0.13f, size * 0.12f).Painted(Stuff.Shiny(Palette.White).Marked(Palette.Red, Twisted(size * 0.36f)))
            + All(Enumerable.Range(0, 3).Select(tier => Tier(size * (0.62f - 0.15f * tier), look + tier).At(0, size * (0.72f + 0.62f * tier))))
            + Ball(size * 0.13f).Painted(Stuff.Shiny(look % 2 == 0 ? Palette.Red : Palette.Sun)).At(0, size * 2.44f);
    }

    /// <summary>
    /// The remainder runs 0, 2, 1 and round again, so the drips reach 0.16, 0.28 and 0.22 of the
    /// radius in turn. Look should not be negative, since C# then gives negative remainders and the
    /// drips shrink. Dividing by 11f keeps the fraction of the 32.7 degree step.
    /// </summary>
    static Shape Tier(float radius, int look) =>
        Vase(0.02f, new(0, 0), new(radius, 0), new(radius * 0.96f, radius * 0.2f), new(radius * 0.3f, radius * 1.3f), new(0, radius * 1.34f)).Painted(baked)
        + Melt(0.03f, [Ring(radius * 0.9f, radius * 0.1f).At(0, radius * 0.26f), .. Enumerable.Range(0, 11).Select(i =>
            Egg(radius * 0.2f, radius * (0.16f + 0.06f * ((i + look) * 5 % 3)), radius * 0.1f).At(0, radius * 0.2f, radius * 0.94f).Turned(i * 360 / 11f))])
            .Painted(icing);

    /// <summary>
    /// The fourth number of each point is the thickness. The hook reaches 0.16 sideways at any
    /// height, so a short cane looks more bent.
    /// </summary>
    static Shape Cane(float height) => Tube(
        new(0, 0, 0, 0.045f), new(0, height * 0.8f, 0, 0.045f), new(0.02f, height, 0, 0.045f), new(0.13f, height, 0, 0.045f), new(0.16f, height * 0.8f, 0, 0.045f))
        .Painted(Stuff.Shiny(Palette.White).Marked(Palette.Red, Twisted(0.17f)));

    /// <summary>On the crown of its head.</summary>
    static Pattern Sugared(Vector3 middle) => (in Vec p) => Lanes.Step(0.15f, 0.165f, p.Y - Lanes.Of(middle.Y) + Lanes.Sin(Lanes.Angle(p.X, p.Z) * 7) * 0.035f);

    /// <summary>
    /// The fade runs from 0.04 down to -0.04, so the lilac shadow gathers at the bottom.
    /// </summary>
    static Shape Drift(float radius) =>
        Egg(radius, radius * 0.16f, radius * 0.84f).Bumpy(0.015f, 0.16f).Painted(Stuff.Petal(Palette.White).Fading(Palette.Lilac, 0.04f, -0.04f)).At(0, 0.01f);

    /// <summary>Stripes that wind upward.</summary>
    static Pattern Twisted(float step) => (in Vec p) => Lanes.Step(-0.2f, 0.2f, Lanes.Cos((p.Y + p.X * 0.7f) * (MathF.Tau / step)));

    /// <summary>Standing upright, with a line of icing along its edge.</summary>
    static Shape Cookie(Vector2[] outline, float middle) => All(
        Slab(0.13f, 0.04f, outline).Painted(baked),
        Slab(0.17f, 0.015f, Within(outline, 0.86f)).Painted(icing),
        Slab(0.185f, 0.015f, Within(outline, 0.7f)).Painted(baked)).Tipped(-10).Turned(-12).At(0, middle);

    /// <summary>
    /// Shrinks toward (0, 0), so the outline has to lie around that point. The margin is not even:
    /// with 0.86 a point at 0.3 moves by 0.042, a notch at 0.17 by only 0.024. The result is a new
    /// array, and the given one stays as it was.
    /// </summary>
    static Vector2[] Within(Vector2[] outline, float share) => [.. outline.Select(point => point * share)];
}
