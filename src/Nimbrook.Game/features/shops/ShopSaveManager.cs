using System.Globalization;

namespace Nimbrook;

/// <summary>What the player unlocked and bought in the shops. Saved with the wallet.</summary>
public static partial class ShopSaveManager
{
    public static List<string> PlayerActivatedUnlocks = [];                 // things that he unlocked with a tap
    public static List<string> HardCoinIDsPurchased = [], PurchasedTimedBundleChests = [];     // each once
    public static HashSet<string> EventTimedOffersPurchased = [];
    public static List<SaveData_TimedShopEntry> SmartTimedShopEntries = [];
    public static List<SaveData_ShopLimitedItem> ShopLimitedItems = [];
    public static Dictionary<string, SaveData_ShopBuyInfo> lastBuyDataTimeDict = [];            // by the save id of the pack

    public static bool DidPurchasePremiumLand, DidPurchasePremiumLand2, DidPurchasePremiumLand3, DidPurchasePremiumLand0, DidPurchaseGemLand1, DidPurchaseStarterPack,
        DidPurchaseIslandPremiumLand1, DidPurchaseIslandPremiumLand2, DidPurchaseIslandGemLand1, DidPurchaseIslandGemLand2;

    public static bool DidPlayerActivateUnlock(string saveID) => PlayerActivatedUnlocks.Contains(saveID);

    public static void NewUnlockActivated(string saveID)
    {
        if (DidPlayerActivateUnlock(saveID)) GuiManager.ErrorMessage($"ShopSaveManager already contains {saveID} in its PlayerAcivatedUnlocks list, but you're trying to add it again.");
        else PlayerActivatedUnlocks.Add(saveID);
    }

    public static void HardCoinPurchaseMade(PremiumCurrencyPackDefinition pack) => AddOnce(HardCoinIDsPurchased, pack.SaveID);

    public static void PurchaseNow(PremiumCurrencyPackDefinition pack) => lastBuyDataTimeDict[pack.SaveID] = new() { saveID = pack.SaveID, lastBuyTime = TimeC.Cn.Now };
    public static bool IsBuyToday(PremiumCurrencyPackDefinition pack) => lastBuyDataTimeDict.TryGetValue(pack.SaveID, out var bought) && TimeC.Helper.IsToday(bought.lastBuyTime);
    public static bool IsBuyThisWeek(PremiumCurrencyPackDefinition pack) => lastBuyDataTimeDict.TryGetValue(pack.SaveID, out var bought) && WeekOf(bought.lastBuyTime) == WeekOf(TimeC.Cn.Now);

    /// <summary>The first of January is always in the first week.</summary>
    static (int, int) WeekOf(DateTime date) => (date.Year, CultureInfo.InvariantCulture.Calendar.GetWeekOfYear(date, CalendarWeekRule.FirstDay, DayOfWeek.Sunday));

    public static void PurchasedTimedBundleChest(string id) => AddOnce(PurchasedTimedBundleChests, id);

    /// <summary>What is offered in that place of today's shop. Null when it has not been filled yet.</summary>
    public static SaveData_TimedShopEntry? GetSaveDataForTimedShopDefinition(string timedShopId) => SmartTimedShopEntries.Find(entry => entry.m_timedShopId == timedShopId);

    public static void PurchaseSmartTimedShopItem(string timedShopId)
    {
        if (GetSaveDataForTimedShopDefinition(timedShopId) is { } entry) entry.m_timesPurchased++;
    }

    static void AddOnce(List<string> ids, string id)
    {
        if (!ids.Contains(id)) ids.Add(id);
    }

