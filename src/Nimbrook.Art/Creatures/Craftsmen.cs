using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>The beavers who clear, dig and build on the Far Shore, and the crab who minds its boat. The arm with the tool swings about its shoulder.</summary>
static class Craftsmen
{
    public static readonly Rig[] Rigs =
    [
        new("craftsman_builder", () => Beaver(0xA8693F, Palette.Blue, PaperHat, Hammer)),
        new("craftsman_miner", () => Beaver(0x8D5D45, Palette.Orange, Helmet, Pick)),
        new("craftsman_magic", () => Beaver(0xC98A5A, Palette.Violet, PointedHat, GoldenHammer)),
        new("crab", Crab),
    ];

    static readonly Tint muzzle = 0xF3D3A4;

    static RigPart[] Beaver(Tint fur, Tint cloth, Func<Shape> hat, Func<Shape> tool) => Facing(-18,
        new("tail", "body", new(0.06f, 0.12f, -0.12f), Tail().At(0.08f, 0.08f, -0.14f)),
        new("leg_right", "", new(0.1f, 0.12f, 0), Foot(fur).At(0.115f, 0)),
        new("leg_left", "", new(-0.1f, 0.12f, 0), Foot(fur).At(-0.115f, 0)),
        new("arm_right", "body", new(0.19f, 0.36f, 0.04f), Arm(fur, new(0.07f, -0.12f, 0.1f)).At(0.19f, 0.36f, 0.04f)),
        new("body", "", new(0, 0.1f, 0), All(
            Egg(0.235f, 0.24f, 0.2f).Painted(Fur(fur)).At(0, 0.26f),
            Egg(0.242f, 0.17f, 0.207f).Painted(Stuff.Petal(cloth).Fading(cloth.Lighter(0.2f), 0, 0.15f)).At(0, 0.2f),
            Box(0.22f, 0.2f, 0.07f, 0.03f).Painted(Stuff.Petal(cloth.Lighter(0.12f))).Tipped(-9).At(0, 0.35f, 0.178f),
            Box(0.13f, 0.08f, 0.05f, 0.02f).Painted(Stuff.Petal(cloth.Darker(0.15f))).Tipped(-4).At(0, 0.33f, 0.2f),
            Tube(new(0.09f, 0.43f, 0.17f, 0.026f), new(0.14f, 0.48f, 0.06f, 0.026f), new(0.12f, 0.44f, -0.12f, 0.026f)).Painted(Stuff.Petal(cloth.Lighter(0.12f))).Mirrored(),
            Ball(0.022f).Painted(Stuff.Gold).At(0.085f, 0.42f, 0.205f).Mirrored(),
            Ring(0.225f, 0.03f).Stretched(1, 1, 0.88f).Painted(Stuff.Matte(Palette.BarkDeep)).At(0, 0.155f),
            Box(0.08f, 0.07f, 0.04f, 0.015f).Painted(Stuff.Gold).At(0, 0.155f, 0.22f))),
        new("head~shut", "body", new(0, 0.46f, 0), Head(fur, hat, true).At(0, 0.68f, 0.03f)),
        new("head", "body", new(0, 0.46f, 0), Head(fur, hat, false).At(0, 0.68f, 0.03f)),
        new("arm_left", "body", new(-0.2f, 0.38f, 0.05f), (Arm(fur, new(-0.13f, 0.07f, 0.12f)) + tool().Leaned(16).Tipped(8).At(-0.15f, 0.1f, 0.14f)).At(-0.2f, 0.38f, 0.05f)));

    static Shape Head(Tint fur, Func<Shape> hat, bool shut)
    {
        const float r = 0.26f;
        return All(
            Melt(0.07f, Ball(r).Stretched(1.08f, 0.94f, 1).Painted(Fur(fur)), Egg(0.1f, 0.085f, 0.1f).Painted(Fur(muzzle)).At(0.065f, -0.09f, 0.19f).Mirrored()),
            Egg(0.055f, 0.042f, 0.035f).Painted(Stuff.Shiny(Palette.Ink)).At(0, -0.035f, 0.3f),
            Box(0.09f, 0.085f, 0.03f, 0.012f).Painted(Stuff.Petal(Palette.White).Marked(Palette.StoneLight, static (in Vec p) => Lanes.Step(0.008f, 0.003f, Lanes.Abs(p.X)))).At(0, -0.185f, 0.268f),
            Faces.Eyes(r * (shut ? 1.03f : 0.99f), 30, 8, 0.17f, Palette.Leaf, shut), Faces.Pair(r * 1.03f, 54, -13, Faces.Cheek(0.045f)),
            Ball(0.065f).Painted(Fur(fur)).At(0.235f, 0.13f, -0.03f).Mirrored(), Ball(0.04f).Painted(Fur(muzzle)).At(0.24f, 0.13f, 0.02f).Mirrored(),
            hat().Tipped(-9).At(0, 0.18f, -0.03f));
    }

