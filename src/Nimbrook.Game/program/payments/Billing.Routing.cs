namespace Nimbrook;

// What the billing id decides: where the goods go, which mark is set, and which feature hears of it.
public sealed partial class Billing
{
    /// <summary>What features make of their purchases. Each is finished when it returns, and works without its panel and without a level.</summary>
    static Dictionary<int, Action<int, List<GoodsData>>> Receivers => field ??= Features.All.SelectMany(static feature => feature.Purchases).ToDictionary();

    static Action<int, List<GoodsData>>? ElsewhereBy(int billingId, IEnumerable<string> things) =>
        Features.All.Select(feature => feature.GivesElsewhere?.Invoke(billingId, things)).FirstOrDefault(static give => give != null);

    /// <summary>Each of them once.</summary>
    static void Claim(int billingId, List<GoodsData> goods)
    {
        if (ElsewhereBy(billingId, goods.Select(static thing => thing.goodsName)) is { } give) give(billingId, goods);
        else Rewards.Give(goods, RewardFromType.Billing);
    }
}
