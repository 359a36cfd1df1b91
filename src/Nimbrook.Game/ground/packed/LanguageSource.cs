using System.Text;

namespace Nimbrook;

/// <summary>All texts in all languages: packed into one file, whose first line names the languages.</summary>
sealed class LanguageSource
{
    public sealed record Language(string Name, string Code);

    public readonly List<Language> Languages = [];

    /// <summary>By key, each with a text for each language, "" for none.</summary>
    public readonly Dictionary<string, string[]> Terms = [];

    public static LanguageSource Read(string text)
    {
        var source = new LanguageSource();
        string[] lines = text.Split('\n', StringSplitOptions.RemoveEmptyEntries), names = lines is [var first, ..] ? first.Split('\t') : [];
        for (int i = 1; i + 1 < names.Length; i += 2) source.Languages.Add(new(names[i], names[i + 1]));
        foreach (string line in lines.Skip(1))
        {
            string[] words = line.Split('\t');
            source.Terms[words[0]] = [.. words.Skip(1).Select(word => word.Replace("\\n", "\n"))];
        }
        return source;
    }

    public string Write()
    {
        var text = new StringBuilder("key");
        foreach (var language in Languages) text.Append('\t').Append(language.Name).Append('\t').Append(language.Code);
        foreach (var (key, words) in Terms) text.Append('\n').Append(key).Append('\t').AppendJoin('\t', words.Select(word => word.Replace("\n", "\\n")));
        return text.Append('\n').ToString();
    }
}
