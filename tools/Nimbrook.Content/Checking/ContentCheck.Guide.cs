/*
 * Checks that the guide still leads to things that exist. CheckGuide first looks for the C# files
 * it names between backticks, then goes through the glossary, whose rows tie the words of players
 * to names in the code and to folders. Paths are relative to the working directory, which must be
 * the root of the repository.
 */
using System.Text.RegularExpressions;

namespace Nimbrook.Content;

partial class ContentCheck
{
    const string Guide = "docs/working.md", Game = "src/Nimbrook.Game/", Glossary = "| Players say |";

    static readonly Regex named = new(@"`(?<name>[^`]+)`");
    static readonly Regex codeInGuide = new(@"`(?<name>[\w./]+/[\w.]+\.cs)`");

    /// <summary>Whoever takes the game over looks for things where the guide says.</summary>
    void CheckGuide()
    {
        var guide = new TextLines(Guide, File.ReadAllLines(Guide));
        // A file may be given in full or from the game's source folder on.
        Expect(Mention.In([guide], codeInGuide), static file => File.Exists(file) || File.Exists(Game + file), "there is no file");

        var said = Tables.Read(English).Select(static text => text["English"]).ToList();
        int header = Array.FindIndex(guide.Lines, static line => line.StartsWith(Glossary));
        if (header < 0) Report(Guide, $"no table begins with {Glossary}");
        // Two lines are skipped, the heading and the rule below it. The table has to be followed
        // by an empty line, because that ends the loop.
        for (int row = header + 2; header >= 0 && guide.Lines[row] != ""; row++)
        {
            string place = $"{Guide}({row + 1})";
            // "| a | b | c |" splits into "", "a", "b", "c" and "", so the players' words are in
            // cell 1, names in 2 and folders in 3.
            string[] cells = guide.Lines[row].Split('|', StringSplitOptions.TrimEntries);
            if (!said.Exists(text => text.Contains(cells[1], StringComparison.OrdinalIgnoreCase))) Report(place, $"no text says {cells[1]}");
            // Every name of the row must occur in every folder of the row. Part of a longer word
            // is enough.
            foreach (string folder in named.Matches(cells[3]).Select(static match => match.Groups["name"].Value))
                if (!Directory.Exists(Game + folder)) Report(place, $"there is no folder {folder}");
                else
                    foreach (string name in named.Matches(cells[2]).Select(static match => match.Groups["name"].Value))
                        if (!TextLines.Of(Game + folder, "*.cs").Exists(file => file.Lines.Any(line => line.Contains(name)))) Report(place, $"nothing in {folder} is called {name}");
        }
    }
}
