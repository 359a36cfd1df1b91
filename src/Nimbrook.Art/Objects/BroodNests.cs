using static Nimbrook.Art.Make;

namespace Nimbrook.Art;

/// <summary>Nests of one breed's eggs that are taken out one by one; those that stay keep their places.</summary>
static class BroodNests
{
    public static readonly Chain[] Chains = [
        Of("leaf", "dragon_meadow"), Of("brook", "dragon_brook"), Of("cloud", "dragon_cloud"), Of("thistle", "dragon_thistle"),
        Of("petal", "elf_petal"), Of("acorn", "elf_acorn"), Of("lantern", "elf_lantern"), Of("bell", "elf_bell"),
        Of("maple", "dragon_maple"), Of("frost", "dragon_frost"), Of("night", "dragon_night"), Of("coral", "dragon_coral"),
        .. Woods.All.Select(static wood => Of(wood.Name, "dragon_" + wood.Name)),
        .. Elves.Travellers.Concat(Elves.BellTravellers).Select(static egg => Of(egg.Name.Replace("elf_", "").Replace("_0", ""), egg.Scene))];

    static readonly Vector3[] places =
        [new(0, 0.13f, -0.14f), new(-0.14f, 0.1f, 0.14f), new(0.15f, 0.1f, 0.14f), new(-0.29f, 0.12f, -0.08f), new(0.29f, 0.12f, -0.08f)];

    static Chain Of(string name, string breed) => Of(name, () => Dragons.Rigs.Concat(Elves.Rigs).First(r => r.Name == breed + "_0").Parts()[0].Shape);
    static Chain Of(string name, Func<Shape> egg) => new("nest_" + name, [.. Enumerable.Range(1, 5).Select(eggs => (Func<Shape>)(() => With(eggs, egg())))]);

    static Shape With(int eggs, Shape egg) => Nests.Twigs(0.46f) + All(places.Take(eggs).Select(p => egg.Scaled(0.58f).Leaned(-p.X * 50).At(p)));
}
