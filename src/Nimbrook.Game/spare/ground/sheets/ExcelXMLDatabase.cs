/*
 * Turns one worksheet into rows whose cells are found by header. The constructor loads the file
 * and passes it to ParseDataFromXML, which takes the first row as headers and has Read place the
 * cells of each later row. Parsing adds to Rows, so a second call keeps the earlier rows.
 */
namespace Nimbrook;

/// <summary>Reads a table that an office program saved as an XML spreadsheet.</summary>
public sealed class ExcelXMLDatabase
{
    /// <summary>
    /// Shared by all blank cells, so it must not be changed.
    /// </summary>
    static readonly ExcelCell empty = new();

    public readonly List<ExcelRow> Rows = [];
    public string SheetName = "";

    public ExcelXMLDatabase() { }

    public ExcelXMLDatabase(string excelFileSavedAsXML_ResourceName, string sheetName)
    {
        var file = new LoadedXmlData();
        file.BuildLoadedXmlData(excelFileSavedAsXML_ResourceName);
        ParseDataFromXML(file.Data, sheetName);
    }

    public UberDictionary<string, ExcelCell> GetTwoColumnDictionary(string column1, string column2) => ExcelTextDatabase.TwoColumns(Rows, column1, column2);

    public void ParseDataFromXML(XmlDataItem xmlData, string sheetName)
    {
        var sheet = xmlData.GetFirstElementWithName("Workbook")?.Elements("Worksheet").FirstOrDefault(sheet => sheet.Attribute("ss:Name") == sheetName);
        // Without the workbook, sheet or table, Rows and SheetName stay as they were.
        if (sheet?.GetFirstElementWithName("Table") is not { } table) return;

        SheetName = sheetName;
        var rows = table.Elements("Row");
        // Columns count from 0 in the order of the header cells. Two equal headers make
        // ToDictionary throw.
        var headers = rows.Take(1).SelectMany(row => row.Elements("Cell")).Select(Header).Index().ToDictionary(header => header.Item, header => header.Index);
        foreach (var row in rows.Skip(1))
            if (row.Elements("Cell") is { Count: > 0 } cells) Rows.Add(Read(cells, headers));
    }

    static string Header(XmlDataItem cell)
    {
        var data = cell.GetFirstElementWithName("Data");
        string header = data?.Text ?? "";
        if (data?.Attribute("ss:Type") != "String") Log.Warn("Trouble parsing Excel XML sheet. Found non-string header:\n" + header);
        return header;
    }

    /// <summary>A cell without a place stands beside the one before it. What is left out is empty.</summary>
    ExcelRow Read(IReadOnlyList<XmlDataItem> cells, Dictionary<string, int> headers)
    {
        var texts = new string[headers.Count];
        int column = 0;
        foreach (var cell in cells)
        {
            // Places count from 1. If the second cell has place 4, it goes to column 3, and
            // columns 1 and 2 stay blank.
            if (cell.AttributeInt32("ss:Index") is > 0 and var place) column = place - 1;
            // Cells beyond the last header are dropped.
            if (column < texts.Length) texts[column++] = cell.GetTextFromFirstElementWithName("Data");
        }

        return new(headers, [.. headers.Select(header => string.IsNullOrEmpty(texts[header.Value]) ? empty : new(texts[header.Value], header.Key))], SheetName);
    }
}