    /// <summary>Folded from an old map of the valley.</summary>
    static Shape PaperHat() => All(
        Slab(0.36f, 0.02f, new(-0.29f, 0.08f), new(0.29f, 0.08f), new(0, 0.3f)).Painted(Stuff.Matte(Palette.Cream).Marked(0xA8D4D8, Patterns.Clouds(0.14f, 0.7f))),
        Box(0.6f, 0.13f, 0.42f, 0.03f).Painted(Stuff.Matte(Palette.White).Marked(Palette.Red.Lighter(0.2f), static (in Vec p) =>
            Lanes.Step(0.02f, 0.012f, Lanes.Abs(p.Y - Lanes.Sin(p.X * 15) * 0.022f)) * Lanes.Step(-0.2f, 0.2f, Lanes.Cos(p.X * 60)))).At(0, 0.06f));

    static Shape Helmet() => All(
        Vase(0.02f, new(0.3f, 0), new(0.31f, 0.025f), new(0.26f, 0.05f), new(0.24f, 0.14f), new(0.12f, 0.21f), new(0, 0.215f))
            .Painted(Stuff.Shiny(Palette.Teal).Fading(Palette.Teal.Lighter(0.3f), 0, 0.2f)),
        Rod(new(0, 0.1f, -0.24f), new(0, 0.215f, 0), 0.03f, 0.035f).Painted(Stuff.Plain(Palette.White)),
        Rod(new(0, 0.215f, 0), new(0, 0.1f, 0.22f), 0.035f, 0.03f).Painted(Stuff.Plain(Palette.White)),
        Disc(0.075f, 0.08f, 0.02f).Tipped(90).Painted(Stuff.Gold).At(0, 0.11f, 0.25f), Egg(0.055f, 0.055f, 0.03f).Painted(Stuff.Light(Palette.Cream)).At(0, 0.11f, 0.29f));

    /// <summary>Of somebody who needs no plan.</summary>
    static Shape PointedHat() => All(
        Vase(0.02f, new(0.33f, 0), new(0.34f, 0.03f), new(0.22f, 0.07f), new(0.13f, 0.26f), new(0.02f, 0.46f), new(0, 0.46f))
            .Painted(Stuff.Petal(Palette.Violet).Marked(Palette.Sun, Patterns.Bands(5, 0.12f))),
        Ring(0.215f, 0.028f).Painted(Stuff.Gold).At(0, 0.08f),
        Ball(0.05f).Painted(Stuff.Light(Palette.Sun)).At(0, 0.47f));

    static Shape GoldenHammer() => Rod(new(0, -0.16f, 0), new(0, 0.28f, 0), 0.032f, 0.028f).Painted(Stuff.Matte(Palette.Plum))
        + Box(0.3f, 0.15f, 0.15f, 0.03f).Painted(Stuff.Gold).At(0, 0.29f)
        + Crystals.Brilliant(0.05f, Palette.Teal).At(0, 0.29f, 0.09f);

    static Shape Hammer() => Rod(new(0, -0.16f, 0), new(0, 0.28f, 0), 0.032f, 0.028f).Painted(Stuff.Matte(Palette.WoodLight))
        + Box(0.3f, 0.15f, 0.15f, 0.03f).Painted(Stuff.Silver).At(0, 0.29f) + Box(0.07f, 0.17f, 0.17f, 0.02f).Painted(Stuff.Plain(Palette.Red)).At(0, 0.29f);

    static Shape Pick() => Rod(new(0, -0.18f, 0), new(0, 0.32f, 0), 0.032f, 0.028f).Painted(Stuff.Matte(Palette.WoodLight))
        + Tube(new(-0.27f, 0.19f, 0, 0.012f), new(-0.15f, 0.31f, 0, 0.036f), new(0, 0.34f, 0, 0.046f), new(0.15f, 0.31f, 0, 0.036f), new(0.27f, 0.19f, 0, 0.012f)).Painted(Stuff.Silver)
        + Box(0.09f, 0.1f, 0.09f, 0.02f).Painted(Stuff.Gold).At(0, 0.33f);

