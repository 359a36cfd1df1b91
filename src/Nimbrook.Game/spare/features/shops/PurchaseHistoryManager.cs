/*
 * Names the purchased items by the keys of the history.
 */
namespace Nimbrook;

public static partial class PurchaseHistoryManager
{
    public static ICollection<string> GetPurchasedItemsNames() => PurchaseHistory.Keys;
}
