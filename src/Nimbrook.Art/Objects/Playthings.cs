using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>What a nursery needs: cradle, washing line, clothes that hang from their pivot, toys, and a bottle.</summary>
static class Playthings
{
    static readonly Material peg = Stuff.Matte(Palette.WoodLight);
    static readonly Material stripes = Stuff.Petal(Palette.White).Marked(Palette.Red, static (in Vec p) => Lanes.Step(-0.1f, 0.3f, Lanes.Sin(p.Y * 50)));

    public static IEnumerable<Picture> Pictures =>
    [
        Large("cradle", Cradle), Large("washing_line", Line), Large("toy_blocks", Blocks), Large("toy_ball", () => Toy().At(0, 0.2f)), Large("toy_duck", Duck),
        new("nursery_islet", Islet) { View = View.Ground with { PixelsPerUnit = 150 }, Outline = new(1.8f, 0.15f), CastsShadow = false },
        Worn("clothes_shirt", () => Shirt(stripes)), Worn("clothes_dungarees", Dungarees), Worn("clothes_socks", Socks), Worn("clothes_cape", Cape), Worn("clothes_hat", Hat),
        Sign("icon_bottle", () => Bottle().Leaned(-24)), Sign("icon_ball", Toy), Sign("icon_shirt", () => Shirt(stripes).At(0, 0.24f)),
    ];

    static Picture Large(string name, Func<Shape> scene) => new(name, scene) { View = new View(17, 330), Outline = new(3, 0.5f) };
    static Picture Worn(string name, Func<Shape> scene) => new(name, scene) { View = new View(9, 330), Outline = new(3, 0.5f), CastsShadow = false };
    static Picture Sign(string name, Func<Shape> scene) => new(name, scene) { View = View.Icon, CastsShadow = false, IsInterface = true };

    /// <summary>A house with a garden that leaves the baby room to play, on the near side.</summary>
    static Shape Islet() => All(
        Scenery.Island(LandPlan.Parse([" ~~ ", "~~~~", "~~~~", " ~~~"])),
        Standing(Places.Leafhouse().Scaled(1.75f), 1.35f, 2.55f), Standing(Trees.Chain.Tiers[3]().Scaled(0.9f), 2.95f, 2.7f),
        Standing(Flowers.Chain.Tiers[2](), 0.35f, 1.2f), Standing(Flowers.Chain.Tiers[3](), 3.3f, 1.45f), Standing(Mushrooms.Chain.Tiers[1]().Scaled(0.8f), 3.4f, 0.35f),
        Standing(Blocks().Scaled(0.85f), 1.25f, 0.55f));

    static Shape Standing(Shape thing, float x, float y)
    {
        var ground = Grid.ToGround(x, y);
        return thing.At(ground.X, 0, ground.Y);
    }

    /// <summary>Half a walnut on rockers, under a leaf from which stars hang.</summary>
    public static Shape Cradle() => All(
        Egg(0.62f, 0.42f, 0.4f).Within(Box(2, 0.6f, 2, 0.02f).At(0, -0.3f), 0.02f).Bumpy(0.018f, 0.16f).Without(Egg(0.54f, 0.34f, 0.33f))
            .Painted(Stuff.Matte(Palette.Wood).Marked(Palette.Bark, Patterns.Clouds(0.16f, 0.7f))).At(0, 0.56f),
        Ring(1, 0.06f).Stretched(0.6f, 0.8f, 0.385f).Painted(Stuff.Matte(Palette.WoodLight)).At(0, 0.56f),
        Egg(0.53f, 0.14f, 0.33f).Painted(Stuff.Petal(Palette.Blush).Marked(Palette.White, static (in Vec p) => Lanes.Step(0.55f, 0.8f, Lanes.Cos(p.X * 26) * Lanes.Cos(p.Z * 26)))).At(0.06f, 0.55f),
        Melt(0.05f, Egg(0.2f, 0.1f, 0.24f)).Painted(Stuff.Petal(Palette.White)).Leaned(-14).At(-0.36f, 0.63f),
        All(new[] { 0.2f, -0.2f }.Select(z => Tube(
            new(-0.5f, 0.2f, z, 0.045f), new(-0.28f, 0.04f, z, 0.05f), new(0, 0, z, 0.05f), new(0.28f, 0.04f, z, 0.05f), new(0.5f, 0.2f, z, 0.045f))
            .Painted(Stuff.Wood).At(0, 0.05f))),
        Tube(new(-0.6f, 0.5f, -0.1f, 0.04f), new(-0.78f, 0.95f, -0.1f, 0.036f), new(-0.6f, 1.42f, -0.06f, 0.032f), new(-0.16f, 1.5f, 0, 0.026f))
            .Painted(Stuff.Plain(Palette.LeafDeep).Fading(Palette.Leaf, 0.6f, 1.4f)),
        Leaf(0.86f, 0.5f, 0.03f, 0.35f, 0.3f).Painted(Stuff.Petal(Palette.Leaf).Fading(Palette.LeafLight, 0.1f, 0.7f)).Leaned(-100).At(-0.62f, 1.44f, 0),
        Hanging(0.14f, Icons.Star(Palette.Sun, Palette.Orange)).At(-0.26f, 1.22f, 0.1f),
        Hanging(0.42f, Chores.Moon()).At(0, 1.36f, 0.12f),
        Hanging(0.28f, Icons.Star(Palette.Blush, Palette.Rose)).At(0.2f, 1.3f, 0.1f)).Turned(-14);

