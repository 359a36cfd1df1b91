using System.Globalization;

namespace Nimbrook.Local;

/// <summary>The lists of <c>content/platform</c>, without their first line.</summary>
static class Table
{
    public static string[][] Rows(string name)
    {
        using var list = new StreamReader(typeof(Table).Assembly.GetManifestResourceStream(name + ".tsv")!);
        return [.. list.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(1).Select(static line => line.Split('\t'))];
    }

    public static int Int(string cell) => int.Parse(cell, CultureInfo.InvariantCulture);
    public static double Number(string cell) => double.Parse(cell, CultureInfo.InvariantCulture);
}
