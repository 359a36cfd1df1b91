namespace Nimbrook.Content;

/// <summary>Writes the tables as the data sheets that the game reads.</summary>
static class SheetFiles
{
    public const string Key = "content/sheets/key.txt";

    /// <summary>Sheets without a table get their headers only, for the game reads them all the same.</summary>
    public static void Write(string folder)
    {
        UEncryptionUtil.passworld_key = File.ReadAllText(Key).Trim();
        File.WriteAllText(Path.Combine(folder, Path.GetFileName(Key)), UEncryptionUtil.passworld_key);

        File.WriteAllText(Path.Combine(folder, "things.txt"), Things.Templates());

        var columns = Tables.Read("content/names/columns.tsv").ToLookup(row => row["sheet"], row => row["column"]);
        Parallel.ForEach(Tables.Read("content/names/sheets.tsv").Select(sheet => sheet.First), sheet =>
        {
            string[] headers = [.. columns[sheet]];
            var rows = Tables.Sheet(sheet).Select(row => headers.Select(header => row[header]).ToArray()).Where(row => row.Any(cell => cell != ""));
            File.WriteAllText(Path.Combine(folder, sheet + "_encry"), UEncryptionUtil.Encrypt(SheetText.Write(headers, rows)));
        });
    }
}
