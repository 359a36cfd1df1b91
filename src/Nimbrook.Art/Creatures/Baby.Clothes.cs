using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>
/// What the baby can wear: a look of each part that it covers, such as "arm_left~shirt_spots", to be laid over that part, or behind it
/// when the name ends with "_back".
/// </summary>
static partial class Baby
{
    /// <summary>Shapes stand where the baby's own do; those of the head about its middle.</summary>
    sealed record Garment(string Name, (string Part, Func<Shape> Shape)[] Covers)
    {
        /// <summary>How it hangs on its card, when that is not as it is worn.</summary>
        public Func<Shape>? Hung { get; init; }
    }

    static readonly Material
        stripes = Stuff.Petal(Palette.White).Marked(Palette.Red, Patterns.Bands(13, 0.45f)),
        spots = Stuff.Petal(Palette.Teal).Marked(Palette.Cream, Patterns.Dots(
            new(0, 0.24f, 0), new(0, 0.1f, 1, 16), new(-0.55f, 0.35f, 1, 16), new(0.55f, 0.3f, 1, 16), new(-0.5f, -0.3f, 1, 16), new(0.5f, -0.35f, 1, 16),
            new(0.1f, 0.8f, 1, 16))),
        checks = Stuff.Petal(Palette.Moss).Marked(Palette.LeafDeep, Patterns.Bands(16, 0.3f)),
        denim = Stuff.Petal(Palette.Blue).Fading(Palette.Blue.Lighter(0.25f), 0.05f, 0.3f),
        bee = Stuff.Petal(Palette.Sun).Marked(Palette.Ink.Lighter(0.12f), Patterns.Bands(7.5f, 0.42f)),
        socks = Stuff.Petal(Palette.Teal).Marked(Palette.White, Patterns.Bands(14, 0.4f));

    static readonly Garment[] garments =
    [
        new("glasses", [("head", Glasses)]),
        new("hat_wool", [("head", () => Cap(Stuff.Petal(Palette.Rose).Marked(Palette.Blush, Patterns.Ribs(14, 0.4f)), Palette.White)
            + Ball(0.085f).Bumpy(0.012f, 0.05f).Painted(Stuff.Petal(Palette.White)).At(0, 0.5f))]),
        new("hat_pot", [("head", Pot)]),
        new("shirt_stripes", [
            ("body", () => Torso(0.012f).Painted(stripes) + Ruff(Palette.Red)),
            ("arm_right", () => Arm(stripes, rightHand).At(0.19f, 0.36f, 0.05f)),
            ("arm_left", () => Arm(stripes, leftHand).At(-0.19f, 0.37f, 0.05f))]) { Hung = () => Playthings.Shirt(stripes) },
        new("shirt_spots", [
            ("body", () => Torso(0.012f).Painted(spots) + Ruff(Palette.Sun)),
            ("arm_right", () => Arm(Stuff.Petal(Palette.Teal), rightHand).At(0.19f, 0.36f, 0.05f)),
            ("arm_left", () => Arm(Stuff.Petal(Palette.Teal), leftHand).At(-0.19f, 0.37f, 0.05f))]) { Hung = () => Playthings.Shirt(spots) },
        new("trousers", [("body", () => Below(0.2f, 0.016f).Painted(checks)), .. Legs(checks)]) { Hung = () => Playthings.Trousers(checks) },
        new("dungarees", [("body", Bib), .. Legs(denim)]) { Hung = () => Playthings.Dungarees() },
        new("stockings", [("leg_right", () => Sock().At(0.18f, 0.1f, 0.12f)), ("leg_left", () => Sock().At(-0.18f, 0.1f, 0.12f))]),
        new("cape", [
            ("body", () => Ring(0.15f, 0.034f).Painted(Stuff.Petal(Palette.Violet)).Tipped(8).At(0, 0.42f, 0.02f)
                + Icons.Star(Palette.Sun, Palette.Gold).Scaled(0.22f).At(0, 0.36f, 0.2f)),
            ("body_back", Cape)]),
        new("bee_hat", [("head", () => Cap(bee, Palette.Ink.Lighter(0.12f)) + Feeler().Mirrored())]),
        new("bee_suit", [("body", () => Torso(0.014f).Painted(bee) + Ruff(Palette.White)), .. Legs(bee)]) { Hung = () => Playthings.Shirt(bee) + Playthings.Trousers(bee).At(0, -0.3f, -0.02f) },
        new("bee_wings", [("body_back", () => Wings().Mirrored())]),
    ];

    public static IEnumerable<Picture> Clothes => garments.Select(static garment =>
        new Picture($"wear_{garment.Name}", garment.Hung ?? (() => All(garment.Covers.Select(static cover => cover.Shape()))))
            { View = View.Figure with { PixelsPerUnit = 380 }, CastsShadow = false, IsInterface = true });

    /// <summary>The parts with their clothes. These come first, for each part stands behind those that follow.</summary>
    static IEnumerable<RigPart> Dressed(RigPart[] bare) => garments.SelectMany(garment => garment.Covers.Select(cover =>
    {
        bool isBehind = cover.Part.EndsWith("_back");
        var part = bare.First(p => p.Name == (isBehind ? cover.Part[..^"_back".Length] : cover.Part));
        var shape = cover.Shape();
        return part with { Name = $"{part.Name}~{garment.Name}{(isBehind ? "_back" : "")}", Shape = part.Name == "head" ? shape.Turned(2).At(0, 0.67f, 0.05f) : shape.Turned(Facing) };
    })).Concat(bare);

