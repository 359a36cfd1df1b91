/*
 * Stores the four sales one after another, in a fixed order.
 */
namespace Nimbrook;

public sealed partial class SaleManager : IOldRecord
{
    void IOldRecord.Fields(OldFields f) => f.Record(ref dailyLottery).Record(ref growthFund).Record(ref gemBank).Record(ref luckyCard);
}
