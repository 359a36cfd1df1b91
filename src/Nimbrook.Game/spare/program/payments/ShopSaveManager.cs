/*
 * Answers from the saved shop record what was bought, and when.
 */
namespace Nimbrook;

public static partial class ShopSaveManager
{
    public static bool HardCoinEverPurchased(PremiumCurrencyPackDefinition pack) => Record.HardCoinIDsPurchased.Contains(pack.SaveID);
    /// <summary>
    /// In ticks, or 0 when LastBought knows no time for the id.
    /// </summary>
    public static long GetBuyTime(string saveID) => LastBought(saveID)?.Ticks ?? 0;

    public static bool HasPurchasedTimedBundleChest(string id) => Record.PurchasedTimedBundleChests.Contains(id);
}
