/*
 * Finds columns that the code reads but no row fills, things that no source leads to, and
 * components that nothing makes. CheckUnmet collects the quoted strings of the game's code once;
 * CheckColumns takes them for column names, and CheckSources for the first names from which a walk
 * through loot, merges and growth begins. CheckComponents needs the code lines themselves.
 */
using System.Text.RegularExpressions;

namespace Nimbrook.Content;

// What is finished, and no player ever meets it.
partial class ContentCheck
{
    const string StaysEmpty = "stays empty because", SeenAs = "# seen as"; // where the one and the other are meant so
    const int ShortestStem = 8;                                             // of names that the code puts together

    static readonly Regex literal = new(@"""(?<name>[^""]+)"""), name = new(@"(?<name>[A-Za-z]\w*(?:/\w+)*)");
    /// <summary>
    /// derived reads a class and its base from one line, "sealed class Door : Lid" giving Door and
    /// Lid. Abstract classes don't match, as they can't be made themselves. maker finds the type in
    /// calls such as AddChild&lt;Door&gt;.
    /// </summary>
    static readonly Regex derived = new(@"^(?!.*\babstract\b)[a-z ]*\bclass (?<name>\w+)(?!.*\bwhere\b)[^:]*: (?<base>\w+)"), maker = new(@"\b(?:\w*Add|Create|Make|Begin|Open|Show|Put)<(?<name>\w+)>");

    void CheckUnmet()
    {
        // What only spare or developer code mentions doesn't count as met.
        List<TextLines> code = [.. TextLines.Of("src/Nimbrook.Game", "*.cs")
            .Concat(TextLines.Of("src/Nimbrook.Local", "*.cs"))
            .Where(static file => !file.Path.Contains("/spare/") && !file.Path.Contains("/developer/"))];
        HashSet<string> said = [.. Mention.In(code, literal).Select(static mention => mention.Name)];
        var sheets = Directory.GetFiles("content/sheets", "*.tsv").Select(Path.GetFileNameWithoutExtension).ToDictionary(static name => name!, static name => Tables.Sheet(name!));
        CheckColumns(sheets, said);
        CheckSources(sheets, said);
        CheckComponents(code);
    }

    /// <summary>The code reads it, and no row has anything there.</summary>
    void CheckColumns(Dictionary<string, List<Row>> sheets, HashSet<string> said)
    {
        // Sheets of one family share their columns, so a cell filled in one of them answers for
        // the others.
        var used = sheets.SelectMany(sheet => sheet.Value.SelectMany(static row => row.Cells).Where(static cell => cell.Value != "").Select(cell => (Family(sheet.Key), cell.Key))).ToHashSet();
        foreach (var column in Tables.Read("content/names/columns.tsv").DistinctBy(static column => (Family(column["sheet"]), column["column"])))
            if (column[StaysEmpty] == "" && said.Contains(column["column"]) && !used.Contains((Family(column["sheet"]), column["column"])))
                Report(column.Place("column"), $"the code reads {column["column"]} of {column["sheet"]}, and no row has it: give it to one, or say here under \"{StaysEmpty}\" why not");
    }

    /// <summary>Creatures, hushlings and driftlands have the columns of all things.</summary>
    static string Family(string sheet) => sheet.Contains("_Definitions") ? "things" : sheet.Replace("_Event", "").Replace("_DemonIsland", "");

