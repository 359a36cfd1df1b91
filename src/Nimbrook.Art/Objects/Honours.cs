using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>For those who did best this week, and for those who write to them: podium, crown, and a mailbox with its finch.</summary>
static class Honours
{
    public static IEnumerable<Picture> Pictures =>
    [
        new("podium", Podium) { View = new View(14, 300), Outline = new(3, 0.5f), CastsShadow = false, IsInterface = true },
        new("crown", Crown) { View = new View(12, 300), Outline = new(3, 0.5f), CastsShadow = false, IsInterface = true },
        new("mailbox", Mailbox) { View = new View(12, 330), Outline = new(3, 0.5f), CastsShadow = false, IsInterface = true },
    ];

    /// <summary>Steps 0.62 wide; their tops lie 0.62, 0.42 and 0.3 above the ground, the second on the left.</summary>
    static Shape Podium() => All(
        Step(0.62f, Stuff.Gold, Palette.Red).At(0, 0, 0.04f), Step(0.42f, Stuff.Silver, Palette.Blue).At(-0.68f, 0), Step(0.3f, Stuff.Copper, Palette.Leaf).At(0.68f, 0),
        All(Enumerable.Range(0, 15).Select(i => Garland(i).At(-1.04f + i * 2.08f / 14, 0.02f + 0.015f * (i % 2), 0.36f))));

    static Shape Step(float height, Material trim, Tint cloth) => All(
        Lathe(0.02f, new(0.33f, 0), new(0.32f, height), new(0, height)).Painted(Stuff.Matte(Palette.WoodLight).Marked(Palette.Wood, Patterns.Ribs(16, 0.2f))),
        Disc(0.345f, 0.07f, 0.025f).Painted(Stuff.Petal(cloth).Fading(cloth.Lighter(0.25f), -0.03f, 0.04f)).At(0, height),
        Ring(0.34f, 0.024f).Painted(trim).At(0, height - 0.035f),
        Ring(0.34f, 0.026f).Painted(trim).At(0, 0.03f),
        Disc(0.115f, 0.05f, 0.02f).Tipped(90).Painted(trim).At(0, height * 0.5f, 0.33f)).Stretched(1, 1, 0.85f);

    static Shape Garland(int i) => i % 3 == 1
        ? (Plants.Petals(6, 0.09f, 0.08f, 74, i % 2 == 0 ? Palette.Rose : Palette.White, Palette.White) + Ball(0.03f).Painted(Stuff.Plain(Palette.Sun)).At(0, 0.02f)).Tipped(70)
        : Leaf(0.15f, 0.09f, 0.02f).Painted(Stuff.Leaf).Leaned(i % 2 == 0 ? 62 : -62);

    static Shape Crown() => All(
        Lathe(0.01f, new(0.25f, 0), new(0.27f, 0.12f), new(0.24f, 0.12f), new(0.22f, 0)).Painted(Stuff.Gold),
        Around(6, i => Rod(new(0, 0.1f, 0.255f), new(0, 0.27f, 0.3f), 0.06f, 0.018f).Painted(Stuff.Gold)
            + Ball(0.038f).Painted(Stuff.Gem(i % 2 == 0 ? Palette.Rose : Palette.Water)).At(0, 0.3f, 0.3f)),
        Around(6, i => Ball(0.03f).Painted(Stuff.Gem(i % 2 == 0 ? Palette.Teal : Palette.Rose)).At(0, 0.06f, 0.265f), 30),
        Egg(0.23f, 0.12f, 0.23f).Painted(Stuff.Petal(Palette.Red)).At(0, 0.07f));

    static Shape Mailbox() => All(
        Rod(new(0, 0, 0), new(0, 0.72f, 0), 0.06f, 0.055f).Painted(Stuff.Wood),
        Mushrooms.Moss(0.3f),
        Plants.Tuft(6, 0.22f).At(0.16f, 0, 0.1f),
        Mushrooms.Toadstool(0.07f, 0.1f, Palette.Red, Palette.Orange, 4).At(-0.18f, 0, 0.12f),
        OpenBox().Turned(-20).At(0, 0.7f),
        Finch().Scaled(0.8f).Turned(-26).At(-0.02f, 1.13f, 0));

