namespace Nimbrook.Art;

/// <summary>The heads of the brooklings, one a breed, and of the craftsmen, for tabs and small buttons.</summary>
static class Heads
{
    public static IEnumerable<Picture> Pictures => Brooklings.Concat(Craftsmen.Rigs.Where(static rig => rig.Name != "crab").Select(static rig => Head("head_" + rig.Name, rig)));

    static readonly string[] breeds =
    [
        "dragon_ember", "dragon_meadow", "dragon_pebble", "dragon_cloud", "dragon_brook", "dragon_dapple", "dragon_thistle",
        "dragon_maple", "dragon_frost", "dragon_night", "dragon_coral",
        "elf_brook", "elf_petal", "elf_acorn", "elf_lantern", "elf_bell", "elf_hearth", "elf_gourd", "elf_feather", "elf_straw",
        .. Woods.All.Select(static wood => "dragon_" + wood.Name),
    ];

    static IEnumerable<Picture> Brooklings =>
        breeds.Select(static breed => Head("head_" + breed, Dragons.Rigs.Concat(Elves.Rigs).First(r => r.Name == breed + "_2")));

    static Picture Head(string name, Rig of) => new(name, () => Make.All(of.Parts().Where(static p => p.Name is "head" or "hat").Select(static p => p.Shape)))
        { View = new View(10, 260), Outline = new(3, 0.5f), CastsShadow = false, IsInterface = true };
}
