using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>Gems as the shop gives them, from a leaf with a handful to a casket that cannot be closed any more.</summary>
static class GemPacks
{
    public static IEnumerable<Picture> Pictures => new (string Name, Func<Shape> Scene)[]
        { ("handful", Handful), ("pouch", Pouch), ("bucket", Bucket), ("barrel", Barrel), ("cart", Cart), ("casket", Casket) }
        .Select(p => new Picture("gems_" + p.Name, p.Scene));

    static readonly Tint[] colours = [Palette.Rose, Palette.Rose, Palette.Violet, Palette.Rose, Palette.Water];

    static Shape Handful() => All(
        Around(5, i => Plants.Blade(0.5f, 0.34f, 74, i * 4)).At(0, 0.03f),
        Gem(0.19f, 0, -14).At(-0.17f, 0.2f, 0.04f), Gem(0.17f, 1, 16).At(0.2f, 0.18f, 0.02f), Gem(0.15f, 2, 4).At(0.02f, 0.17f, 0.24f),
        Gem(0.2f, 3, 3).At(0.03f, 0.36f, -0.06f));

    static Shape Pouch()
    {
        var cloth = Stuff.Petal(Palette.Violet).Fading(Palette.Plum, 0.3f, 0).Marked(Palette.Plum, Patterns.Ribs(9, 0.16f));
        return All(
            Vase(0.04f, new(0.22f, 0), new(0.42f, 0.12f), new(0.37f, 0.36f), new(0.22f, 0.47f), new(0.3f, 0.6f), new(0, 0.56f)).Painted(cloth).Bumpy(0.01f, 0.2f),
            Ring(0.29f, 0.045f).Painted(Stuff.Gold).At(0, 0.45f), Ball(0.07f).Painted(Stuff.Gold).At(0.06f, 0.43f, 0.32f),
            Heap(0.27f, 14, 0.12f).At(0, 0.58f),
            Gem(0.14f, 0, 20).At(0.46f, 0.13f, 0.2f), Gem(0.11f, 4, -20).At(-0.44f, 0.1f, 0.24f));
    }

    static Shape Bucket() => All(
        Tub(0.3f, 0.42f, 0.46f, Palette.WoodLight, Stuff.Silver),
        Tube(
            new(-0.41f, 0.4f, 0, 0.025f), new(-0.4f, 0.84f, -0.1f, 0.025f), new(0, 1.04f, -0.14f, 0.025f), new(0.4f, 0.84f, -0.1f, 0.025f),
            new(0.41f, 0.4f, 0, 0.025f))
            .Painted(Stuff.Silver),
        Heap(0.4f, 24, 0.135f).At(0, 0.46f),
        Gem(0.14f, 0, -20).At(-0.5f, 0.13f, 0.16f), Gem(0.13f, 2, 18).At(0.5f, 0.12f, 0.2f));

    static Shape Barrel() => All(
        Vase(0.02f, new(0.34f, 0), new(0.47f, 0.36f), new(0.38f, 0.74f), new(0, 0.7f)).Painted(Planks(Palette.Copper)),
        Ring(0.385f, 0.04f).Painted(Stuff.Gold).At(0, 0.13f), Ring(0.41f, 0.04f).Painted(Stuff.Gold).At(0, 0.58f), Ring(0.385f, 0.04f).Painted(Stuff.Gold).At(0, 0.73f),
        Heap(0.39f, 24, 0.14f).At(0, 0.74f),
        Gem(0.17f, 0, 18).At(0.54f, 0.16f, 0.2f), Gem(0.15f, 4, -16).At(-0.52f, 0.14f, 0.24f), Gem(0.12f, 2, 4).At(0.3f, 0.12f, 0.5f));

    static Shape Cart() => All(
        Box(1.12f, 0.36f, 0.66f, 0.05f).Painted(Stuff.Plain(Palette.Teal).Fading(Palette.Teal.Darker(0.25f), 0.1f, -0.18f).Marked(Palette.Teal.Darker(0.4f), Building.Planks(0.2f))).At(0, 0.46f),
        Box(1.2f, 0.08f, 0.74f, 0.03f).Painted(Stuff.Gold).At(0, 0.65f),
        Heap(0.55f, 38, 0.15f).Stretched(1.06f, 1, 0.66f).At(0, 0.64f),
        Wheel().At(0.36f, 0.24f, 0.39f).Mirrored(),
        Tube(new(0.58f, 0.4f, 0.1f, 0.035f), new(0.8f, 0.42f, 0.1f, 0.035f), new(0.92f, 0.6f, 0.1f, 0.035f)).Painted(Stuff.Wood),
        Gem(0.14f, 0, -10).At(-0.72f, 0.13f, 0.26f)).Turned(-16);

    static Shape Wheel() => All(
        Ring(0.2f, 0.045f).Tipped(90).Painted(Stuff.Gold), Ball(0.065f).Painted(Stuff.Gold).At(0, 0, 0.02f),
        All(Enumerable.Range(0, 3).Select(i => Rod(new(-0.18f, 0, 0), new(0.18f, 0, 0), 0.028f, 0.028f).Leaned(i * 60))).Painted(Stuff.Wood));

    static Shape Casket() => All(
        Treasure.OpenChests.Tiers[4]().Scaled(1.12f),
        Heap(0.51f, 34, 0.165f).Stretched(1, 1.1f, 0.62f).Turned(-20).At(0, 0.46f, 0.02f),
        Gem(0.24f, 0, 4).At(0.02f, 0.92f, 0.04f),
        Gem(0.19f, 0, 16).At(0.62f, 0.18f, 0.3f), Gem(0.15f, 4, -18).At(-0.62f, 0.14f, 0.2f), Gem(0.15f, 2, 8).At(0.16f, 0.14f, 0.58f), Gem(0.13f, 0, -12).At(-0.28f, 0.12f, 0.5f));

    /// <summary>A wooden tub with two hoops, wider above than below.</summary>
    static Shape Tub(float foot, float rim, float height, Tint wood, Material hoop) => All(
        Lathe(0.02f, new(foot, 0), new(rim, height), new(0, height * 0.9f)).Painted(Planks(wood)),
        Ring(float.Lerp(foot, rim, 0.25f) + 0.01f, 0.035f).Painted(hoop).At(0, height * 0.25f), Ring(rim, 0.035f).Painted(hoop).At(0, height));

    static Material Planks(Tint wood) => Stuff.Plain(wood).Fading(wood.Darker(0.18f), 0.3f, 0).Marked(wood.Darker(0.45f), Patterns.Ribs(14, 0.1f));

    /// <summary>Gems over a low dome, each lying another way.</summary>
    static Shape Heap(float radius, int gems, float size) =>
        Egg(radius, radius * 0.4f, radius).Painted(Stuff.Gem(Palette.Rose))
        + All(Enumerable.Range(0, gems).Select(i =>
        {
            float reach = MathF.Sqrt((i + 0.5f) / gems) * 0.98f, turn = i * 2.39996f;
            return Gem(size * (0.9f + 0.1f * (i % 3)), i * i + i / 3, 34 * reach * MathF.Sin(turn + 1))
                .At(MathF.Cos(turn) * reach * radius, radius * 0.46f * MathF.Sqrt(1 - reach * reach) + size * 0.2f, MathF.Sin(turn) * reach * radius);
        }));

    static Shape Gem(float radius, int colour, float lean) => Crystals.Brilliant(radius, colours[colour % colours.Length]).Leaned(lean);
}
