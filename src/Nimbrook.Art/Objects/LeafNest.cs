using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>Nests whose eggs are taken out one by one; those that stay keep their places.</summary>
static class LeafNest
{
    public static readonly Chain Chain = Of("nest_leaf", static () => Dragons.EggOf("meadow"));
    public static readonly Chain Lanterns = Of("nest_lantern", static () => Elves.EggOf("lantern")), Bells = Of("nest_bell", static () => Elves.EggOf("bell"));

    static readonly Vector3[] places =
        [new(0, 0.13f, -0.14f), new(-0.14f, 0.1f, 0.14f), new(0.15f, 0.1f, 0.14f), new(-0.29f, 0.12f, -0.08f), new(0.29f, 0.12f, -0.08f)];

    static Chain Of(string name, Func<Shape> egg) => new(name, [.. Enumerable.Range(1, 5).Select(eggs => (Func<Shape>)(() => Nests.Twigs(0.46f)
        + All(places.Take(eggs).Select(p => egg().Scaled(0.58f).Leaned(-p.X * 50).At(p)))))]);
}