    static Shape Hanging(float length, Shape thing) => Rod(default, new(0, -length, 0), 0.01f, 0.01f).Painted(Stuff.Matte(Palette.Cream)) + thing.Scaled(0.34f).At(0, -length - 0.07f);

    /// <summary>Two forked posts 2.6 apart; the rope between them hangs through to 1.18 above the ground.</summary>
    static Shape Line() => All(
        (Rod(default, new(0, 1.32f, 0), 0.065f, 0.05f).Painted(Stuff.Wood)
            + Rod(new(0, 1.2f, 0), new(0.13f, 1.46f, 0), 0.04f, 0.03f).Painted(Stuff.Wood)
            + Rod(new(0, 1.2f, 0), new(-0.13f, 1.46f, 0), 0.04f, 0.03f).Painted(Stuff.Wood)
            + Mushrooms.Moss(0.2f)).At(1.3f, 0).Mirrored(),
        Tube(
            new(-1.3f, 1.34f, 0.02f, 0.018f), new(-0.7f, 1.2f, 0.02f, 0.018f), new(0, 1.15f, 0.02f, 0.018f), new(0.7f, 1.2f, 0.02f, 0.018f),
            new(1.3f, 1.34f, 0.02f, 0.018f))
            .Painted(Stuff.Matte(Palette.Cream)));

    static Shape Pegs(float aside) => (Box(0.035f, 0.11f, 0.05f, 0.012f).Painted(peg)).At(aside, -0.01f, 0.03f).Mirrored();

    public static Shape Shirt(Material cloth) => Slab(0.07f, 0.03f,
        new(-0.13f, 0), new(-0.07f, -0.04f), new(0.07f, -0.04f), new(0.13f, 0), new(0.3f, -0.12f), new(0.23f, -0.24f), new(0.16f, -0.2f), new(0.16f, -0.46f),
        new(-0.16f, -0.46f), new(-0.16f, -0.2f), new(-0.23f, -0.24f), new(-0.3f, -0.12f))
        .Painted(cloth) + Pegs(0.11f);

    public static Shape Trousers(Material cloth) => Slab(0.07f, 0.03f,
        new(-0.17f, 0), new(0.17f, 0), new(0.21f, -0.4f), new(0.05f, -0.4f), new(0, -0.17f), new(-0.05f, -0.4f), new(-0.21f, -0.4f))
        .Painted(cloth) + Pegs(0.11f);

    public static Shape Dungarees() => All(
        Slab(0.07f, 0.03f,
            new(-0.1f, -0.08f), new(0.1f, -0.08f), new(0.12f, -0.2f), new(0.2f, -0.22f), new(0.2f, -0.56f), new(0.03f, -0.56f), new(0, -0.38f), new(-0.03f, -0.56f),
            new(-0.2f, -0.56f), new(-0.2f, -0.22f), new(-0.12f, -0.2f))
            .Painted(Stuff.Petal(Palette.Blue).Fading(Palette.Blue.Lighter(0.25f), -0.5f, -0.1f)),
        Rod(new(0.08f, 0, 0), new(0.08f, -0.12f, 0.01f), 0.024f, 0.024f).Painted(Stuff.Petal(Palette.Blue)).Mirrored(),
        Ball(0.022f).Painted(Stuff.Gold).At(0.08f, -0.12f, 0.04f).Mirrored(),
        Box(0.12f, 0.08f, 0.03f, 0.02f).Painted(Stuff.Petal(Palette.Sun)).At(0, -0.2f, 0.035f),
        Pegs(0.08f));

    static Shape Socks() => Sock().At(-0.12f, 0) + Sock().At(0.1f, 0);

    static Shape Sock() =>
        Tube(new(0, -0.02f, 0, 0.055f), new(0, -0.2f, 0, 0.055f), new(0.02f, -0.24f, 0, 0.06f), new(0.13f, -0.26f, 0, 0.052f))
            .Painted(Stuff.Petal(Palette.Teal).Marked(Palette.White, Patterns.Bands(13, 0.4f)))
        + Box(0.035f, 0.11f, 0.07f, 0.012f).Painted(peg).At(0, 0.01f, 0.03f);

