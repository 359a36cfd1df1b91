/*
 * Holds a cell's text and converts it anew each time a property is read. Single numbers go through
 * Number and ranges through Ends; both parse with the invariant culture, so "2.5" reads the same
 * under any system language. Text that fails to parse is logged with its column header, and the
 * caller gets a fallback instead of an exception.
 */
using System.Globalization;

namespace Nimbrook;

/// <summary>The text of one cell, and what it reads as. An empty cell reads as zero, false or null; so does an unreadable one, which is reported.</summary>
public sealed partial class ExcelCell(string cellData = "", string columnHeaderForThisCell = "(unknown)")
{
    public readonly string cellData = cellData, ColumnHeader = columnHeaderForThisCell;

    public bool HasValue => cellData != "";
    public string String => cellData;
    /// <summary>
    /// Entries are trimmed but empty ones stay: "a, b,,c" gives "a", "b", "" and "c".
    /// </summary>
    public string[]? StringArray => HasValue ? cellData.Split(',', StringSplitOptions.TrimEntries) : null;
    public bool Bool => cellData.Bool();
    public int Int32 => Number<int>(NumberStyles.Integer, "Int32", "an Int32");
    public float Float => Number<float>(NumberStyles.Float, "Float", "a float");

    /// <summary>"2,5", or one number for both ends.</summary>
    public RangeI? RangeI => Ends<int>(NumberStyles.Integer, "RangeI") is var (from, to) ? new(from, to) : null;
    /// <summary>
    /// The pattern doesn't match a null from Ends, so an empty or unreadable cell gives null and
    /// not a range of zeros.
    /// </summary>
    public RangeF? RangeF => Ends<float>(NumberStyles.Float, "RangeF") is var (from, to) ? new(from, to) : null;

    public T Enum<T>() where T : struct, Enum => Globals.GetEnumValue<T>(cellData);

    public override string ToString() => cellData;

    T Number<T>(NumberStyles style, string read, string kind) where T : struct, INumberBase<T>
    {
        // An empty cell returns before any report. ExcelTextDatabase relies on this when it uses
        // one shared cell, with no header of its own, for all empty places.
        if (!HasValue) return default;
        if (T.TryParse(cellData, style, CultureInfo.InvariantCulture, out var number)) return number;

        Report(read, $"to {kind} under row {ColumnHeader}.");
        return default;
    }

    (T From, T To)? Ends<T>(NumberStyles style, string read) where T : struct, INumberBase<T>
    {
        if (!HasValue) return null;

        string[] parts = cellData.Split(',');
        // For "2,5" the first and last parts are 2 and 5; for "4" both are the same part, which
        // gives 4 and 4. "2," has an empty second part, so it is reported and gives null.
        if (parts.Length > 2) Report(read, $"to a {read}. This expects 1 or 2 numbers, but it got {parts.Length}. Under row {ColumnHeader}.");
        else if (T.TryParse(parts[0], style, CultureInfo.InvariantCulture, out var from) && T.TryParse(parts[^1], style, CultureInfo.InvariantCulture, out var to)) return (from, to);
        else Report(read, $"to a {read} under row {ColumnHeader}.");
        return null;
    }

    void Report(string read, string what) => Log.Warn($"Error in ExcelCell::{read}(). Trying to convert:\n\n   {cellData}\n\n...{what}");
}
