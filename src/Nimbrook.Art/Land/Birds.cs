using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>Small plump birds that cross the sky, with their wings up and down.</summary>
static class Birds
{
    static readonly Tint feathers = 0x7FC4EE, tips = 0x4F8FD0;

    public static IEnumerable<Picture> Pictures => [Flying("bird_up", 52), Flying("bird_down", -38)];

    static Picture Flying(string name, float rise) => new(name, () => Body() + Wing(rise).At(-0.02f, 0.36f, 0.13f) + Wing(rise + 14).At(0.02f, 0.38f, -0.13f)) { CastsShadow = false };

    static Shape Body() => All(
        Melt(0.05f, Egg(0.25f, 0.17f, 0.17f).At(0, 0.3f), Ball(0.15f).At(0.2f, 0.4f)).Painted(Stuff.Petal(feathers).Fading(Palette.White, 0.36f, 0.18f)),
        Faces.Eye(0.1f, Palette.Ink).Turned(24).At(0.26f, 0.42f, 0.12f),
        Rod(new(0.32f, 0.39f, 0.02f), new(0.43f, 0.37f, 0.02f), 0.045f, 0.008f).Painted(Stuff.Plain(Palette.Orange)),
        (Egg(0.17f, 0.035f, 0.06f).Leaned(12) + Egg(0.15f, 0.03f, 0.06f).Leaned(-8).At(0, -0.03f)).Painted(Stuff.Petal(tips)).At(-0.34f, 0.3f));

    /// <summary>Broad at the shoulder, a little swept back.</summary>
    static Shape Wing(float rise) =>
        (Egg(0.13f, 0.3f, 0.04f).At(0, 0.22f) + Egg(0.09f, 0.2f, 0.035f).Leaned(18).At(-0.1f, 0.16f))
            .Painted(Stuff.Petal(feathers).Fading(tips, 0.16f, 0.46f)).Leaned(18).Tipped(rise < 0 ? 150 : 18);
}
