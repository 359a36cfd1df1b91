/*
 * Makes the shapes and colours of the song wood and gathers them in the static Wood value. Bloom,
 * the bell of a horn, is the common part: it appears in the crest, the growth, the horn, the organ
 * and the trees. Its profile climbs the outside, turns at the lip and comes back down to the axis
 * at 0.6 of the length, so it is hollow above that point. Reed and Pipe are the repeated parts of
 * Pipes and Organ. Most finds are laid out upright first and turned as a whole at the end.
 */
using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>Its trees carry horns in place of leaves, and the wind plays on them. A red carpet leads through.</summary>
static class SongWood
{
    /// <summary>
    /// These stand above Wood because its initialiser copies them, and static fields are set in the
    /// order of the text.
    /// </summary>
    static readonly Tint wine = 0xA63358, velvet = 0xC9485E;

    static readonly Material brass = Stuff.Gold.Fading(Palette.Orange, 0.05f, -0.1f);

    public static readonly Wood Wood = new(
        new("song", Whistle, Pipes, Horn, Harp, Organ),
        new("song",
            Skin: wine,
            Belly: Palette.Cream,
            Wing: Palette.Gold,
            Eyes: Palette.Orange,
            Crest: () => Bloom(0.3f, Palette.Gold).Tipped(32),
            TailTip: () => Bloom(0.3f, Palette.Gold).Tipped(40))
        {
            EggCrest = () => Bloom(0.42f, Palette.Gold).Tipped(30),
            Shell = Eggshells.Staves,
            WingBones = velvet,
            Girth = 1.04f,
            Span = 1.1f,
        },
        new("wood_song",
            Leaves: wine,
            Top: Palette.Sun,
            Ground: 0x5F8F5A,
            Path: 0xA02C46,
            Bloom: Palette.Sun,
            Air: new(0xFFE2B4, 0xFFF6DC, 0x8C5AA0, 0xE39AA0, 0xFFE4B0),
            Shine: 0.9f)
        {
            Bushes = Palette.Orange,
            Caps = (Palette.Violet, Palette.Lilac),
            Tree = Tree,
            Growth = static () => Plants.Stem(0.3f)
                + Plants.Blade(0.24f, 0.12f, 56, 90)
                + Plants.Blade(0.24f, 0.12f, 56, -90)
                + Bloom(0.36f, Palette.Sun).Tipped(34).At(0, 0.28f),
        });

    /// <summary>
    /// The pipe rises 0.06 over a length of 0.48, about 7 degrees. The ring is therefore leaned by
    /// 83, not 90, to sit square on it, and its height of 0.138 is that of the pipe's middle at x =
    /// 0.06. The dark box breaks through the upper side and reads as the slot.
    /// </summary>
    static Shape Whistle() => All(
        Rod(new(-0.24f, 0.1f, 0), new(0.24f, 0.16f, 0), 0.085f, 0.085f).Painted(Stuff.Wood),
        Ball(0.074f).Painted(Stuff.Matte(Palette.BarkDeep)).At(0.25f, 0.162f),
        Box(0.07f, 0.05f, 0.09f, 0.01f).Painted(Stuff.Matte(Palette.BarkDeep)).At(-0.1f, 0.195f, 0.02f),
        Ring(0.088f, 0.02f).Leaned(83).Painted(Stuff.Petal(velvet)).At(0.06f, 0.138f),
        Plants.Blade(0.34f, 0.2f, 34, 70).At(0.1f, 0.2f)).Leaned(10).Turned(-24).Scaled(1.25f);

    /// <summary>
    /// Reeds hang from their mouths, so those line up at 0.66 while the lower ends step down from
    /// 0.32 to 0.095. The distance of 0.115 is just under the thickness of two radii, 0.116, so
    /// that neighbours touch.
    /// </summary>
    static Shape Pipes() => All(
        All(Enumerable.Range(0, 6).Select(static i => Reed(0.34f + 0.045f * i).At(i * 0.115f - 0.29f, 0.66f))),
        Box(0.74f, 0.08f, 0.15f, 0.03f).Painted(Stuff.Petal(velvet)).At(0, 0.52f),
        Ball(0.045f).Painted(Stuff.Gold).At(0, 0.52f, 0.08f)).Leaned(-6).Turned(-12).At(0, -0.06f);

