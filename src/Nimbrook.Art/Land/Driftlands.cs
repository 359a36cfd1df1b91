using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>The driftlands, as they are seen from afar: on their way past the valley. And the wood, which has its gate there.</summary>
static class Driftlands
{
    const float Radius = 1.1f;

    public static IEnumerable<Picture> Pictures => new (string Name, Func<Shape> Scene)[]
    {
        ("tropic", () => Sandy(
            ("palm", 0.95f, -0.5f, -0.2f), ("palm", 0.7f, 0.74f, -0.3f), ("lampbush_3", 0.62f, 0.24f, 0.1f), ("water_3", 0.42f, -0.1f, 0.54f),
            ("elf_bell_2", 0.5f, 0.6f, 0.46f), ("shell_2", 0.4f, -0.66f, 0.4f))),
        ("beach", () => Sandy(
            ("jetty", 0.62f, 0.5f, 0.1f), ("palm", 0.9f, -0.62f, -0.28f), ("shell_5", 0.56f, -0.3f, 0.34f), ("crab", 0.5f, 0.1f, 0.62f),
            ("shell_4", 0.42f, -0.76f, 0.36f), ("boat", 0.5f, 0.16f, -0.5f))),
        ("mill", () => Grassy(
            ("fruit_5", 0.52f, 0.3f, 0.44f), ("stone_6", 0.8f, -0.34f, -0.2f), ("harvest_wheat", 0.56f, 0.62f, -0.1f), ("fruit_7", 0.42f, -0.14f, 0.6f),
            ("harvest_wheat", 0.46f, -0.8f, 0.22f), ("tree_5", 0.5f, 0.4f, -0.5f))),
        ("gardens", () => Grassy(
            ("willow_6", 0.72f, -0.46f, -0.28f), ("flower_7", 0.5f, 0.3f, -0.1f), ("water_5", 0.5f, 0.58f, 0.26f), ("flower_5", 0.4f, -0.2f, 0.5f),
            ("reed_4", 0.4f, -0.78f, 0.24f), ("flower_4", 0.4f, 0.2f, 0.66f))),
        ("frost", () => Frosted(Grassy(("tree_6", 0.66f, -0.5f, -0.28f), ("tree_4", 0.5f, 0.7f, -0.3f)))
            + Things(
                ("crystal_5", 0.6f, 0.2f, 0), ("crystal_3", 0.5f, -0.36f, 0.46f), ("dragon_cloud_2", 0.52f, 0.46f, 0.48f), ("crystal_2", 0.42f, -0.78f, 0.26f))),
        ("winter", () => Frosted(Grassy(("tree_7", 0.8f, -0.4f, -0.28f), ("stone_5", 0.66f, 0.42f, -0.2f)))
            + Things(("lantern_5", 0.6f, 0.02f, 0.3f), ("elf_bell_3", 0.5f, 0.5f, 0.5f), ("chest_3", 0.4f, -0.5f, 0.44f), ("lantern_3", 0.36f, -0.8f, 0.14f))),
        ("tulips", () => Grassy(
            ("flower_8", 0.62f, -0.36f, -0.22f), ("flower_5", 0.54f, 0.3f, 0.02f), ("flower_3", 0.5f, -0.3f, 0.5f), ("flower_3", 0.5f, 0.1f, 0.62f),
            ("flower_4", 0.5f, 0.56f, 0.42f), ("flower_5", 0.46f, 0.74f, -0.16f), ("flower_3", 0.46f, -0.76f, 0.24f))),
        ("midsummer", () => Grassy(
            ("elder_4", 0.66f, -0.4f, -0.26f), ("rainbow_5", 0.6f, 0.4f, 0), ("elf_petal_3", 0.52f, 0.1f, 0.54f), ("mushroom_5", 0.4f, -0.7f, 0.34f),
            ("flower_4", 0.4f, 0.7f, 0.36f))),
        ("harvest", () => Grassy(
            ("harvest_pumpkin", 0.7f, 0.28f, 0.3f), ("tree_7", 0.7f, -0.5f, -0.3f), ("harvest_honey", 0.58f, 0.62f, -0.2f), ("fruit_4", 0.56f, -0.3f, 0.46f),
            ("harvest_wheat", 0.5f, 0.1f, -0.4f), ("mushroom_3", 0.36f, -0.8f, 0.3f))),
        ("blossoms", () => Wood(Grove("tree_6", "tree_6"))),
        ("roses", () => Grassy(
            ("rosebush_3", 0.86f, -0.44f, -0.26f), ("wildrose_4", 0.6f, 0.36f, 0.02f), ("rosebush_2", 0.6f, 0.66f, 0.4f), ("wildrose_2", 0.5f, -0.2f, 0.52f),
            ("elf_petal_3", 0.5f, 0.12f, 0.6f), ("rosebush_1", 0.6f, -0.8f, 0.24f))),
        ("dunes", () => Sandy(
            ("sun_tree", 0.66f, -0.32f, -0.22f), ("palm", 0.7f, 0.7f, -0.3f), ("sunfruit_4", 0.5f, 0.44f, 0.3f), ("sunpalm_2", 0.5f, -0.76f, 0.34f),
            ("sunfruit_2", 0.5f, 0.02f, 0.6f))),
        ("mistwood", () => Wood(Grove("willow_5", "willow_6"))),
        ("maples", () => Wood(new Tinted(Grove("tree_7", "tree_6"), 0xE8862E, 0.62f))),
        ("frostwood", () => Wood(Frosted(Grove("tree_7", "tree_6")))),
        ("nightwood", () => Wood(new Tinted(Grove("tree_7", "tree_6"), 0x4A50A6, 0.66f))),
        ("corals", () => Wood(Harbour.Sand(Radius * 0.9f).At(0, 0.01f) + Things(("shell_6", 0.95f, -0.72f, -0.3f), ("shell_5", 0.9f, 0.74f, -0.3f)))),
    }.Concat(Woods.All.Select(static wood => (Name: $"{wood.Name}wood", Scene: (Func<Shape>)(() => Wood(Grown(wood.Glade))))))
        .Select(static land => new Picture("land_" + land.Name, land.Scene) { View = new(24, 300), Outline = new(3, 0.5f), CastsShadow = false, IsInterface = true });

