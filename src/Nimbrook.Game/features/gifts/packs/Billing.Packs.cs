namespace Nimbrook;

// The numbers under which the shop knows what it sells.
public sealed partial class Billing
{
    public const int GrowthFundBillingID = 560;

    public static readonly int[]
        ThreeChooseOnePackBillingIDList = [.. Enumerable.Range(536, 9)],
        LimitCumulativePackBillingIDList = [545, 546, 547],
        GrowthFundBillingIDList = [GrowthFundBillingID, 569, 570, 571];
}
