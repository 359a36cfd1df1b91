using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>What grows in the Rose Garden and on the Sun Dunes: roses for the balloon, fruit for the old tree, and the plants that bear them.</summary>
static class Gardens
{
    public static readonly Chain Roses = new("wildrose", () => Rose(0.95f), () => Rose(0.85f).At(-0.15f, 0, 0.04f) + Rose(0.7f).At(0.18f, 0, -0.06f), Wreath, Posy);
    public static readonly Chain Bushes = new("rosebush", () => Bush(0.62f, 2), () => Bush(0.85f, 4), Arch);
    public static readonly Chain Fruit = new("sunfruit", () => Date(1).At(0, 0.16f), () => Date(1).At(-0.13f, 0.16f, 0.04f) + Date(0.85f).Turned(60).At(0.14f, 0.14f), Bunch, Bowl);
    public static readonly Chain Palms = new("sunpalm", () => Shoot(0.7f), () => Shoot(1.05f), () => FarShore.Palm().Scaled(0.82f)
        + Date(0.7f).At(0.06f, 0.62f, 0.18f)
        + Date(0.6f).At(0.2f, 0.56f, 0.14f));

    public static IEnumerable<Picture> Pictures => [new("sun_tree", SunTree)];

    static Shape Rose(float size) => (Flowers.RoseHead(0xFF4F80, 0xFFA9C4).Tipped(24).At(0, 0.18f, 0.03f)
        + Around(3, _ => Plants.Blade(0.3f, 0.2f, 70, 0).At(0, 0.04f), 20)).Scaled(size);

    static Shape Wreath() => Ring(0.3f, 0.055f).Tipped(90).Painted(Stuff.Matte(Palette.LeafDeep)).At(0, 0.36f)
        + All(Enumerable.Range(0, 7).Select(static i => Flowers.RoseHead(i % 2 == 0 ? 0xFF4F80 : Palette.Cream, 0xFFC2D4).Scaled(0.5f).Tipped(64)
            .At(0.3f * MathF.Sin(i * MathF.Tau / 7), 0.36f + 0.27f * MathF.Cos(i * MathF.Tau / 7), 0.06f)));

    static Shape Posy() => Vase(0.03f, new(0.16f, 0), new(0.26f, 0.12f), new(0.2f, 0.34f), new(0.27f, 0.42f), new(0, 0.4f)).Painted(Stuff.Shiny(Palette.Teal))
        + Ring(0.24f, 0.025f).Painted(Stuff.Gold).At(0, 0.41f)
        + All(new Vector3[] { new(0, 0.78f, 0), new(-0.2f, 0.64f, 0.06f), new(0.21f, 0.62f, 0.05f), new(0.02f, 0.56f, 0.2f), new(-0.08f, 0.66f, -0.14f) }
            .Select(static (p, i) => Flowers.RoseHead(i % 2 == 0 ? 0xFF4F80 : 0xFFB347, 0xFFC2D4).Scaled(0.72f).Tipped(30).At(p)));

    static Shape Bush(float size, int roses) => (Plants.Crown(Palette.LeafDeep, [
        new(-0.2f, 0.2f, 0, 0.22f), new(0.21f, 0.19f, 0.02f, 0.21f), new(0, 0.4f, -0.04f, 0.25f), new(0.02f, 0.17f, 0.16f, 0.2f)], Palette.Leaf)
        + All(new Vector3[] { new(-0.1f, 0.5f, 0.2f), new(0.2f, 0.36f, 0.26f), new(-0.28f, 0.3f, 0.22f), new(0.04f, 0.22f, 0.38f) }.Take(roses)
            .Select(static p => Flowers.RoseHead(0xFF4F80, 0xFFA9C4).Scaled(0.5f).Tipped(56).At(p)))).Scaled(size);

    static Shape Arch() => All(
        Tube([.. Enumerable.Range(0, 15).Select(static i => new Vector4(-0.4f * MathF.Cos(i * MathF.PI / 14), 0.14f + 0.86f * MathF.Sin(i * MathF.PI / 14), 0, 0.055f))]).Painted(Stuff.Wood),
        Bush(0.62f, 3).At(-0.42f, 0, 0.04f), Bush(0.62f, 3).At(0.42f, 0, 0.04f),
        All(Enumerable.Range(1, 8).Select(static i => (Flowers.RoseHead(i % 3 == 0 ? Palette.Cream : 0xFF4F80, 0xFFC2D4).Scaled(0.5f).Tipped(60)
            + Plants.Blade(0.2f, 0.13f, 60, 70 * i)).At(-0.4f * MathF.Cos(i * MathF.PI / 9), 0.14f + 0.86f * MathF.Sin(i * MathF.PI / 9), 0.07f))));

    static Shape Date(float size) => (Egg(0.13f, 0.18f, 0.13f).Painted(Stuff.Shiny(0xE8892B).Fading(Palette.Sun, -0.05f, 0.16f))
        + Disc(0.05f, 0.03f, 0.01f).Painted(Stuff.Matte(Palette.Leaf)).At(0, 0.18f)).Leaned(-24).Scaled(size);

    static Shape Bunch() => Rod(new(0, 0.76f, 0), new(0, 0.3f, 0), 0.04f, 0.02f).Painted(Stuff.Matte(Palette.LeafDeep))
        + All(new Vector3[] { new(-0.14f, 0.5f, 0.04f), new(0.14f, 0.5f, 0.04f), new(0, 0.42f, 0.14f), new(-0.1f, 0.26f, 0.08f), new(0.11f, 0.26f, 0.08f), new(0, 0.14f, 0.1f) }
            .Select(static p => Date(0.9f).At(p)));

    static Shape Bowl() => Vase(0.02f, new(0.16f, 0), new(0.14f, 0.06f), new(0.36f, 0.2f), new(0.42f, 0.32f), new(0, 0.28f)).Painted(Stuff.Gold)
        + All(new Vector3[] { new(-0.2f, 0.42f, 0.04f), new(0.2f, 0.42f, 0.04f), new(0, 0.44f, 0.18f), new(0, 0.44f, -0.14f), new(-0.08f, 0.6f, 0.02f), new(0.1f, 0.58f, 0.04f) }
            .Select(static p => Date(0.95f).At(p)));

    static Shape Shoot(float size) => (Around(7, static i => Plants.Blade(0.5f + 0.08f * (i % 3), 0.15f, 38 + 14 * (i % 2), 0, Palette.Leaf))
        + Date(0.6f).At(0.14f, 0.1f, 0.16f)).Scaled(size);

    /// <summary>Old, broad, and golden to the last leaf.</summary>
    static Shape SunTree() => All(
        Trees.Trunk(0.8f, 0.3f), Mushrooms.Moss(0.66f), Building.Door(0.22f, 0.3f, Palette.Teal).At(0, 0.04f, 0.3f),
        Plants.Crown(0xE39A2C, [
            new(-0.62f, 1.02f, 0, 0.4f), new(0.64f, 1, 0.02f, 0.39f), new(0, 1.34f, -0.06f, 0.5f), new(-0.3f, 0.98f, 0.24f, 0.34f), new(0.34f, 0.96f, 0.24f, 0.34f),
            new(0, 1.04f, -0.3f, 0.4f)], Palette.Sun),
        All(new Vector3[] { new(-0.62f, 0.86f, 0.36f), new(0.6f, 0.84f, 0.36f), new(-0.2f, 1.1f, 0.56f), new(0.24f, 1.2f, 0.5f), new(0, 1.62f, 0.34f) }
            .Select(static p => Date(0.8f).At(p)))).Scaled(0.96f);
}
