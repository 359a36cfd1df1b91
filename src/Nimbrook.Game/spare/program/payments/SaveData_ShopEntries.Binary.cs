/*
 * Describes three records of the shop: limited items, timed entries and times of last purchase. A
 * limited item has its reset time only since format 2, while the purchase times begin with format
 * 2.
 */
namespace Nimbrook;

public sealed partial class SaveData_ShopLimitedItem : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(2).Value(ref m_prefabId).Value(ref m_totalPurchased).Since(2).Time(ref lastResetTime);
}

public sealed partial class SaveData_TimedShopEntry : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(1)
        .Value(ref m_timedShopId)
        .Value(ref m_prefabId)
        .Value(ref m_saleLimit)
        .Value(ref m_timesPurchased);
}

public sealed partial class SaveData_ShopBuyInfo : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Format(2, first: 2).Value(ref saveID).Time(ref lastBuyTime);
}
