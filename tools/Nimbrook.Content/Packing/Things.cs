using System.Text.RegularExpressions;

namespace Nimbrook.Content;

/// <summary>What follows from a thing's row and its place in its chain, and so is written nowhere: its texts, what it merges into, and its template.</summary>
static class Things
{
    public const string Picture = "# picture";          // in the row of a thing without a template

    const string Input = "Match Input Item", Output = "Default Output";

    static readonly Regex template = new(@"^template (?<name>\S+)(?: < (?<base>\S+))?"), sprite = new(@"^    is Sprite .*\bpicture=(?<name>\S+)");

    /// <summary>Kinds of things, creatures and hushlings.</summary>
    public static List<Row> All => [.. Tables.OfAllPlaces("Object_Definitions"), .. Tables.OfAllPlaces("Monster_Definitions"), .. Tables.Sheet("Enemy_Definitions")];

    /// <summary>What can be dragged has texts of its own, unless its row names others.</summary>
    public static void Name(Row thing)
    {
        if (thing["Can Drag"] == "") return;

        thing.Fill("Key - Name", "Obj/Name/" + thing.First);
        thing.Fill("Key - Name - Plural", "Obj/Plural/" + thing.First);
        thing.Fill("Key - Desc", "Obj/Desc/" + thing.First);
    }

    /// <summary>Three of a thing without a row become the next of its chain, and give with it what the one before gives.</summary>
    /// <param name="place">The end of the sheets' names.</param>
    public static void Merge(List<Row> merges, string place)
    {
        foreach (var chain in Chains([.. Tables.Sheet("Object_Definitions" + place), .. Tables.Sheet("Monster_Definitions" + place)]))
            for (int i = 0; i + 1 < chain.Length; i++)
            {
                var thing = chain[i];
                if (merges.Exists(merge => merge.First == thing.First)) continue;

                int before = i == 0 ? -1 : merges.FindIndex(merge => merge.First == chain[i - 1].First && merge[Output] == thing.First);
                if (before < 0 && (i > 0 || GrowsAlone(thing))) continue;

                var gifts = before < 0 ? [] : merges[before].Cells.Where(static cell => cell.Key is not (Input or Output));
                merges.Insert(before < 0 ? merges.Count : before + 1, thing.Another([new(Input, thing.First), new(Output, chain[i + 1].First), .. gifts]));
            }
    }

    /// <summary>Becomes the next of its chain when it is tapped or when its time has come.</summary>
    public static bool GrowsAlone(Row thing) => thing["Delay_FinishTo"] != "" || thing["On Tap: Custom Script"] is "CustomCall_DirectUpgrade" or "CustomCall_TapMonument";

    /// <summary>Templates of things that have nothing but a picture. Each begins with the same as the one before in its chain.</summary>
    public static string Templates()
    {
        var bases = new Dictionary<string, string>();
        foreach (var match in Written().Select(static line => template.Match(line)).Where(static line => line.Groups["base"].Success)) bases[match.Groups["name"].Value] = match.Groups["base"].Value;
        var things = Tables.OfAllPlaces("Object_Definitions");
        foreach (var chain in Chains(things))
            foreach (var (before, thing) in chain.Zip(chain.Skip(1)))
                if (bases.TryGetValue(before.First, out string? same)) bases.TryAdd(thing.First, same);
        return string.Concat(things.Where(static thing => thing[Picture] != "").Select(thing => $"""
            template {thing.First} < {bases.GetValueOrDefault(thing.First, "Objects/Thing")}
                is Sprite picture={thing[Picture]}
                Shadow: {thing[Picture]}.shadow
            {(thing["Categories"].Split(',').Contains("Wonders") ? "    Present: Objects/Present\n" : "")}

            """));
    }

    /// <summary>What each template shows, for maps that are drawn without the game.</summary>
    public static Dictionary<string, string> Pictures()
    {
        var pictures = new Dictionary<string, string>();
        string name = "";
        foreach (string line in Written().Concat(Templates().Split('\n')))
            if (template.Match(line) is { Success: true } begun) name = begun.Groups["name"].Value;
            else if (sprite.Match(line) is { Success: true } shown) pictures[name] = shown.Groups["name"].Value;
        return pictures;
    }

    static IEnumerable<string> Written() => TextLines.Of("content/templates", "*.txt").SelectMany(static file => file.Lines);

    static IEnumerable<Row[]> Chains(List<Row> things) => things.Where(static thing => thing["Chain Order"] != "")
        .GroupBy(static thing => thing["Key - Chain"]).Select(static chain => chain.OrderBy(static thing => thing.Number("Chain Order")).ToArray());
}