    /// <summary>Flat and broad, with the pattern of a waffle.</summary>
    static Shape Tail() => Egg(0.24f, 0.045f, 0.13f).Painted(Stuff.Matte(Palette.BarkDeep).Marked(Palette.Bark, static (in Vec p) =>
        Lanes.Step(-0.5f, 0.3f, Lanes.Cos(p.X * 52 + p.Z * 40) * Lanes.Cos(p.X * 52 - p.Z * 40)) * 0.7f)).Leaned(16).Turned(24).At(0.24f, 0.06f);

    static Shape Arm(Tint fur, Vector3 hand) => Rod(default, hand, 0.055f, 0.058f).Painted(Fur(fur)) + Ball(0.064f).Painted(Fur(fur)).At(hand * 1.08f);

    static Shape Foot(Tint fur) => Egg(0.09f, 0.055f, 0.125f).Painted(Fur(fur.Darker(0.12f))).At(0, 0.05f, 0.05f);

    /// <summary>Minds the boat, and the time.</summary>
    static RigPart[] Crab()
    {
        var shell = Stuff.Shiny(Palette.Red.Mix(Palette.Orange, 0.35f)).Fading(Palette.Orange.Lighter(0.25f), 0.1f, -0.14f);
        return Facing(-10,
            new("leg_right", "body", new(0.18f, 0.14f, 0), Legs(shell)),
            new("leg_left", "body", new(-0.18f, 0.14f, 0), Legs(shell).Turned(180)),
            new("arm_right", "body", new(0.25f, 0.22f, 0.06f), Claw(shell).At(0.25f, 0.22f, 0.06f)),
            new("arm_left", "body", new(-0.25f, 0.22f, 0.06f), Claw(shell).Turned(180).At(-0.25f, 0.22f, 0.06f)),
            new("body", "", new(0, 0.1f, 0), All(
                Egg(0.29f, 0.18f, 0.2f).Painted(shell).At(0, 0.23f),
                Faces.Smile(0.14f).At(0, 0.2f, 0.2f),
                Egg(0.05f, 0.03f, 0.02f).Painted(Stuff.Matte(Palette.Rose)).At(0.15f, 0.21f, 0.17f).Mirrored(),
                Rod(new(0.09f, 0.34f, 0.08f), new(0.11f, 0.46f, 0.1f), 0.035f, 0.03f).Painted(shell).Mirrored(), Ball(0.09f).Painted(shell).At(0.11f, 0.5f, 0.09f).Mirrored(),
                Faces.Eye(0.17f, Palette.Teal).At(0.11f, 0.5f, 0.165f).Mirrored(),
                (Vase(0.02f, new(0.12f, 0), new(0.16f, 0.08f), new(0, 0.12f)).Painted(Stuff.Petal(Palette.White)) + Ring(0.12f, 0.028f).Painted(Stuff.Plain(Palette.Blue)).At(0, 0.01f)
                    + Ball(0.03f).Painted(Stuff.Gold).At(0, 0.05f, 0.14f)).Scaled(0.85f).Leaned(14).At(-0.11f, 0.57f, 0.06f))));
    }

    static Shape Legs(Material shell) => All(Enumerable.Range(0, 3).Select(i =>
        Tube(new(0.18f, 0.15f, 0, 0.035f), new(0.33f, 0.19f, 0, 0.032f), new(0.38f, 0.02f, 0, 0.022f)).Painted(shell).Turned(-26 + i * 26)));

    static Shape Claw(Material shell) => Tube(new(0, 0, 0, 0.04f), new(0.13f, 0.02f, 0.05f, 0.04f), new(0.16f, 0.14f, 0.06f, 0.045f)).Painted(shell)
        + Egg(0.12f, 0.14f, 0.07f).Without(Slab(0.4f, 0.01f, new(0, 0.02f), new(0.07f, 0.24f), new(-0.05f, 0.24f)), 0.02f).Painted(shell).Leaned(-8).At(0.17f, 0.26f, 0.07f);

    static Material Fur(Tint colour) => new Material(colour) { Soft = 0.6f, Gloss = 0.08f };

    static RigPart[] Facing(float degrees, params RigPart[] parts) => [.. parts.Select(p => p with
    {
        Shape = p.Shape.Turned(degrees),
        Joint = Vector3.Transform(p.Joint, Quaternion.CreateFromAxisAngle(Vector3.UnitY, degrees * MathF.PI / 180)),
    })];
}
