namespace Nimbrook;

/// <summary>One row of a data sheet, its cells by column header.</summary>
public sealed class ExcelRow(UberDictionary<string, ExcelCell> rowData, string resourceName)
{
    public readonly UberDictionary<string, ExcelCell> Data = rowData;
    public readonly string m_resourceName = resourceName;

    /// <summary>Null for a column that the sheet lacks, which is reported. Ask first when a sheet may lack it.</summary>
    public ExcelCell this[string header]
    {
        get
        {
            if (Data.TryGetValue(header, out var cell)) return cell;

            Log.Warn($"Trying to access cell data for a column [{header}] that wasn't in the sheet: {m_resourceName}");
            return null!;
        }
    }

    public bool HasColumn(string columnHeader) => Data.ContainsKey(columnHeader);
    public bool HasColumnAndHasValue(string header) => Data.TryGetValue(header, out var cell) && cell.HasValue;

    public override string ToString() =>
        $"({Data.Count(cell => cell.Value.HasValue)} of {Data.Count} filled){string.Concat(Data.Select(cell => $"[{cell.Key.ToUpperInvariant()}: {cell.Value}]"))}";
}
