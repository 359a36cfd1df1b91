namespace Nimbrook;

/// <summary>Goods for money that can be bought so many times. Whoever begins a new time for it fills it up again.</summary>
/// <param name="LeftKey">Where the store counts down.</param>
public sealed record LimitedPack(int BillingId, List<GoodsData> Goods, int BuyLimit, string LeftKey)
{
    public int Left => LocalSaveManager.GetInt(LeftKey, BuyLimit);
    public BillingData Bill => new(BillingId, Goods);

    public void FillUp() => LocalSaveManager.SetInt(LeftKey, BuyLimit);

    /// <summary>For a purchase that may be confirmed when the pack is no longer on offer.</summary>
    public static void CountPurchase(string leftKey) { if (LocalSaveManager.HasKey(leftKey)) LocalSaveManager.SetInt(leftKey, LocalSaveManager.GetInt(leftKey, 0) - 1); }
}
