/*
 * Turns one worksheet of an XML workbook into rows whose cells are found by header.
 * ParseDataFromXML looks up the sheet by its ss:Name, takes the first row as headers and passes
 * each later row that has cells to Read. Rows is added to and not cleared, so a second call
 * appends.
 */
namespace Nimbrook;

/// <summary>Reads a table that an office program saved as an XML spreadsheet.</summary>
public sealed class ExcelXMLDatabase
{
    static readonly ExcelCell empty = new();

    public readonly List<ExcelRow> Rows = [];
    public string SheetName = "";

    public void ParseDataFromXML(XmlDataItem xmlData, string sheetName)
    {
        var sheet = xmlData.GetFirstElementWithName("Workbook")?.Elements("Worksheet").FirstOrDefault(sheet => sheet.Attribute("ss:Name") == sheetName);
        // Without the sheet or its table, Rows and SheetName stay as they were.
        if (sheet?.GetFirstElementWithName("Table") is not { } table) return;

        SheetName = sheetName;
        var rows = table.Elements("Row");
        string[] headers = [.. rows.Take(1).SelectMany(row => row.Elements("Cell")).Select(cell => cell.GetFirstElementWithName("Data")?.Text ?? "")];
        foreach (var row in rows.Skip(1))
            if (row.Elements("Cell") is { Count: > 0 } cells) Rows.Add(Read(cells, headers));
    }

    /// <summary>A cell without a place stands beside the one before it. What is left out is empty.</summary>
    ExcelRow Read(IReadOnlyList<XmlDataItem> cells, string[] headers)
    {
        var texts = new string[headers.Length];
        int column = 0;
        foreach (var cell in cells)
        {
            // ss:Index counts from 1. After a cell in column 0, one with index 4 goes to column 3,
            // and the next without an index to column 4.
            if (cell.AttributeInt32("ss:Index") is > 0 and var place) column = place - 1;
            // Cells to the right of the last header are dropped.
            if (column < texts.Length) texts[column++] = cell.GetTextFromFirstElementWithName("Data");
        }

        var row = new UberDictionary<string, ExcelCell>("currentRowData", "ExcelXMLDatabase::ExtractDataFromTable()");
        // Each header gets an entry even if its cell was left out; blank ones share a single empty
        // cell.
        foreach (var (index, header) in headers.Index()) row.Add(header, string.IsNullOrEmpty(texts[index]) ? empty : new(texts[index], header));
        return new(row, SheetName);
    }
}
