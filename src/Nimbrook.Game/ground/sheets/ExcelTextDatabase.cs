using System.Buffers;
using System.Buffers.Text;
using System.Globalization;
using System.Runtime.InteropServices;
using System.Text;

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
    ReadOnlyMemory<char> text;
    int at, line;       // where the line begins that is read next, and its number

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
        using var file = ShippedText.Open(path);
        if (file == null)
        {
            Log.Error(problem = $"There is no data sheet {path}.");
            return;
        }

        char[] room = ArrayPool<char>.Shared.Rent((int)(file.Length + 1) / sizeof(char));
        try { Read(path, Decipher(file, room)); }
        finally { ArrayPool<char>.Shared.Return(room); }
    }

    internal void Read(string name, string text) => Read(name, text.AsMemory());

    void Read(string name, ReadOnlyMemory<char> text)
    {
        (resource, this.text, at, line) = (name, text, 0, 0);
        try
        {
            ReadHeaders();
            while (text.Span[at..].Contains('\n')) ReadRow();
        }
        catch (Exception error) when (error is FormatException or IndexOutOfRangeException or ArgumentException)
        {
            Log.Error(problem = $"The data sheet {resource} is broken at line {line}: {error.Message}");
        }
        this.text = default;
    }

    /// <summary>Sheets are large and many, so each is read where the one before was, and its text never made: only that of its cells.</summary>
    static ReadOnlyMemory<char> Decipher(FileStream file, char[] room)
    {
        if (UEncryptionUtil.passworld_key == "") UEncryptionUtil.passworld_key = ShippedText.Get("Data/key.txt")!;
        var bytes = MemoryMarshal.AsBytes(room.AsSpan())[..(int)file.Length];
        file.ReadExactly(bytes);
        if (Base64.DecodeFromUtf8InPlace(bytes, out int length) != OperationStatus.Done) throw new FormatException("it is no packed sheet");

        UEncryptionUtil.Cipher(Encoding.Unicode.GetBytes(UEncryptionUtil.passworld_key), bytes[..length]);
        return room.AsMemory(0, length / sizeof(char));
    }

    void ReadHeaders()
    {
        int count = Number(NextLine(), K_TOKEN_NUM_COLUMNS.Length);
        bool isFirst = Headers.Count == 0;
        if (isFirst) NumColumns = count;
        else if (count != NumColumns) Log.Error($"{resource} has {count} columns and not {NumColumns}, as the sheets before.");

        for (int column = 0; column < NumColumns; column++)
        {
            string header = NextLine().ToString();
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
        var row = NextLine();
        if (DEBUG.CheckErrors_ThisIsASlowOperation && !row.StartsWith(K_TOKEN_ROW_NUMBER)) Log.Error($"{resource} has no row at line {line - 1}, but: {row}");
        for (int column = 0; column < NumColumns;)
        {
            var cell = NextLine();
            if (cell.StartsWith(K_TOKEN_EMPTY_CELL_COUNT))
                for (int end = column + Number(cell, K_TOKEN_EMPTY_CELL_COUNT.Length); column < end; column++) cells[column] = empty;
            else
            {
                var value = cell.StartsWith(K_TOKEN_DATA_MULTILINE) ? NextLines(Number(cell, K_TOKEN_DATA_MULTILINE.Length)) : cell[K_TOKEN_DATA.Length..];
                cells[column] = new(value.ToString(), Headers[column]);
                column++;
            }
        }
        Rows.Add(new(columns, cells, resource));
    }

    /// <summary>Lines end with a carriage return, which does not count.</summary>
    ReadOnlySpan<char> NextLine() => NextLines(1);

    ReadOnlySpan<char> NextLines(int count)
    {
        int from = at;
        for (; count > 0; count--, line++) at += text.Span[at..].IndexOf('\n') is >= 0 and var end ? end + 1 : throw new FormatException("it ends too early");
        return text.Span[from..(at - "\r\n".Length)];
    }

    static int Number(ReadOnlySpan<char> text, int from) => int.Parse(text[from..], NumberStyles.Integer, CultureInfo.InvariantCulture);
}
