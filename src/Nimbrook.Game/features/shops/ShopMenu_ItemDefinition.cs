namespace Nimbrook;

/// <summary>Something that is sold for what the player has in his wallet: what it costs, and when it can be bought.</summary>
public sealed partial class ShopMenu_ItemDefinition : ShopWare
{
    public const string k_DataResourceFileName = "Catalog_Shop";
    const string IslandTag = "DemonIsland";

    public readonly MatchObjectDefinition? RequireDiscoveryOf;
    public readonly int CategoryCostIncrement;
    public readonly CategoryID CostIncrementCategory;       // each thing of this kind on the board makes it dearer
    public readonly int PermaCostIncrement;                 // each purchase does, for all with the same tag
    public readonly string? PermaIncrementTag;
    public readonly bool PermaIncrementRestore;             // until the next day
    public readonly int CostCap, Limit, Interval;                           // without a cap, a limit or an interval: -1
    public readonly bool LimitOneDay, ShowInShopMenu_Eggs, ShowInShopMenu_Chest;
    public readonly List<string> Tags;                      // the shops that have it
    public readonly float IconScaleFactor = 1;

    public ShopMenu_ItemDefinition(ExcelRow row) : base(row)
    {
        (CategoryCostIncrement, PermaCostIncrement) = (row["Cost Increment"].Int32, row["Perma-Increment"].Int32);

        if (HasCategoryCostIncrement && row["Cost Increment Category"].HasValue) CostIncrementCategory = row["Cost Increment Category"].Enum<CategoryID>();
        else if (HasCategoryCostIncrement) GuiManager.ErrorMessage($"Expected shop definition {PrefabName} to have a Cost Increment Category because it has a Cost Increment.");

        if (HasPermaCostIncrement && row["Perma-Increment Tag"].HasValue) PermaIncrementTag = row["Perma-Increment Tag"].String;
        else if (HasPermaCostIncrement) GuiManager.ErrorMessage($"Expected shop definition {PrefabName} to have a Perma-Increment Tag because it has a Perma-Increment.");
        PermaIncrementRestore = HasPermaCostIncrement && row["Perma-Increment Restore"].Bool;

        (CostCap, Limit, Interval) = (row.Int("Cost Cap", -1), row.Int("Purchase Limit", -1), row.Int("Interval Hours", -1));
        (ShowInShopMenu_Eggs, ShowInShopMenu_Chest, LimitOneDay) = (row["Show in: Egg Button"].Bool, row["Show in: Chest Button"].Bool, row.Cell("Limit To Day").HasValue);
        Tags = [.. row.Cell("Tag").StringArray ?? []];
        if (row.Cell("Icon Scale Factor") is { HasValue: true } scale) IconScaleFactor = scale.Float;
        if (row.Cell("Required Discovery") is not { HasValue: true } discovery) return;

        RequireDiscoveryOf = MatchObjectDefinition.Definitions[discovery.String];
        if (RequireDiscoveryOf == null) GuiManager.ErrorMessage($"Shop data has a bad entry in _Required Discovery_ of: {discovery}");
    }

    public bool HasCategoryCostIncrement => CategoryCostIncrement > 0;
    public bool HasPermaCostIncrement => PermaCostIncrement > 0;
    public bool HasLimit => Limit > 0;

    /// <summary>The Far Shore sells it.</summary>
    public bool IsIsland => Tags.Contains(IslandTag);

    public override bool IsOfLeafSeason => Tags.Exists(static tag => tag.StartsWith(LeafActivityManager.TagPrefix, StringComparison.Ordinal));

    /// <summary>Whoever hatches on the Far Shore would find nobody there.</summary>
    protected override RewardPlace Waits => ShowInShopMenu_Eggs && Game.InDemonIsland ? RewardPlace.Home : base.Waits;

    public bool CanShowInShop() => RequireDiscoveryOf == null || RequireDiscoveryOf.m_discoveryState is DiscoveryItemStateID.JustDiscoveredAndUnlockable or DiscoveryItemStateID.Discovered;

    /// <summary>The first egg is a present.</summary>
    bool IsPresent => PrefabName == Globals.k_DEFAULT_EGG && UI_TutorManager.Instance.HasPresent(TutorStep.Tip_ItemStore);

    public override int GetCurrentCost() => CostAfter(purchases: 0);
    public override int NextCost => CostAfter(purchases: 1);

    /// <param name="purchases">From now on. What is bought waits in the ship, and makes nothing dearer by itself yet.</param>
    internal int CostAfter(int purchases)
    {
        if (purchases == 0 && IsPresent) return 0;

        long weight = HasCategoryCostIncrement ? DrawnObject.CategoryObjects.GetValueOrDefault(CostIncrementCategory)?.Sum(static thing => WeightOfLevel(thing.Definition?.ItemLevel ?? 0)) ?? 0 : 0;
        long bought = HasPermaCostIncrement ? PermaCostIncManager.GetIncrementValue(PermaIncrementTag ?? "") + (long)purchases * PermaCostIncrement : 0;
        int cost = Price(BaseCost + bought, weight, CategoryCostIncrement);
        return CostCap >= BaseCost ? Math.Min(cost, CostCap) : cost;
    }

    public static void LoadDefinitions() => LoadDefinitions(new ExcelTextDatabase().InitByResources(k_DataResourceFileName));

    /// <summary>The first of several with the same id counts.</summary>
    internal static void LoadDefinitions(ExcelTextDatabase sheet)
    {
        Component_Vexa_ShopMenu.MenuItemDefinitionsPerTag.Clear();
        foreach (var row in sheet.Rows.Where(static row => row["Prefab"].HasValue).DistinctBy(static row => row["Save ID"].String))
        {
            var item = new ShopMenu_ItemDefinition(row);
            foreach (string tag in item.Tags) Component_Vexa_ShopMenu.MenuItemDefinitionsPerTag.SetKeyValueToList(tag, item);
        }
    }
}
