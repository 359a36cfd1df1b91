/*
 * Reports a restored purchase as a successful payment, with the extra billing data as its payload
 * if the id has any.
 */
using static Nimbrook.QuenbySdk;

namespace Nimbrook;

public partial class Billing
{
    /// <summary>
    /// Null for an id without an entry.
    /// </summary>
    public BillingData? GetIOSExtraBillingData(int billingId) => iosExtraBillingConfig.GetValueOrDefault(billingId);

    public void OnRestoreSuccessResult(int billingId)
    {
        if (GetIOSExtraBillingData(billingId) is { } data) OnPaymentWithPayloadResult(PaymentResult.Success, billingId, QmJson.Serialize(data)!);
        else OnPaymentResult(PaymentResult.Success, billingId);
    }
}
