using System.Globalization;

namespace Nimbrook;

/// <summary>What the shop has only today: a thing of each price, and a fourth one for whoever has bought one of each.</summary>
public static class Component_Vexa_TimedShopMenu
{
    const string DrawnOn = "TimedShopDay";
    const string Mystery = "Mystery";
    const int Regular = 3;

    /// <summary>What may be drawn for each place, in the order of the places.</summary>
    internal static readonly Dictionary<string, List<TimedShopMenu_ItemDefinition>> Slots = new() { ["1"] = [], ["2"] = [], ["3"] = [], [Mystery] = [] };

    /// <summary>Today's, in the order of their places. One without anything fitting stays empty.</summary>
    public static IEnumerable<TimedShopMenu_ItemDefinition> smartTimedShopIds => Slots.Values.SelectMany(static slot => slot).Where(static item => item.ObjectDef != null);
    public static IEnumerable<TimedShopMenu_ItemDefinition> Offered => smartTimedShopIds.Where(static item => item.Slot != Mystery || IsMysteryItemUnlocked);
    public static IEnumerable<TimedShopMenu_ItemDefinition> RegularItems => smartTimedShopIds.Where(static item => item.Slot != Mystery);
    public static TimedShopMenu_ItemDefinition? MysteryItem => Slots[Mystery].Find(static item => item.ObjectDef != null);

    public static bool IsMysteryItemUnlocked => ShopSaveManager.Record.SmartTimedShopEntries.Count >= Regular && RegularItems.All(static item => item.WasBoughtToday);

    public static DateTime NextDay => TimeC.Cn.Now.Date.AddDays(1);

    /// <summary>Whoever has won once has something to spend.</summary>
    public static bool IsOpen => LevelDataManager.LevelData.TryGetValue(Consts.LEVEL_START_1, out var first) && first.TimesWon > 0;

    /// <summary>On one day or another.</summary>
    public static bool MaySell(MatchObjectDefinition kind) => Slots.Values.Any(slot => slot.Exists(item => item.LootOrPrefabId == kind.PrefabName && item.CanShowInShop()));

    /// <summary>The one that decides whether a new selection is due. True when it has made one.</summary>
    public static bool EnsureToday()
    {
        string today = TimeC.Cn.Now.ToString("yyyyMMdd", CultureInfo.InvariantCulture);
        if (!IsOpen || LocalSaveManager.GetString(DrawnOn, "") == today) return false;

        // All is drawn before anything is replaced.
        List<SaveData_TimedShopEntry> entries = [.. Slots.Values.Select(static slot => GetRandomlyChosenItem(slot)?.Draw()).OfType<SaveData_TimedShopEntry>()];
        return OfferClaim.Run(() =>
        {
            ShopSaveManager.Record.SmartTimedShopEntries = entries;
            LocalSaveManager.SetString(DrawnOn, today);
        });
    }

    /// <summary>For developers.</summary>
    internal static void Redraw()
    {
        LocalSaveManager.DeleteKey(DrawnOn);
        UI_DailySale.Look();
    }

    internal static TimedShopMenu_ItemDefinition? GetRandomlyChosenItem(IEnumerable<TimedShopMenu_ItemDefinition> slot)
    {
        var bag = new ChanceBag<TimedShopMenu_ItemDefinition>();
        foreach (var item in slot.Where(static item => item.Weight > 0 && item.CanShowInShop())) bag.Add(item, item.Weight);
        return bag.Random();
    }
}
