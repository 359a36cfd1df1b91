using CorvaneGames.Module.Services.GameBackend;

namespace Nimbrook;

/// <summary>Drums with points and things inside, for gems. The smallest costs nothing every three hours.</summary>
public static class QmGachaManager
{
    public enum GachaLevel { Small, Medium, Large, ExtraLarge }

    static readonly TimeSpan gachaUnlockPeriod = TimeSpan.FromHours(3);
    static readonly string[] tierNames = ["small", "medium", "large", "extra_large"];

    /// <summary>Null: the event has none of that size.</summary>
    public static LiveEventGachaTierRO? TierOf(GachaLevel level) => QmEventManager.eventDefinition?.Drums?.GachaTierMap.GetValueOrDefault(tierNames[(int)level]);

    /// <summary>Negative once the wait is over.</summary>
    public static TimeSpan TimeUntilFree => FreeAgain - TimeC.Cn.Now;

    static DateTime FreeAgain => FileTime.Read(QmEventManager.Record?.m_timeOfLastFreeGacha ?? 0) + gachaUnlockPeriod;

    public static bool IsGachaFree => QmEventManager.IsPlayed && TimeC.Helper.IsOver(FreeAgain, gachaUnlockPeriod);

    public static int CostOf(GachaLevel level) => level == GachaLevel.Small && IsGachaFree ? 0 : TierOf(level)?.Cost ?? 0;

    /// <summary>The price, the wait for the next free one and the full drum in the camp are one step. Null, and nothing has changed, without enough gems or while nothing can be stored.</summary>
    public static DrawnObject? TryPurchaseGacha(GachaLevel level)
    {
        if (!QmEventManager.IsPlayed || TierOf(level) is not { PrefabName: { } name } tier || !MatchObjectDefinition.ContainsKey(name)) return null;

        DrawnObject? drum = null;
        int price = CostOf(level);
        Trade.Pay(CurrencyID.Premium, price, GemSpendTo.GemBox, () =>
        {
            if (price == 0) QmEventManager.Record!.m_timeOfLastFreeGacha = FileTime.Of(TimeC.Cn.Now);
            drum = DrawnObject.CreateWithLoot(name, Globals.Vec2(CameraManager.ScreenCenterWorldCoords), Fill(tier), PrefabDB
                .Find(PrefabDB.kPrefabName_Particles_ShopBuyImpact), shakeCameraVerticalImpact: true).Result;
        });
        return drum;
    }

    static LootBundle Fill(LiveEventGachaTierRO tier)
    {
        var inside = new LootBundle();
        foreach (string tune in GetCurrencyRewards(QmEventManager.eventDefinition!.CurrencyToPrefabNameDict, Between(tier.MinResource, tier.MaxResource))) inside.AddLoot(tune);
        var weights = tier.Items.Where(static one => MatchObjectDefinition.ContainsKey(one.RewardId)).ToDictionary(static one => one, static one => (float)one.Weight);
        for (int left = Between(tier.MinRewards, tier.MaxRewards); left > 0; left--)
            if (Globals.RandomElementWeighted(weights) is { } drawn) inside.AddLoot(drawn.RewardId!, drawn.Quantity);
        return inside;
    }

    static int Between(int least, int most) => Globals.RandomInt(least, Math.Max(least, most));

    /// <summary>Few things that hold as many points. What is less than the smallest of them becomes one more.</summary>
    public static List<string> GetCurrencyRewards(IReadOnlyDictionary<int, string> things, int value)
    {
        var rewards = new List<string>();
        foreach (var (worth, name) in things.OrderByDescending(static thing => thing.Key))
            for (; value >= worth; value -= worth) rewards.Add(name);
        if (value > 0 && things.Count > 0) rewards.Add(things.MinBy(static thing => thing.Key).Value);
        return rewards;
    }
}
