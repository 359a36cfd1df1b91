namespace Nimbrook;

/// <summary>Two heaps of what the merge challenge is about, each once in its half of the week. Who had too few gems for the golden row finds some beside the things.</summary>
public static class UI_MergeChallengeGift_Btn
{
    public static readonly int[] BillingIds = [Billing.MiniBattlePassGiftBillindIDLeft, Billing.MiniBattlePassGiftBillindIDRight];

    static readonly string[] boughtKeys = [Consts.MBP_GiftLeftPurchased, Consts.MBP_GiftRightPurchased];
    static readonly PackConfig<Dictionary<string, string[]>> things = new("mergechallenge_gift"), withGems = new("mergechallenge_gift_gems");

    static MiniBattlePassSystem Pass => MiniBattlePassSystem.Instance;

    /// <summary>The smaller heap first. Empty when the running challenge has none.</summary>
    public static List<List<GoodsData>> Gifts =>
        (Pass.VIPAffordable ? things : withGems).Value?.GetValueOrDefault($"{Pass.GetMiniBPType}") is { } gifts && gifts.Length == BillingIds.Length ? [.. gifts.Select(GoodsData.GetGoodsData)] : [];

    public static bool IsBought(int gift) => LocalSaveManager.GetInt(boughtKeys[gift], 0) > 0;
    public static bool AllGiftPurchase => IsBought(0) && IsBought(1);

    /// <summary>While points are counted.</summary>
    public static bool IsRunning => Pass.IsOpen && Gifts.Count > 0;

    public static void Open() => UIManager.Instance.OpenUIPanel(Consts.UIPanel_MergeChallengeGift);

    public static void BuySucceed(int billingId, List<GoodsData> goods) => LocalSaveManager.SetInt(boughtKeys[Array.IndexOf(BillingIds, billingId)], 1);
}
