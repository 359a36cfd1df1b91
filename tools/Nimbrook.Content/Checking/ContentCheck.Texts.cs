using System.Text.RegularExpressions;

namespace Nimbrook.Content;

partial class ContentCheck
{
    static readonly Regex whole = new(@"(?<name>[\w/.]+)");
    static readonly Regex beginning = new(@"(?<name>[\w/.]+[/_.])[""{]");
    static readonly Regex ending = new(@"""(?<name>/?\w+)""");

    /// <summary>Texts that nobody says. Keys are also put together: what could be is taken for said.</summary>
    void CheckUnusedTexts()
    {
        string all = string.Join('\n', new[] { TextLines.Of("src", "*.cs"), TextLines.Of("content", "*.txt"), TextLines.Of("content", "*.tsv"), TextLines.Of("content", "*.json") }
            .SelectMany(files => files).Where(file => !file.Path.StartsWith("content/texts/") && !file.Path.Contains("/spare/")).SelectMany(file => file.Lines));
        HashSet<string> Found(Regex part) => [.. part.Matches(all).Select(match => match.Groups["name"].Value)];
        HashSet<string> said = Found(whole), beginnings = Found(beginning), endings = Found(ending);
        foreach (var text in Tables.Read(English).Where(text => !said.Contains(text.First) && !IsPutTogether(text.First) && !all.Contains(text.First)))
            Report(text.Place(), $"nobody says {text.First}");

        bool IsPutTogether(string key) => Enumerable.Range(1, key.Length - 1).Any(place =>
            beginnings.Contains(key[..place]) || endings.Contains(key[place..]) && all.Contains(key[..place].TrimEnd('/')));
    }
}
