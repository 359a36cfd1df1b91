using Keys = Nimbrook.SyncData_Shop.Keys;

namespace Nimbrook;

/// <summary>The state of the shops, in a save.</summary>
public sealed partial class SaveData_Shop : SaveRecord<SyncData_Shop>
{
    public List<string> UnlocksActivatedByPlayer = [], HardCoinIDsPurchased = [], EventTimedOffersPurchased = [], PurchasedTimedBundleChests = [];
    public List<SaveData_TimedShopEntry> SmartTimedShopEntries = [];
    public List<SaveData_ShopLimitedItem> ShopLimitedItems = [];
    public List<SaveData_ShopBuyInfo> lastBuyDataTimeDict = [];
    public SaveData_DailyPass? m_dailyPass;                 // while it runs
    public bool DidPurchasePremiumLand, DidPurchasePremiumLand2, DidPurchasePremiumLand3, DidPurchasePremiumLand0, DidPurchaseGemLand1, DidPurchaseStarterPack,
        DidPurchaseIslandPremiumLand1, DidPurchaseIslandPremiumLand2, DidPurchaseIslandGemLand1, DidPurchaseIslandGemLand2;

    /// <summary>The game goes on while it is written.</summary>
    public SaveData_Shop Copy()
    {
        var copy = (SaveData_Shop)MemberwiseClone();
        (copy.UnlocksActivatedByPlayer, copy.HardCoinIDsPurchased) = ([.. UnlocksActivatedByPlayer], [.. HardCoinIDsPurchased]);
        (copy.EventTimedOffersPurchased, copy.PurchasedTimedBundleChests) = ([.. EventTimedOffersPurchased], [.. PurchasedTimedBundleChests]);
        copy.SmartTimedShopEntries = SmartTimedShopEntries.ConvertAll(static entry => entry.Copy());
        copy.ShopLimitedItems = ShopLimitedItems.ConvertAll(static item => item.Copy());
        copy.m_dailyPass = m_dailyPass is { DaysLeftToCollect: > 0 } ? m_dailyPass.Copy() : null;
        copy.lastBuyDataTimeDict = [.. lastBuyDataTimeDict];
        return copy;
    }

    protected override void Fields(RecordFields f)
    {
        f.List(Keys.UnlocksActivatedByPlayer, ref UnlocksActivatedByPlayer)
            .List(Keys.HardCoinIDsPurchased, ref HardCoinIDsPurchased)
            .Record(Keys.DailyPass, ref m_dailyPass)
            .Value(Keys.DidPurchasePremiumLand, ref DidPurchasePremiumLand)
            .Value(Keys.DidPurchaseStarterPack, ref DidPurchaseStarterPack)
            .List(Keys.EventTimedOffersPurchased, ref EventTimedOffersPurchased)
            .List(Keys.PurchasedTimedBundleChests, ref PurchasedTimedBundleChests);
        if (f.IsReading || SmartTimedShopEntries.Count > 0) f.List(Keys.SmartTimedShopEntries, ref SmartTimedShopEntries, static entry => entry.m_timedShopId);
        f.Value(Keys.DidPurchasePremiumLand2, ref DidPurchasePremiumLand2).Value(Keys.DidPurchasePremiumLand3, ref DidPurchasePremiumLand3);
        if (f.IsReading || ShopLimitedItems.Count > 0) f.List(Keys.ShopLimitedItems, ref ShopLimitedItems, static item => item.m_prefabId);
        f.List(Keys.lastBuyDataTimeDict, ref lastBuyDataTimeDict, static bought => bought.saveID)
            .Value(Keys.DidPurchaseGemLand1, ref DidPurchaseGemLand1).Value(Keys.PremiumLand0, ref DidPurchasePremiumLand0)
            .Value(Keys.IslandPremiumLand1, ref DidPurchaseIslandPremiumLand1).Value(Keys.IslandPremiumLand2, ref DidPurchaseIslandPremiumLand2)
            .Value(Keys.IslandGemLand1, ref DidPurchaseIslandGemLand1).Value(Keys.IslandGemLand2, ref DidPurchaseIslandGemLand2);
        if (f.IsReading) lastBuyDataTimeDict = [.. lastBuyDataTimeDict.Where(static pack => !string.IsNullOrEmpty(pack.saveID)).DistinctBy(static pack => pack.saveID)];
    }
}

public sealed class SyncData_Shop : KeyedSyncObject<SyncData_Shop.Keys>
{
    public enum Keys
    {
        UnlocksActivatedByPlayer, HardCoinIDsPurchased, DailyPass, DidPurchasePremiumLand, DidPurchaseStarterPack, EventTimedOffersPurchased, PurchasedTimedBundleChests,
        PurchasedProgressionDupes, SmartTimedShopEntries, DidPurchasePremiumLand2, DidPurchasePremiumLand3, ShopLimitedItems, lastBuyDataTimeDict, DidPurchaseGemLand1,
        PremiumLand0, IslandPremiumLand1, IslandPremiumLand2, IslandGemLand1, IslandGemLand2,
    }
}