    /// <summary>Marks a land as bought, and opens it when the player is there. False for anything else.</summary>
    public static bool TryBuyLand(string saveID)
    {
        GameActionTypeID land;
        switch (saveID)
        {
            case PremiumCurrencyPackDefinition.PremiumLand1: (DidPurchasePremiumLand, land) = (true, GameActionTypeID.PremiumLand); break;
            case PremiumCurrencyPackDefinition.PremiumLand2: (DidPurchasePremiumLand2, land) = (true, GameActionTypeID.PremiumLand2); break;
            case PremiumCurrencyPackDefinition.PremiumLand3: (DidPurchasePremiumLand3, land) = (true, GameActionTypeID.PremiumLand3); break;
            case PremiumCurrencyPackDefinition.PremiumLand0: (DidPurchasePremiumLand0, land) = (true, GameActionTypeID.PremiumLand0); break;
            case PremiumCurrencyPackDefinition.GemLand1: (DidPurchaseGemLand1, land) = (true, GameActionTypeID.GemLand1); break;
            case PremiumCurrencyPackDefinition.IslandPremiumLand1: (DidPurchaseIslandPremiumLand1, land) = (true, GameActionTypeID.IslandPremiumLand1); break;
            case PremiumCurrencyPackDefinition.IslandPremiumLand2: (DidPurchaseIslandPremiumLand2, land) = (true, GameActionTypeID.IslandPremiumLand2); break;
            case PremiumCurrencyPackDefinition.IslandGemLand1: (DidPurchaseIslandGemLand1, land) = (true, GameActionTypeID.IslandGemLand1); break;
            case PremiumCurrencyPackDefinition.IslandGemLand2: (DidPurchaseIslandGemLand2, land) = (true, GameActionTypeID.IslandGemLand2); break;
            default: return false;
        }
        Game.Instance.CurrentLevel?.Data?.FogGoals.Values.FirstOrDefault(goal => goal.GoalType == land)?.ForceComplete();
        return true;
    }

    /// <summary>Copies: the game goes on while they are written.</summary>
    public static SaveData_Shop GetSaveDataObject() => new()
    {
        UnlocksActivatedByPlayer = [.. PlayerActivatedUnlocks], HardCoinIDsPurchased = [.. HardCoinIDsPurchased],
        EventTimedOffersPurchased = [.. EventTimedOffersPurchased], PurchasedTimedBundleChests = [.. PurchasedTimedBundleChests],
        SmartTimedShopEntries = SmartTimedShopEntries.ConvertAll(static entry => entry.Copy()), ShopLimitedItems = ShopLimitedItems.ConvertAll(static item => item.Copy()), lastBuyDataTimeDict = [.. lastBuyDataTimeDict.Values],
        m_dailyPass = DailyPass.GetSaveDataObject(),
        DidPurchasePremiumLand = DidPurchasePremiumLand, DidPurchasePremiumLand2 = DidPurchasePremiumLand2, DidPurchasePremiumLand3 = DidPurchasePremiumLand3, DidPurchasePremiumLand0 = DidPurchasePremiumLand0,
        DidPurchaseGemLand1 = DidPurchaseGemLand1, DidPurchaseStarterPack = DidPurchaseStarterPack,
        DidPurchaseIslandPremiumLand1 = DidPurchaseIslandPremiumLand1, DidPurchaseIslandPremiumLand2 = DidPurchaseIslandPremiumLand2,
        DidPurchaseIslandGemLand1 = DidPurchaseIslandGemLand1, DidPurchaseIslandGemLand2 = DidPurchaseIslandGemLand2,
    };

    public static void InitFromSaveData(SaveData_Shop data)
    {
        (PlayerActivatedUnlocks, HardCoinIDsPurchased, PurchasedTimedBundleChests) = (data.UnlocksActivatedByPlayer, data.HardCoinIDsPurchased, data.PurchasedTimedBundleChests);
        (EventTimedOffersPurchased, SmartTimedShopEntries, ShopLimitedItems) = ([.. data.EventTimedOffersPurchased], data.SmartTimedShopEntries, data.ShopLimitedItems);
        DailyPass.InitFromSaveData(data.m_dailyPass);
        lastBuyDataTimeDict = data.lastBuyDataTimeDict.Where(static bought => bought.saveID != null).DistinctBy(static bought => bought.saveID).ToDictionary(static bought => bought.saveID!);
        (DidPurchasePremiumLand, DidPurchasePremiumLand2, DidPurchasePremiumLand3, DidPurchasePremiumLand0) = (data.DidPurchasePremiumLand, data.DidPurchasePremiumLand2, data.DidPurchasePremiumLand3, data.DidPurchasePremiumLand0);
        (DidPurchaseGemLand1, DidPurchaseStarterPack) = (data.DidPurchaseGemLand1, data.DidPurchaseStarterPack);
        (DidPurchaseIslandPremiumLand1, DidPurchaseIslandPremiumLand2) = (data.DidPurchaseIslandPremiumLand1, data.DidPurchaseIslandPremiumLand2);
        (DidPurchaseIslandGemLand1, DidPurchaseIslandGemLand2) = (data.DidPurchaseIslandGemLand1, data.DidPurchaseIslandGemLand2);
    }
}
