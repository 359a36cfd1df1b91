namespace Nimbrook;

/// <summary>Goods for money that can be bought so many times. Whoever begins a new time for it fills it up again.</summary>
/// <param name="LeftKey">Where the store counts down.</param>
public sealed record LimitedPack(int BillingId, List<GoodsData> Goods, int BuyLimit, string LeftKey)
{
    public int Left => Math.Max(0, LocalSaveManager.GetInt(LeftKey, BuyLimit));
    public BillingData Bill => new(BillingId, Goods);

    public void FillUp() => LocalSaveManager.SetInt(LeftKey, BuyLimit);

    /// <summary>One that was paid for too late is given all the same.</summary>
    public void CountPurchase() => LocalSaveManager.SetInt(LeftKey, Math.Max(0, Left - 1));
}
