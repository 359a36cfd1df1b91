namespace Nimbrook.Tests;

/// <summary>Rows of a sheet from a picture: headers first, then a line for each row, cells between bars.</summary>
static class DrawnSheet
{
    public static List<ExcelRow> Of(string picture)
    {
        var lines = picture.Split('\n').Select(static line => line.Split('|', StringSplitOptions.TrimEntries)).ToArray();
        return [.. lines.Skip(1).Select(cells => Row(lines[0], cells))];
    }

    static ExcelRow Row(string[] headers, string[] cells)
    {
        var data = new UberDictionary<string, ExcelCell>("row", nameof(DrawnSheet));
        for (int i = 0; i < headers.Length; i++) data.Add(headers[i], new(cells[i], headers[i]));
        return new(data, nameof(DrawnSheet));
    }
}
