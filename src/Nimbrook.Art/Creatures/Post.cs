using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>The snail that brings a parcel every few hours.</summary>
static class Post
{
    public static IEnumerable<Picture> Pictures => [new("post_snail", Snail) { View = View.Figure }];

    static readonly Material skin = Stuff.Petal(0xFFD9A8).Fading(0xFFC07E, 0.25f, 0);

    static Shape Snail() => All(
        Melt(0.08f,
            Egg(0.5f, 0.11f, 0.2f).At(-0.02f, 0.09f),
            Rod(new(0.3f, 0.12f, 0), new(0.42f, 0.42f, 0.02f), 0.15f, 0.14f),
            Rod(new(-0.4f, 0.08f, 0), new(-0.66f, 0.04f, 0), 0.09f, 0.03f))
            .Painted(skin),
        Head().Turned(14).At(0.46f, 0.62f, 0.04f),
        Shell().At(-0.14f, 0.4f, -0.02f),
        Parcel().Leaned(6).At(-0.18f, 0.92f, 0));

    static Shape Head() => All(
        Ball(0.25f).Painted(skin),
        Faces.Eyes(0.245f, 27, 4, 0.2f, Palette.Bark), Faces.Pair(0.243f, 48, -16, Faces.Cheek(0.045f)), On(0.248f, 0, -24, Faces.Smile(0.1f)),
        Tube(new(0.1f, 0.2f, 0, 0.03f), new(0.15f, 0.36f, 0, 0.026f), new(0.22f, 0.42f, 0, 0.03f)).Painted(skin).Mirrored(), Ball(0.05f).Painted(skin).At(0.22f, 0.43f).Mirrored(),
        Cap().Tipped(-8).At(0, 0.19f, 0.01f));

    static Shape Cap() => All(
        Vase(0.02f, new(0.17f, 0), new(0.22f, 0.13f), new(0, 0.17f)).Painted(Stuff.Plain(Palette.Blue).Fading(Palette.Blue.Lighter(0.25f), 0, 0.16f)),
        Ring(0.17f, 0.025f).Painted(Stuff.Gold).At(0, 0.02f),
        Egg(0.17f, 0.025f, 0.12f).Painted(Stuff.Shiny(Palette.Ink.Mix(Palette.Blue, 0.4f))).At(0, 0, 0.15f),
        Leaf(0.1f, 0.07f, 0.015f).Painted(Stuff.Gold).At(0, 0.04f, 0.2f));

    /// <summary>A round house that winds inward.</summary>
    static Shape Shell() => Melt(0.012f, Enumerable.Range(0, 40).Select(i =>
    {
        float t = i / 39f, turn = t * 2.1f * MathF.Tau + 2.6f, reach = 0.25f * MathF.Pow(1 - t, 0.95f);
        return Ball(0.16f * (1 - t) + 0.035f).Painted(Stuff.Shiny(Palette.Rose.Mix(Palette.Cream, i % 6 < 2 ? 0.7f : t * 0.3f))).At(MathF.Cos(turn) * reach, MathF.Sin(turn) * reach, t * 0.2f);
    }));

    static Shape Parcel() => All(
        Box(0.46f, 0.32f, 0.4f, 0.03f).Painted(Stuff.Matte(Palette.WoodLight).Fading(Palette.Wood, 0, -0.16f)),
        Box(0.09f, 0.34f, 0.42f, 0.015f).Painted(Stuff.Plain(Palette.Teal)), Box(0.48f, 0.34f, 0.09f, 0.015f).Painted(Stuff.Plain(Palette.Teal)),
        Egg(0.11f, 0.06f, 0.05f).Leaned(26).Painted(Stuff.Plain(Palette.Teal)).At(0.1f, 0.21f).Mirrored(), Ball(0.045f).Painted(Stuff.Plain(Palette.Teal)).At(0, 0.19f)).Turned(-22);
}