    /// <summary>From what maps, shops, gifts and the code name, through loot and merges, one has to come to every thing.</summary>
    void CheckSources(Dictionary<string, List<Row>> sheets, HashSet<string> said)
    {
        // Two kinds of knowledge: leadsTo says what follows once a name is met, open holds names
        // that are met without condition.
        var leadsTo = new Dictionary<string, List<string>>();
        var open = new Stack<string>(said.SelectMany(Names));
        // Things, merges and loot only lead on from their own name, where "Chest@2" counts as
        // Chest. The cells of other sheets open their names at once. Columns starting "Key - " are
        // no path, or things would lead to whatever their keys name.
        foreach (var (sheet, rows) in sheets)
            foreach (var row in rows)
                if (sheet is "Tiles_Land" or "FGameNameDict") continue;
                else if (Family(sheet) is "things" or "Combos" or "LootTables") Lead(row.First.Split('@')[0], row.Cells.Skip(1)
                    .Where(static cell => !cell.Key.StartsWith("Key - "))
                    .Select(static cell => cell.Value));
                else foreach (var cell in row.Cells) Open(cell.Value);
        // What grows alone needs no merge: order 2 of a chain leads to order 3 of the same chain.
        foreach (var kind in objects.Where(Things.GrowsAlone))
            Lead(kind.First, objects.Where(next => next["Key - Chain"] == kind["Key - Chain"] && next.Number("Chain Order") == kind.Number("Chain Order") + 1).Select(static next => next.First));
        foreach (string folder in new[] { "content/maps", "content/platform", "content/lessons" })
            foreach (string file in Directory.GetFiles(folder, "*", SearchOption.AllDirectories)) Open(File.ReadAllText(file));

        var met = new HashSet<string>();
        // Has to run after all sources are entered and before the stems are taken, which include
        // the names met.
        Meet();
        // A literal is cut at its first brace: "TreasureBox_{kind}" leaves TreasureBox_, which
        // vouches for each thing that starts so. Short stems would vouch for too much, and the
        // full name of a thing vouches only for itself.
        List<string> stems = [.. said.Select(static text => text.Split('{')[0]).Concat(met).Where(stem => stem.Length >= ShortestStem && !byName.ContainsKey(stem)).Distinct()];
        // This query must stay lazy. Each report adds to met, and things further on in the list
        // are tested against the grown set; a list made beforehand would report all that follows
        // from the first missing thing as well.
        foreach (var thing in objects.Where(thing => thing[SeenAs] == "" && !met.Contains(thing.First) && !stems.Exists(thing.First.StartsWith)))
        {
            Report(thing.Place(), $"nobody can get {thing.First}: no map, merge, shop, gift or loot has it. Give it a source, or say under \"{SeenAs}\" where it is seen");
            open.Push(thing.First);
            Meet();                                     // what comes of it lacks no other source
        }

        void Meet()
        {
            // A name passes met.Add only once, so merges and loot that lead in a circle come to an
            // end.
            while (open.TryPop(out string? next))
                if (met.Add(next))
                    foreach (string further in leadsTo.GetValueOrDefault(next, [])) open.Push(further);
        }

        void Open(string text) { foreach (string found in Names(text)) open.Push(found); }
        // Adds to what is known, since one name may have rows in several sheets.
        void Lead(string from, IEnumerable<string> to) => (leadsTo.TryGetValue(from, out var known) ? known : leadsTo[from] = []).AddRange(to.SelectMany(Names));
        // Inside CheckSources this hides the Names that other checks call with a table.
        static IEnumerable<string> Names(string text) => name.Matches(text).Select(static match => match.Value);
    }

    /// <summary>One that stands in no template, is the base of no other, and is added by nobody.</summary>
    void CheckComponents(List<TextLines> code)
    {
        // The first declaration of a name counts; further ones are ignored.
        var bases = new Dictionary<string, string>();
        foreach (var match in code.SelectMany(static file => file.Lines).SelectMany(static line => derived.Matches(line))) bases.TryAdd(match.Groups["name"].Value, match.Groups["base"].Value);
        // A base counts as made through the classes derived from it.
        HashSet<string> made = [.. bases.Values, .. Mention.In(code, maker).Concat(Mention.In(TextLines.Of("content/templates", "*.txt"), name)).Select(static mention => mention.Name)];
        foreach (var component in Mention.In(code, derived).Where(component => !made.Contains(component.Name) && IsComponent(component.Name)))
            Report(component.Place, $"nothing makes a {component.Name}: give it to a template, or move it to src/Nimbrook.Game/spare");

        // Climbs from base to base until it reaches Component or a name with no base on record.
        bool IsComponent(string type) => type == "Component" || bases.TryGetValue(type, out string? from) && IsComponent(from);
    }
}
