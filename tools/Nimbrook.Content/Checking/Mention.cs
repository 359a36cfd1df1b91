using System.Text.RegularExpressions;

namespace Nimbrook.Content;

/// <summary>A name that a text file mentions, and where.</summary>
sealed record Mention(string Name, string Place)
{
    /// <summary>Finds the group "name" in every line of the files.</summary>
    public static List<Mention> In(IEnumerable<TextLines> files, Regex pattern) =>
    [
        .. from file in files
           from line in file.Lines.Index()
           from Match match in pattern.Matches(line.Item)
           let name = match.Groups["name"]
           select new Mention(name.Value, $"{file.Path}({line.Index + 1},{name.Index + 1})"),
    ];
}

sealed record TextLines(string Path, string[] Lines)
{
    public static List<TextLines> Of(string folder, string files) =>
        [.. Directory.GetFiles(folder, files, SearchOption.AllDirectories)
            .Where(file => !file.Contains("/obj/") && !file.Contains("/bin/")).Order(StringComparer.Ordinal)
            .Select(file => new TextLines(file, File.ReadAllLines(file)))];
}
