using Xunit;

namespace Nimbrook.Tests;

public class ShopMenuTests
{
    [Theory]
    // cost | for each thing of its kind | for each purchase | most, and the price with things of level 1, 3 and 0 on the board and one purchase before
    [InlineData("10 | 5 | | ", 65)]
    [InlineData("10 | 5 | | 50", 50)]
    [InlineData("10 | 5 | | 10", 10)]
    [InlineData("10 | 5 | | 9", 65)]
    [InlineData("10 | 0 | 3 | ", 13)]
    public void Things_become_dearer_up_to_a_limit(string row, int expected) => Fresh.Start(row, expected, static (row, expected) =>
    {
        string[] cells = row.Split('|', StringSplitOptions.TrimEntries);
        DrawnObject.CategoryObjects[CategoryID.Eggs] = [.. new[] { 1, 3, 0 }.Select(static level => new DrawnObject { Definition = new() { ItemLevel = level } })];
        PermaCostIncManager.ItemPurchasedWithIncrementTag("egg", 3);
        var table = new ExcelTextDatabase();
        table.Read(
            "shop",
            SheetText.Write([
                "Save ID", "Prefab", "Currency", "Cost", "Cost Increment", "Cost Increment Category", "Perma-Increment", "Perma-Increment Tag",
                "Perma-Increment Restore", "Stars to Unlock", "Cost Cap", "Show in: Egg Button", "Show in: Chest Button", "Tag"],
            [["egg", "Egg", "Emblems", cells[0], cells[1], "Eggs", cells[2], "egg", "", "3", cells[3], "x", "", "home, island"], ["egg", "Egg", "Emblems", "1", "", "", "", "", "", "", "", "", "", "home"]]));
        ShopMenu_ItemDefinition.LoadDefinitions(table);

        var item = Assert.Single(Component_Vexa_ShopMenu.MenuItemDefinitionsPerTag["home"]);
        Assert.Equal(expected, item.GetCurrentCost());
        Assert.Equal((true, false, false), (item.Locked, item.ReadyToUnlock, item.Unlocked));
        ShopSaveManager.NewUnlockActivated("egg");
        Assert.Equal((false, false, true), (item.Locked, item.ReadyToUnlock, item.Unlocked));
    });

    [Fact]
    public void A_camp_full_of_great_things_makes_the_next_one_dear_and_not_free() => Fresh.Start(static () =>
    {
        DrawnObject.CategoryObjects[CategoryID.Eggs] = [.. Enumerable.Range(0, 12).Select(static _ => new DrawnObject { Definition = new() { ItemLevel = 40 } })];
        var table = new ExcelTextDatabase();
        table.Read(
            "shop",
            SheetText.Write([
                "Save ID", "Prefab", "Currency", "Cost", "Cost Increment", "Cost Increment Category", "Perma-Increment", "Perma-Increment Tag",
                "Perma-Increment Restore", "Stars to Unlock", "Show in: Egg Button", "Show in: Chest Button"],
            [["egg", "Egg", "Emblems", "10", "5", "Eggs", "", "", "", "", "x", ""]]));
        Assert.Equal(int.MaxValue, new ShopMenu_ItemDefinition(table.Rows[0]).GetCurrentCost());
    });
}
