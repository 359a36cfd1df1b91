using System.Globalization;

namespace Nimbrook;

/// <summary>The chests of a driftland: the small one costs nothing once a day, and once more a clip; gems buy each of them. All bring light as well.</summary>
public sealed class GemChests(EventArea area)
{
    public enum Chest { free, A, B, C }

    public enum Way { Free, Clip, Gems }

    static readonly (int Gems, int Points)[] onEvents = [(5, 5), (49, 100), (290, 1000), (690, 2000)], onFestivals = [(5, 5), (99, 400), (490, 2000), (990, 4000)];

    public int CostOf(Chest chest) => (area.IsFestival ? onFestivals : onEvents)[(int)chest].Gems;

    /// <summary>As many as they name, on each land.</summary>
    public int PointsOf(Chest chest) => (area.IsFestival ? onFestivals : onEvents)[(int)chest].Points;

    public string NameOf(Chest chest) => area.ObjectOf($"Event_GemChest_{(int)chest + 1}");

    string KeyOf(Way way) => area.Prefix + (way == Way.Free ? "_DP_FreeTime" : "_DP_ADTime");
    bool IsNew(Way way) => EventDay.IsNew(LocalSaveManager.GetString(KeyOf(way), ""));

    public bool HasFree => IsNew(Way.Free);
    public bool HasClip => !HasFree && IsNew(Way.Clip) && AdManager.CanShowAD();

    /// <summary>Price, chest, points and mark in one step.</summary>
    public TradeResult Take(Chest chest, Way way)
    {
        if (way == Way.Free && !HasFree || Game.Instance.CurrentLevel is not { } land || EventArea.Here != area) return TradeResult.SoldOut;

        int price = way == Way.Gems ? CostOf(chest) : 0;
        var result = Trade.Buy(CurrencyID.Premium, price, [new(NameOf(chest), "", false)], RewardFromType.EventLevelDiamondPackReward, () =>
        {
            if (way != Way.Gems) LocalSaveManager.SetString(KeyOf(way), TimeC.Cn.Now.ToString("yyyyMMddHHmmss", CultureInfo.InvariantCulture));
            land.UpdateEventLevelScore(PointsOf(chest), autoSave: false);
            return true;
        });
        if (result != TradeResult.Done || price == 0) return result;

        LocalDB.UpdateGemSpendInOneDay(GemSpendTo.EventAllGemSpend, price);
        if (area.IsFestival) LocalDB.UpdateGemSpendInOneDay(GemSpendTo.FestivalGem, price);
        QmAnalyticsHelper.TrackRemains(area, "remains_chest", price);
        return result;
    }

    public void Watch(Action<TradeResult> watched)
    {
        if (!HasClip) return;

        QmAnalyticsHelper.FirebaseTrackEvent("remains_freechest_click");
        AdManager.PlayAd(AdManager.ADTag.Default, () =>
        {
            var result = Take(Chest.free, Way.Clip);
            QmAnalyticsHelper.FirebaseTrackEvent("remains_freechest_success");
            watched(result);
        });
    }

    /// <summary>What a chest pours out: each kind with its range.</summary>
    public static IEnumerable<(string Thing, RangeI Count)> LootOf(string chest)
    {
        if (MatchObjectDefinition.GetDefinition(chest)?.TapBehavior is not { } tap) yield break;

        foreach (var (table, count) in new[] { (tap.CreateOnTap, tap.CreationCount_Range), (tap.BonusLoot, tap.BonusLootCount_Range), (tap.BonusLoot_2, tap.BonusLoot_2_CountRange) })
            if (table?.GetDefaultLootPrefab() is { } thing) yield return (thing, count);
    }

    /// <summary>Its land has gone.</summary>
    public void Reset()
    {
        LocalSaveManager.DeleteKey(KeyOf(Way.Free));
        LocalSaveManager.DeleteKey(KeyOf(Way.Clip));
    }
}
