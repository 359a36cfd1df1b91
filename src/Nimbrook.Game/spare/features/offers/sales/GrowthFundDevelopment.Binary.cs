/*
 * Carries the paid flag through a local, copied back only when reading; the list goes directly.
 */
namespace Nimbrook;

public sealed partial class GrowthFundDevelopment : IOldRecord
{
    void IOldRecord.Fields(OldFields f)
    {
        bool isPaid = IsPayGrowthFund;
        f.Value(ref isPaid).List(ref receiveFund);
        if (f.IsReading) IsPayGrowthFund = isPaid;
    }
}
