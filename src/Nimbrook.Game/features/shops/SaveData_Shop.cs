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

    public override void Put(SyncWriter to)
    {
        to.SetList(Keys.UnlocksActivatedByPlayer, UnlocksActivatedByPlayer);
        to.SetList(Keys.HardCoinIDsPurchased, HardCoinIDsPurchased);
        if (m_dailyPass != null) to.Set(Keys.DailyPass, m_dailyPass);
        to.Set(Keys.DidPurchasePremiumLand, DidPurchasePremiumLand);
        to.Set(Keys.DidPurchaseStarterPack, DidPurchaseStarterPack);
        to.SetList(Keys.EventTimedOffersPurchased, EventTimedOffersPurchased);
        to.SetList(Keys.PurchasedTimedBundleChests, PurchasedTimedBundleChests);
        if (SmartTimedShopEntries.Count > 0) to.SetNamed(Keys.SmartTimedShopEntries, SmartTimedShopEntries, static entry => entry.m_timedShopId);
        to.Set(Keys.DidPurchasePremiumLand2, DidPurchasePremiumLand2);
        to.Set(Keys.DidPurchasePremiumLand3, DidPurchasePremiumLand3);
        if (ShopLimitedItems.Count > 0) to.SetNamed(Keys.ShopLimitedItems, ShopLimitedItems, static item => item.m_prefabId);
        to.SetNamed(Keys.lastBuyDataTimeDict, lastBuyDataTimeDict, static bought => bought.saveID);
        to.Set(Keys.DidPurchaseGemLand1, DidPurchaseGemLand1);
        to.Set(SyncData_Shop.PremiumLand0, DidPurchasePremiumLand0);
        to.Set(SyncData_Shop.IslandPremiumLand1, DidPurchaseIslandPremiumLand1);
        to.Set(SyncData_Shop.IslandPremiumLand2, DidPurchaseIslandPremiumLand2);
        to.Set(SyncData_Shop.IslandGemLand1, DidPurchaseIslandGemLand1);
        to.Set(SyncData_Shop.IslandGemLand2, DidPurchaseIslandGemLand2);
    }

    public override void Import(QmSyncObject data)
    {
        UnlocksActivatedByPlayer = data.GetTexts(Keys.UnlocksActivatedByPlayer);
        HardCoinIDsPurchased = data.GetTexts(Keys.HardCoinIDsPurchased);
        data.TryGetRecord(Keys.DailyPass, out m_dailyPass);
        DidPurchasePremiumLand = data.GetBool(Keys.DidPurchasePremiumLand);
        DidPurchaseStarterPack = data.GetBool(Keys.DidPurchaseStarterPack);
        EventTimedOffersPurchased = data.GetTexts(Keys.EventTimedOffersPurchased);
        PurchasedTimedBundleChests = data.GetTexts(Keys.PurchasedTimedBundleChests);
        SmartTimedShopEntries = data.GetRecords<Keys, SaveData_TimedShopEntry>(Keys.SmartTimedShopEntries);
        DidPurchasePremiumLand2 = data.GetBool(Keys.DidPurchasePremiumLand2);
        DidPurchasePremiumLand3 = data.GetBool(Keys.DidPurchasePremiumLand3);
        ShopLimitedItems = data.GetRecords<Keys, SaveData_ShopLimitedItem>(Keys.ShopLimitedItems);
        lastBuyDataTimeDict = data.GetRecords<Keys, SaveData_ShopBuyInfo>(Keys.lastBuyDataTimeDict);
        DidPurchaseGemLand1 = data.GetBool(Keys.DidPurchaseGemLand1);
        DidPurchasePremiumLand0 = data.GetBool(SyncData_Shop.PremiumLand0);
        DidPurchaseIslandPremiumLand1 = data.GetBool(SyncData_Shop.IslandPremiumLand1);
        DidPurchaseIslandPremiumLand2 = data.GetBool(SyncData_Shop.IslandPremiumLand2);
        DidPurchaseIslandGemLand1 = data.GetBool(SyncData_Shop.IslandGemLand1);
        DidPurchaseIslandGemLand2 = data.GetBool(SyncData_Shop.IslandGemLand2);
    }
}

public sealed class SyncData_Shop : KeyedSyncObject<SyncData_Shop.Keys>
{
    public enum Keys
    {
        UnlocksActivatedByPlayer, HardCoinIDsPurchased, DailyPass, DidPurchasePremiumLand, DidPurchaseStarterPack, EventTimedOffersPurchased, PurchasedTimedBundleChests,
        PurchasedProgressionDupes, SmartTimedShopEntries, DidPurchasePremiumLand2, DidPurchasePremiumLand3, ShopLimitedItems, lastBuyDataTimeDict, DidPurchaseGemLand1,
    }

    public const Keys PremiumLand0 = (Keys)14, IslandPremiumLand1 = (Keys)15, IslandPremiumLand2 = (Keys)16, IslandGemLand1 = (Keys)17, IslandGemLand2 = (Keys)18;   // keys without a name
}
