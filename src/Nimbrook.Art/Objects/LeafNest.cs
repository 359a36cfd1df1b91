using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>A nest of leaf eggs that are taken out one by one; those that stay keep their places.</summary>
static class LeafNest
{
    public static readonly Chain Chain = new("nest_leaf", [.. Enumerable.Range(1, 5).Select(eggs => (Func<Shape>)(() => With(eggs)))]);

    static readonly Vector3[] places =
        [new(0, 0.13f, -0.14f), new(-0.14f, 0.1f, 0.14f), new(0.15f, 0.1f, 0.14f), new(-0.29f, 0.12f, -0.08f), new(0.29f, 0.12f, -0.08f)];

    static Shape With(int eggs) => Nests.Twigs(0.46f)
        + All(places.Take(eggs).Select(p => Dragons.EggOf("meadow").Scaled(0.58f).Leaned(-p.X * 50).At(p)));
}
