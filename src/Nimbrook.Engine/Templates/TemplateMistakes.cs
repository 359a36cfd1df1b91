namespace Nimbrook.Engine;

/// <summary>Tells of each mistake in a template once, with its place.</summary>
static class TemplateMistakes
{
    static readonly HashSet<string> known = [];

    public static void Report(string file, int line, int column, string what)
    {
        string mistake = $"templates/{file}:{line}:{column} {what}";
        if (known.Add(mistake)) Log.Error(mistake);
    }

    /// <summary>A saved file may make an old mistake again.</summary>
    public static void Forget() => known.Clear();
}
