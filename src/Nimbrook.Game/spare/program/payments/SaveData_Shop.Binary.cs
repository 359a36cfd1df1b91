/*
 * Describes the shop's record at format 14 and tidies the purchase times after reading. Each Since
 * names the format from which the fields after it exist, in the order in which they are stored.
 * The list of format 8 is no longer kept but still has its place.
 */
namespace Nimbrook;

public sealed partial class SaveData_Shop : IOldRecord
{
    void IOldRecord.Fields(OldFields f)
    {
        f.Format(14).List(ref UnlocksActivatedByPlayer)
            .Since(2).List(ref HardCoinIDsPurchased)
            .Since(3).RecordIfThere(ref m_dailyPass)
            .Since(4).Value(ref DidPurchasePremiumLand)
            .Since(5).Value(ref DidPurchaseStarterPack)
            .Since(6).List(ref EventTimedOffersPurchased)
            .Since(7).List(ref PurchasedTimedBundleChests)
            .Since(8).GoneList<string>()
            .Since(9).List(ref SmartTimedShopEntries)
            .Since(10).Value(ref DidPurchasePremiumLand2).Value(ref DidPurchasePremiumLand3)
            .Since(11).List(ref ShopLimitedItems)
            .Since(12).List(ref lastBuyDataTimeDict)
            .Since(14).Value(ref DidPurchaseGemLand1).Value(ref DidPurchasePremiumLand0);
        // Entries without an id are dropped, and the first of each id stays: ids a, "", b, a
        // become a, b.
        if (f.IsReading) lastBuyDataTimeDict = [.. lastBuyDataTimeDict.Where(static pack => !string.IsNullOrEmpty(pack.saveID)).DistinctBy(static pack => pack.saveID)];
    }
}