    /// <summary>It hangs from its mouth.</summary>
    static Shape Reed(float length) =>
        Rod(new(0, -length, 0), new(0, 0, 0), 0.058f, 0.058f).Painted(Stuff.Plain(Palette.WoodLight).Fading(Palette.Sun, -0.56f, 0.04f))
        + Ball(0.045f).Painted(Stuff.Matte(Palette.BarkDeep)).At(0, 0.035f);

    static Shape Horn()
    {
        // Leaving off the end of the circle keeps the tube open. Each point also lies 0.006
        // further forward and is 0.003 thicker than the one before, so the end, at 0.072, passes
        // in front of the beginning. The second tube starts at the circle's top, (-0.05, 0.64),
        // and leads to the mouthpiece.
        var coil = Lines.Closed(14, static turn => new Vector2(MathF.Sin(turn), MathF.Cos(turn)) * 0.24f);
        return All(
            Tube([.. coil.Take(13).Select(static (at, i) => new Vector4(at.X - 0.05f, at.Y + 0.4f, i * 0.006f, 0.045f + i * 0.003f))]).Painted(brass),
            Tube(new(-0.05f, 0.64f, 0, 0.04f), new(-0.28f, 0.66f, 0, 0.036f), new(-0.4f, 0.72f, 0, 0.036f)).Painted(brass),
            Ball(0.055f).Painted(Stuff.Silver).At(-0.42f, 0.74f),
            Bloom(0.5f, Palette.Gold).Leaned(-112).At(-0.06f, 0.62f, 0.09f),
            Ring(0.07f, 0.03f).Tipped(90).Painted(Stuff.Petal(velvet)).At(-0.05f, 0.15f, 0.08f)).Turned(-16).At(0, -0.07f);
    }

    /// <summary>
    /// Pillar, neck and sounding board share their corners, so a corner has to be moved in two
    /// parts at once. The strings follow the slant of the board below and of the neck above: the
    /// first runs from 0.2 to 1.06, the sixth from 0.725 to 0.835. Their feet end inside the board.
    /// </summary>
    static Shape Harp() => All(
        Rod(new(-0.34f, 0.1f, 0), new(-0.3f, 1.02f, 0), 0.06f, 0.05f).Painted(Stuff.Gold),
        Tube(new(-0.3f, 1.02f, 0, 0.06f), new(-0.16f, 1.12f, 0, 0.065f), new(0.06f, 0.88f, 0, 0.06f), new(0.28f, 0.94f, 0, 0.07f), new(0.4f, 0.84f, 0, 0.06f))
            .Painted(Stuff.Gold),
        Rod(new(0.38f, 0.82f, 0), new(-0.24f, 0.1f, 0), 0.085f, 0.12f).Painted(Stuff.Shiny(wine).Fading(velvet, 0, 0.8f)),
        All(Enumerable.Range(0, 6).Select(static i => Rod(new(0, 0.2f + 0.105f * i, 0), new(0, 1.06f - 0.045f * i, 0), 0.014f, 0.014f).At(-0.2f + 0.09f * i, 0)))
            .Painted(Stuff.Light(Palette.Cream)),
        Egg(0.36f, 0.07f, 0.2f).Painted(Stuff.Gold).At(-0.1f, 0.06f),
        Ball(0.085f).Painted(Stuff.Gold).At(-0.3f, 1.12f), Ball(0.045f).Painted(Stuff.Gem(Palette.Rose)).At(0.4f, 0.84f, 0.05f)).Turned(-14);

