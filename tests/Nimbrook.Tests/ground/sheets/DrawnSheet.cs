namespace Nimbrook.Tests;

/// <summary>Rows of a sheet from a picture: headers first, then a line for each row, cells between bars.</summary>
static class DrawnSheet
{
    public static List<ExcelRow> Of(string picture)
    {
        var lines = picture.Split('\n').Select(static line => line.Split('|', StringSplitOptions.TrimEntries)).ToArray();
        var columns = lines[0].Index().ToDictionary(static header => header.Item, static header => header.Index);
        return [.. lines.Skip(1).Select(cells => new ExcelRow(columns, [.. cells.Zip(lines[0], static (cell, header) => new ExcelCell(cell, header))], nameof(DrawnSheet)))];
    }
}
