namespace Nimbrook;

/// <summary>
/// For three days after an event, for whoever came far: the next gift for the points that were missing, and then some of the gifts once more.
/// A gift that was paid for and drawn is kept until it is taken.
/// </summary>
public static class EventEncore
{
    const int Days = 3, MostDoubled = 3;
    const int NUMBER_OF_REWARDS_TO_UNLOCK_EVENT_OVER_OFFER = 3;            // more than so many
    const float GEM_COST_PER_EVENT_CURRENCY_EVENT_OVER_OFFER = 0.15f;
    static readonly int[] EVENT_DOUBLE_SPIN_COSTS = [170, 20, 40, 80, 160, 320];       // gems, for the first roll and for each further one; the last price stays

    static SaveData_Event? Find(Func<SaveData_Event, bool> wasSeen) => !TimeC.IsOnlineBefore || !QmEventManager.IsAtHome ? null : QmEventManager.Records.FirstOrDefault(record =>
        record.IsEventOver && TimeC.Cn.Now < Ends(record) && !wasSeen(record) && QmEventManager.ProgressOf(record).level > NUMBER_OF_REWARDS_TO_UNLOCK_EVENT_OVER_OFFER);

    /// <summary>Whose next gift can be bought.</summary>
    public static SaveData_Event? ForNextGift => Find(static record => record.m_hasUserSeenEventUpSellPopup || QmEventManager.ProgressOf(record).level >= record.m_rewardIds.Count);

    /// <summary>Of whose gifts some can come twice.</summary>
    public static SaveData_Event? ForDoubling => Find(static record => record.m_hasUserSeenDoubleOffer);

    public static bool IsOpen => (ForNextGift ?? ForDoubling) != null;
    public static DateTime Ends(SaveData_Event record) => record.End.AddDays(Days);

    public static void Open() => UIManager.Show(ForNextGift != null ? Consts.UIPanel_LiveEvent_Upsell : Consts.UIPanel_LiveEvent_DoubleItems);

    public static int Missing(SaveData_Event record) => QmEventManager.ProgressOf(record) is var now ? now.pointsInCurrentTier - now.progressInCurrentTier : 0;
    public static int PriceOfNextGift(SaveData_Event record) => (int)MathF.Ceiling(Missing(record) * GEM_COST_PER_EVENT_CURRENCY_EVENT_OVER_OFFER);

    public static bool BuyNextGift(SaveData_Event record) => ForNextGift == record && Trade.Pay(CurrencyID.Premium, PriceOfNextGift(record), GemSpendTo.Reissue, () =>
    {
        QmEventManager.AddPoints(record, Missing(record));
        record.m_hasUserSeenEventUpSellPopup = true;
        QmEventManager.GiveReached();
    });

    public static int PriceOfRoll(int rolls) => EVENT_DOUBLE_SPIN_COSTS[Math.Min(rolls, EVENT_DOUBLE_SPIN_COSTS.Length - 1)];

    /// <summary>Draws which gifts come twice. From here on they are the player's; another roll draws others.</summary>
    public static bool Roll(SaveData_Event record) => (record.m_rewardsDoubled.Count > 0 || ForDoubling == record) && Trade.Pay(CurrencyID.Premium, PriceOfRoll(record.m_doubleRolls), GemSpendTo.Reissue, () =>
    {
        record.m_rewardsDoubled = [.. Globals.RandomizedListCopy(Enumerable.Range(0, QmEventManager.ProgressOf(record).level)).Take(MostDoubled).Order()];
        record.m_doubleRolls++;
        record.m_hasUserSeenDoubleOffer = true;
    });

    /// <summary>Also when the player comes home and the game had ended in between.</summary>
    public static void TakeDoubled()
    {
        foreach (var record in QmEventManager.Records)
        {
            if (record.m_rewardsDoubled.Count == 0) continue;

            var gifts = record.m_rewardsDoubled.ConvertAll(gift => new GoodsData(record.m_rewardIds[gift], 1));
            Trade.Claim(gifts, RewardFromType.Default, () => record.m_rewardsDoubled = []);
        }
    }
}
