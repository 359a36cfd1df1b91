using CorvaneGames.Nimbrook.Activity;
using Nimbrook.Engine;

namespace Nimbrook.Bench;

/// <summary>What he wants for evenings and gems: he saves for one great thing, and buys small ones when they cost little of what he has.</summary>
static class Purse
{
    /// <summary>He leaves his evenings and gems where they are.</summary>
    public static bool IsClosed;

    const int GemPouch = 2, EveningsToKeep = 6, LanternsOfALand = 3, Little = 4;
    static readonly TimeSpan lastDays = TimeSpan.FromDays(2);

    /// <summary>Land that is for sale, as soon as the camp glows brightly enough.</summary>
    static ExLandC.LandId Land => ExLandC.Instance.GetMaxUnlockLand() ?? ExLandC.LandId.None;
    static int GemsForLand => Math.Max(0, Land == ExLandC.LandId.None ? 0 : ExLandC.Instance.GetGemPrice(origin: true, Land));

    /// <summary>As long as he hasn't met the Keeper of its kind.</summary>
    public static bool IsNestOfNew(ShopWare ware) => ware.ObjectDef?.HasCategory(CategoryID.Nests) == true && MatchObjectDefinition.GetDefinition(ware.PrefabName.Replace("Nest", "4_Root")) is { IsKnown: false };

    public static bool IsCheap(int gems) => gems * Little <= For(CurrencyID.Premium, isWanted: false);

    /// <summary>What still has to come for something new that a card wishes for.</summary>
    public static HashSet<MatchObjectDefinition> MissingParts =>
    [
        .. GoalManager.StarGoals.Where(static goal => goal is { IsFind: true, Complete: false } && goal.Progress.Done < goal.Progress.Needed)
            .SelectMany(static goal => MatchObjectDefinition.GetDefinition(goal.PrefabName)!.ChainObj!.Chain)
            .OfType<MatchObjectDefinition>(),
    ];

    /// <summary>Also while he is away from his camp.</summary>
    static bool SavesForNest => LevelDataManager.LevelData[Consts.LEVEL_HOME]!.ActiveStarGoals.Exists(static goal => goal is { IsFind: true, Complete: false } && MatchObjectDefinition.GetDefinition(goal.PrefabName) is { ChainObj: { } chain } && chain.Chain[0] is { IsEgg: true });

    /// <summary>What he would spend of it. While he saves for land or for a wished nest, gems are only for that and for what he doesn't know yet.</summary>
    public static int For(CurrencyID currency, bool isWanted) => currency == CurrencyID.Premium && (IsClosed || !isWanted && (GemsForLand > 0 || SavesForNest)) ? 0 : Currencies.GetCurrencyAmount(currency);

    /// <summary>Land first, then what is good for a month, and golden gifts once he has reached some. What is left over goes into gems.</summary>
    public static (int Product, int Price, Action Order)? WishForEvenings
    {
        get
        {
            if (IsClosed) return null;
            if (Land != ExLandC.LandId.None && ExLandC.Instance.GetBillingId(origin: true, Land) is > 0 and var land) return Of(land);
            if (CompetitionSeason.Instance.IsRunning && !BattlePassActivity.Instance.m_isPayGoldPass) return Of(BattlePassSystem.BillingID);
            if (DailyPass.DaysLeft < 1) return Of(DailyPass.BillingID);
            if (Array.Find([EventArea.Event, EventArea.Festival], static area => area is { IsRunning: true, Track: { isPayVip: false, ReachedSteps: >= LanternsOfALand } }) is { } drifting)
                return Of(drifting.Track.BillingId) with { Order = () => drifting.Track.BuyVipBilling(static () => { }) };

            var pouch = Of(GemPouch);
            bool hasOne = ShopSaveManager.IsBuyThisWeek(PremiumCurrencyPackDefinition.GetPackDefinition(GemPouch)!);
            return hasOne || pouch.Price + EveningsToKeep > QuenbySdk.Evenings ? null : pouch;
        }
    }

    static (int Product, int Price, Action Order) Of(int product) =>
        (product, UIGlobal.EveningsFor(product), () => Billing.Instance.MainPayWithCallBack(product, null, null));

    public static bool BuyLand()
    {
        if (IsClosed || GemsForLand == 0 || GemsForLand > Currencies.Premium) return false;

        ExLandC.Instance.Purchase(ExLandC.Instance.GetOriginSaveId(Land));
        return true;
    }

    /// <summary>Before a driftland floats on he buys the greatest chest that he can, if lanterns are still dark.</summary>
    public static bool LightLanterns()
    {
        if (EventArea.Here is not { Track.IsFullLevel: false } area || TimeC.Cn.FromUnixTime(area.End) - TimeC.Cn.Now > lastDays) return false;

        var chests = new GemChests(area);
        return Array.Exists([GemChests.Chest.C, GemChests.Chest.B], chest => chests.CostOf(chest) <= For(CurrencyID.Premium, isWanted: false) && chests.Take(chest, GemChests.Way.Gems) == TradeResult.Done);
    }

    /// <summary>From a won islet.</summary>
    public static void TakeHome(LevelWin win)
    {
        foreach (var offer in win.Offers.FindAll(static offer => offer is { Free: false, Taken: false }))
            if (IsCheap(offer.Price)) win.TryTake(offer.Slot);
    }
}
