using System.Globalization;

namespace Nimbrook.Local;

/// <summary>Lists that travel with the services, most of them from <c>content/platform</c>. Without their first line.</summary>
static class Table
{
    public static string[][] Rows(string name) => [.. Text(name + ".tsv").Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(1).Select(static line => line.Split('\t'))];

    public static string Text(string file)
    {
        using var text = new StreamReader(typeof(Table).Assembly.GetManifestResourceStream(file)!);
        return text.ReadToEnd();
    }

    public static int Int(string cell) => int.Parse(cell, CultureInfo.InvariantCulture);
    public static double Number(string cell) => double.Parse(cell, CultureInfo.InvariantCulture);
}
