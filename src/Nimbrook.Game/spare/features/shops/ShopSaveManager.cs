/*
 * Answers from the saved purchases whether a pack, timed offer or chest was bought, and notes new
 * timed offers.
 */
namespace Nimbrook;

public static partial class ShopSaveManager
{
    public static bool HardCoinEverPurchased(PremiumCurrencyPackDefinition pack) => HardCoinIDsPurchased.Contains(pack.SaveID);
    /// <summary>
    /// A result of 0 means that no purchase is recorded under this id.
    /// </summary>
    public static long GetBuyTime(string saveID) => lastBuyDataTimeDict.TryGetValue(saveID, out var bought) ? bought.lastBuyTime.Ticks : 0;

    public static bool DidPurchaseEventTimedOffer(string id) => EventTimedOffersPurchased.Contains(id);
    public static void EventTimedOfferPurchased(string id) => EventTimedOffersPurchased.Add(id);

    public static bool HasPurchasedTimedBundleChest(string id) => PurchasedTimedBundleChests.Contains(id);
}
