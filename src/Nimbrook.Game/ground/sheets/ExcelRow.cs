namespace Nimbrook;

/// <summary>One row of a data sheet, its cells by column header.</summary>
/// <param name="columns">Where each header's cell stands; all rows of a sheet share them.</param>
public sealed class ExcelRow(Dictionary<string, int> columns, ExcelCell[] cells, string resourceName)
{
    public readonly string m_resourceName = resourceName;

    /// <summary>Null for a column that the sheet lacks, which is reported. Ask first when a sheet may lack it.</summary>
    public ExcelCell this[string header]
    {
        get
        {
            if (columns.TryGetValue(header, out int column)) return cells[column];

            Log.Warn($"Trying to access cell data for a column [{header}] that wasn't in the sheet: {m_resourceName}");
            return null!;
        }
    }

    public bool HasColumn(string columnHeader) => columns.ContainsKey(columnHeader);
    public bool HasColumnAndHasValue(string header) => columns.TryGetValue(header, out int column) && cells[column].HasValue;

    public override string ToString() =>
        $"({cells.Count(cell => cell.HasValue)} of {cells.Length} filled){string.Concat(columns.Select(column => $"[{column.Key.ToUpperInvariant()}: {cells[column.Value]}]"))}";
}
