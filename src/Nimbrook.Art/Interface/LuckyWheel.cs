using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>The wheel of driftlands: ten fields that turn, the golden rim about them, and what points at the winner.</summary>
static class LuckyWheel
{
    const int Fields = 10;

    static readonly View front = new(0, 370);

    public static IEnumerable<Picture> Pictures =>
        [Part("wheel_disc", Disc), Part("wheel_rim", Rim), Part("wheel_hub", Hub), Part("wheel_pointer", Pointer), Part("wheel_field", Field)];

    static Picture Part(string name, Func<Shape> scene) => new(name, scene) { View = front, CastsShadow = false, IsInterface = true };

    /// <summary>The first field is at the top.</summary>
    static Shape Disc()
    {
        var fields = Stuff.Plain(0xFFF0C9).Fading(0xFFFBF0, 0.02f, 0.03f)
            .Marked(0x8E6AE0, static (in Vec p) => Lanes.Step(0.05f, -0.05f, Lanes.Cos(Lanes.Angle(p.X, p.Z) * (Fields / 2f))));
        return Make.Disc(1, 0.06f, 0.02f).Painted(fields).Tipped(90)
            + All(Enumerable.Range(0, Fields).Select(static i => Rod(new(0, 0.2f, 0.03f), new(0, 0.98f, 0.03f), 0.012f, 0.012f).Painted(Stuff.Gold).Leaned(18 + i * 36)));
    }

    static Shape Rim() => Ring(1.04f, 0.075f).Tipped(90).Painted(Stuff.Gold) + Ring(1.125f, 0.035f).Tipped(90).Painted(Stuff.Shiny(Palette.Plum))
        + All(Enumerable.Range(0, Fields * 2).Select(static i => Ball(0.042f).Painted(Stuff.Light(i % 2 == 0 ? Palette.Cream : Palette.Rose)).At(0, 1.045f, 0.07f).Leaned(9 + i * 18)));

    static Shape Hub() => Make.Disc(0.235f, 0.1f, 0.04f).Tipped(90).Painted(Stuff.Gold)
        + Make.Disc(0.18f, 0.12f, 0.03f).Tipped(90).Painted(Stuff.Shiny(Palette.Violet))
        + Icons.Star(Palette.Sun, Palette.Gold).Scaled(0.52f).At(0, 0, 0.1f);

    static Shape Pointer() => Slab(0.1f, 0.03f, new(0, -0.2f), new(0.13f, 0.06f), new(0.1f, 0.14f), new(-0.1f, 0.14f), new(-0.13f, 0.06f))
        .Painted(Stuff.Shiny(Palette.Red))
        + Ball(0.075f).Painted(Stuff.Gold).At(0, 0.07f, 0.05f);

    /// <summary>Laid under what is the great prize. It reaches up from the middle of the wheel.</summary>
    static Shape Field() => Slab(0.02f, 0.004f,
        [
            new(0, 0.2f),
            .. Enumerable.Range(0, 9).Select(static i => (4 - i) * 4.2f * MathF.PI / 180)
                .Select(static turn => new Vector2(MathF.Sin(turn) * 0.98f, MathF.Cos(turn) * 0.98f))])
        .Painted(Stuff.Light(Palette.Sun).Fading(0xFFF6B8, 0.9f, 0.3f));
}
