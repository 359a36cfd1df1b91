namespace Nimbrook;

/// <summary>What a purchase gives. Without goods only its number is known.</summary>
public sealed record BillingData(int billingId, List<GoodsData>? goodsList = null);
