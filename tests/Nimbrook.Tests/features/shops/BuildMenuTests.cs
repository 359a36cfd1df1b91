using Xunit;

namespace Nimbrook.Tests;

public class BuildMenuTests
{
    static readonly string[] columns = ["Save ID", "Prefab", "Build Site Prefab", "Build Hrs", "Build Mins", "Build Secs", "Stars to Unlock", "Currency", "Speed Up Cost", "Cost",
        "Cost Increment", "Cost Increment Category", "Show in Home Menu", "Order", "Tag", "Show in Island Menu", "Island Conflict Group Tag"];

    [Fact]
    public void Only_the_own_shops_things_are_offered_each_once() => Fresh.Start(static () =>
    {
        var table = new ExcelTextDatabase();
        table.Read("build", SheetText.Write(columns, [Row("home", "House", ""), Row("vip", "House", "vip"), Row("both", "House", "vip, default"), Row("home", "Jar", ""), Row("none", "", "")]));
        BuildMenu_ItemDefinition.LoadDefinitions(table);

        Assert.Equal(["home", "both"], Component_Vexa_BuildMenu.MenuItemDefinitions.Select(item => item.SaveID));
        var house = Component_Vexa_BuildMenu.MenuItemDefinitions[0];
        Assert.Equal((CurrencyID.Stone, 100, 5), (house.CurrencyType, house.GetCurrentCost(), house.BuildTime_Mins));
        Assert.True(house.Locked && !house.ReadyToUnlock && house.UnlockIn == 3 && house.IsIsland);
        Assert.Equal(2, Component_Vexa_BuildMenu.ConflictGroupTags["gate"].Count);

    });

    [Fact]
    public void What_the_player_has_makes_the_next_one_dearer() => Fresh.Start(static () =>
    {
        var table = new ExcelTextDatabase();
        table.Read("build", SheetText.Write(columns, [Row("home", "House", "", "10", "MonsterHouse")]));
        BuildMenu_ItemDefinition.LoadDefinitions(table);
        DrawnObject.CategoryObjects[CategoryID.MonsterHouse] = [.. new[] { 1, 3 }.Select(level => new DrawnObject { Definition = new() { ItemLevel = level } })];

        Assert.Equal(100 + (1 + 9) * 10, Component_Vexa_BuildMenu.MenuItemDefinitions[0].GetCurrentCost());
    });

    static string[] Row(string id, string prefab, string tag, string increment = "", string category = "") =>
        [id, prefab, prefab, "", "5", "", "3", "Stone", "1", "100", increment, category, "", "1", tag, "x", "gate"];

    [Fact]
    public void Spreadsheets_saved_as_xml_read_like_sheets()
    {
        var file = new LoadedXmlData();
        file.Parse("""
            <Workbook><Worksheet ss:Name="Other" xmlns:ss="s"/><Worksheet ss:Name="Things" xmlns:ss="s"><Table>
            <Row><Cell><Data>A</Data></Cell><Cell><Data>B</Data></Cell><Cell><Data>C</Data></Cell><Cell><Data>D</Data></Cell></Row><Row/>
            <Row><Cell><Data>1</Data></Cell><Cell ss:Index="3"><Data>3</Data></Cell></Row></Table></Worksheet></Workbook>
            """);
        var table = new ExcelXMLDatabase();
        table.ParseDataFromXML(file.Data, "Things");
        Assert.Equal("1||3|", string.Join('|', "ABCD".Select(column => Assert.Single(table.Rows)[$"{column}"])));
    }
}
