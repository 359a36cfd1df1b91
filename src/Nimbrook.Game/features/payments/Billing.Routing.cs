/*
 * Sorts purchases by billing id. Claim chooses how goods are granted: at once, or kept for the
 * land they belong to. MarkBought writes the marks and counters of the event packs, and Receivers
 * maps ids to the features that handle them. That map is built on first use and throws if two
 * features name the same id.
 */
namespace Nimbrook;

// What the billing id decides: where the goods go, which mark is set, and which feature hears of it.
public sealed partial class Billing
{
    const float SecondsUntilTip = 0.5f;
    /// <summary>
    /// These begin the storage keys that MarkBought writes, so with other values the marks already
    /// stored would no longer be found.
    /// </summary>
    const string EventPack = "E_PP", FestivalPack = "F_PP";

    /// <summary>What features make of their purchases. Each is finished when it returns, and works without its panel and without a level.</summary>
    static Dictionary<int, Action<int, List<GoodsData>>> Receivers => field ??= Features.All.SelectMany(static feature => feature.Purchases).ToDictionary();

    /// <summary>
    /// "and" binds tighter than "or": this is the range from A to C, both included, or one of the
    /// four single ids. The range relies on the order of the constants.
    /// </summary>
    static bool IsForThisPlace(int billingId) => billingId is >= EventPaidPack1BillingIDA and <= EventPaidPack1BillingIDC or EventPaidPack1BillingIDFestivalB or EventPaidPack1BillingIDFestivalC or EventPaidPack2BillingIDA or EventPaidPack2BillingIDB;
    static bool IsForDriftland(int billingId) => billingId is EventRushBillingID1 or EventRushBillingID2;
    /// <summary>
    /// Both ends are included, so an id placed between these two constants counts as one for the
    /// island.
    /// </summary>
    static bool IsForIsland(int billingId) => billingId is >= IslandDailyVigorBilling1 and <= IslandQuickBuildBillingID;

    /// <summary>Each of them once.</summary>
    static void Claim(int billingId, List<GoodsData> goods)
    {
        // Only one branch runs, and where goods are split, IsThing and its negation put each of
        // them in exactly one of the two calls. Ids that belong to no land get everything at once.
        if (IsForThisPlace(billingId))
        {
            if (Game.InAnEventArea) Globals.UpdateNewEventBillingDictionary();
            Globals.ClaimGoodsReward(goods, RewardFromType.Billing, giveLevel: true, billingID: billingId);
        }
        else if (IsForDriftland(billingId))
        {
            // Outside an event area Here is null, and then it is taken for the festival exactly
            // when the common event is not running.
            bool isFestival = EventArea.Here?.IsFestival ?? !EventArea.Event.IsRunning;
            Globals.ClaimGoodsReward([.. goods.Where(IsThing)], isFestival ? RewardFromType.FestivalEvent : RewardFromType.CommonEvent);      // waits on that land
            Globals.ClaimGoodsReward([.. goods.Where(static one => !IsThing(one))], RewardFromType.Billing);
        }
        else if (!IsForIsland(billingId)) Globals.ClaimGoodsReward(goods, RewardFromType.Billing);
        else if (Game.InDemonIsland) Globals.ClaimGoodsReward(goods, RewardFromType.Billing, giveLevel: true, billingID: billingId);
        else
        {
            // Away from the island its items are stored for later and only the rest, such as
            // currency, is granted now.
            Level.SaveIslandRewardItemList([.. goods.Where(IsThing)]);
            Globals.ClaimGoodsReward([.. goods.Where(static one => !IsThing(one))], RewardFromType.Billing);
        }

        static bool IsThing(GoodsData goods) => goods.goodsType == GoodsType.Item;
    }

    static void MarkBought(int billingId)
    {
        // Without a game, a level or its data the chain yields null, which is not true, so the
        // event prefix is used.
        bool isFestival = Game.Instance.Alive()?.CurrentLevel?.Data?.IsFestivalLevel == true;
        string pack = isFestival ? FestivalPack : EventPack;
        // Ids without a case leave no mark.
        switch (billingId)
        {
            case EventPaidPack1BillingIDA: Mark(pack + "1_PaidA"); break;
            case EventPaidPack1BillingIDB: Mark(pack + "1_PaidB"); break;
            // In a festival level this id sets F_PP1_PaidA, while the ids FestivalB and FestivalC
            // set the marks B and C there. Elsewhere it sets E_PP1_PaidC.
            case EventPaidPack1BillingIDC: Mark(isFestival ? FestivalPack + "1_PaidA" : EventPack + "1_PaidC"); break;
            case EventPaidPack1BillingIDFestivalB: Mark(pack + "1_PaidB"); break;
            case EventPaidPack1BillingIDFestivalC: Mark(pack + "1_PaidC"); break;
            // The second pack is counted, not just marked: a third purchase raises the stored 2 to
            // 3.
            case EventPaidPack2BillingIDA: CountOne(pack + "2_TimesA"); break;
            case EventPaidPack2BillingIDB: CountOne(pack + "2_TimesB"); break;
        }

        static void Mark(string key) => LocalSaveManager.SetInt(key, 1);
        static void CountOne(string key) => LocalSaveManager.SetInt(key, LocalSaveManager.GetInt(key, 0) + 1);
    }

    /// <summary>The goods are not where the player is.</summary>
    static void TellOfIsland() => DelayInvoke.DelayDo(static () => UIManager.Instance.TryShowTipActionWithoutUI(false, static () => UIManager.ShowUIFloatingText(LanguageManager.GetText("UI/DemonIsland/GardenBilling_RewardTip"))), SecondsUntilTip);
}
