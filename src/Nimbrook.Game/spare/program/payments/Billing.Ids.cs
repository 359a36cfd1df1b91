/*
 * Tells which kind of pack a billing id stands for, by looking it up in one list for each kind.
 * The lists are asked separately, so nothing here keeps an id from being in two of them.
 */
namespace Nimbrook;

public partial class Billing
{
    public static bool IsThreeChooseOnePack(int billingId) => ThreeChooseOnePackBillingIDList.Contains(billingId);
    public static bool IsLimitCumulativePack(int billingId) => LimitCumulativePackBillingIDList.Contains(billingId);
    public static bool IsInfinityPack(int billingId) => InfinityPackBillingIDList.Contains(billingId);
    public static bool IsGrowthFundPack(int billingId) => GrowthFundBillingIDList.Contains(billingId);
    public static bool IsMysteryBoxBillingID(int billingId) => MysteryBoxBillingIDList.Contains(billingId);
}
