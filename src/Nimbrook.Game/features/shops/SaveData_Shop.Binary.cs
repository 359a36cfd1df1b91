namespace Nimbrook;

public sealed partial class SaveData_Shop : IBinarySerialization
{
    public override void Write(QmBinaryWriter w)
    {
        w.Write(14);
        w.WriteValues(UnlocksActivatedByPlayer, w.Write);
        w.WriteValues(HardCoinIDsPurchased, w.Write);
        w.WriteIfThere(true, m_dailyPass);
        w.Write(DidPurchasePremiumLand);
        w.Write(DidPurchaseStarterPack);
        w.WriteValues(EventTimedOffersPurchased, w.Write);
        w.WriteValues(PurchasedTimedBundleChests, w.Write);
        w.Write(0);   // things of progress bought twice, which nobody counts any more
        w.WriteRecords(SmartTimedShopEntries);
        w.Write(DidPurchasePremiumLand2);
        w.Write(DidPurchasePremiumLand3);
        w.WriteRecords(ShopLimitedItems);
        w.WriteRecords(lastBuyDataTimeDict);
        w.Write(DidPurchaseGemLand1);
        w.Write(DidPurchasePremiumLand0);
    }

    public override void Read(QmBinaryReader r)
    {
        int format = r.Read<int>();
        if (format >= 1) UnlocksActivatedByPlayer = r.ReadValues<string>();
        if (format >= 2) HardCoinIDsPurchased = r.ReadValues<string>();
        if (format >= 3) r.ReadIfThere(out m_dailyPass);
        if (format >= 4) r.Read(out DidPurchasePremiumLand);
        if (format >= 5) r.Read(out DidPurchaseStarterPack);
        if (format >= 6) EventTimedOffersPurchased = r.ReadValues<string>();
        if (format >= 7) PurchasedTimedBundleChests = r.ReadValues<string>();
        if (format >= 8) r.ReadValues<string>();
        if (format >= 9) r.ReadRecords(out SmartTimedShopEntries);
        if (format >= 10)
        {
            r.Read(out DidPurchasePremiumLand2);
            r.Read(out DidPurchasePremiumLand3);
        }
        if (format >= 11) r.ReadRecords(out ShopLimitedItems);
        if (format >= 12)
        {
            r.ReadRecords(out lastBuyDataTimeDict);
            lastBuyDataTimeDict = [.. lastBuyDataTimeDict.Where(static pack => !string.IsNullOrEmpty(pack.saveID)).DistinctBy(static pack => pack.saveID)];
        }
        if (format < 14) return;

        r.Read(out DidPurchaseGemLand1);
        r.Read(out DidPurchasePremiumLand0);
    }
}
