namespace Nimbrook;

/// <summary>How definitions read their rows: a column that the sheet lacks reads as an empty cell.</summary>
static partial class SheetCells
{
    static readonly ExcelCell empty = new("");

    public static ExcelCell Cell(this ExcelRow row, string header) => row.HasColumn(header) ? row[header]! : empty;
    public static int Int(this ExcelRow row, string header, int whenEmpty) => row.Cell(header) is { HasValue: true } cell ? cell.Int32 : whenEmpty;
}
