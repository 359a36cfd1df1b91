/*
 * Looks after the keys of texts. CheckUnusedTexts and ForgetUnsaidTexts both rely on UnsaidTexts,
 * so what one reports is what the other deletes. CheckRefusals works apart from them and reads the
 * buttons in the templates.
 */
using System.Text.RegularExpressions;

namespace Nimbrook.Content;

partial class ContentCheck
{
    static readonly Regex whole = new(@"(?<name>[\w/.]+)");
    /// <summary>
    /// Takes the fixed start of a key that is put together: "Goals/Text/{id}" gives Goals/Text/.
    /// </summary>
    static readonly Regex beginning = new(@"(?<name>[\w/.]+[/_.])[""{]");
    static readonly Regex ending = new(@"""(?<name>/?\w+)""");

    static readonly Regex answer = new(@"^ +\w+: Styles/(?<kind>Wood|Green|Red)Button @(?<name>\S+)");

    void CheckUnusedTexts()
    {
        foreach (var text in UnsaidTexts()) Report(text.Place(), $"nobody says {text.First}");
    }

    /// <summary>"Stay" refuses one thing in one question and another in the next, and languages say that differently. What refuses anything is called Script/Button_….</summary>
    void CheckRefusals()
    {
        var answered = new Dictionary<string, string>();        // by the refusal: what stands beside it
        foreach (var file in TextLines.Of("content/templates", "*.txt"))
        {
            string refusal = "";
            foreach (var (index, line) in file.Lines.Index())
            {
                // A blank line or one that isn't indented ends a question, so a refusal is never
                // paired with the button of the next.
                if (line == "" || !char.IsWhiteSpace(line[0])) refusal = "";
                if (answer.Match(line) is not { Success: true } found) continue;

                string name = found.Groups["name"].Value;
                // The refusal has to stand above the other button. The first neighbour found for
                // it is kept, and a different one later is reported.
                if (found.Groups["kind"].Value == "Wood") refusal = name;
                else if (refusal != "" && !refusal.StartsWith("Script/Button_") && !answered.TryAdd(refusal, name) && answered[refusal] != name)
                    Report($"{file.Path}({index + 1})", $"{refusal} stands beside {name} here, and beside {answered[refusal]} elsewhere: each question needs its own");
            }
        }
    }

    /// <summary>Takes them out of the tables of all languages.</summary>
    public static void ForgetUnsaidTexts()
    {
        // The keys are collected before any table is rewritten, because the search reads the
        // English one.
        HashSet<string> unsaid = [.. UnsaidTexts().Select(static text => text.First)];
        foreach (string table in Directory.GetFiles(Texts, "*.tsv")) File.WriteAllLines(table, File.ReadAllLines(table).Where(line => !unsaid.Contains(line.Split('\t')[0])));
        Console.WriteLine($"{unsaid.Count} texts are gone");
    }

    /// <summary>Keys are also put together: what could be is taken for said.</summary>
    static List<Row> UnsaidTexts()
    {
        // The tables of texts are left out, or each key would count as said by its own row.
        string all = string.Join('\n', new[] { TextLines.Of("src", "*.cs"), TextLines.Of("content", "*.txt"), TextLines.Of("content", "*.tsv"), TextLines.Of("content", "*.json") }
            .SelectMany(files => files).Where(file => !file.Path.StartsWith("content/texts/") && !file.Path.Contains("/spare/")).SelectMany(file => file.Lines));
        HashSet<string> Found(Regex part) => [.. part.Matches(all).Select(match => match.Groups["name"].Value)];
        HashSet<string> said = [.. Found(whole), .. Things.All.SelectMany(static thing => thing.Cells).Select(static cell => cell.Value)], beginnings = Found(beginning), endings = Found(ending);
        // The last test also accepts a key that is only part of a longer word.
        return [.. Tables.Read(English).Where(text => !said.Contains(text.First) && !IsPutTogether(text.First) && !all.Contains(text.First))];

        // Tries each cut through the key. Goals/Title counts when a name starting Goals/ is built
        // somewhere, or when "/Title" is quoted and Goals occurs anywhere.
        bool IsPutTogether(string key) => Enumerable.Range(1, key.Length - 1).Any(place =>
            beginnings.Contains(key[..place]) || endings.Contains(key[place..]) && all.Contains(key[..place].TrimEnd('/')));
    }
}
