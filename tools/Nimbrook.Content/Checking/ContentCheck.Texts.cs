using System.Text.RegularExpressions;

namespace Nimbrook.Content;

partial class ContentCheck
{
    static readonly Regex whole = new(@"(?<name>[\w/.]+)");
    static readonly Regex beginning = new(@"(?<name>[\w/.]+[/_.])[""{]");
    static readonly Regex ending = new(@"""(?<name>/?\w+)""");

    void CheckUnusedTexts()
    {
        foreach (var text in UnsaidTexts()) Report(text.Place(), $"nobody says {text.First}");
    }

    /// <summary>Takes them out of the tables of all languages.</summary>
    public static void ForgetUnsaidTexts()
    {
        HashSet<string> unsaid = [.. UnsaidTexts().Select(static text => text.First)];
        foreach (string table in Directory.GetFiles(Texts, "*.tsv")) File.WriteAllLines(table, File.ReadAllLines(table).Where(line => !unsaid.Contains(line.Split('\t')[0])));
        Console.WriteLine($"{unsaid.Count} texts are gone");
    }

    /// <summary>Keys are also put together: what could be is taken for said.</summary>
    static List<Row> UnsaidTexts()
    {
        string all = string.Join('\n', new[] { TextLines.Of("src", "*.cs"), TextLines.Of("content", "*.txt"), TextLines.Of("content", "*.tsv"), TextLines.Of("content", "*.json") }
            .SelectMany(files => files).Where(file => !file.Path.StartsWith("content/texts/") && !file.Path.Contains("/spare/")).SelectMany(file => file.Lines));
        HashSet<string> Found(Regex part) => [.. part.Matches(all).Select(match => match.Groups["name"].Value)];
        HashSet<string> said = [.. Found(whole), .. Things.All.SelectMany(static thing => thing.Cells).Select(static cell => cell.Value)], beginnings = Found(beginning), endings = Found(ending);
        return [.. Tables.Read(English).Where(text => !said.Contains(text.First) && !IsPutTogether(text.First) && !all.Contains(text.First))];

        bool IsPutTogether(string key) => Enumerable.Range(1, key.Length - 1).Any(place =>
            beginnings.Contains(key[..place]) || endings.Contains(key[place..]) && all.Contains(key[..place].TrimEnd('/')));
    }
}
