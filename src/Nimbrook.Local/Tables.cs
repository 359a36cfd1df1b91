namespace Nimbrook.Local;

/// <summary>Lists of <c>content/platform</c>.</summary>
static class Tables
{
    public static IEnumerable<string[]> Read(string name)
    {
        using var list = new StreamReader(typeof(Tables).Assembly.GetManifestResourceStream(name)!);
        return [.. list.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(1).Select(static line => line.Split('\t'))];
    }
}
