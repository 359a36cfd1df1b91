using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>What stands where mist begins: the board that tells how much Glow lifts it, and a footbridge over the brook.</summary>
static class MistSigns
{
    public static IEnumerable<Picture> Pictures => [
        new("mist_sign", Sign) { CastsShadow = false },
        new("footbridge", () => Deck() + Rail(-0.23f)),
        new("footbridge_rail", () => Rail(0.23f)) { CastsShadow = false }];

    const float Half = 0.6f;                            // of the bridge's length

    /// <summary>A broad, empty board: the game writes on it.</summary>
    static Shape Sign() => All(
        Rod(new(0.46f, 0, 0), new(0.44f, 0.86f, 0), 0.055f, 0.05f).Painted(Stuff.Wood).Mirrored(),
        Ball(0.07f).Painted(Stuff.Gold).At(0.44f, 0.9f).Mirrored(),
        Melt(0.03f, Box(1.24f, 0.44f, 0.1f, 0.05f), Box(1.12f, 0.52f, 0.1f, 0.05f)).Painted(Stuff.Matte(Palette.Bark).Fading(Palette.Wood, -0.1f, 0.26f)).At(0, 0.58f, 0.05f),
        Box(1.08f, 0.36f, 0.1f, 0.04f).Painted(Stuff.Light(Palette.Cream).Fading(Palette.Sand, 0, -0.18f)).At(0, 0.58f, 0.08f),
        Leaf(0.24f, 0.15f, 0.02f, 0.3f).Painted(Stuff.Leaf).Leaned(-58).At(0.5f, 0.8f, 0.1f).Mirrored(),
        Leaf(0.2f, 0.13f, 0.02f, 0.3f).Painted(Stuff.Petal(Palette.LeafLight)).Leaned(-12).At(0.52f, 0.8f, 0.12f).Mirrored()).Scaled(1.4f);

    /// <summary>Lies across a stream. Whoever crosses it walks between the bridge and its near rail.</summary>
    static Shape Deck() => Across(All(Enumerable.Range(0, 9).Select(i =>
    {
        float x = (i / 8f - 0.5f) * 2 * Half * 0.94f;
        return Box(0.125f, 0.05f, 0.5f, 0.018f).Painted(Stuff.Matte(i % 2 == 0 ? Palette.WoodLight : Palette.Wood.Lighter(0.12f)).Marked(Palette.Bark, Patterns.Clouds(0.1f, 0.3f)))
            .Leaned(-x * 42).At(x, Rise(x));
    })));

    static Shape Rail(float near) => Across((
        Tube([.. Enumerable.Range(0, 7).Select(i => (i / 6f - 0.5f) * 2 * Half).Select(x => new Vector4(x, Rise(x) + 0.16f, 0, 0.028f))]).Painted(Stuff.Wood)
            + All(new[] { -0.55f, 0, 0.55f }.Select(x => Rod(new(x, Rise(x) - 0.05f, 0), new(x, Rise(x) + 0.21f, 0), 0.04f, 0.034f).Painted(Stuff.Bark)
                + Ball(0.046f).Painted(Stuff.Plain(Palette.Red)).At(x, Rise(x) + 0.23f)))).At(0, 0, near));

    static float Rise(float x) => 0.17f - 0.34f * x * x;

    static Shape Across(Shape bridge) => bridge.Turned(MathF.Atan2(-Grid.ToGround(1, 0).Y, 1) * 180 / MathF.PI);
}