    /// <summary>Sound asleep: its head, about where it sits.</summary>
    public static Shape Asleep => Parts().First(static part => part.Name == "head~shut").Shape.At(0, -0.02f);

    public static Shape Bee => All(Parts().Where(static part => !part.IsOtherLook || part.Name.Contains("~bee_")).Select(static part => part.Shape));

    static (string, Func<Shape>)[] Legs(Material cloth) => [("leg_right", () => Leg(cloth).At(0.18f, 0.1f, 0.12f)), ("leg_left", () => Leg(cloth).At(-0.18f, 0.1f, 0.12f))];

    static Shape Below(float height, float wider) => Torso(wider).Within(Box(1.4f, 0.8f, 1.4f, 0.02f).At(0, -0.4f).Tipped(-17).At(0, height), 0.01f);   // so that nobody looks into it

    static Shape Sock() => (Egg(0.116f, 0.13f, 0.075f).Painted(socks) + Ring(0.1f, 0.02f).Tipped(90).Painted(Stuff.Petal(Palette.White)).At(0, 0, -0.06f)).Leaned(-10).At(0.04f, 0.02f, 0.19f);

    static Shape Bib() => All(
        Below(0.2f, 0.016f).Painted(denim),
        Torso(0.024f).Within(Box(0.24f, 0.2f, 1, 0.03f).At(0, 0.25f, 0.5f), 0.01f).Painted(denim),
        Box(0.13f, 0.1f, 0.04f, 0.02f).Painted(Stuff.Petal(Palette.Sun)).Tipped(-8).At(0, 0.25f, 0.245f),
        (Tube(new(0.1f, 0.33f, 0.2f, 0.024f), new(0.12f, 0.4f, 0.14f, 0.024f), new(0.12f, 0.46f, 0.04f, 0.024f)).Painted(denim)
            + Ball(0.026f).Painted(Stuff.Gold).At(0.1f, 0.325f, 0.215f)).Mirrored());

    static Shape Cape() => Slab(0.05f, 0.02f,
        new(-0.16f, 0.46f), new(0.16f, 0.46f), new(0.4f, 0.2f), new(0.5f, 0), new(0.26f, -0.04f), new(0, 0), new(-0.26f, -0.04f), new(-0.5f, 0), new(-0.4f, 0.2f))
        .Painted(Stuff.Petal(Palette.Violet).Fading(Palette.Lilac, 0.35f, 0)).At(0, 0, -0.28f);

    static Shape Cap(Material cloth, Tint brim) => Vase(0.02f, new(0.245f, 0.17f), new(0.26f, 0.25f), new(0.2f, 0.4f), new(0, 0.47f)).Painted(cloth)
        + Ring(0.25f, 0.05f).Painted(Stuff.Petal(brim)).At(0, 0.18f);

    /// <summary>A flower pot, upright, and not empty.</summary>
    static Shape Feeler() =>
        Tube(new(0.08f, 0.4f, 0, 0.016f), new(0.12f, 0.54f, 0, 0.014f), new(0.2f, 0.6f, 0.02f, 0.014f)).Painted(Stuff.Plain(Palette.Ink.Lighter(0.12f)))
        + Ball(0.05f).Painted(Stuff.Shiny(Palette.Orange)).At(0.21f, 0.61f, 0.02f);

    /// <summary>A large and a small one on the same side.</summary>
    static Shape Wings() =>
        (Egg(0.2f, 0.3f, 0.02f).Leaned(-48).At(0.33f, 0.52f, -0.26f) + Egg(0.13f, 0.2f, 0.02f).Leaned(-100).At(0.34f, 0.24f, -0.26f))
            .Painted(Stuff.Petal(0xDDF4FF).Fading(Palette.WaterLight, 0.3f, 0.7f));

    static Shape Pot() => (Vase(0.02f, new(0, 0.2f), new(0.14f, 0.2f), new(0.2f, 0.42f), new(0, 0.42f)).Painted(Stuff.Matte(Palette.Copper))
        + Ring(0.2f, 0.034f).Painted(Stuff.Matte(Palette.CopperLight)).At(0, 0.43f)
        + Disc(0.18f, 0.03f, 0.01f).Painted(Stuff.Matte(Palette.BarkDeep)).At(0, 0.44f)
        + Rod(new(0, 0.42f, 0), new(0.03f, 0.62f, 0), 0.018f, 0.016f).Painted(Stuff.Leaf) + Leaf(0.16f, 0.1f, 0.02f).Painted(Stuff.Leaf).Leaned(-60).At(0.01f, 0.5f, 0.02f)
        + (Plants.Petals(7, 0.14f, 0.11f, 70, Palette.Rose, Palette.Blush) + Ball(0.05f).Painted(Stuff.Plain(Palette.Sun)).At(0, 0.03f)).Tipped(66).At(0.03f, 0.64f, 0.03f)).Leaned(-7);

    static Shape Glasses() => On(0.3f, -31, 6, Lens()) + On(0.3f, 31, 6, Lens()) + Rod(new(-0.05f, 0.05f, 0.32f), new(0.05f, 0.05f, 0.32f), 0.017f, 0.017f).Painted(Stuff.Shiny(Palette.Red));
    static Shape Lens() => Ring(0.125f, 0.02f).Tipped(90).Painted(Stuff.Shiny(Palette.Red));
}
