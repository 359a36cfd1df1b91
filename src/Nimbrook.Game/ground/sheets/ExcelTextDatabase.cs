using System.Globalization;

namespace Nimbrook;

/// <summary>
/// Reads data sheets into rows. Several with the same headers are read as one; those of the first count.
/// Where a sheet is broken its reading ends: that is logged, and the rows before stay.
/// </summary>
public sealed partial class ExcelTextDatabase
{
    public const string K_TOKEN_NUM_COLUMNS = "Num Columns: ", K_TOKEN_ROW_NUMBER = "ROW:", K_TOKEN_DATA = "d:", K_TOKEN_DATA_MULTILINE = "m:",
        K_TOKEN_EMPTY_CELL_COUNT = "e:", K_TXT_FILE_DIRECTORY = "Data/";

    static readonly ExcelCell empty = new();

    public readonly List<ExcelRow> Rows = [];
    public readonly List<string> Headers = [];
    public int NumColumns = -1;

    readonly Dictionary<string, int> columns = [];      // where each header stands
    string? problem;    // why rows are missing
    string resource = "";
    string[] lines = [];
    int line;           // the one that is read next

    public ExcelTextDatabase InitByResources(params string[] resourceNames)
    {
        if (resourceNames is not { Length: > 0 })
            Log.Error("Trying to load ExcelTextDatabase from a null or empty set of strings. No resource names were passed in to load!");
        foreach (string name in resourceNames ?? []) Read(name);
        return this;
    }

    /// <summary>For sheets without which nothing may be saved: fails when one of them was missing or broken.</summary>
    public ExcelTextDatabase Whole() => problem == null ? this : throw new InvalidDataException(problem);

    /// <summary>The cells of column2 by the texts of column1. Rows that have only one of them are reported and left out.</summary>
    public UberDictionary<string, ExcelCell> GetTwoColumnDictionary(string column1, string column2) => TwoColumns(Rows, column1, column2);

    internal static UberDictionary<string, ExcelCell> TwoColumns(List<ExcelRow> rows, string column1, string column2)
    {
        var cells = new UberDictionary<string, ExcelCell>("columnDictionary", "ExcelTextDatabase::GetTwoColumnDictionary()");
        foreach (var row in rows)
        {
            ExcelCell name = row[column1], value = row[column2];
            if (name.HasValue && value.HasValue) cells.Add(name.String, value);
            else if (name.HasValue) Log.Error($"{row.m_resourceName}: the variable [{name}] has no value.");
            else if (value.HasValue) Log.Error($"{row.m_resourceName}: the value [{value}] belongs to no variable.");
        }
        return cells;
    }

    void Read(string name)
    {
        string path = $"{(name.Contains(K_TXT_FILE_DIRECTORY) ? "" : K_TXT_FILE_DIRECTORY)}{name}_encry";
        if (ShippedText.Get(path) is { } text) Read(path, Decipher(text));
        else Log.Error(problem = $"There is no data sheet {path}.");
    }

    internal void Read(string name, string text)
    {
        resource = name;
        lines = text.Split('\n');
        line = 0;
        try
        {
            ReadHeaders();
            while (line < lines.Length - 1) ReadRow();
        }
        catch (Exception error) when (error is FormatException or IndexOutOfRangeException or ArgumentException)
        {
            Log.Error(problem = $"The data sheet {resource} is broken at line {line}: {error.Message}");
        }
    }

    static string Decipher(string text)
    {
        if (UEncryptionUtil.passworld_key == "") UEncryptionUtil.passworld_key = ShippedText.Get("Data/key.txt")!;
        return UEncryptionUtil.Decrypt(text);
    }

    void ReadHeaders()
    {
        int count = Number(lines[line++], K_TOKEN_NUM_COLUMNS.Length);
        bool isFirst = Headers.Count == 0;
        if (isFirst) NumColumns = count;
        else if (count != NumColumns) Log.Error($"{resource} has {count} columns and not {NumColumns}, as the sheets before.");

        for (int column = 0; column < NumColumns; column++)
        {
            string header = NextLine();
            if (isFirst)
            {
                Headers.Add(header);
                if (!columns.TryAdd(header, column)) Log.Error($"{resource} has the column [{header}] twice.");
            }
            else if (header != Headers[column]) Log.Warn($"{resource} has a column [{header}] where the sheets before have [{Headers[column]}].");
        }
    }

    void ReadRow()
    {
        var cells = new ExcelCell[NumColumns];
        if (DEBUG.CheckErrors_ThisIsASlowOperation && !lines[line].StartsWith(K_TOKEN_ROW_NUMBER, StringComparison.Ordinal))
            Log.Error($"{resource} has no row at line {line}, but: {lines[line]}");
        line++;
        for (int column = 0; column < NumColumns;)
        {
            string cell = NextLine();
            if (cell.StartsWith(K_TOKEN_EMPTY_CELL_COUNT, StringComparison.Ordinal))
                for (int end = column + Number(cell, K_TOKEN_EMPTY_CELL_COUNT.Length); column < end; column++) cells[column] = empty;
            else
            {
                string value = cell.StartsWith(K_TOKEN_DATA_MULTILINE, StringComparison.Ordinal) ? NextLines(Number(cell, K_TOKEN_DATA_MULTILINE.Length)) : cell[K_TOKEN_DATA.Length..];
                cells[column] = new(value, Headers[column]);
                column++;
            }
        }
        Rows.Add(new(columns, cells, resource));
    }

    /// <summary>Lines end with a carriage return, which does not count.</summary>
    string NextLine() => lines[line++][..^1];

    string NextLines(int count)
    {
        line += count;
        return string.Join('\n', lines, line - count, count)[..^1];
    }

    static int Number(string text, int from) => int.Parse(text.AsSpan(from), NumberStyles.Integer, CultureInfo.InvariantCulture);
}
