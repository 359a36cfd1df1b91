using static Nimbrook.QuenbySdk;

namespace Nimbrook;

/// <summary>The only way to ask the player for money.</summary>
public sealed partial class Billing
{
    public static readonly int[] GrowthFundBillingIDList = [560, 569, 570, 571];

    public static Billing Instance { get; } = new();

    /// <summary>Paid, and not yet granted.</summary>
    public static bool HasOpenOrder(int billingId) => NotBuilt.Yet("purchases", false);

    /// <summary>Buys a pack of the catalogue.</summary>
    public void TryMakePurchase(PremiumCurrencyPackDefinition premiumPack) => NotBuilt.Yet("purchases");

    /// <summary>Buys goods that the caller names.</summary>
    public void PayWithPayload(BillingData? data) => NotBuilt.Yet("purchases");

    /// <summary>The same, and runs something once when it is granted. Without goods the number may be that of a pack.</summary>
    public void MainPayWithCallBack(int billingId, List<GoodsData>? goods, Action? successCallBack) => NotBuilt.Yet("purchases");
    public void MainPayWithCallBack(BillingData billingData, Action? successCallBack) => MainPayWithCallBack(billingData.billingId, billingData.goodsList, successCallBack);

    public void OnPaymentResult(PaymentResult result, int billingId) => NotBuilt.Yet("purchases that are no goods");

    /// <param name="payload">The purchase with its goods, as JSON.</param>
    public void OnPaymentWithPayloadResult(PaymentResult result, int billingId, string payload)
    {
        if (result != PaymentResult.Success) return;

        if (QmJson.Deserialize<BillingData>(payload)?.goodsList is { Count: > 0 } goods) Globals.ClaimGoodsReward(goods, RewardFromType.Billing);
        else OnPaymentResult(result, billingId);
    }
}
