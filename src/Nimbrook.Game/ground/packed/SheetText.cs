/*
 * Turns headers and rows into the tagged lines that ExcelTextDatabase parses. Write puts down the
 * column count, one line for each header, then for each row a numbered ROW: line, and leaves the
 * cells to WriteCells. A row doesn't say where it ends: the reader takes cells until it has one
 * for each header, so a row needs exactly as many cells as there are headers.
 */
using System.Text;

namespace Nimbrook;

/// <summary>Writes a data sheet as the lines that the game reads.</summary>
static class SheetText
{
    const string LineEnd = "\r\n"; // the reader drops the last sign of a line

    public static string Write(IReadOnlyList<string> headers, IEnumerable<IReadOnlyList<string>> rows)
    {
        var text = new StringBuilder("Num Columns: ").Append(headers.Count).Append(LineEnd);
        foreach (string header in headers) text.Append(header).Append(LineEnd);
        int number = 0;
        foreach (var cells in rows)
        {
            text.Append("ROW:").Append(++number).Append(LineEnd);
            WriteCells(text, cells);
        }
        return text.ToString();
    }

    static void WriteCells(StringBuilder text, IReadOnlyList<string> cells)
    {
        for (int column = 0; column < cells.Count; column++)
        {
            string cell = cells[column];
            if (cell == "")
            {
                // A run of empty cells becomes one line: "", "", "x" gives "e:2" and "d:x". The
                // inner loop stops on the last empty cell, and the outer step then moves past it.
                int first = column;
                while (column + 1 < cells.Count && cells[column + 1] == "") column++;
                text.Append("e:").Append(column + 1 - first);
            }
            else if (cell.Contains('\n')) text.Append("m:").Append(cell.Count(sign => sign == '\n') + 1).Append(LineEnd).Append(cell);
            else text.Append("d:").Append(cell);
            text.Append(LineEnd);
        }
    }
}
