namespace Nimbrook.Engine;

/// <summary>Where one template stands in the files. Its text is a part of the file's.</summary>
sealed record TemplateSource(string File, int LinesBefore, ReadOnlyMemory<char> Text);

/// <summary>
/// Finds the templates in their files without reading what they say; that happens when one is asked for. A file that is saved while
/// the game runs is read again.
/// </summary>
static class TemplateFiles
{
    const string Beginning = "template ", Addition = "into ";
    const string OfRows = "Data/things.txt";            // of things that have nothing but a picture: packed from their rows, and only count where nobody wrote another

    static readonly Dictionary<string, DateTime> read = [];     // when each file was written
    static readonly List<(string Address, TemplateSource Source)> additions = [];

    static string? written;                             // the folder in which people write, when the program knows it
    static string Folder => written ?? Path.Combine(Assets.Folder, "templates");

    /// <summary>Reads the files themselves and not their copies beside the program, if it was built here. Before anything is read.</summary>
    public static void ReadWhereWritten() => written = WrittenContent.Folder("templates");

    /// <summary>What other files add to a template, in the order of their names.</summary>
    public static IEnumerable<TemplateSource> AddedTo(string address) => additions.Where(added => added.Address == address).Select(static added => added.Source);

    /// <summary>Reads the files that are new or changed since the last call. True when there was one.</summary>
    public static bool Read(Dictionary<string, TemplateSource> into)
    {
        if (!Directory.Exists(Folder)) return false;

        bool changed = false;
        foreach (string path in Directory.GetFiles(Folder, "*.txt", SearchOption.AllDirectories).Order(StringComparer.Ordinal).Append(Path.Combine(Assets.Folder, OfRows)).Where(File.Exists))
        {
            var written = File.GetLastWriteTimeUtc(path);
            bool isKnown = read.TryGetValue(path, out var before);
            if (isKnown && before == written) continue;

            read[path] = written;
            changed = true;
            string name = Path.GetRelativePath(Folder, path).Replace('\\', '/');
            if (isKnown || TemplateFiles.written != null)      // the copies may have been read ahead
            {
                foreach (string address in into.Where(known => known.Value.File == name).Select(known => known.Key).ToList()) into.Remove(address);
                additions.RemoveAll(added => added.Source.File == name);
            }
            Split(name, Disk.ReadText(path), into);
        }
        foreach (var (address, source) in additions)
            if (!into.ContainsKey(address)) TemplateMistakes.Report(source.File, source.LinesBefore + 1, Addition.Length + 1, $"there is no template {address}");
        return changed;
    }

    static void Split(string file, string text, Dictionary<string, TemplateSource> into)
    {
        int lines = 0, first = 0, from = 0;
        string? address = null;
        bool isAddition = false;
        for (int at = 0; at < text.Length; lines++)
        {
            int end = text.IndexOf('\n', at) is >= 0 and var found ? found + 1 : text.Length;
            if (text.AsSpan(at).StartsWith(Beginning) || text.AsSpan(at).StartsWith(Addition))
            {
                Keep(at);
                isAddition = text.AsSpan(at).StartsWith(Addition);
                (address, first, from) = (AddressIn(text.AsSpan(at, end - at)), lines, at);
            }
            else if (address == null && !text.AsSpan(at, end - at).IsWhiteSpace() && !text.AsSpan(at).StartsWith("//"))
                TemplateMistakes.Report(file, lines + 1, 1, "a template begins with its address");
            at = end;
        }
        Keep(text.Length);

        void Keep(int end)
        {
            if (address == null) return;

            var source = new TemplateSource(file, first, text.AsMemory(from, end - from));
            if (isAddition) additions.Add((address, source));
            else if (!into.TryAdd(address, source) && !file.EndsWith(OfRows)) TemplateMistakes.Report(file, first + 1, 10, $"{address} stands in {into[address].File}, too");
        }
    }

    static string AddressIn(ReadOnlySpan<char> line)
    {
        line = line[line.IndexOf(' ')..].Trim();
        if (line.StartsWith("\"")) return line[1..] is var quoted && quoted.IndexOf('"') is >= 0 and var close ? quoted[..close].ToString() : quoted.ToString();
        return line.IndexOf(' ') is > 0 and var blank ? line[..blank].ToString() : line.ToString();
    }
}
