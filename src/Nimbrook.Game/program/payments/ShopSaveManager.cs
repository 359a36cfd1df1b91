using System.Globalization;

namespace Nimbrook;

/// <summary>What the player unlocked and bought in the shops. Saved with the wallet.</summary>
public static partial class ShopSaveManager
{
    public static SaveData_Shop Record = new();

    public static bool DidPlayerActivateUnlock(string saveID) => Record.UnlocksActivatedByPlayer.Contains(saveID);

    public static void NewUnlockActivated(string saveID)
    {
        if (DidPlayerActivateUnlock(saveID)) GuiManager.ErrorMessage($"ShopSaveManager already contains {saveID} in its PlayerAcivatedUnlocks list, but you're trying to add it again.");
        else Record.UnlocksActivatedByPlayer.Add(saveID);
    }

    public static void HardCoinPurchaseMade(PremiumCurrencyPackDefinition pack) => AddOnce(Record.HardCoinIDsPurchased, pack.SaveID);

    public static void PurchaseNow(PremiumCurrencyPackDefinition pack)
    {
        Record.lastBuyDataTimeDict.RemoveAll(bought => bought.saveID == pack.SaveID);
        Record.lastBuyDataTimeDict.Add(new() { saveID = pack.SaveID, lastBuyTime = TimeC.Cn.Now });
    }

    static DateTime? LastBought(string saveID) => Record.lastBuyDataTimeDict.Find(bought => bought.saveID == saveID)?.lastBuyTime;
    public static bool IsBuyToday(PremiumCurrencyPackDefinition pack) => LastBought(pack.SaveID) is { } bought && TimeC.Helper.IsToday(bought);
    public static bool IsBuyThisWeek(PremiumCurrencyPackDefinition pack) => LastBought(pack.SaveID) is { } bought && WeekOf(bought) == WeekOf(TimeC.Cn.Now);

    /// <summary>The first of January is always in the first week.</summary>
    static (int, int) WeekOf(DateTime date) => (date.Year, CultureInfo.InvariantCulture.Calendar.GetWeekOfYear(date, CalendarWeekRule.FirstDay, DayOfWeek.Sunday));

    public static bool DidPurchaseEventTimedOffer(string id) => Record.EventTimedOffersPurchased.Contains(id);
    public static void EventTimedOfferPurchased(string id) => AddOnce(Record.EventTimedOffersPurchased, id);
    public static void PurchasedTimedBundleChest(string id) => AddOnce(Record.PurchasedTimedBundleChests, id);

    /// <summary>What is offered in that place of today's shop. Null when it has not been filled yet.</summary>
    public static SaveData_TimedShopEntry? GetSaveDataForTimedShopDefinition(string timedShopId) => Record.SmartTimedShopEntries.Find(entry => entry.m_timedShopId == timedShopId);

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
            case PremiumCurrencyPackDefinition.PremiumLand1: (Record.DidPurchasePremiumLand, land) = (true, GameActionTypeID.PremiumLand); break;
            case PremiumCurrencyPackDefinition.PremiumLand2: (Record.DidPurchasePremiumLand2, land) = (true, GameActionTypeID.PremiumLand2); break;
            case PremiumCurrencyPackDefinition.PremiumLand3: (Record.DidPurchasePremiumLand3, land) = (true, GameActionTypeID.PremiumLand3); break;
            case PremiumCurrencyPackDefinition.PremiumLand0: (Record.DidPurchasePremiumLand0, land) = (true, GameActionTypeID.PremiumLand0); break;
            case PremiumCurrencyPackDefinition.GemLand1: (Record.DidPurchaseGemLand1, land) = (true, GameActionTypeID.GemLand1); break;
            case PremiumCurrencyPackDefinition.IslandPremiumLand1: (Record.DidPurchaseIslandPremiumLand1, land) = (true, GameActionTypeID.IslandPremiumLand1); break;
            case PremiumCurrencyPackDefinition.IslandPremiumLand2: (Record.DidPurchaseIslandPremiumLand2, land) = (true, GameActionTypeID.IslandPremiumLand2); break;
            case PremiumCurrencyPackDefinition.IslandGemLand1: (Record.DidPurchaseIslandGemLand1, land) = (true, GameActionTypeID.IslandGemLand1); break;
            case PremiumCurrencyPackDefinition.IslandGemLand2: (Record.DidPurchaseIslandGemLand2, land) = (true, GameActionTypeID.IslandGemLand2); break;
            default: return false;
        }
        Game.Instance.CurrentLevel?.Data?.FogGoals.Values.FirstOrDefault(goal => goal.GoalType == land)?.ForceComplete();
        return true;
    }
}
