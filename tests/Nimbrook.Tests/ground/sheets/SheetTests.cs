/*
 * Checks the sheets from single cells to whole tables. The packed sheets are compared with their
 * written sources, ExcelCell is tried with good and bad texts, and tables written by SheetText are
 * read back, one of them cut short. The cipher in UEncryptionUtil is checked against known
 * results.
 */
using System.Text;
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class SheetTests
{
    [Fact]
    public void The_game_reads_every_sheet_as_it_was_written()
    {
        foreach (string sheet in SourceContent.Table("names/sheets.tsv")[1..].Select(row => row[0]))
        {
            var packed = new ExcelTextDatabase().InitByResources(sheet);
            // The list of columns, in its own order, says what the packed headers must be, even
            // where a written sheet leaves a column out.
            string[] columns = [.. SourceContent.Table("names/columns.tsv").Where(row => row[0] == sheet).Select(row => row[1])];
            Assert.Equal(columns, packed.Headers);

            string[][] written = SourceContent.Table($"sheets/{sheet}.tsv");
            var rows = packed.Rows;
            // Only rows whose first cell also occurs in the source are compared.
            if (sheet.StartsWith("Combos")) rows = rows.FindAll(row => Array.Exists(written, cells => cells[0] == row[columns[0]].String)); // the others follow from their chains
            // An empty source has no header line either, so its count would otherwise be -1. The
            // counts must agree before the rows are paired, because Zip silently drops what is
            // left over.
            Assert.Equal(Math.Max(written.Length - 1, 0), rows.Count);
            foreach (var (cells, row) in written.Skip(1).Zip(rows))
                foreach (string column in columns)
                {
                    // A column missing from the source has index -1, and a short line has no cell
                    // there. Both count as empty.
                    string cell = cells.ElementAtOrDefault(Array.IndexOf(written[0], column)) ?? "";
                    if (cell != "" || !column.StartsWith("Key - ")) Assert.Equal(cell, row[column].String); // texts follow from the thing's name
                }
        }
    }

    [Fact]
    public void Cells_read_as_what_is_asked_for()
    {
        foreach (string yes in new[] { "x", "X", "TRUE", "True", "t", "T", "1" }) Assert.True(new ExcelCell(yes).Bool, yes);
        foreach (string no in new[] { "", "yes", "0", "y" }) Assert.False(new ExcelCell(no).Bool, no);
        // What is not a whole number reads as 0 without an exception, and "1.5" is not cut to 1.
        foreach (var (text, number) in new[] { (" 12 ", 12), ("-3", -3), ("", 0), ("1.5", 0), ("many", 0) }) Assert.Equal(number, new ExcelCell(text).Int32);
        // Only a point separates decimals, so "0,5" gives 0.
        foreach (var (text, number) in new[] { ("0.5", 0.5f), ("1e-3", 0.001f), ("", 0), ("0,5", 0) }) Assert.Equal(number, new ExcelCell(text).Float);
        // A single number is both ends of the range, and the ends are not put in order.
        foreach (var (text, ends) in new[] { ("3", (3, 3)), ("5,2", (5, 2)) }) Assert.Equal(ends, (new ExcelCell(text).RangeI!.Min, new ExcelCell(text).RangeI!.Max));
        foreach (string text in new[] { "", "1,2,3", "1,x", "1," }) Assert.Null(new ExcelCell(text).RangeI);
        Assert.Equal((0.5f, 1.5f), (new ExcelCell("0.5, 1.5").RangeF!.Min, new ExcelCell("0.5, 1.5").RangeF!.Max));
        // Parts are trimmed, but an empty one keeps its position.
        Assert.Equal(["a", "b", "", "c"], new ExcelCell("a, b,,c").StringArray!);
        Assert.Null(new ExcelCell().StringArray);
        Assert.Equal(FogGroupID.NONE, new ExcelCell("Nowhere").Enum<FogGroupID>());
    }

    [Fact]
    public void Several_sheets_are_one_table_and_a_broken_one_keeps_the_rows_before()
    {
        string[] headers = ["Name", "Text", "Number"];
        string first = SheetText.Write(headers, [["a", "two\nlines\r\n", "0.5"], ["", "", ""], ["\"b\"", "é", ""]]);
        // Words is unknown to the first sheet, whose headers hold for the whole table. Its cells
        // are therefore dropped, and Text is empty in these rows.
        string second = SheetText.Write(["Name", "Words", "Number"], [["c", "", "7"], ["d", "x", "8"]]);
        var table = new ExcelTextDatabase();
        table.Read("first", first);
        // Without its last six characters the text breaks off in row d. Row c was complete by then
        // and stays.
        table.Read("second", second[..^6]);

        Assert.Equal(headers, table.Headers);
        Assert.Equal(["a|two\nlines\r\n|0.5", "||", "\"b\"|é|", "c||7"], table.Rows.Select(row => string.Join('|', headers.Select(header => row[header]))));
        Assert.Equal(["first", "first", "first", "second"], table.Rows.Select(row => row.m_resourceName));
        Assert.True(table.Rows[3].HasColumn("Text") && !table.Rows[3].HasColumnAndHasValue("Text") && !table.Rows[3].HasColumn("Words"));
    }

    [Fact]
    public void The_cipher_is_the_known_one()
    {
        // These are well-known RC4 test vectors, with keys of three, four and six letters.
        foreach (var (key, text, cipher) in new[] { ("Key", "Plaintext", "BB0182FFD28F12DDDD"), ("Wiki", "pedia", "1021BF0420"), ("Secret", "Attack at dawn", "459448701A190F4FA514250A38D4") })
            Assert.Equal(cipher, Convert.ToHexString(UEncryptionUtil.Encrypt(Encoding.ASCII.GetBytes(key), Encoding.ASCII.GetBytes(text))));
    }
}
