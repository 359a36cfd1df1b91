namespace Nimbrook.Content;

/// <summary>Writes all texts as one file, and beside it the lists of words that names may not hold. Each language has a table: its name is the language's code, its second header the language.</summary>
static class TextFiles
{
    public static void Write(string folder)
    {
        var source = new LanguageSource();
        string[] files = [.. Directory.GetFiles("content/texts", "*.tsv").Order(StringComparer.Ordinal)];
        foreach (var (index, file) in files.Index())
        {
            string language = File.ReadLines(file).First().Split('\t')[1];
            source.Languages.Add(new(language, Path.GetFileNameWithoutExtension(file)));
            foreach (var row in Tables.Read(file))
            {
                if (!source.Terms.TryGetValue(row.First, out string[]? words)) source.Terms[row.First] = words = [.. files.Select(_ => "")];
                words[index] = row[language].Replace("\\n", "\n");
            }
        }
        File.WriteAllText(Path.Combine(folder, "Languages"), source.Write());
        foreach (string words in Directory.GetFiles("content/texts", "*.txt")) File.Copy(words, Path.Combine(folder, Path.GetFileName(words)), overwrite: true);
    }
}
