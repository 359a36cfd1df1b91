/*
 * Tells the kind of pack from a billing id, with one list for each kind, and turns restored
 * purchases into payment results. A restore first asks GetIOSExtraBillingData: if there is data,
 * it goes along as JSON, else the plain success is reported.
 */
using static Nimbrook.QuenbySdk;

namespace Nimbrook;

public partial class Billing
{
    public static bool IsThreeChooseOnePack(int billingId) => ThreeChooseOnePackBillingIDList.Contains(billingId);
    public static bool IsLimitCumulativePack(int billingId) => LimitCumulativePackBillingIDList.Contains(billingId);
    public static bool IsInfinityPack(int billingId) => InfinityPackBillingIDList.Contains(billingId);
    public static bool IsGrowthFundPack(int billingId) => GrowthFundBillingIDList.Contains(billingId);
    public static bool IsMysteryBoxBillingID(int billingId) => MysteryBoxBillingIDList.Contains(billingId);

    /// <summary>
    /// Null for an id without an entry, which leads a restore to the result without payload.
    /// </summary>
    public BillingData? GetIOSExtraBillingData(int billingId) => iosExtraBillingConfig.GetValueOrDefault(billingId);

    public void OnRestoreSuccessResult(int billingId)
    {
        if (GetIOSExtraBillingData(billingId) is { } data) OnPaymentWithPayloadResult(PaymentResult.Success, billingId, QmJson.Serialize(data)!);
        else OnPaymentResult(PaymentResult.Success, billingId);
    }
}
