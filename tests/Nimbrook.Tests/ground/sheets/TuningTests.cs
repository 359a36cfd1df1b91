/*
 * Checks that Globals.Init carries the numbers of the Globals sheet to the static fields that use
 * them, and that UGameFileNames translates names in both directions. Expected numbers are read
 * from the written sheet, so tuning it doesn't break the test.
 */
using Nimbrook.Engine;
using Xunit;

namespace Nimbrook.Tests;

public class TuningTests
{
    [Fact]
    public void The_sheet_sets_values_where_they_are_used() => Fresh.Start(static () =>
    {
        string Written(string variable) => SourceContent.Table("sheets/Globals.tsv").First(row => row[0] == variable)[1];
        var complaints = new List<string>();
        // Must listen before Init runs, or its complaints would be missed.
        Log.Written += complaints.Add;
        Globals.Init();
        Assert.Equal("", string.Join('\n', complaints));

        Assert.Equal(Written("Base Coin Storage"), $"{Globals.CurrencyBaseStorageAmounts[CurrencyID.Emblems]}");
        Assert.Equal(Globals.CurrencyBaseStorageAmounts[CurrencyID.Premium], Globals.CurrencyBaseStorageAmounts[CurrencyID.IslandPower]);
        // The sheet counts in minutes, the field in seconds.
        Assert.Equal(60 * int.Parse(Written("Energy Every N Minutes")), Currencies.k_energyEveryNSeconds);
        Assert.Equal(Written("BringHome_CountRangePerNormalFreeItem"), $"{LevelData.k_countRangePerNormalFreeItem.Min},{LevelData.k_countRangePerNormalFreeItem.Max}");
        Assert.True(Globals.DropBonusPoints_InAwayLevels && !Globals.DropBonusPoints_InHomeLevels);

        // A second Init must not read the sheet over values that were changed since.
        Currencies.k_energyEveryNSeconds = 1;
        Globals.Init();
        Assert.Equal(1, Currencies.k_energyEveryNSeconds);
    });

    [Fact]
    public void Renamed_things_keep_their_old_name_in_saves()
    {
        var table = new ExcelTextDatabase();
        // Two old names share one new name, and Gone has none, so it keeps its own.
        table.Read("names", SheetText.Write(["OldName", "NewName"], [["Tree_A", "Tree_B"], ["Tree_C", "Tree_B"], ["Gone", ""]]));
        var names = new UGameFileNames();
        names.LoadFileNames(table);

        foreach (var (old, now) in new[] { ("Tree_A", "Tree_B"), ("Tree_C", "Tree_B"), ("Gone", "Gone"), ("Rock", "Rock") }) Assert.Equal(now, names.GetNewName(old));
        // Going back, the last row wins, so Tree_B gives Tree_C. A name that is nobody's new name
        // comes back unchanged.
        foreach (var (now, old) in new[] { ("Tree_B", "Tree_C"), ("Tree_A", "Tree_A"), ("", "Gone") }) Assert.Equal(old, names.GetOldName(now));
    }
}
