using static Nimbrook.QuenbySdk;

namespace Nimbrook;

/// <summary>Purchases. Nothing is sold here yet, but a reward can be one.</summary>
public static class Billing
{
    public static readonly int[] GrowthFundBillingIDList = [560, 569, 570, 571];

    public static void OnPaymentResult(PaymentResult result, int billingId) => NotBuilt.Yet("purchases that are no goods");

    /// <param name="payload">The purchase with its goods, as JSON.</param>
    public static void OnPaymentWithPayloadResult(PaymentResult result, int billingId, string payload)
    {
        if (result != PaymentResult.Success) return;

        if (QmJson.Deserialize<BillingData>(payload)?.goodsList is { Count: > 0 } goods) Globals.ClaimGoodsReward(goods, RewardFromType.Billing);
        else OnPaymentResult(result, billingId);
    }
}