    /// <summary>
    /// Range takes a start and a count, so i runs from -4 to 4. The middle pipe is 0.9 high and the
    /// outermost 0.48, and those further out stand a little further forward. On the keys the cosine
    /// peaks about every 0.09, which leaves seven dark lines across the 0.6.
    /// </summary>
    static Shape Organ() => All(
        Box(1.04f, 0.1f, 0.62f, 0.04f).Painted(Stuff.Gold).At(0, 0.05f),
        Box(0.94f, 0.44f, 0.44f, 0.05f).Painted(Stuff.Shiny(wine).Fading(velvet, 0.1f, -0.2f)).At(0, 0.32f, -0.03f),
        Box(0.6f, 0.06f, 0.2f, 0.015f)
            .Painted(Stuff.Plain(Palette.White).Marked(Palette.Ink, static (in Vec p) => Lanes.Step(0.55f, 0.7f, Lanes.Cos(p.X * 70)))).At(0, 0.42f, 0.26f),
        Box(0.7f, 0.05f, 0.26f, 0.02f).Painted(Stuff.Gold).At(0, 0.36f, 0.26f),
        All(Enumerable.Range(-4, 9).Select(static i => Pipe(0.9f - 0.105f * MathF.Abs(i)).At(i * 0.112f, 0.5f, -0.06f + 0.012f * MathF.Abs(i)))),
        Bloom(0.36f, Palette.Gold).Leaned(62).At(-0.46f, 0.56f, 0.04f), Bloom(0.36f, Palette.Gold).Leaned(-62).At(0.46f, 0.56f, 0.04f),
        Crystals.Brilliant(0.09f, Palette.Rose).At(0, 0.62f, 0.12f));

    /// <summary>With its mouth near the foot.</summary>
    static Shape Pipe(float height) =>
        Rod(new(0, 0, 0), new(0, height, 0), 0.05f, 0.052f).Painted(Stuff.Gold)
            + Ring(0.052f, 0.014f).Painted(Stuff.Gold).At(0, height)
            + Ball(0.044f).Painted(Stuff.Matte(Palette.BarkDeep)).At(0, height + 0.01f)
        + Egg(0.03f, 0.045f, 0.02f).Painted(Stuff.Matte(Palette.BarkDeep)).At(0, 0.13f, 0.045f);

    static Shape Tree(int i)
    {
        // Four blooms share three colours, so the top one repeats the second: i = 0 gives gold,
        // velvet, violet, velvet. Bloom compares its colour with Palette.Gold and then uses the
        // metal in place of the shiny paint, so another yellow would not look like brass. A
        // negative i would throw.
        Tint[] colours = [Palette.Gold, velvet, Palette.Violet];
        return All(
            Tube(new(0, 0, 0, 0.2f), new(0.03f, 0.5f, 0, 0.13f), new(-0.05f, 1.2f, 0, 0.12f), new(0, 2, 0, 0.09f)).Painted(Stuff.Bark),
            Bloom(1.12f, colours[i % 3]).Tipped(52).Leaned(12).At(0, 1.5f, 0.05f),
            Bloom(0.86f, colours[(i + 1) % 3]).Tipped(30).Leaned(52).At(-0.05f, 1.15f, 0.04f),
            Bloom(0.86f, colours[(i + 2) % 3]).Tipped(26).Leaned(-54).At(0.05f, 1.3f, 0),
            Bloom(0.9f, colours[(i + 1) % 3]).Tipped(24).At(0, 2.05f));
    }

    /// <summary>The bell of a horn, open above, that could also be a flower.</summary>
    static Shape Bloom(float length, Tint colour) =>
        Vase(
            0.015f * length,
            new(0.04f * length, 0),
            new(0.07f * length, 0.4f * length),
            new(0.16f * length, 0.74f * length),
            new(0.46f * length, length),
            new(0.42f * length, length),
            new(0.1f * length, 0.72f * length),
            new(0, 0.6f * length))
            .Painted((colour == Palette.Gold ? Stuff.Gold : Stuff.Shiny(colour)).Fading(colour.Lighter(0.3f), 0.6f * length, length));
}