    /// <summary>With two letters in it, and its flag up.</summary>
    static Shape OpenBox() =>
        Slab(0.46f, 0.03f, Arch(0.24f, 0)).Painted(Stuff.Plain(Palette.Teal).Fading(Palette.Teal.Lighter(0.3f), 0, 0.4f))
        + Slab(0.05f, 0.02f, Arch(0.2f, 0.04f)).Painted(Stuff.Matte(0x2E4A58)).At(0, 0, 0.22f)
        + Envelope(Palette.White).Leaned(12).At(-0.05f, 0.14f, 0.27f) + Envelope(Palette.Blush).Leaned(-9).At(0.06f, 0.2f, 0.24f)
        + Rod(new(0.27f, 0.2f, 0.04f), new(0.27f, 0.5f, 0.04f), 0.02f, 0.02f).Painted(Stuff.Gold)
        + Slab(0.03f, 0.01f, new(0, 0), new(0.17f, -0.06f), new(0, -0.13f)).Painted(Stuff.Plain(Palette.Red)).At(0.28f, 0.5f, 0.04f);

    /// <summary>Its feet stand at <paramref name="foot"/>; from 0.2 on it is round.</summary>
    static Vector2[] Arch(float half, float foot) => [
        new(-half, foot),
        new(half, foot),
        .. Enumerable.Range(0, 9).Select(i => i * MathF.PI / 8).Select(a => new Vector2(MathF.Cos(a) * half, 0.2f + MathF.Sin(a) * half))];

    static Shape Envelope(Tint colour) => Box(0.26f, 0.17f, 0.03f, 0.01f).Painted(Stuff.Petal(colour))
        + Icons.Stroke(0.009f, Stuff.Matte(Palette.Wood), new(-0.12f, 0.075f), new(0, -0.01f), new(0.12f, 0.075f)).At(0, 0, 0.018f)
        + Ball(0.022f).Painted(Stuff.Plain(Palette.Red)).At(0, -0.01f, 0.015f);

    /// <summary>Carries the letters, and is rather proud of the cap.</summary>
    static Shape Finch()
    {
        var coat = Stuff.Petal(Palette.Red).Fading(Palette.Orange, 0.2f, 0);
        return All(
            Melt(0.06f, Egg(0.19f, 0.19f, 0.18f).At(0, 0.2f), Ball(0.2f).At(0, 0.43f, 0.02f)).Painted(coat), Egg(0.13f, 0.13f, 0.08f).Painted(Stuff.Petal(Palette.Cream)).At(0, 0.19f, 0.13f),
            Egg(0.05f, 0.14f, 0.09f).Painted(Stuff.Petal(Palette.Red.Darker(0.15f))).Leaned(18).At(0.19f, 0.22f, 0).Mirrored(),
            Rod(new(0, 0.14f, -0.14f), new(0, 0.2f, -0.36f), 0.06f, 0.04f).Painted(coat),
            (Faces.Eyes(0.2f, 32, 6, 0.14f, Palette.Bark)
                + Faces.Pair(0.203f, 54, -14, Faces.Cheek(0.035f))
                + Rod(default, new(0, -0.01f, 0.08f), 0.045f, 0.012f).Painted(Stuff.Shiny(Palette.Sun)).At(0, -0.03f, 0.19f)).At(0, 0.43f, 0.02f),
            (Vase(0.02f, new(0.15f, 0), new(0.19f, 0.1f), new(0, 0.13f)).Painted(Stuff.Plain(Palette.Blue))
                + Ring(0.15f, 0.022f).Painted(Stuff.Gold).At(0, 0.01f)
                + Egg(0.12f, 0.02f, 0.09f).Painted(Stuff.Shiny(Palette.Ink)).At(0, -0.01f, 0.14f)).Tipped(-8).At(0, 0.58f, 0.01f),
            Tube(new(-0.14f, 0.32f, 0.13f, 0.02f), new(0.02f, 0.24f, 0.25f, 0.02f), new(0.18f, 0.1f, 0.15f, 0.02f)).Painted(Stuff.Bark),
            Box(0.15f, 0.12f, 0.08f, 0.03f).Painted(Stuff.Wood).Leaned(-10).At(0.19f, 0.07f, 0.1f),
            Tube(new(0.06f, 0.03f, 0.04f, 0.02f), new(0.06f, -0.02f, 0.1f, 0.02f)).Painted(Stuff.Plain(Palette.Sun)).Mirrored());
    }
}
