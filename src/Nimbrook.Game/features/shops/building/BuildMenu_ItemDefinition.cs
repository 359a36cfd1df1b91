/*
 * Turns the rows of the build sheet into items and fills the two collections of
 * Component_Vexa_BuildMenu, from which the menu and the lookups by id are served. An item is fixed
 * once its row is read. When its site stands on the land, BeginAt passes the building time and the
 * speed-up cost on to it.
 */
namespace Nimbrook;

/// <summary>Something to build: what it costs, how long it takes, and when it can be bought.</summary>
public sealed partial class BuildMenu_ItemDefinition : ShopWare
{
    const string k_DataResourceFileName = "Catalog_Build", DefaultShop = "default";

    public readonly string BuildSitePrefabName;
    public readonly int BuildTime_Hours, BuildTime_Mins, BuildTime_Seconds;
    public readonly int SpeedUpCost, CostIncrement;
    public readonly CategoryID CostIncrementCategory;   // each thing of this kind makes it dearer
    public readonly bool ShowInHomeMenu, ShowInIslandMenu;
    public readonly List<string>? Tags;
    public readonly string? ConflictGroupTag, TargetCastleName;
    /// <summary>
    /// The value that stays when the sheet gives no limit; Left treats all below 1 as unlimited.
    /// </summary>
    public readonly int BuyLimitOneCycle = -1;

    public BuildMenu_ItemDefinition(ExcelRow row) : base(row)
    {
        BuildSitePrefabName = row["Build Site Prefab"].String;
        BuildTime_Hours = row["Build Hrs"].Int32;
        BuildTime_Mins = row["Build Mins"].Int32;
        BuildTime_Seconds = row["Build Secs"].Int32;
        SpeedUpCost = row["Speed Up Cost"].Int32;
        CostIncrement = row["Cost Increment"].Int32;
        ShowInHomeMenu = row["Show in Home Menu"].Bool;

        // CostIncrement must be read before this, because HasCostIncrement looks at it. An
        // increment without a category is reported, but the item is still made, with the default
        // category.
        if (HasCostIncrement && row["Cost Increment Category"].HasValue) CostIncrementCategory = row["Cost Increment Category"].Enum<CategoryID>();
        else if (HasCostIncrement) GuiManager.ErrorMessage($"Expected build definition {PrefabName} to have a Cost Increment Category because it has a Cost Increment.");

        Tags = Optional("Tag")?.StringArray?.ToList();
        ShowInIslandMenu = Optional("Show in Island Menu")?.Bool ?? false;
        ConflictGroupTag = Optional("Island Conflict Group Tag")?.String;
        TargetCastleName = Optional("Island Target Castle Name")?.String;
        BuyLimitOneCycle = Optional("Island Buy Limit One Cycle")?.Int32 ?? BuyLimitOneCycle;

        // A missing column and an empty cell both give null, so a sheet without the island columns
        // can be loaded too.
        ExcelCell? Optional(string column) => row.HasColumnAndHasValue(column) ? row[column] : null;
    }

    /// <summary>Its site stands on the land: what is bought can be built there.</summary>
    internal void BeginAt(DrawnObject site) => site.Constructible.Alive()?.Init(ObjectDef, Timer.GetSeconds(BuildTime_Hours, BuildTime_Mins, BuildTime_Seconds), SpeedUpCost);

    public bool HasCostIncrement => CostIncrement > 0;
    /// <summary>
    /// An item shown in both menus counts as one for home: it gets no renewal time of the island
    /// and joins no conflict group.
    /// </summary>
    public bool IsIsland => ShowInIslandMenu && !ShowInHomeMenu;

    public static void LoadDefinitions() => LoadDefinitions(new ExcelTextDatabase().InitByResources(k_DataResourceFileName));

    /// <summary>The first of several with the same id counts; things for other shops are left out.</summary>
    internal static void LoadDefinitions(ExcelTextDatabase sheet)
    {
        // Both are emptied first, so that loading again replaces the items and does not double
        // them.
        Component_Vexa_BuildMenu.MenuItemDefinitions.Clear();
        Component_Vexa_BuildMenu.ConflictGroupTags.Clear();
        var known = new HashSet<string>();
        foreach (var row in sheet.Rows.Where(row => row["Prefab"].HasValue))
        {
            var item = new BuildMenu_ItemDefinition(row);
            // The tags are tested before the id is noted. If a row tagged only for another shop
            // comes first and a default row with the same id follows, the first is skipped without
            // using up the id, and the second is taken. A row without tags passes.
            if (item.Tags is { Count: > 0 } tags && !tags.Contains(DefaultShop) || !known.Add(item.SaveID)) continue;

            Component_Vexa_BuildMenu.MenuItemDefinitions.Add(item);
            if (item.IsIsland && item.ConflictGroupTag is { } group) Component_Vexa_BuildMenu.ConflictGroupTags.SetKeyValueToList(group, item);
        }
    }
}
