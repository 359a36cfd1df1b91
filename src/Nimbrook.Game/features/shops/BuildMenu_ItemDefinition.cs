/*
 * Turns the rows of the build catalog into definitions and files them for the build menu.
 * LoadDefinitions empties the menu's two collections, constructs an item for each row with a
 * prefab, and keeps those meant for the default shop. An item's fields are set once from its row,
 * while its lock state is worked out at each call from the stars earned and the unlocks that
 * ShopSaveManager knows.
 */
namespace Nimbrook;

/// <summary>Something to build: what it costs, how long it takes, and when it can be bought.</summary>
public sealed partial class BuildMenu_ItemDefinition
{
    const string k_DataResourceFileName = "Catalog_Build", DefaultShop = "default";

    public readonly string SaveID, PrefabName, BuildSitePrefabName;
    public readonly int BuildTime_Hours, BuildTime_Mins, BuildTime_Seconds;
    public readonly int StarsToUnlock;                  // 0: everybody can buy it
    public readonly CurrencyID CurrencyType;
    public readonly int SpeedUpCost, BaseCost, CostIncrement;
    public readonly CategoryID CostIncrementCategory;   // each thing of this kind makes it dearer
    public readonly bool ShowInHomeMenu, ShowInIslandMenu;
    public readonly MatchObjectDefinition? ObjectDef;
    public readonly int order;
    public readonly List<string>? Tags;
    public readonly string? ConflictGroupTag, TargetCastleName;
    public readonly int BuyLimitOneCycle = -1;

    public BuildMenu_ItemDefinition(ExcelRow row)
    {
        SaveID = row["Save ID"].String;
        PrefabName = row["Prefab"].String;
        BuildSitePrefabName = row["Build Site Prefab"].String;
        BuildTime_Hours = row["Build Hrs"].Int32;
        BuildTime_Mins = row["Build Mins"].Int32;
        BuildTime_Seconds = row["Build Secs"].Int32;
        StarsToUnlock = row["Stars to Unlock"].Int32;
        CurrencyType = row["Currency"].Enum<CurrencyID>();
        SpeedUpCost = row["Speed Up Cost"].Int32;
        BaseCost = row["Cost"].Int32;
        CostIncrement = row["Cost Increment"].Int32;
        ShowInHomeMenu = row["Show in Home Menu"].Bool;
        order = row["Order"].Int32;
        // Looked up once, here, so the object definitions have to be loaded before this catalog.
        ObjectDef = MatchObjectDefinition.Definitions[PrefabName];

        // HasCostIncrement reads CostIncrement, which therefore has to be set above. Where the
        // category is missing, an error is reported and the field keeps the enum's default.
        if (HasCostIncrement && row["Cost Increment Category"].HasValue) CostIncrementCategory = row["Cost Increment Category"].Enum<CategoryID>();
        else if (HasCostIncrement) GuiManager.ErrorMessage($"Expected build definition {PrefabName} to have a Cost Increment Category because it has a Cost Increment.");

        Tags = Optional("Tag")?.StringArray?.ToList();
        ShowInIslandMenu = Optional("Show in Island Menu")?.Bool ?? false;
        ConflictGroupTag = Optional("Island Conflict Group Tag")?.String;
        TargetCastleName = Optional("Island Target Castle Name")?.String;
        // A missing column or an empty cell leaves the -1 from the field's initializer.
        BuyLimitOneCycle = Optional("Island Buy Limit One Cycle")?.Int32 ?? BuyLimitOneCycle;

        ExcelCell? Optional(string column) => row.HasColumnAndHasValue(column) ? row[column] : null;
    }

    public bool HasCostIncrement => CostIncrement > 0;
    public bool IsIsland => ShowInIslandMenu && !ShowInHomeMenu;

    /// <summary>
    /// Enough stars do not unlock by themselves. With StarsToUnlock 10 and 7 earned, UnlockIn is 3
    /// and the item is Locked; with 10 earned it is ReadyToUnlock, and it becomes Unlocked only
    /// once the activation is saved.
    /// </summary>
    public bool Unlocked => StarsToUnlock < 1 || ShopSaveManager.DidPlayerActivateUnlock(SaveID);
    public bool Locked => !Unlocked && UnlockIn > 0;
    public bool ReadyToUnlock => !Unlocked && !Locked;

    /// <summary>Stars still missing.</summary>
    public int UnlockIn => Math.Max(0, StarsToUnlock - LevelDataManager.TotalLevelStarsEarned);

    public static void LoadDefinitions() => LoadDefinitions(new ExcelTextDatabase().InitByResources(k_DataResourceFileName));

    /// <summary>The first of several with the same id counts; things for other shops are left out.</summary>
    internal static void LoadDefinitions(ExcelTextDatabase sheet)
    {
        Component_Vexa_BuildMenu.MenuItemDefinitions.Clear();
        Component_Vexa_BuildMenu.ConflictGroupTags.Clear();
        var known = new HashSet<string>();
        foreach (var row in sheet.Rows.Where(row => row["Prefab"].HasValue))
        {
            var item = new BuildMenu_ItemDefinition(row);
            // The tags are tested first, so a row for another shop does not use up its id and a
            // later row for this shop can still have it. A row without tags belongs to the default
            // shop.
            if (item.Tags is { Count: > 0 } tags && !tags.Contains(DefaultShop) || !known.Add(item.SaveID)) continue;

            Component_Vexa_BuildMenu.MenuItemDefinitions.Add(item);
            // Items that the home menu shows as well are not grouped, even with a tag.
            if (item.IsIsland && item.ConflictGroupTag is { } group) Component_Vexa_BuildMenu.ConflictGroupTags.SetKeyValueToList(group, item);
        }
    }
}