    static Shape Grassy(params (string Name, float Scale, float X, float Z)[] things) => Islets.Land(Radius) + Things(things);
    static Shape Sandy(params (string Name, float Scale, float X, float Z)[] things) => Islets.Land(Radius) + Harbour.Sand(Radius * 0.9f).At(0, 0.01f) + Things(things).At(0, 0.04f);

    /// <summary>No islet: a way in between its trees, and what waits behind it.</summary>
    static Shape Wood(Shape grove) =>
        grove + Things(("gate", 0.92f, 0, -0.12f), ("chest_1", 0.5f, -0.66f, 0.5f), ("chest_2", 0.48f, -0.22f, 0.62f), ("chest_3", 0.46f, 0.22f, 0.62f), ("chest_4", 0.42f, 0.66f, 0.5f)).At(0, 0.07f);

    static Shape Grove(string left, string right) => Mushrooms.Moss(1.12f).Stretched(1, 0.35f, 1) + Things((left, 0.86f, -0.74f, -0.34f), (right, 0.84f, 0.76f, -0.36f));

    static Shape Grown(WoodGlade.Look look) => All(
        Disc(1.08f, 0.14f, 0.06f).Bumpy(0.01f, 0.3f).Painted(Stuff.Petal(look.Ground)).At(0, 0.02f),
        look.Tree!(0).Scaled(0.4f).At(-0.74f, 0.06f, -0.34f), look.Tree(1).Scaled(0.4f).At(0.76f, 0.06f, -0.36f));

    static Shape Things(params (string Name, float Scale, float X, float Z)[] things) =>
        All(things.Select(static thing => PictureBook.Pictures.First(picture => picture.Name == thing.Name).Scene().Scaled(thing.Scale).At(thing.X, 0, thing.Z)));

    /// <summary>Under snow.</summary>
    static Shape Frosted(Shape land) => new Tinted(land, 0xE6F2FF, 0.78f);
}

/// <summary>A shape that has taken on a colour, as land does in snow, in autumn or at night.</summary>
sealed class Tinted(Shape inner, Tint colour, float share) : Shape
{
    public override Bounds Bounds => inner.Bounds;

    public override Wide Measure(in Vec p, Surface? paint)
    {
        var distance = inner.Measure(p, paint);
        if (paint is null) return distance;

        paint.Red = Lanes.Mix(paint.Red, Lanes.Of(colour.Red), Lanes.Of(share));
        paint.Green = Lanes.Mix(paint.Green, Lanes.Of(colour.Green), Lanes.Of(share));
        paint.Blue = Lanes.Mix(paint.Blue, Lanes.Of(colour.Blue), Lanes.Of(share));
        return distance;
    }
}
