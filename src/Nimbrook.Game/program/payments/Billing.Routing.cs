namespace Nimbrook;

// What the billing id decides: where the goods go, which mark is set, and which feature hears of it.
public sealed partial class Billing
{
    const float SecondsUntilTip = 0.5f;

    /// <summary>What features make of their purchases. Each is finished when it returns, and works without its panel and without a level.</summary>
    static Dictionary<int, Action<int, List<GoodsData>>> Receivers => field ??= Features.All.SelectMany(static feature => feature.Purchases).ToDictionary();

    static Action<int, List<GoodsData>>? ElsewhereBy(int billingId, IEnumerable<string> things) => Features.All.Select(feature => feature.GivesElsewhere?.Invoke(billingId, things)).FirstOrDefault(static give => give != null);
    static bool IsForIsland(int billingId) => billingId is >= IslandDailyVigorBilling1 and <= IslandQuickBuildBillingID;

    /// <summary>Each of them once.</summary>
    static void Claim(int billingId, List<GoodsData> goods)
    {
        if (ElsewhereBy(billingId, goods.Select(static thing => thing.goodsName)) is { } give) give(billingId, goods);
        else Rewards.Give(goods, RewardFromType.Billing, !IsForIsland(billingId) ? null : Game.InDemonIsland ? RewardPlace.Here : RewardPlace.Shore.Loose);
    }

    /// <summary>The goods are not where the player is.</summary>
    static void TellOfIsland() => DelayInvoke.DelayDo(static () => UIManager.Instance.TryShowTipActionWithoutUI(false, static () => UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/DemonIsland/GardenBilling_RewardTip"))), SecondsUntilTip);
}
