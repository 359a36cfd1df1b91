namespace Nimbrook;

/// <summary>Something that the shop may have for one day. What it offers of it today, and how much of it is sold, lies in the save.</summary>
public sealed class TimedShopMenu_ItemDefinition : ShopWare
{
    const string k_DataResourceFileName = "TimedShop";

    public readonly string LootOrPrefabId, Slot;
    public readonly int Weight, CostIncrement;              // the price grows with each one that is sold
    public readonly RangeI SaleLimitRange;
    public readonly List<string> Tags;
    public readonly MatchObjectDefinition? RequireDiscoveryOf;

    SaveData_TimedShopEntry? asked;                         // only for a question: what it is about, perhaps of yesterday

    public TimedShopMenu_ItemDefinition(ExcelRow row) : base(row["Timed Shop ID"].String, row["Currency"].Enum<CurrencyID>(), row["Base Cost"].Int32)
    {
        (LootOrPrefabId, Slot, Weight, CostIncrement) = (row["Loot or Prefab ID"].String, row["Price Tier"].String, row["Weight"].Int32, row["Cost Increment"].Int32);
        SaleLimitRange = row["Sale Limit Range"].RangeI ?? new(1, 1);
        Tags = [.. row.Cell("Tag").StringArray ?? []];
        if (row.Cell("Required Discovery") is not { HasValue: true } discovery) return;

        RequireDiscoveryOf = MatchObjectDefinition.Definitions[discovery.String];
        if (RequireDiscoveryOf == null) GuiManager.ErrorMessage($"Shop data has a bad entry in _Required Discovery_ of: {discovery}");
    }

    SaveData_TimedShopEntry? Today =>
        ShopSaveManager.GetSaveDataForTimedShopDefinition(SaveID) is { } today && (asked == null || asked.m_prefabId == today.m_prefabId) ? today : asked;

    public override ShopWare AsShown
    {
        get
        {
            var shown = (TimedShopMenu_ItemDefinition)MemberwiseClone();
            shown.asked = Today?.Copy();
            return shown;
        }
    }

    public override string PrefabName => Today?.m_prefabId ?? "";
    public override MatchObjectDefinition? ObjectDef => MatchObjectDefinition.GetDefinition(PrefabName);
    public override int? Left => Today is { } today ? Math.Max(0, today.m_saleLimit - today.m_timesPurchased) : 0;
    public bool WasBoughtToday => Today is { m_timesPurchased: > 0 };
    public override DateTime? ComesBack => Left == 0 ? Component_Vexa_TimedShopMenu.NextDay : DateTime.MinValue;

    protected override GemSpendTo Shop => GemSpendTo.TimeShop;

    public override int GetCurrentCost() => Price(BaseCost, Today?.m_timesPurchased ?? 0, CostIncrement);
    public override int NextCost => GetCurrentCost() + CostIncrement;

    /// <summary>What the player knows well enough, and finds on no other shelf.</summary>
    public bool CanShowInShop() => RequireDiscoveryOf?.m_discoveryState != DiscoveryItemStateID.Undiscovered && UberShopSystem.WaresOf(ShopTab.Egg).All(ware => ware.Wanted != LootOrPrefabId);

    protected override void CountPurchase()
    {
        base.CountPurchase();
        if (Today != asked) ShopSaveManager.PurchaseSmartTimedShopItem(SaveID);
    }

    /// <summary>For a new day: one of the things that can be behind it, and how many of it.</summary>
    public SaveData_TimedShopEntry? Draw()
    {
        string thing = MatchObjectDefinition.ContainsKey(LootOrPrefabId) ? LootOrPrefabId : Globals.TryGetLoot(LootOrPrefabId)?.GetAllLoots() is { Count: > 0 } all ? all.Random() : "";
        if (MatchObjectDefinition.ContainsKey(thing)) return new() { m_timedShopId = SaveID, m_prefabId = thing, m_saleLimit = SaleLimitRange.Random() };

        Log.Error($"{k_DataResourceFileName}: {SaveID} sells \"{LootOrPrefabId}\", which is nothing");
        return null;
    }

    public static void LoadDefinitions() => LoadDefinitions(new ExcelTextDatabase().InitByResources(k_DataResourceFileName));

    /// <summary>The first of several with the same thing counts, whatever its place.</summary>
    internal static void LoadDefinitions(ExcelTextDatabase sheet)
    {
        foreach (var slot in Component_Vexa_TimedShopMenu.Slots.Values) slot.Clear();
        foreach (var row in sheet.Rows.Where(static row => row["Timed Shop ID"].HasValue).DistinctBy(static row => row["Loot or Prefab ID"].String))
        {
            var item = new TimedShopMenu_ItemDefinition(row);
            if (Component_Vexa_TimedShopMenu.Slots.TryGetValue(item.Slot, out var slot)) slot.Add(item);
        }
    }
}
