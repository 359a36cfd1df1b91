namespace Nimbrook.Tests;

/// <summary>The tables and maps that people write, to compare with what the game reads of them.</summary>
static class SourceContent
{
    public static readonly string Repository = Find(AppContext.BaseDirectory);
    static readonly string folder = Path.Combine(Repository, "content");

    public static string[] Files(string name) => Directory.GetFiles(Path.Combine(folder, name));

    public static string[][] Table(string name) =>
        File.Exists(Path.Combine(folder, name)) ? [.. File.ReadAllLines(Path.Combine(folder, name)).Where(line => line != "").Select(line => line.Split('\t'))] : [];

    static string Find(string start) => File.Exists(Path.Combine(start, "Nimbrook.slnx")) ? start : Find(Path.GetDirectoryName(start.TrimEnd('/'))!);
}