    static Shape Cape() => Slab(0.07f, 0.03f,
        new(-0.12f, 0), new(0.12f, 0), new(0.27f, -0.46f), new(0.14f, -0.52f), new(0, -0.47f), new(-0.14f, -0.52f), new(-0.27f, -0.46f))
        .Painted(Stuff.Petal(Palette.Violet).Fading(Palette.Lilac, -0.1f, -0.52f))
        + Icons.Star(Palette.Sun, Palette.Gold).Scaled(0.36f).At(0, -0.26f, 0.04f) + Pegs(0.1f);

    static Shape Hat() => All(
        Vase(0.02f, new(0.17f, -0.3f), new(0.18f, -0.2f), new(0.1f, -0.08f), new(0, -0.05f))
            .Painted(Stuff.Petal(Palette.Rose).Marked(Palette.Blush, Patterns.Ribs(12, 0.4f))),
        Ring(0.165f, 0.045f).Painted(Stuff.Petal(Palette.White)).At(0, -0.3f),
        Ball(0.06f).Bumpy(0.01f, 0.04f).Painted(Stuff.Petal(Palette.White)).At(0, -0.03f), Box(0.035f, 0.1f, 0.05f, 0.012f).Painted(peg).At(0, 0.03f, 0.04f));

    public static Shape Toy() => Ball(0.24f).Painted(Stuff.Shiny(Palette.Red).Marked(Palette.White, Patterns.Ribs(3, 0.5f))).Leaned(24).Tipped(20)
        + Ball(0.05f).Painted(Stuff.Shiny(Palette.Sun)).At(0, 0.226f, 0).Tipped(20).Leaned(24);

    static Shape Bottle() => All(
        Vase(0.02f, new(0.13f, -0.3f), new(0.155f, -0.24f), new(0.155f, 0.04f), new(0.1f, 0.1f), new(0, 0.1f)).Painted(Stuff.Shiny(Palette.White).Fading(0xD8F2FA, -0.05f, 0.08f)),
        Disc(0.125f, 0.08f, 0.02f).Painted(Stuff.Plain(Palette.Blue)).At(0, 0.13f),
        Vase(0.01f, new(0.08f, 0.16f), new(0.075f, 0.2f), new(0.034f, 0.24f), new(0.036f, 0.31f), new(0, 0.33f))
            .Painted(Stuff.Petal(Palette.Orange).Fading(Palette.Sun, 0.2f, 0.33f)),
        Leaf(0.2f, 0.12f, 0.02f).Painted(Stuff.Leaf).Leaned(-16).At(-0.03f, -0.2f, 0.15f));

    static Shape Blocks() => All(
        Block(Palette.Red, Icons.Star(Palette.White, Palette.Cream).Scaled(0.34f)).Turned(-18).At(-0.17f, 0.13f, 0.02f),
        Block(Palette.Water, Leaf(0.17f, 0.11f, 0.02f).Painted(Stuff.Plain(Palette.White)).At(0, -0.08f)).Turned(12).At(0.15f, 0.13f, 0),
        Block(Palette.Sun, Ball(0.06f).Painted(Stuff.Plain(Palette.White))).Turned(-6).At(0, 0.39f, 0));

    static Shape Block(Tint colour, Shape sign) => Box(0.26f, 0.26f, 0.26f, 0.035f).Painted(Stuff.Plain(colour).Fading(colour.Lighter(0.25f), -0.1f, 0.13f)) + sign.Stretched(1, 1, 0.5f).At(0, 0, 0.13f);

    /// <summary>A duck on wheels.</summary>
    public static Shape Duck() => All(
        Melt(0.05f, Egg(0.25f, 0.16f, 0.16f).At(0, 0.26f), Ball(0.14f).At(-0.17f, 0.5f), Rod(new(0.16f, 0.3f, 0), new(0.29f, 0.42f, 0), 0.07f, 0.03f))
            .Painted(Stuff.Shiny(Palette.Sun)),
        Egg(0.07f, 0.03f, 0.05f).Painted(Stuff.Shiny(Palette.Orange)).At(-0.31f, 0.48f),
        Egg(0.13f, 0.08f, 0.03f).Painted(Stuff.Plain(Palette.Orange)).Leaned(12).At(0.05f, 0.28f, 0.15f),
        Faces.Eye(0.075f, Palette.Bark).At(-0.2f, 0.53f, 0.125f),
        Box(0.42f, 0.05f, 0.2f, 0.02f).Painted(Stuff.Plain(Palette.Red)).At(0, 0.1f),
        Disc(0.08f, 0.05f, 0.015f).Tipped(90).Painted(Stuff.Plain(Palette.Blue)).At(0.14f, 0.08f, 0.12f).Mirrored(),
        Disc(0.03f, 0.06f, 0.01f).Tipped(90).Painted(Stuff.Gold).At(0.14f, 0.08f, 0.12f).Mirrored());
}
