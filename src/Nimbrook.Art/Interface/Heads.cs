namespace Nimbrook.Art;

/// <summary>The heads of the brooklings, one a breed, for tabs and small buttons.</summary>
static class Heads
{
    public static IEnumerable<Picture> Pictures => new[] { "dragon_ember", "dragon_meadow", "dragon_pebble", "dragon_cloud", "dragon_brook", "dragon_dapple", "dragon_thistle", "elf_brook", "elf_petal", "elf_acorn", "elf_lantern", "elf_bell", "elf_hearth" }
        .Select(breed => new Picture("head_" + breed, () => Dragons.Rigs.Concat(Elves.Rigs).First(r => r.Name == breed + "_2").Parts().First(p => p.Name == "head").Shape)
            { View = new View(10, 260), Outline = new(3, 0.5f), CastsShadow = false, IsInterface = true });
}
